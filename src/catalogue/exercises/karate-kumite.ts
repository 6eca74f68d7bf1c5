/*
 * Builds the karate kumite part of the exercise catalogue: each movement is created by exercise(),
 * and related movements are then gathered by progression() under a title, a skill type and a list
 * of worked body regions. Movements that need no rules of their own are plain constants, while the
 * two burpee variants extend the class that exercise() returns so they can decide from the survey
 * and edition whether they apply. Where a movement has several variants they pass through ladder()
 * in a deliberate order, and a lone movement goes in as a bare array. Everything is evaluated once
 * at import, so an exercise has to be declared above the progression that lists it.
 */
import type { Edition } from '../../edition/Edition';
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { matchesDays } from '../matchesDays';
import { footworkMuscles, karateMuscles } from '../muscles';
import { isAnyYes } from '../prescription';
import { progression } from '../progression';
import { LungeWalkDumbbell } from './lunges-and-single-leg-squats';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const {
  ABDOMINALS_SIDE,
  CHEST,
  GLUTES_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Ten regions shared by the four gyaku progressions below. They all receive this same array
 * object, so an edit here changes all four, and code that mutated the list through one progression
 * would alter the others too.
 */
const gyakuMuscles = [
  UPPER_ARM_FRONT,
  UPPER_ARM_BACK,
  UPPER_BACK,
  CHEST,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  THIGH_FRONT,
  LOWER_LEG_CALF,
  SHOULDER_FRONT,
  SHOULDER_BACK,
];
/**
 * Shorter list for the two kizami progressions. Compared with gyakuMuscles it leaves out the front
 * of the upper arm, the upper back, the side abdominals and the back of the shoulder.
 */
const kizamiMuscles = [UPPER_ARM_BACK, CHEST, SHOULDER_FRONT, THIGH_FRONT, LOWER_LEG_CALF, GLUTES_BACK];

/**
 * The plan borrows the index of burpee_ren_zuki_fast rather than naming one of its own, which ties
 * the slow variant to the fast variant's place. Changing that index entry therefore affects this
 * class as well.
 */
export class BurpeeRenZukiStandard extends exercise('burpee_ren_zuki_standard', {
  plan: { index: ExerciseIndex.burpee_ren_zuki_fast, priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  /**
   * Stricter than the fast variant: being advanced is not enough, the id must also match the days
   * of the slot. The empty default lets callers omit the slot, in which case matchesDays decides
   * on an object with no fields set.
   */
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    return survey.isAdvanced && matchesDays(this.id, slot);
  }

  override shouldBeExcluded(survey: SurveyAnswers, edition: Edition) {
    return areBurpeesExcluded(survey, edition);
  }
}

/**
 * Applies to every advanced survey without looking at the slot, so an advanced user can qualify
 * for this variant when the standard one is turned down by its day check.
 */
export class BurpeeRenZukiFast extends exercise('burpee_ren_zuki_fast', {
  // Written as a function so that LungeWalkDumbbell is looked up when the substitutes are
  // requested, not while this module is loading. That keeps the reference independent of import
  // order.
  substitutes: () => [LungeWalkDumbbell],
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isAdvanced;
  }

  /**
   * Uses the same helper as the standard variant, so both burpees are ruled out under identical
   * conditions. A new condition belongs in the helper, otherwise the two would drift apart.
   */
  override shouldBeExcluded(survey: SurveyAnswers, edition: Edition) {
    return areBurpeesExcluded(survey, edition);
  }
}

export const BurpeeRenZukiProgression = progression(
  'Burpee Ren Zuki',
  SKILL_KARATE,
  footworkMuscles,
  ladder([BurpeeRenZukiStandard, BurpeeRenZukiFast]),
);

export const GyakuFullStepKumiteStandard = exercise('gyaku_full_step_kumite_standard', { laterality: UNI });
export const GyakuFullStepKumiteFast = exercise('gyaku_full_step_kumite_fast', { laterality: UNI });
export const GyakuFullStepProgression = progression(
  'Gyaku Full Step',
  SKILL_KARATE,
  gyakuMuscles,
  ladder([GyakuFullStepKumiteStandard, GyakuFullStepKumiteFast]),
);

export const GyakuGuardRemoveKumiteStandard = exercise('gyaku_guard_remove_kumite_standard', { laterality: UNI });
export const GyakuGuardRemoveKumiteFast = exercise('gyaku_guard_remove_kumite_fast', { laterality: UNI });
export const GyakuGuardRemoveProgression = progression(
  'Gyaku Guard Remove',
  SKILL_KARATE,
  gyakuMuscles,
  ladder([GyakuGuardRemoveKumiteStandard, GyakuGuardRemoveKumiteFast]),
);

export const GyakuZukiKumiteStandard = exercise('gyaku_zuki_kumite_standard', { laterality: UNI });
export const GyakuZukiKumiteFast = exercise('gyaku_zuki_kumite_fast', { laterality: UNI });
export const GyakuZukiKumiteFastProgression = progression(
  'Gyaku Zuki Kumite Fast',
  SKILL_KARATE,
  gyakuMuscles,
  ladder([GyakuZukiKumiteStandard, GyakuZukiKumiteFast]),
);

/**
 * A single movement with no slower variant, so the progression gets a one-element array without
 * ladder().
 */
export const GyakuZukiRepetitionFast = exercise('gyaku_zuki_repetition_fast', { laterality: UNI });
export const GyakuZukiRepetitionFastProgression = progression(
  'Gyaku Zuki Repetition Fast',
  SKILL_KARATE,
  gyakuMuscles,
  [GyakuZukiRepetitionFast],
);

/**
 * This combination is filed under the kizami regions, not the gyaku ones, although both words
 * appear in its title.
 */
export const KizamiGyakuKumiteStandard = exercise('kizami_gyaku_kumite_standard', { laterality: UNI });
export const KizamiGyakuKumiteFast = exercise('kizami_gyaku_kumite_fast', { laterality: UNI });
export const KizamiGyakuProgression = progression(
  'Kizami Gyaku',
  SKILL_KARATE,
  kizamiMuscles,
  ladder([KizamiGyakuKumiteStandard, KizamiGyakuKumiteFast]),
);

export const KizamiZukiKumiteStandard = exercise('kizami_zuki_kumite_standard', { laterality: UNI });
export const KizamiZukiKumiteFast = exercise('kizami_zuki_kumite_fast', { laterality: UNI });
export const KizamiZukiProgression = progression(
  'Kizami Zuki',
  SKILL_KARATE,
  kizamiMuscles,
  ladder([KizamiZukiKumiteStandard, KizamiZukiKumiteFast]),
);

/**
 * Unlike most of the numbered drills, this one sets UNI, as does drill 4. The others leave
 * laterality to whatever exercise() supplies.
 */
export const KumiteDrill10Standard = exercise('kumite_drill_10_standard', { laterality: UNI });
export const KumiteDrill10StandardProgression = progression('Kumite Drill 10 Standard', SKILL_KARATE, karateMuscles, [
  KumiteDrill10Standard,
]);

export const KumiteDrill1Standard = exercise('kumite_drill_1_standard');
export const KumiteDrill1Fast = exercise('kumite_drill_1_fast');
export const KumiteDrillProgression = progression(
  'Kumite Drill',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill1Standard, KumiteDrill1Fast]),
);

export const KumiteDrill2Standard = exercise('kumite_drill_2_standard');
export const KumiteDrill2Fast = exercise('kumite_drill_2_fast');
export const KumiteDrill2FastProgression = progression(
  'Kumite Drill 2 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill2Standard, KumiteDrill2Fast]),
);

export const KumiteDrill3Standard = exercise('kumite_drill_3_standard');
export const KumiteDrill3Fast = exercise('kumite_drill_3_fast');
export const KumiteDrill3FastProgression = progression(
  'Kumite Drill 3 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill3Standard, KumiteDrill3Fast]),
);

export const KumiteDrill4Standard = exercise('kumite_drill_4_standard', { laterality: UNI });
export const KumiteDrill4Fast = exercise('kumite_drill_4_fast', { laterality: UNI });
export const KumiteDrill4FastProgression = progression(
  'Kumite Drill 4 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill4Standard, KumiteDrill4Fast]),
);

export const KumiteDrill5Standard = exercise('kumite_drill_5_standard');
export const KumiteDrill5Fast = exercise('kumite_drill_5_fast');
export const KumiteDrill5FastProgression = progression(
  'Kumite Drill 5 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill5Standard, KumiteDrill5Fast]),
);

export const KumiteDrill6Standard = exercise('kumite_drill_6_standard');
export const KumiteDrill6Fast = exercise('kumite_drill_6_fast');
export const KumiteDrill6FastProgression = progression(
  'Kumite Drill 6 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill6Standard, KumiteDrill6Fast]),
);

export const KumiteDrill7Standard = exercise('kumite_drill_7_standard');
export const KumiteDrill7Fast = exercise('kumite_drill_7_fast');
export const KumiteDrill7FastProgression = progression(
  'Kumite Drill 7 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill7Standard, KumiteDrill7Fast]),
);

export const KumiteDrill8Standard = exercise('kumite_drill_8_standard');
export const KumiteDrill8Fast = exercise('kumite_drill_8_fast');
export const KumiteDrill8FastProgression = progression(
  'Kumite Drill 8 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill8Standard, KumiteDrill8Fast]),
);

/**
 * The only kumite ladder with three rungs: a jump variant follows the fast one. Its title carries
 * no drill number, so it is easily confused with the progression built from drill 1, which is
 * called Kumite Drill.
 */
export const KumiteDrill9Standard = exercise('kumite_drill_9_standard');
export const KumiteDrill9Fast = exercise('kumite_drill_9_fast');
export const KumiteDrill9Jump = exercise('kumite_drill_9_jump');
export const KumiteDrillFastProgression = progression(
  'Kumite Drill Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KumiteDrill9Standard, KumiteDrill9Fast, KumiteDrill9Jump]),
);

export const KumiteFeintStandard = exercise('kumite_feint_standard');
export const KumiteFeintStandardProgression = progression('Kumite Feint Standard', SKILL_KARATE, karateMuscles, [
  KumiteFeintStandard,
]);

/**
 * Tests the edition first, so in a Quellin edition the result is true whatever the survey says.
 * Otherwise one yes among the four complaints is enough: a survey with only knee_pain answered yes
 * gives true, and one with four no answers gives false. As a function declaration it is hoisted,
 * which is why the classes above can call it.
 */
function areBurpeesExcluded(survey: SurveyAnswers, { isFlavorQuellin }: Edition) {
  return isFlavorQuellin || isAnyYes(survey, 'lower_back_problems', 'knee_pain', 'foot_pain', 'hip_pain');
}
