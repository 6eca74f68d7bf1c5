/*
 * Declares upper body stretches and shoulder strength exercises and arranges them in progressions,
 * with ladder giving the sequence where there are several steps. Exercises with their own survey
 * rule are classes whose shouldBeIncluded stores a side in this.laterality, if one applies, and
 * returns the decision; the plain constants carry no plan data. Two predicates at the bottom link
 * exercises to each other: one is shared by the lat and pectoralis stretches, the other switches
 * between the wall exercise and its two replacements.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { ShoulderProblemsAnswer, type SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import {
  getShoulderStiffInwards,
  getShoulderStiffOutwards,
  getTightThighs,
  isArmRaiseRestricted,
  isExternalRotationRestricted,
  isInternalRotationRestricted,
} from '../findings';
import { ladder } from '../ladder';
import { hasAny, isAnyYes, isAtMost, namedSide, sideWhere, whereNeeded } from '../prescription';
import { progression } from '../progression';
import { LatissimusTriggerWall } from './trigger-points-hips-and-torso';

const { UNI } = ExerciseLaterality;
const { STRENGTH, STRETCH, STRETCH_AND_STRENGTH } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  CHEST,
  FOREARM,
  GLUTES_BACK,
  LOWER_BACK,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  THIGH_BACK,
  THIGH_FRONT,
  THIGH_INNER,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Both lists are shared by reference between progressions, so changing one in place would reach
 * each progression that received it.
 */
const shoulderExtensionMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_BACK];
const shoulderStretchMuscles = [UPPER_ARM_FRONT, CHEST, SHOULDER_FRONT];

export const BridgeWallPrepHigh = exercise('bridge_wall_prep_high');
export const BridgeWallPrepLow = exercise('bridge_wall_prep_low');
export const BridgeElevatedHigh = exercise('bridge_elevated_high');
export const BridgeElevatedLow = exercise('bridge_elevated_low');
export const BridgeWall = exercise('bridge_wall');
export const BridgeStandard = exercise('bridge_standard');
/**
 * The ladder runs from the wall preparations to the full bridge. The constants have to be declared
 * above this call, since it reads them while the module loads.
 */
export const BridgeProgression = progression(
  'Bridge',
  STRETCH_AND_STRENGTH,
  [FOREARM, UPPER_ARM_BACK, UPPER_BACK, LOWER_BACK, ABDOMINALS_FRONT, GLUTES_BACK, THIGH_FRONT, THIGH_BACK],
  ladder([BridgeWallPrepHigh, BridgeWallPrepLow, BridgeElevatedHigh, BridgeElevatedLow, BridgeWall, BridgeStandard]),
);

export class CrossStretchStandard extends exercise('cross_stretch_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Assigned without a fallback, unlike the outward case in LatStretchStandard. A left
    // shoulder_internal_rotation of 2 with 3 on the right gives LEFT.
    this.laterality = getShoulderStiffInwards(survey);
    return isInternalRotationRestricted(survey);
  }
}

export const CrossStretchStandardProgression = progression(
  'Cross Stretch Standard',
  STRETCH,
  [SHOULDER_BACK],
  [CrossStretchStandard],
);

export const DislocateBand = exercise('dislocate_band');
export const DislocateBandProgression = progression(
  'Dislocate Band',
  STRETCH,
  [CHEST, SHOULDER_FRONT],
  [DislocateBand],
);

export const GreatestStretchStandard = exercise('greatest_stretch_standard', { laterality: UNI });
export const GreatestStretchStandardProgression = progression(
  'Greatest Stretch Standard',
  STRETCH,
  [THIGH_FRONT, THIGH_BACK, THIGH_INNER, ABDOMINALS_SIDE, LOWER_BACK, CHEST],
  [GreatestStretchStandard],
);

/**
 * The base class from whereNeeded holds the decision and this class adds the side.
 * areShouldersStiff is passed while the module loads, which works because function declarations
 * are hoisted. A player with supple shoulders can still be offered the stretch: the tests see
 * OPTIONAL_1 in place of HIGH when isFlavorVarno is false.
 */
export class LatStretchStandard extends whereNeeded(
  exercise('lat_stretch_standard', {
    laterality: UNI,
    duration: 60,
    // Wrapped in a function so that the class imported from the other exercise module is read when
    // the function is called and not while this object is being built.
    substitutes: () => [LatissimusTriggerWall],
    plan: { priority: ExercisePriority.HIGH, sets: 2 },
  }),
  areShouldersStiff,
) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // A forearm that turns outwards less on the right gives RIGHT. If the arms also stay far from
    // the wall, getShoulderStiffOutwards returns undefined and the declared UNI stays.
    this.laterality = getShoulderStiffOutwards(survey) ?? this.laterality;
    // The decision has to go through the base class. Returning areShouldersStiff directly would
    // bypass whereNeeded and what it does for players without the finding.
    return super.shouldBeIncluded(survey);
  }
}

export const LatStretchStandardProgression = progression(
  'Lat Stretch Standard',
  STRETCH,
  [UPPER_BACK],
  [LatStretchStandard],
);

export const PectoralisStretchBenchHigh = exercise('pectoralis_stretch_bench_high');
export const PectoralisStretchBenchHighWeight = exercise('pectoralis_stretch_bench_high_weight');
export const PectoralisStretchProgression = progression(
  'Pectoralis Stretch',
  STRETCH,
  [CHEST],
  ladder([PectoralisStretchBenchHigh, PectoralisStretchBenchHighWeight]),
);

export const PectoralisStretchBenchLow = exercise('pectoralis_stretch_bench_low');

export class PectoralisStretchBenchLowWeight extends exercise('pectoralis_stretch_bench_low_weight', {
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2, equipment: ['dumbbells'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // Same lookup as in LatStretchStandard but with another fallback: no laterality is declared,
    // so the tests expect BI where the lat stretch gets UNI. One stiff side still narrows it, for
    // example to RIGHT.
    this.laterality = getShoulderStiffOutwards(survey) ?? this.laterality;
    return areShouldersStiff(survey);
  }
}

export const PectoralisStretchBenchLowProgression = progression(
  'Pectoralis Stretch Bench Low',
  STRETCH,
  [CHEST],
  ladder([PectoralisStretchBenchLow, PectoralisStretchBenchLowWeight]),
);

export class RectusStretchStandard extends exercise('rectus_stretch_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const { left, right } = getTightThighs(survey);
    // Side and decision come from the same pair of flags. With only quadrizeps_stretch_right
    // false, the right thigh is tight and the result is RIGHT.
    this.laterality = sideWhere(left, right);
    return left || right;
  }
}

export const RectusStretchStandardProgression = progression(
  'Rectus Stretch Standard',
  STRETCH,
  [THIGH_FRONT],
  [RectusStretchStandard],
);

export const ScorpionStretchStandard = exercise('scorpion_stretch_standard');
export const ScorpionStretchStandardProgression = progression(
  'Scorpion Stretch Standard',
  STRETCH,
  [THIGH_FRONT, ABDOMINALS_SIDE, UPPER_BACK, CHEST],
  [ScorpionStretchStandard],
);

export const ShoulderExtensionWarmup = exercise('shoulder_extension_warmup');

/**
 * Planned under the same condition as ShoulderExtensionPassive, so the two appear together. It is
 * measured in repetitions, whereas the other planned exercises here use a duration.
 */
export class ShoulderExtensionActiveBand extends exercise('shoulder_extension_active_band', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PAIN, sets: 2, equipment: ['thera_band'] },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return needsShoulderExtension(survey);
  }
}

export const ShoulderExtensionActiveWeight = exercise('shoulder_extension_active_weight');
export const ShoulderExtensionProgression = progression(
  'Shoulder Extension',
  STRENGTH,
  shoulderExtensionMuscles,
  ladder([ShoulderExtensionWarmup, ShoulderExtensionActiveBand, ShoulderExtensionActiveWeight]),
);

/**
 * The default for shoulders that need no special work. Inclusion is unconditional and the
 * exclusion does the choosing, using the very predicate that includes the band and passive
 * exercises. Keeping that predicate shared is what prevents the wall exercise from being planned
 * beside them, or all three from missing.
 */
export class ShoulderExtensionActiveWall extends exercise('shoulder_extension_active_wall', {
  duration: 30,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded() {
    return true;
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    // A passive extension of 2 excludes the wall exercise and brings in the other two; at 3,
    // without pain in front or behind, it is the other way round.
    return needsShoulderExtension(survey);
  }
}

export const ShoulderExtensionActiveWallProgression = progression(
  'Shoulder Extension Active Wall',
  STRENGTH,
  shoulderExtensionMuscles,
  [ShoulderExtensionActiveWall],
);

export class ShoulderExtensionPassive extends exercise('shoulder_extension_passive', {
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return needsShoulderExtension(survey);
  }
}

export const ShoulderExtensionPassiveProgression = progression(
  'Shoulder Extension Passive',
  STRETCH,
  shoulderStretchMuscles,
  [ShoulderExtensionPassive],
);

export const ShoulderExtensionSupport = exercise('shoulder_extension_support');
/**
 * Lists the same three regions as shoulderStretchMuscles but in a different order, so putting the
 * constant here would change the list.
 */
export const ShoulderExtensionSupportProgression = progression(
  'Shoulder Extension Support',
  STRETCH,
  [SHOULDER_FRONT, UPPER_ARM_FRONT, CHEST],
  [ShoulderExtensionSupport],
);

export const ShoulderExtensionSupportBand = exercise('shoulder_extension_support_band');
export const ShoulderExtensionSupportBandProgression = progression(
  'Shoulder Extension Support Band',
  STRETCH,
  shoulderStretchMuscles,
  [ShoulderExtensionSupportBand],
);

export const ShoulderFlexionActive = exercise('shoulder_flexion_active');
export const ShoulderFlexionActiveHard = exercise('shoulder_flexion_active_hard');
export const ShoulderFlexionWeight = exercise('shoulder_flexion_weight');
export const ShoulderFlexionProgression = progression(
  'Shoulder Flexion',
  STRENGTH,
  [SHOULDER_FRONT, UPPER_BACK],
  ladder([ShoulderFlexionActive, ShoulderFlexionActiveHard, ShoulderFlexionWeight]),
);

export const ShoulderFlexionPassive = exercise('shoulder_flexion_passive');
export const ShoulderFlexionPassiveProgression = progression(
  'Shoulder Flexion Passive',
  STRETCH,
  [UPPER_BACK, CHEST],
  [ShoulderFlexionPassive],
);

export const ShoulderFlexionWarmup = exercise('shoulder_flexion_warmup', { laterality: UNI });
export const ShoulderFlexionWarmupProgression = progression(
  'Shoulder Flexion Warmup',
  STRENGTH,
  [SHOULDER_FRONT, UPPER_BACK],
  [ShoulderFlexionWarmup],
);

export const ShoulderStretchWallHigh = exercise('shoulder_stretch_wall_high');
export const ShoulderStretchWallMedium = exercise('shoulder_stretch_wall_medium');
export const ShoulderStretchWallLow = exercise('shoulder_stretch_wall_low');
export const ShoulderStretchProgression = progression(
  'Shoulder Stretch',
  STRETCH,
  [CHEST, UPPER_BACK, SHOULDER_BACK],
  ladder([ShoulderStretchWallHigh, ShoulderStretchWallMedium, ShoulderStretchWallLow]),
);

export const ShoulderTBench = exercise('shoulder_t_bench');
export const ShoulderTBenchProgression = progression('Shoulder T Bench', STRETCH, [CHEST], [ShoulderTBench]);

export const ShoulderTBenchWeight = exercise('shoulder_t_bench_weight');
export const ShoulderTBenchWeightProgression = progression(
  'Shoulder T Bench Weight',
  STRETCH,
  [CHEST],
  [ShoulderTBenchWeight],
);

export const SideStretchStanding = exercise('side_stretch_standing');
export const SideStretchBendSupport = exercise('side_stretch_bend_support', { laterality: UNI });

/**
 * Carries a full plan, yet no survey answer selects it. It remains the third of four steps in
 * SideStretchProgression.
 */
export class SideStretchSupport extends exercise('side_stretch_support', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.PAIN, sets: 2 },
}) {
  override shouldBeIncluded() {
    return false;
  }
}

export const SideStretchFull = exercise('side_stretch_full', { laterality: UNI });
export const SideStretchProgression = progression(
  'Side Stretch',
  STRETCH,
  [ABDOMINALS_SIDE, THIGH_INNER],
  ladder([SideStretchStanding, SideStretchBendSupport, SideStretchSupport, SideStretchFull]),
);

export class ThoracicSpineStretchStandard extends exercise('thoracic_spine_stretch_standard', {
  laterality: UNI,
  duration: 60,
  plan: { priority: ExercisePriority.HIGH, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    // The side and the decision come from different answers: this one says which direction is
    // worse, the next one whether the spine is stiff at all. If no single side is named, UNI stays
    // and both are stretched.
    this.laterality = namedSide(survey, 'thoracic_spine_rotation_problems') ?? this.laterality;
    return isAnyYes(survey, 'thoracic_spine_rotation');
  }
}

export const ThoracicSpineStretchStandardProgression = progression(
  'Thoracic Spine Stretch Standard',
  STRETCH,
  [UPPER_BACK, LOWER_BACK, ABDOMINALS_SIDE],
  [ThoracicSpineStretchStandard],
);

/**
 * Either restriction is enough. Only the outward rotation can lead to a single side, which is why
 * the callers look up the side separately.
 */
function areShouldersStiff(survey: SurveyAnswers) {
  return isArmRaiseRestricted(survey) || isExternalRotationRestricted(survey);
}

/**
 * Pain on top of the shoulder is not in the list and so does not count. The limit of 2 is
 * inclusive and matches the one in ShoulderTriggerFront, though each is written out separately.
 */
function needsShoulderExtension(survey: SurveyAnswers) {
  const { BACK, FRONT } = ShoulderProblemsAnswer;
  return (
    hasAny(survey.answer('shoulder_problems'), FRONT, BACK) || isAtMost(survey.answer('shoulder_passive_extension'), 2)
  );
}
