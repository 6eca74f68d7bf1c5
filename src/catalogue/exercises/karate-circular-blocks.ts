import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { SKILL_KARATE } = ExerciseType;
const {
  CHEST,
  GLUTES_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

const manjiUkeMuscles = [SHOULDER_BACK, SHOULDER_OUTER, UPPER_ARM_BACK, UPPER_BACK];
const mawashiUkeMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER];

export const HaraiotoshiUkeStandard = exercise('haraiotoshi_uke_standard');
export const HaraiotoshiUkeFast = exercise('haraiotoshi_uke_fast');
export const HaraiotoshiUkeProgression = progression(
  'Haraiotoshi Uke',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, UPPER_BACK, SHOULDER_FRONT],
  ladder([HaraiotoshiUkeStandard, HaraiotoshiUkeFast]),
);

export const KakeUkeStandard = exercise('kake_uke_standard');
export const KakeUkeFast = exercise('kake_uke_fast');
export const KakeUkeProgression = progression(
  'Kake Uke',
  SKILL_KARATE,
  [SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, CHEST, UPPER_ARM_FRONT],
  ladder([KakeUkeStandard, KakeUkeFast]),
);

export const KokenUkeStandard = exercise('koken_uke_standard');
export const KokenUkeFast = exercise('koken_uke_fast');
export const KokenUkeProgression = progression(
  'Koken Uke',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, SHOULDER_FRONT, THIGH_FRONT, LOWER_LEG_CALF, GLUTES_BACK],
  ladder([KokenUkeStandard, KokenUkeFast]),
);

export const ManjiUkeStandard = exercise('manji_uke_standard');
export const ManjiUkeFast = exercise('manji_uke_fast');
export const ManjiUkeProgression = progression(
  'Manji Uke',
  SKILL_KARATE,
  manjiUkeMuscles,
  ladder([ManjiUkeStandard, ManjiUkeFast]),
);

export const ManjiUkeShitoStandard = exercise('manji_uke_shito_standard');
export const ManjiUkeShitoFast = exercise('manji_uke_shito_fast');
export const ManjiUkeShitoFastProgression = progression(
  'Manji Uke Shito Fast',
  SKILL_KARATE,
  manjiUkeMuscles,
  ladder([ManjiUkeShitoStandard, ManjiUkeShitoFast]),
);

export const MawashiUkeAnanPrep1 = exercise('mawashi_uke_anan_prep1');
export const MawashiUkeAnanPrep2 = exercise('mawashi_uke_anan_prep2');
export const MawashiUkeAnanPrep3 = exercise('mawashi_uke_anan_prep3');
export const MawashiUkeAnan = exercise('mawashi_uke_anan');
export const MawashiUkeProgression = progression(
  'Mawashi Uke',
  SKILL_KARATE,
  mawashiUkeMuscles,
  ladder([MawashiUkeAnanPrep1, MawashiUkeAnanPrep2, MawashiUkeAnanPrep3, MawashiUkeAnan]),
);

export const MawashiUkeStandard = exercise('mawashi_uke_standard');
export const MawashiUkeFast = exercise('mawashi_uke_fast');
export const MawashiUkeFastProgression = progression(
  'Mawashi Uke Fast',
  SKILL_KARATE,
  mawashiUkeMuscles,
  ladder([MawashiUkeStandard, MawashiUkeFast]),
);

export const MawashiUkePrep1 = exercise('mawashi_uke_prep1');
export const MawashiUkePrep2 = exercise('mawashi_uke_prep2');
export const MawashiUkePrep3 = exercise('mawashi_uke_prep3');
export const MawashiUkeGojuRyu = exercise('mawashi_uke_goju_ryu');
export const MawashiUkeGojuRyuProgression = progression(
  'Mawashi Uke Goju Ryu',
  SKILL_KARATE,
  mawashiUkeMuscles,
  ladder([MawashiUkePrep1, MawashiUkePrep2, MawashiUkePrep3, MawashiUkeGojuRyu]),
);

export const MawashiUkeShitoRyu = exercise('mawashi_uke_shito_ryu');
export const MawashiUkeShitoRyuProgression = progression('Mawashi Uke Shito Ryu', SKILL_KARATE, mawashiUkeMuscles, [
  MawashiUkeShitoRyu,
]);

export const MoroteUkeOpenHandStandard = exercise('morote_uke_open_hand_standard');
export const MoroteUkeOpenHandFast = exercise('morote_uke_open_hand_fast');
export const MoroteUkeProgression = progression(
  'Morote Uke',
  SKILL_KARATE,
  [SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_ARM_FRONT, UPPER_ARM_BACK],
  ladder([MoroteUkeOpenHandStandard, MoroteUkeOpenHandFast]),
);

export const NagashiUkeStandard = exercise('nagashi_uke_standard');
export const NagashiUkeFast = exercise('nagashi_uke_fast');
export const NagashiUkeBand = exercise('nagashi_uke_band');
export const NagashiUkeProgression = progression(
  'Nagashi Uke',
  SKILL_KARATE,
  [UPPER_ARM_FRONT, UPPER_ARM_BACK, CHEST, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  ladder([NagashiUkeStandard, NagashiUkeFast, NagashiUkeBand]),
);

export const ShutoUkeShotokanStandard = exercise('shuto_uke_standard');
export const ShutoUkeShotokanFast = exercise('shuto_uke_fast');
export const ShutoUkeShotokanBand = exercise('shuto_uke_band');
export const ShutoUkeProgression = progression(
  'Shuto Uke',
  SKILL_KARATE,
  [UPPER_ARM_FRONT],
  ladder([ShutoUkeShotokanStandard, ShutoUkeShotokanFast, ShutoUkeShotokanBand]),
);

export const ShutoUkeShitoRyuStandard = exercise('shuto_uke_shito_standard');
export const ShutoUkeShitoRyuFast = exercise('shuto_uke_shito_fast');
export const ShutoUkeShitoRyuBand = exercise('shuto_uke_shito_band');
export const ShutoUkeShitoRyuBandProgression = progression(
  'Shuto Uke Shito Ryu Band',
  SKILL_KARATE,
  [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_BACK],
  ladder([ShutoUkeShitoRyuStandard, ShutoUkeShitoRyuFast, ShutoUkeShitoRyuBand]),
);

export const TeishoUkeKamae = exercise('teisho_uke_kamae');
export const TeishoUkeKamaeProgression = progression(
  'Teisho Uke Kamae',
  SKILL_KARATE,
  [SHOULDER_BACK, SHOULDER_FRONT, SHOULDER_OUTER, UPPER_ARM_BACK, UPPER_ARM_FRONT],
  [TeishoUkeKamae],
);
