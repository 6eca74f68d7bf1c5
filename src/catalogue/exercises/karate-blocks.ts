import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const {
  ABDOMINALS_SIDE,
  CHEST,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

const ageUkeMuscles = [UPPER_BACK, SHOULDER_FRONT, SHOULDER_OUTER, SHOULDER_BACK];
const gedanBaraiMuscles = [UPPER_ARM_FRONT, UPPER_ARM_BACK, SHOULDER_FRONT, SHOULDER_BACK, ABDOMINALS_SIDE];
const jujiUkeMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER];

export const AgeUkeStandard = exercise('age_uke_standard');
export const AgeUkeFast = exercise('age_uke_fast');
export const AgeUkeBand = exercise('age_uke_band', { laterality: UNI });
export const AgeUkeProgression = progression(
  'Age Uke',
  SKILL_KARATE,
  ageUkeMuscles,
  ladder([AgeUkeStandard, AgeUkeFast, AgeUkeBand]),
);

export const AgeUkeGojuStandard = exercise('age_uke_goju_standard');
export const AgeUkeGojuFast = exercise('age_uke_goju_fast');
export const AgeUkeGojuBand = exercise('age_uke_goju_band', { laterality: UNI });
export const AgeUkeGojuBandProgression = progression(
  'Age Uke Goju Band',
  SKILL_KARATE,
  ageUkeMuscles,
  ladder([AgeUkeGojuStandard, AgeUkeGojuFast, AgeUkeGojuBand]),
);

export const GedanBaraiStandard = exercise('gedan_barai_standard');
export const GedanBaraiFast = exercise('gedan_barai_fast');
export const GedanBaraiBand = exercise('gedan_barai_band');
export const GedanBaraiProgression = progression(
  'Gedan Barai',
  SKILL_KARATE,
  gedanBaraiMuscles,
  ladder([GedanBaraiStandard, GedanBaraiFast, GedanBaraiBand]),
);

export const GedanBaraiLateralStandard = exercise('gedan_barai_lateral_standard');
export const GedanBaraiLateralFast = exercise('gedan_barai_lateral_fast');
export const GedanBaraiLateralBand = exercise('gedan_barai_lateral_band', { laterality: UNI });
export const GedanBaraiLateralBandProgression = progression(
  'Gedan Barai Lateral Band',
  SKILL_KARATE,
  gedanBaraiMuscles,
  ladder([GedanBaraiLateralStandard, GedanBaraiLateralFast, GedanBaraiLateralBand]),
);

export const JujiUkeGedanClosedHandStandard = exercise('juji_uke_gedan_closed_hand_standard');
export const JujiUkeGedanClosedHandFast = exercise('juji_uke_gedan_closed_hand_fast');
export const JujiUkeGedanClosedHandBand = exercise('juji_uke_gedan_closed_hand_band');
export const JujiUkeProgression = progression(
  'Juji Uke',
  SKILL_KARATE,
  jujiUkeMuscles,
  ladder([JujiUkeGedanClosedHandStandard, JujiUkeGedanClosedHandFast, JujiUkeGedanClosedHandBand]),
);

export const JujiUkeJodanOpenHandStandard = exercise('juji_uke_jodan_open_hand_standard');
export const JujiUkeJodanOpenHandFast = exercise('juji_uke_jodan_open_hand_fast');
export const JujiUkeJodanOpenHandBand = exercise('juji_uke_jodan_open_hand_band');
export const JujiUkeJodanOpenHandBandProgression = progression(
  'Juji Uke Jodan Open Hand Band',
  SKILL_KARATE,
  jujiUkeMuscles,
  ladder([JujiUkeJodanOpenHandStandard, JujiUkeJodanOpenHandFast, JujiUkeJodanOpenHandBand]),
);

export const SotoUkeStandard = exercise('soto_uke_standard');
export const SotoUkeFast = exercise('soto_uke_fast');
export const SotoUkeBand = exercise('soto_uke_band', { laterality: UNI });
export const SotoUkeProgression = progression(
  'Soto Uke',
  SKILL_KARATE,
  [CHEST, UPPER_BACK],
  ladder([SotoUkeStandard, SotoUkeFast, SotoUkeBand]),
);

export const SotoUkeGojuStandard = exercise('soto_uke_goju_standard');
export const SotoUkeGojuFast = exercise('soto_uke_goju_fast');
export const SotoUkeGojuBand = exercise('soto_uke_goju_band', { laterality: UNI });
export const SotoUkeGojuBandProgression = progression(
  'Soto Uke Goju Band',
  SKILL_KARATE,
  [CHEST, UPPER_BACK],
  ladder([SotoUkeGojuStandard, SotoUkeGojuFast, SotoUkeGojuBand]),
);

export const SotoUkeOpenHandBand = exercise('soto_uke_open_hand_band', { laterality: UNI });
export const SotoUkeOpenHandBandProgression = progression(
  'Soto Uke Open Hand Band',
  SKILL_KARATE,
  [CHEST, UPPER_BACK],
  [SotoUkeOpenHandBand],
);

export const SotoUkeOpenHandStandard = exercise('soto_uke_open_hand_standard');
export const SotoUkeOpenHandFast = exercise('soto_uke_open_hand_fast');
export const SotoUkeOpenHandFastProgression = progression(
  'Soto Uke Open Hand Fast',
  SKILL_KARATE,
  [CHEST, UPPER_BACK],
  ladder([SotoUkeOpenHandStandard, SotoUkeOpenHandFast]),
);

export const UchiUkeStandard = exercise('uchi_uke_standard');
export const UchiUkeFast = exercise('uchi_uke_fast');
export const UchiUkeProgression = progression(
  'Uchi Uke',
  SKILL_KARATE,
  [SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_BACK],
  ladder([UchiUkeStandard, UchiUkeFast]),
);

export const YokoUkeStandard = exercise('yoko_uke_standard');
export const YokoUkeFast = exercise('yoko_uke_fast');
export const YokoUkeProgression = progression(
  'Yoko Uke',
  SKILL_KARATE,
  [UPPER_ARM_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_BACK],
  ladder([YokoUkeStandard, YokoUkeFast]),
);
