import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { prescribeLoad } from '../heavyLoad';
import { ladder } from '../ladder';
import { matchesDays } from '../matchesDays';
import { calculateReps, difficultyFits, isAnyYes } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const { ABDOMINALS_FRONT, FOREARM, LOWER_BACK, UPPER_ARM_FRONT, UPPER_BACK } = BodyRegion;

const pullUpMuscles = [FOREARM, UPPER_ARM_FRONT, UPPER_BACK];
const chinUpMuscles = [FOREARM, UPPER_ARM_FRONT, UPPER_BACK, ABDOMINALS_FRONT];

export const BarMuscleUpFootSupport = exercise('bar_muscle_up_foot_support');
export const BarMuscleUpFootSupportProgression = progression('Bar Muscle Up Foot Support', STRENGTH, pullUpMuscles, [
  BarMuscleUpFootSupport,
]);

export const ChinUpFootSupport = exercise('chin_up_foot_support');
export const ChinUpBandRings = exercise('chin_up_band_rings');
export const ChinUpStandardRings = exercise('chin_up_standard_rings');
export const ChinUpWeightRings = exercise('chin_up_weight_rings');
export const ChinUpArcherRings = exercise('chin_up_archer_rings');
export const ChinUpOneArm = exercise('chin_up_one_arm', { laterality: UNI });
export const ChinUpProgression = progression(
  'Chin Up',
  STRENGTH,
  chinUpMuscles,
  ladder([ChinUpFootSupport, ChinUpBandRings, ChinUpStandardRings, ChinUpWeightRings, ChinUpArcherRings, ChinUpOneArm]),
);

export const ChinUpBand = exercise('chin_up_band');
export const ChinUpBandProgression = progression('Chin Up Band', STRENGTH, chinUpMuscles, [ChinUpBand]);

export const ChinUpEccentricRings = exercise('chin_up_eccentric_rings');
export const ChinUpEccentricRingsProgression = progression('Chin Up Eccentric Rings', STRENGTH, chinUpMuscles, [
  ChinUpEccentricRings,
]);

export const ChinUpFalseGripRings = exercise('chin_up_false_grip_rings');
export const ChinUpFalseGripRingsProgression = progression('Chin Up False Grip Rings', STRENGTH, chinUpMuscles, [
  ChinUpFalseGripRings,
]);

export const ChinUpHangingLRings = exercise('chin_up_hanging_l_rings');
export const ChinUpHangingLRingsProgression = progression('Chin Up Hanging L Rings', STRENGTH, chinUpMuscles, [
  ChinUpHangingLRings,
]);

export const HangActiveStandard = exercise('hang_active_standard');
export const HangActiveWeight = exercise('hang_active_weight');
export const HangActiveShift = exercise('hang_active_shift');
export const HangActiveOneArm = exercise('hang_active_one_arm', { laterality: UNI });
export const HangActiveProgression = progression(
  'Hang Active',
  STRENGTH,
  [FOREARM, UPPER_BACK],
  ladder([HangActiveStandard, HangActiveWeight, HangActiveShift, HangActiveOneArm]),
);

export const HangShrugSupport = exercise('hang_shrug_support');
export const HangShrugStandard = exercise('hang_shrug_standard');
export const HangShrugAlternate = exercise('hang_shrug_alt');
export const HangShrugReach = exercise('hang_shrug_reach', { laterality: UNI });
export const HangShrugReachWeight = exercise('hang_shrug_reach_weight', { laterality: UNI });
export const HangShrugHeavy = exercise('hang_shrug_heavy');
export const HangShrugProgression = progression(
  'Hang Shrug',
  STRENGTH,
  [FOREARM, UPPER_BACK],
  ladder([
    HangShrugSupport,
    HangShrugStandard,
    HangShrugAlternate,
    HangShrugReach,
    HangShrugReachWeight,
    HangShrugHeavy,
  ]),
);

export const HangShrugArchedSupport = exercise('hang_shrug_arched_support');
export const HangShrugArchedSupportProgression = progression(
  'Hang Shrug Arched Support',
  STRENGTH,
  [FOREARM, UPPER_BACK],
  [HangShrugArchedSupport],
);

export const LatPulldownStandard = exercise('lat_pulldown_standard');
export const LatPulldownStandardProgression = progression('Lat Pulldown Standard', STRENGTH, pullUpMuscles, [
  LatPulldownStandard,
]);

export const PullUpArched = exercise('pull_up_arched');
export const PullUpArchedProgression = progression('Pull Up Arched', STRENGTH, pullUpMuscles, [PullUpArched]);

export const PullUpArchedBand = exercise('pull_up_arched_band');
export const PullUpArchedBandProgression = progression('Pull Up Arched Band', STRENGTH, pullUpMuscles, [
  PullUpArchedBand,
]);

export const PullUpArchedFootSupport = exercise('pull_up_arched_foot_support');
export const PullUpArchedFootSupportProgression = progression('Pull Up Arched Foot Support', STRENGTH, pullUpMuscles, [
  PullUpArchedFootSupport,
]);

export const PullUpArchedWeight = exercise('pull_up_arched_weight');
export const PullUpArchedWeightProgression = progression('Pull Up Arched Weight', STRENGTH, pullUpMuscles, [
  PullUpArchedWeight,
]);

export const PullUpBand = exercise('pull_up_band');
export const PullUpBandProgression = progression('Pull Up Band', STRENGTH, pullUpMuscles, [PullUpBand]);

export const PullUpFalseGrip = exercise('pull_up_false_grip');
export const PullUpFalseGripProgression = progression('Pull Up False Grip', STRENGTH, pullUpMuscles, [PullUpFalseGrip]);

export const PullUpFootSupport = exercise('pull_up_foot_support');
export const PullUpFootSupportProgression = progression('Pull Up Foot Support', STRENGTH, pullUpMuscles, [
  PullUpFootSupport,
]);

export const PullUpGirondaFootSupport = exercise('pull_up_gironda_foot_support');
export const PullUpGirondaFootSupportProgression = progression(
  'Pull Up Gironda Foot Support',
  STRENGTH,
  pullUpMuscles,
  [PullUpGirondaFootSupport],
);

export const PullUpWeight = exercise('pull_up_weight');
export const PullUpWeightProgression = progression('Pull Up Weight', STRENGTH, pullUpMuscles, [PullUpWeight]);

export const RingRowUpright = exercise('ring_row_upright');

export class RingRowDiagonal extends exercise('ring_row_diagonal', {
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.LOW,
    sets: 4,
    equipment: ['trx_or_rings'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('rowing'));
  }
}

export class RingRowHorizontal extends exercise('ring_row_horizontal', {
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.MEDIUM,
    sets: 4,
    equipment: ['trx_or_rings'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const rows = survey.answer('rowing');
    this.repetitions = calculateReps(rows);
    return survey.isBasic && difficultyFits(this, rows);
  }
}

export class RingRowHorizontalElevated extends exercise('ring_row_horizontal_elevated', {
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 4,
    equipment: ['trx_or_rings'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('rowing'));
  }
}

export const RingRowHorizontalElevatedHigh = exercise('ring_row_horizontal_elevated_high');
export const RingRowElevatedArcher = exercise('ring_row_elevated_archer', { laterality: UNI });
export const RingRowProgression = progression(
  'Ring Row',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK],
  ladder([
    RingRowUpright,
    RingRowDiagonal,
    RingRowHorizontal,
    RingRowHorizontalElevated,
    RingRowHorizontalElevatedHigh,
    RingRowElevatedArcher,
  ]),
);

export const RingRowSingleHigh = exercise('ring_row_single_high', { laterality: UNI });
export const RingRowSingleHighProgression = progression(
  'Ring Row Single High',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK],
  [RingRowSingleHigh],
);

export const RingRowSingleLow = exercise('ring_row_single_low', { laterality: UNI });
export const RingRowSingleLowProgression = progression(
  'Ring Row Single Low',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK],
  [RingRowSingleLow],
);

export const RowBand = exercise('row_band');
export const RowBandProgression = progression('Row Band', STRENGTH, [UPPER_ARM_FRONT, UPPER_BACK], [RowBand]);

export const RowBandStand = exercise('row_band_stand');
export const RowBandStandProgression = progression(
  'Row Band Stand',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK],
  [RowBandStand],
);

export class RowHeavyBarbell extends exercise('row_heavy_barbell', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, highIntensityThreshold: 1, sets: 5 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('rowing_max_weight_reps'),
      weight: survey.answer('rowing_max_weight'),
    };
    prescribeLoad(this, survey, tested, slot, { 3: 1, 4: 2 });
    return survey.isAdvanced && matchesDays(this.id, slot);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'arm_pain');
  }
}

export const RowHeavyBarbellProgression = progression(
  'Row Heavy Barbell',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK, LOWER_BACK],
  [RowHeavyBarbell],
);

export const RowHighBand = exercise('row_high_band');
export const RowHighBandProgression = progression(
  'Row High Band',
  STRENGTH,
  [UPPER_ARM_FRONT, UPPER_BACK],
  [RowHighBand],
);
