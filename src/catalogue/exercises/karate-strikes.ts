/*
 * Declares the karate strike variants and groups them into progressions of type SKILL_KARATE. An
 * exercise() call turns an id string into a variant, and the resulting constant then goes into the
 * array given to progression(), next to a title and a list of body regions. Groups of two or more
 * variants pass through ladder() first, while a single variant is handed over as a plain array.
 * All of this runs once when the module loads, from top to bottom, so a variant has to be declared
 * above the progression that uses it.
 */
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

/**
 * One array object serves both the plain and the turned-hand Shihon Nukite progressions, so adding
 * or removing a region here changes both.
 */
const shihonNukiteMuscles = [UPPER_ARM_BACK, CHEST, UPPER_BACK, SHOULDER_FRONT];
/**
 * Serves ShutoUchiProgression and ShutoUchiBandProgression alike; give one of them its own list if
 * their regions ever need to differ.
 */
const shutoUchiMuscles = [UPPER_ARM_FRONT, UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, CHEST];
/**
 * Used by the two Uraken Shotokan progressions, with and without the step. Uraken Uchi does not
 * read it.
 */
const urakenShotokanMuscles = [
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
  SHOULDER_FRONT,
  SHOULDER_BACK,
  SHOULDER_OUTER,
];

export const GedanNukiteStandard = exercise('gedan_nukite_standard');
export const GedanNukiteFast = exercise('gedan_nukite_fast');
/**
 * Names the same five regions as Haito Uchi, in another order. Both lists are written inline, so
 * an edit to one does not reach the other.
 */
export const GedanNukiteProgression = progression(
  'Gedan Nukite',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, SHOULDER_FRONT, UPPER_BACK, ABDOMINALS_SIDE],
  ladder([GedanNukiteStandard, GedanNukiteFast]),
);

export const HaitoUchiStandard = exercise('haito_uchi_standard');
export const HaitoUchiFast = exercise('haito_uchi_fast');
export const HaitoUchiBand = exercise('haito_uchi_band');
export const HaitoUchiProgression = progression(
  'Haito Uchi',
  SKILL_KARATE,
  [UPPER_ARM_BACK, CHEST, UPPER_BACK, ABDOMINALS_SIDE, SHOULDER_FRONT],
  ladder([HaitoUchiStandard, HaitoUchiFast, HaitoUchiBand]),
);

export const ShihonNukiteStandard = exercise('shihon_nukite_standard');
export const ShihonNukiteFast = exercise('shihon_nukite_fast');
export const ShihonNukiteBand = exercise('shihon_nukite_band');
export const ShihonNukiteProgression = progression(
  'Shihon Nukite',
  SKILL_KARATE,
  shihonNukiteMuscles,
  ladder([ShihonNukiteStandard, ShihonNukiteFast, ShihonNukiteBand]),
);

export const ShihonNukiteTurnedHand = exercise('shihon_nukite_turned_hand');
/**
 * A one-variant progression, so the array is passed directly without ladder(). The turned hand is
 * not a rung of the ladder above, although it shares that ladder's regions.
 */
export const ShihonNukiteTurnedHandProgression = progression(
  'Shihon Nukite Turned Hand',
  SKILL_KARATE,
  shihonNukiteMuscles,
  [ShihonNukiteTurnedHand],
);

export const ShutoUchiAgeUkeStandard = exercise('shuto_uchi_age_uke_standard');
export const ShutoUchiAgeUkeFast = exercise('shuto_uchi_age_uke_fast');
/**
 * Holds the age uke variants, despite the shorter title. The plain shuto_uchi ids belong to
 * ShutoUchiBandProgression below, so check the array and not the name before moving a variant.
 */
export const ShutoUchiProgression = progression(
  'Shuto Uchi',
  SKILL_KARATE,
  shutoUchiMuscles,
  ladder([ShutoUchiAgeUkeStandard, ShutoUchiAgeUkeFast]),
);

export const ShutoUchiStandard = exercise('shuto_uchi_standard');
export const ShutoUchiFast = exercise('shuto_uchi_fast');
export const ShutoUchiBand = exercise('shuto_uchi_band');
/**
 * Titled after its last rung, but the ladder also carries the standard and fast variants.
 */
export const ShutoUchiBandProgression = progression(
  'Shuto Uchi Band',
  SKILL_KARATE,
  shutoUchiMuscles,
  ladder([ShutoUchiStandard, ShutoUchiFast, ShutoUchiBand]),
);

export const TeishoUchiStandard = exercise('teisho_uchi_standard');
export const TeishoUchiFast = exercise('teisho_uchi_fast');
export const TeishoUchiBand = exercise('teisho_uchi_band');
export const TeishoUchiProgression = progression(
  'Teisho Uchi',
  SKILL_KARATE,
  [UPPER_BACK, UPPER_ARM_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  ladder([TeishoUchiStandard, TeishoUchiFast, TeishoUchiBand]),
);

export const TeishoUchiNagashiUkeStandard = exercise('teisho_uchi_nagashi_uke_standard');
export const TeishoUchiNagashiUkeFast = exercise('teisho_uchi_nagashi_uke_fast');
export const TeishoUchiNagashiUkeFastProgression = progression(
  'Teisho Uchi Nagashi Uke Fast',
  SKILL_KARATE,
  [UPPER_BACK, SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER],
  ladder([TeishoUchiNagashiUkeStandard, TeishoUchiNagashiUkeFast]),
);

export const TettsuiUchiStandard = exercise('tettsui_uchi_standard');
export const TettsuiUchiBand = exercise('tettsui_uchi_band', { laterality: UNI });
/**
 * The fifth argument hands progression() an explicit 'tettsuiuchi_progression', written without a
 * separator where the title has a hyphen. Changing the title leaves this string as it is.
 */
export const TettsuiUchiProgression = progression(
  'Tettsui-Uchi',
  SKILL_KARATE,
  [],
  ladder([TettsuiUchiStandard, TettsuiUchiBand]),
  'tettsuiuchi_progression',
);

export const UrakenShotokanStandard = exercise('uraken_shotokan_standard');
export const UrakenShotokanFast = exercise('uraken_shotokan_fast');
export const UrakenShotokanProgression = progression(
  'Uraken Shotokan',
  SKILL_KARATE,
  urakenShotokanMuscles,
  ladder([UrakenShotokanStandard, UrakenShotokanFast]),
);

export const UrakenShotokanStepStandard = exercise('uraken_shotokan_step_standard');
export const UrakenShotokanStepFast = exercise('uraken_shotokan_step_fast');
export const UrakenShotokanStepFastProgression = progression(
  'Uraken Shotokan Step Fast',
  SKILL_KARATE,
  urakenShotokanMuscles,
  ladder([UrakenShotokanStepStandard, UrakenShotokanStepFast]),
);

export const UrakenUchiStandard = exercise('uraken_uchi_standard');
export const UrakenUchiFast = exercise('uraken_uchi_fast');
export const UrakenUchiBand = exercise('uraken_uchi_band');
/**
 * Passes its own fifth argument too, again joining the two words that the title separates with a
 * hyphen.
 */
export const UrakenUchiProgression = progression(
  'Uraken-Uchi',
  SKILL_KARATE,
  [],
  ladder([UrakenUchiStandard, UrakenUchiFast, UrakenUchiBand]),
  'urakenuchi_progression',
);
