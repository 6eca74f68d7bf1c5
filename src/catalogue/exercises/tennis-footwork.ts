import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { footworkMuscles } from '../muscles';
import { tennisOnly } from '../prescription';
import { progression } from '../progression';

const { SKILL, SKILL_TENNIS } = ExerciseType;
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

const collectingMuscles = [
  GLUTES_BACK,
  GLUTES_OUTER,
  THIGH_INNER,
  THIGH_BACK,
  THIGH_FRONT,
  LOWER_LEG_CALF,
  LOWER_LEG_SHIN,
  FOOT_SOLE,
];
const mirrorDrillMuscles = [THIGH_FRONT, GLUTES_OUTER, THIGH_INNER, THIGH_OUTER, LOWER_LEG_CALF];

export const ApproachDrill1Standard = exercise('approach_drill_1_standard');

export class ApproachDrill1Fast extends tennisOnly(
  exercise('approach_drill_1_fast', {
    duration: 40,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const ApproachDrillProgression = progression(
  'Approach Drill',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([ApproachDrill1Standard, ApproachDrill1Fast]),
);

export const ApproachDrill2Standard = exercise('approach_drill_2_standard');

export class ApproachDrill2Fast extends tennisOnly(
  exercise('approach_drill_2_fast', {
    duration: 40,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const ApproachDrill2FastProgression = progression(
  'Approach Drill 2 Fast',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([ApproachDrill2Standard, ApproachDrill2Fast]),
);

export const BallBounceDoubleStandard = exercise('ball_bounce_double_standard');
export const BallBounceDoubleFast = exercise('ball_bounce_double_fast');
export const BallBounceProgression = progression(
  'Ball Bounce',
  SKILL_TENNIS,
  [THIGH_FRONT, LOWER_LEG_CALF],
  ladder([BallBounceDoubleStandard, BallBounceDoubleFast]),
);

export const BallBounceStandard = exercise('ball_bounce_standard');
export const BallBounceVolley = exercise('ball_bounce_volley');
export const BallBounceShoulder = exercise('ball_bounce_shoulder');
export const BallBounceShoulderProgression = progression(
  'Ball Bounce Shoulder',
  SKILL_TENNIS,
  [THIGH_FRONT, LOWER_LEG_CALF],
  ladder([BallBounceStandard, BallBounceVolley, BallBounceShoulder]),
);

export const ConeTouchLateralRacket = exercise('cone_touch_lateral_racket');
export const ConeTouchLateralRacketFast = exercise('cone_touch_lateral_racket_fast');
export const ConeTouchLateralRacketPartner = exercise('cone_touch_lateral_racket_partner');
export const ConeTouchLateralRacketPartnerFast = exercise('cone_touch_lateral_racket_partner_fast');
export const ConeTouchLateralRacketProgression = progression(
  'Cone Touch Lateral Racket',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([
    ConeTouchLateralRacket,
    ConeTouchLateralRacketFast,
    ConeTouchLateralRacketPartner,
    ConeTouchLateralRacketPartnerFast,
  ]),
);

export const CubeCollectionToCone = exercise('cube_collection_to_cone_standard');
export const CubeCollectionToConeFast = exercise('cube_collection_to_cone_fast');
export const CubeCollectionProgression = progression(
  'Cube Collection',
  SKILL_TENNIS,
  collectingMuscles,
  ladder([CubeCollectionToCone, CubeCollectionToConeFast]),
);

export const CubeCollectionToRacketFast = exercise('cube_collection_to_racket_fast');
export const CubeCollectionToRacketFastProgression = progression(
  'Cube Collection To Racket Fast',
  SKILL_TENNIS,
  collectingMuscles,
  [CubeCollectionToRacketFast],
);

export const DistanceDrillStandard = exercise('distance_drill_standard');

export class DistanceDrillFast extends tennisOnly(
  exercise('distance_drill_fast', {
    duration: 40,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const DistanceDrillProgression = progression(
  'Distance Drill',
  SKILL_TENNIS,
  collectingMuscles,
  ladder([DistanceDrillStandard, DistanceDrillFast]),
);

export const InsideInCone = exercise('inside_in_cone');
export const InsideInConeProgression = progression('Inside In Cone', SKILL_TENNIS, footworkMuscles, [InsideInCone]);

export const InsideInOutFootwork = exercise('inside_in_out_footwork');
export const InsideInOutPreparation = exercise('inside_in_out_preparation');
export const InsideInOutStandard = exercise('inside_in_out_standard');
export const InsideInOutProgression = progression(
  'Inside In Out',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([InsideInOutFootwork, InsideInOutPreparation, InsideInOutStandard]),
);

export const LineCollectionToRacketStandard = exercise('line_collection_to_racket_standard');

export class LineCollectionToRacketFast extends tennisOnly(
  exercise('line_collection_to_racket_fast', {
    duration: 40,
    plan: { priority: ExercisePriority.OPTIONAL_2, sets: 3 },
  }),
) {}

export const LineCollectionToRacketProgression = progression(
  'Line Collection To Racket',
  SKILL,
  [GLUTES_OUTER, THIGH_FRONT],
  ladder([LineCollectionToRacketStandard, LineCollectionToRacketFast]),
);

export const MirrorDrill2Standard = exercise('mirror_drill_2_standard');
export const MirrorDrill2Fast = exercise('mirror_drill_2_fast');
export const MirrorDrill2Progression = progression(
  'Mirror Drill 2',
  SKILL_TENNIS,
  mirrorDrillMuscles,
  ladder([MirrorDrill2Standard, MirrorDrill2Fast]),
);

export const MirrorDrillStandard = exercise('mirror_drill_standard');
export const MirrorDrillOpposite = exercise('mirror_drill_opposite');
export const MirrorDrillOpositeFast = exercise('mirror_drill_opposite_fast');
export const MirrorDrillProgression = progression(
  'Mirror Drill',
  SKILL_TENNIS,
  mirrorDrillMuscles,
  ladder([MirrorDrillStandard, MirrorDrillOpposite, MirrorDrillOpositeFast]),
);

export const SplitBounceSwingStandard = exercise('split_bounce_swing_standard');
export const SplitBounceSwingPartner = exercise('split_bounce_swing_partner');
export const SplitBounceSwingPartnerFast = exercise('split_bounce_swing_partner_fast');
export const SplitBounceProgression = progression(
  'Split Bounce',
  SKILL_TENNIS,
  [LOWER_LEG_CALF, THIGH_FRONT, GLUTES_BACK],
  ladder([SplitBounceSwingStandard, SplitBounceSwingPartner, SplitBounceSwingPartnerFast]),
);

export const SplitStepBounce = exercise('split_step_bounce');
export const SplitStepBounceProgression = progression(
  'Split Step Bounce',
  SKILL_TENNIS,
  [GLUTES_BACK, THIGH_FRONT],
  [SplitStepBounce],
);
