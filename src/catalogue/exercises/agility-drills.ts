import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseIndex } from '../../model/ExerciseIndex';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { footworkMuscles } from '../muscles';
import { tennisOnly } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL } = ExerciseType;
const {
  FOOT_SOLE,
  GLUTES_BACK,
  GLUTES_OUTER,
  LOWER_LEG_CALF,
  LOWER_LEG_SHIN,
  THIGH_BACK,
  THIGH_FRONT,
  THIGH_INNER,
  THIGH_OUTER,
} = BodyRegion;

const cubeDrillMuscles = [
  GLUTES_BACK,
  GLUTES_OUTER,
  THIGH_INNER,
  THIGH_BACK,
  THIGH_FRONT,
  LOWER_LEG_CALF,
  LOWER_LEG_SHIN,
  FOOT_SOLE,
];
const pyramidDrillMuscles = [THIGH_FRONT, GLUTES_BACK, THIGH_INNER, THIGH_OUTER, LOWER_LEG_CALF];
const vDrillMuscles = [GLUTES_BACK, GLUTES_OUTER, THIGH_FRONT, THIGH_OUTER, LOWER_LEG_CALF];

export class ConeTouchLateralFast extends tennisOnly(
  exercise('cone_touch_lateral_fast', {
    duration: 40,
    plan: { index: ExerciseIndex.lobelle_optional, priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const ConeTouchLateralPartner = exercise('cone_touch_lateral_partner');
export const ConeTouchLateralPartnerFast = exercise('cone_touch_lateral_partner_fast');
export const ConeTouchProgression = progression('Cone Touch', SKILL, footworkMuscles, [
  ConeTouchLateralFast,
  ConeTouchLateralPartner,
  ConeTouchLateralPartnerFast,
]);

export const ConeTouchLateral = exercise('cone_touch_lateral_standard');
export const ConeTouchLateralStandardProgression = progression('Cone Touch Lateral Standard', SKILL, footworkMuscles, [
  ConeTouchLateral,
]);

ladder([ConeTouchLateral, ConeTouchLateralFast, ConeTouchLateralPartner, ConeTouchLateralPartnerFast]);

export class ConeTouchTurnStandard extends tennisOnly(
  exercise('cone_touch_turn_standard', {
    duration: 40,
    plan: { index: ExerciseIndex.lobelle_optional, priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const ConeTouchTurnFast = exercise('cone_touch_turn_fast');
export const ConeTouchTurnFastProgression = progression(
  'Cone Touch Turn Fast',
  SKILL,
  footworkMuscles,
  ladder([ConeTouchTurnStandard, ConeTouchTurnFast]),
);

export const CubeDrillStandard = exercise('cube_drill_standard');

export class CubeDrillFast extends tennisOnly(
  exercise('cube_drill_fast', {
    duration: 40,
    plan: { index: ExerciseIndex.lobelle_optional, priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const CubeDrillPartner = exercise('cube_drill_partner');
export const CubeDrillPartnerFast = exercise('cube_drill_partner_fast');
export const CubeDrillProgression = progression(
  'Cube Drill',
  SKILL,
  cubeDrillMuscles,
  ladder([CubeDrillStandard, CubeDrillFast, CubeDrillPartner, CubeDrillPartnerFast]),
);

export const DecisionSprintClose = exercise('decision_sprint_close');
export const DecisionSprintMedium = exercise('decision_sprint_medium');
export const DecisionSprintFar = exercise('decision_sprint_far');
export const DecisionSprintProgression = progression(
  'Decision Sprint',
  SKILL,
  cubeDrillMuscles,
  ladder([DecisionSprintClose, DecisionSprintMedium, DecisionSprintFar]),
);

export const InfinityDrillStandard = exercise('infinity_drill_standard');

export class InifnityDrillFast extends tennisOnly(
  exercise('infinity_drill_fast', {
    duration: 40,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const InifnityDrillPartner = exercise('infinity_drill_partner');
export const InifinityDrillPartnerFast = exercise('infinity_drill_partner_fast');
export const InfinityDrillProgression = progression(
  'Infinity Drill',
  SKILL,
  footworkMuscles,
  ladder([InfinityDrillStandard, InifnityDrillFast, InifnityDrillPartner, InifinityDrillPartnerFast]),
);

export const LateralStepHighHand = exercise('lateral_step_high_hand', { laterality: UNI });
export const LateralStepMediumHand = exercise('lateral_step_medium_hand', { laterality: UNI });
export const LateralStepLowHand = exercise('lateral_step_low_hand', { laterality: UNI });
export const LateralStepProgression = progression(
  'Lateral Step',
  SKILL,
  [GLUTES_OUTER, THIGH_INNER, GLUTES_BACK, THIGH_FRONT],
  ladder([LateralStepHighHand, LateralStepMediumHand, LateralStepLowHand]),
);

export const PyramidDrillInsideStandard = exercise('pyramid_drill_inside_standard');
export const PyramidDrillInisdeFast = exercise('pyramid_drill_inside_fast');
export const PyramidDrillInisdePartner = exercise('pyramid_drill_inside_partner');
export const PyramidDrillProgression = progression(
  'Pyramid Drill',
  SKILL,
  pyramidDrillMuscles,
  ladder([PyramidDrillInsideStandard, PyramidDrillInisdeFast, PyramidDrillInisdePartner]),
);

export const PyramidDrillOutsideStandard = exercise('pyramid_drill_outside_standard');
export const PyramidDrillOutsideFast = exercise('pyramid_drill_outside_fast');
export const PyramidDrillOutsidePartner = exercise('pyramid_drill_outside_partner');
export const PyramidDrillOutsideFastProgression = progression(
  'Pyramid Drill Outside Fast',
  SKILL,
  pyramidDrillMuscles,
  ladder([PyramidDrillOutsideStandard, PyramidDrillOutsideFast, PyramidDrillOutsidePartner]),
);

export const ReactionSprintBall = exercise('reaction_sprint_ball');
export const ReactionSprintBallProgression = progression('Reaction Sprint Ball', SKILL, pyramidDrillMuscles, [
  ReactionSprintBall,
]);

export const RunFrontBackStandard = exercise('run_front_back_standard');
export const RunFrontBackStandardProgression = progression(
  'Run Front Back Standard',
  SKILL,
  [THIGH_FRONT, LOWER_LEG_CALF, GLUTES_BACK],
  [RunFrontBackStandard],
);

export const ShuffleRunStandard = exercise('shuffle_run_standard');
export const ShuffleRunStandardProgression = progression(
  'Shuffle Run Standard',
  SKILL,
  [THIGH_FRONT, LOWER_LEG_CALF],
  [ShuffleRunStandard],
);

export const ShuffletoSprintClose = exercise('shuffle_to_sprint_close');
export const ShuffletoSprintMedium = exercise('shuffle_to_sprint_medium');
export const ShuffletoSprintFar = exercise('shuffle_to_sprint_far');
export const ShuffletosprintProgression = progression(
  'Shuffle to sprint',
  SKILL,
  [THIGH_FRONT, THIGH_INNER, THIGH_OUTER, THIGH_BACK, GLUTES_OUTER, GLUTES_BACK, LOWER_LEG_CALF],
  ladder([ShuffletoSprintClose, ShuffletoSprintMedium, ShuffletoSprintFar]),
);

export const SideStepStandard = exercise('side_step_standard');
export const SideStepStandardProgression = progression(
  'Side Step Standard',
  SKILL,
  [GLUTES_OUTER, THIGH_OUTER, THIGH_INNER, GLUTES_BACK],
  [SideStepStandard],
);

export const SprintFronttoBack = exercise('sprint_front_to_back');
export const SprintFronttoBackProgression = progression(
  'Sprint Front to Back',
  SKILL,
  [GLUTES_BACK, THIGH_FRONT, LOWER_LEG_CALF, GLUTES_OUTER],
  [SprintFronttoBack],
);

export const TappingsStandard = exercise('tappings_standard');
export const TappingsStandardProgression = progression(
  'Tappings Standard',
  SKILL,
  [THIGH_FRONT, GLUTES_BACK],
  [TappingsStandard],
);

export const VDrillInsideStandard = exercise('v_drill_inside_standard');
export const VDrillInsideFast = exercise('v_drill_inside_fast');
export const VDrillInsidePartner = exercise('v_drill_inside_partner');
export const VDrillInsidePartnerFast = exercise('v_drill_inside_partner_fast');
export const VDrillInsideProgression = progression(
  'V Drill Inside',
  SKILL,
  vDrillMuscles,
  ladder([VDrillInsideStandard, VDrillInsideFast, VDrillInsidePartner, VDrillInsidePartnerFast]),
);

export const VDrillOutsideStandard = exercise('v_drill_outside_standard');
export const VDrillOutsideFast = exercise('v_drill_outside_fast');
export const VDrillOutsidePartner = exercise('v_drill_outside_partner');
export const VDrillOutsidePartnerFast = exercise('v_drill_outside_partner_fast');
export const VDrillOutsideProgression = progression(
  'V Drill Outside',
  SKILL,
  vDrillMuscles,
  ladder([VDrillOutsideStandard, VDrillOutsideFast, VDrillOutsidePartner, VDrillOutsidePartnerFast]),
);
