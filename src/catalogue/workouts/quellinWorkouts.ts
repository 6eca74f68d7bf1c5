import type { WorkoutRecord } from '../../model/Workout';
import {
  ConeTouchLateralFast,
  ConeTouchLateralPartner,
  ConeTouchLateralPartnerFast,
  CubeDrillFast,
  CubeDrillPartner,
  CubeDrillPartnerFast,
  DecisionSprintMedium,
  InfinityDrillStandard,
  InifnityDrillFast,
  InifnityDrillPartner,
  LateralStepHighHand,
  PyramidDrillInisdeFast,
  PyramidDrillInisdePartner,
  PyramidDrillOutsideFast,
  PyramidDrillOutsidePartner,
  ReactionSprintBall,
  ShuffleRunStandard,
  ShuffletoSprintMedium,
  SprintFronttoBack,
  VDrillInsideFast,
  VDrillInsidePartner,
  VDrillInsidePartnerFast,
  VDrillOutsideFast,
  VDrillOutsidePartner,
} from '../exercises/agility-drills';
import {
  BicepCurlBand,
  ForearmStretchExtensor,
  ForearmStretchFlexorKneeling,
  WristExtensionBand,
  WristFlexionBand,
  WristRadialAbductionBand,
  WristUlnaAbductionBand,
} from '../exercises/arms-and-wrists';
import {
  AchillesStretchBendBand,
  AchillesStretchBendBandWeight,
  AchillesStretchStraight,
  CalfRaiseStandard,
  FibularisStrechPlate,
  FootGripStandard,
  ShinRaiseWallStandard,
  TibiaRotationBand,
} from '../exercises/calves-and-feet';
import { BirdDogStandard, CrunchStandard, CrunchWeight, PlankBendLeg } from '../exercises/core-front';
import {
  CrissCrossStandard,
  SideClamshellStandard,
  SideJackknifeStandard,
  SidePlankBendLeg,
  SidePlankStandard,
  ThoracicSpineRotationKneeling,
} from '../exercises/core-sides';
import { GlutBridgeSingle, LegCurlSliding } from '../exercises/hamstrings-and-glutes';
import { PikePushUpBand, PikePushUpStandard } from '../exercises/handstands';
import {
  CopenhagenPlankFloor,
  CopenhagenPlankStandard,
  GlutStretchStandard,
  HipAirplaneSupport,
} from '../exercises/hips';
import {
  BoxJumpMedium,
  JumpingJackFast,
  JumpingJackStandard,
  JumpPlyometricHigh,
  JumpPlyometricLow,
  LungeJump,
  RopeSkippingDoubleUnder,
  RopeSkippingHighKnees,
  RopeSkippingStandard,
} from '../exercises/jumps-and-runs';
import { LungeStandard } from '../exercises/lunges-and-single-leg-squats';
import { PushUpKneeling, PushUpStandard } from '../exercises/push-ups-and-presses';
import {
  ChinUpBandRings,
  ChinUpStandardRings,
  RingRowDiagonal,
  RingRowHorizontal,
} from '../exercises/rows-and-pull-ups';
import {
  CubanRotationStandard,
  ReverseButterflyBand,
  ServantBandSupinated,
  ShoulderYBand,
} from '../exercises/shoulders';
import {
  FrontSplitActive,
  FrontSplitSupport,
  JeffersonCurlStandard,
  SideSplitActive,
  SideSplitSupport,
} from '../exercises/splits-and-bends';
import { LegExtensionBand, SquatStandard } from '../exercises/squats';
import {
  ApproachDrill1Fast,
  ApproachDrill1Standard,
  ApproachDrill2Fast,
  ApproachDrill2Standard,
  BallBounceStandard,
  CubeCollectionToConeFast,
  DistanceDrillFast,
  InsideInOutPreparation,
  InsideInOutStandard,
  LineCollectionToRacketFast,
  MirrorDrill2Fast,
  MirrorDrillStandard,
  SplitBounceSwingStandard,
  SplitStepBounce,
} from '../exercises/tennis-footwork';
import {
  ReturnBackhandCrossover,
  ReturnForehandCrossover,
  ServeBackhandDefense,
  ServeForehandDefense,
  ServeForehandOffense,
} from '../exercises/tennis-serve-and-volley';
import {
  BackhandDefense,
  BackhandtoinsideFast,
  BackhandtoinsidePartner,
  BackhandtoinsidePartnerFast,
  ForehandDefense,
  RunningBackhandStandard,
  RunningForehandStandard,
} from '../exercises/tennis-strokes';
import {
  GlutTriggerStandard,
  LowerBackTriggerStandard,
  RectusTriggerStandard,
  RhomboidTriggerStandard,
} from '../exercises/trigger-points-hips-and-torso';
import {
  CalfTriggerStandard,
  FibularisTriggerStandard,
  HamstringTriggerBall,
  ITBandTriggerStandard,
  PlantarTriggerBall,
} from '../exercises/trigger-points-legs';
import {
  LatStretchStandard,
  PectoralisStretchBenchLowWeight,
  RectusStretchStandard,
  ShoulderExtensionActiveBand,
  ShoulderExtensionPassive,
  ShoulderFlexionActive,
  SideStretchBendSupport,
} from '../exercises/upper-body-stretches';
import { card, warmup, workout } from './card';
import {
  bandsForTheShoulders,
  calfAndHipWarmup,
  chestAndBackRelease,
  courtWarmup,
  easyRuns,
  footRelease,
  frontCore,
  fullBodyStrength,
  hamstringRelease,
  hipRelease,
  legWarmup,
  shoulderStretch,
  sideCore,
  skippingAndSquats,
  splits,
  straddleStretch,
} from './sharedSets';

/** The workouts of the tennis edition, in the order of their list. */
export const quellinWorkouts = (): WorkoutRecord[] => [
  card('baseline', 'conditioning', 'full_body', [
    warmup(1, [
      new CalfRaiseStandard({ repetitions: 18, rpe: 9 }),
      new AchillesStretchBendBandWeight({ duration: 40, rpe: 4 }),
      new PushUpKneeling({ repetitions: 8, rpe: 6 }),
      new RingRowDiagonal({ repetitions: 10, rpe: 6 }),
    ]),
    workout(3, fullBodyStrength()),
  ]),
  card('bow', 'conditioning', 'core', [workout(2, sideCore())]),
  card('calm', 'cooldown', 'upper_body', [workout(2, chestAndBackRelease()), workout(2, shoulderStretch())]),
  card('center_court', 'cardio', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new RopeSkippingHighKnees({ duration: 120, rpe: 7 }),
      new RunningBackhandStandard({ duration: 60, rpe: 7 }),
      new RunningForehandStandard({ duration: 60, rpe: 7 }),
    ]),
    workout(2, [
      new VDrillOutsidePartner({ duration: 60, rpe: 7 }),
      new ConeTouchLateralPartner({ duration: 60, rpe: 7 }),
      new BackhandtoinsidePartner({ duration: 60, rpe: 7 }),
    ]),
  ]),
  card('defense', 'skill', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [new CubeDrillFast({ duration: 30, rpe: 7 }), new PyramidDrillOutsideFast({ duration: 30, rpe: 7 })]),
    workout(2, [new ForehandDefense({ duration: 30, rpe: 7 }), new BackhandDefense({ duration: 30, rpe: 7 })]),
    workout(2, [
      new ServeBackhandDefense({ duration: 30, rpe: 7 }),
      new ServeForehandDefense({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('double', 'partner', 'full_body', [
    workout(1, [new BallBounceStandard({ duration: 60, rpe: 5 })]),
    workout(2, [
      new BackhandtoinsidePartnerFast({ duration: 30, rpe: 7 }),
      new ConeTouchLateralPartnerFast({ duration: 30, rpe: 7 }),
      new CubeDrillPartnerFast({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new MirrorDrill2Fast({ duration: 40, rpe: 7 }),
      new VDrillInsidePartnerFast({ duration: 40, rpe: 7 }),
      new CubeCollectionToConeFast({ duration: 40, rpe: 7 }),
    ]),
  ]),
  card('dubai', 'conditioning', 'upper_body', [
    warmup(1, [
      new WristFlexionBand({ repetitions: 15, rpe: 5 }),
      new WristExtensionBand({ repetitions: 15, rpe: 5 }),
      new ServantBandSupinated({ repetitions: 12, rpe: 5 }),
      new BicepCurlBand({ repetitions: 10, rpe: 5 }),
      new ChinUpBandRings({ repetitions: 10, rpe: 5 }),
      new PikePushUpBand({ repetitions: 10, rpe: 5 }),
    ]),
    workout(2, [
      new ChinUpStandardRings({ repetitions: 7, rpe: 8 }),
      new PikePushUpStandard({ repetitions: 7, rpe: 8 }),
    ]),
    workout(2, [
      new RingRowHorizontal({ repetitions: 10, rpe: 8 }),
      new PushUpStandard({ repetitions: 10, rpe: 8 }),
      new BicepCurlBand({ repetitions: 10, rpe: 8 }),
      new LungeStandard({ repetitions: 18, rpe: 8 }),
    ]),
    workout(2, [new CrunchWeight({ duration: 30, rpe: 8 }), new CrissCrossStandard({ duration: 30, rpe: 8 })]),
  ]),
  card('flame', 'warmup', 'full_body', [
    workout(2, skippingAndSquats()),
    workout(2, [
      new JumpPlyometricLow({ duration: 60, rpe: 6 }),
      new SideClamshellStandard({ duration: 40, rpe: 6 }),
      new GlutStretchStandard({ duration: 30, rpe: 6 }),
    ]),
    workout(2, splits()),
    workout(2, bandsForTheShoulders()),
  ]),
  card('fortress', 'conditioning', 'core', [workout(2, frontCore())]),
  card('foundation', 'conditioning', 'lower_body', [
    warmup(1, calfAndHipWarmup()),
    workout(2, [
      new CalfRaiseStandard({ repetitions: 12, rpe: 9 }),
      new ShinRaiseWallStandard({ repetitions: 12, rpe: 9 }),
      new SquatStandard({ repetitions: 12, rpe: 8 }),
      new LegExtensionBand({ repetitions: 12, rpe: 8 }),
      new LegCurlSliding({ repetitions: 12, rpe: 8 }),
      new CopenhagenPlankStandard({ duration: 40, rpe: 8 }),
      new SidePlankStandard({ duration: 40, rpe: 8 }),
    ]),
  ]),
  card('hotel', 'conditioning', 'full_body', [
    warmup(1, legWarmup()),
    workout(2, [
      new SquatStandard({ duration: 30, rpe: 8 }),
      new HipAirplaneSupport({ duration: 30, rpe: 6 }),
      new SideSplitActive({ duration: 30, rpe: 8 }),
      new FrontSplitActive({ duration: 30, rpe: 8 }),
    ]),
    workout(2, [
      new LatStretchStandard({ duration: 40, rpe: 8 }),
      new ThoracicSpineRotationKneeling({ duration: 40, rpe: 6 }),
      new ShoulderFlexionActive({ duration: 40, rpe: 8 }),
      new ServantBandSupinated({ repetitions: 10, rpe: 8 }),
    ]),
    workout(2, [
      new CrunchStandard({ duration: 30, rpe: 8 }),
      new SideJackknifeStandard({ duration: 30, rpe: 8 }),
      new CrissCrossStandard({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('inside_out', 'skill', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new PyramidDrillInisdeFast({ duration: 30, rpe: 7 }),
      new PyramidDrillOutsideFast({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new InsideInOutStandard({ duration: 30, rpe: 7 }),
      new BackhandtoinsideFast({ duration: 30, rpe: 7 }),
      new ConeTouchLateralFast({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('lady', 'conditioning', 'full_body', [
    workout(2, [
      new SideClamshellStandard({ repetitions: 15, rpe: 8 }),
      new GlutBridgeSingle({ repetitions: 15, rpe: 8 }),
      new LungeStandard({ repetitions: 15, rpe: 8 }),
      new SplitStepBounce({ duration: 130, rpe: 8 }),
    ]),
    workout(2, [
      new CrunchWeight({ duration: 30, rpe: 8 }),
      new CrissCrossStandard({ duration: 30, rpe: 8 }),
      new SideJackknifeStandard({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('net', 'skill', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new ApproachDrill1Fast({ duration: 30, rpe: 7 }),
      new ApproachDrill2Fast({ duration: 30, rpe: 7 }),
      new DistanceDrillFast({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('partner', 'partner', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new SprintFronttoBack({ duration: 45, rpe: 7 }),
      new ShuffletoSprintMedium({ duration: 45, rpe: 7 }),
      new ReactionSprintBall({ duration: 90, rpe: 7 }),
    ]),
  ]),
  card('peace', 'cooldown', 'lower_body', [
    workout(1, footRelease()),
    workout(1, hipRelease()),
    workout(1, hamstringRelease()),
    workout(1, straddleStretch()),
  ]),
  card('ready', 'warmup', 'full_body', [
    workout(1, [new InfinityDrillStandard({ duration: 30, rpe: 6 }), new SquatStandard({ duration: 30, rpe: 6 })]),
    workout(1, easyRuns()),
    workout(1, [
      new LateralStepHighHand({ repetitions: 6, rpe: 7 }),
      new RunningForehandStandard({ repetitions: 4, rpe: 7 }),
      new RunningBackhandStandard({ repetitions: 4, rpe: 7 }),
    ]),
    workout(2, bandsForTheShoulders()),
  ]),
  card('reflex', 'skill', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new DecisionSprintMedium({ duration: 30, rpe: 7 }),
      new LateralStepHighHand({ duration: 30, rpe: 7 }),
      new LineCollectionToRacketFast({ duration: 30, rpe: 7 }),
      new MirrorDrillStandard({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('rubber', 'mobility', 'lower_body', [
    warmup(1, [
      new SquatStandard({ repetitions: 12, rpe: 7 }),
      new LegCurlSliding({ repetitions: 12, rpe: 7 }),
      new CopenhagenPlankFloor({ rpe: 7 }),
      new HipAirplaneSupport({ repetitions: 5, rpe: 5 }),
    ]),
    workout(2, [
      new SideSplitSupport({ duration: 40, rpe: 8 }),
      new FrontSplitSupport({ duration: 40, rpe: 8 }),
      new GlutStretchStandard({ duration: 40, rpe: 8 }),
    ]),
    workout(2, [
      new HipAirplaneSupport({ duration: 40, rpe: 6 }),
      new JeffersonCurlStandard({ duration: 40, rpe: 8 }),
      new RectusStretchStandard({ duration: 40, rpe: 6 }),
    ]),
  ]),
  card('second_wind', 'cardio', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new RopeSkippingDoubleUnder({ duration: 120, rpe: 7 }),
      new BoxJumpMedium({ duration: 40, rpe: 6 }),
      new LungeJump({ duration: 20, rpe: 8 }),
      new ConeTouchLateralFast({ duration: 40, rpe: 7 }),
    ]),
  ]),
  card('serve', 'conditioning', 'upper_body', [
    workout(2, [
      new LatStretchStandard({ duration: 40, rpe: 8 }),
      new PectoralisStretchBenchLowWeight({ duration: 40, rpe: 8 }),
      new ReverseButterflyBand({ repetitions: 10, rpe: 8 }),
    ]),
    workout(2, [new ShoulderYBand({ duration: 40, rpe: 8 }), new RhomboidTriggerStandard({ duration: 60, rpe: 8 })]),
    workout(2, [
      new ServantBandSupinated({ repetitions: 10, rpe: 8 }),
      new CubanRotationStandard({ repetitions: 10, rpe: 8 }),
    ]),
    workout(2, [
      new ShoulderExtensionPassive({ duration: 40, rpe: 8 }),
      new ShoulderExtensionActiveBand({ repetitions: 10, rpe: 8 }),
    ]),
  ]),
  card('sharp', 'skill', 'full_body', [
    warmup(1, [
      new BallBounceStandard({ duration: 60, rpe: 5 }),
      new LungeStandard({ repetitions: 5, rpe: 4 }),
      new SideClamshellStandard({ repetitions: 10, rpe: 4 }),
      new FrontSplitSupport({ duration: 20, rpe: 4 }),
      new SideSplitSupport({ duration: 20, rpe: 4 }),
    ]),
    workout(2, [
      new InifnityDrillFast({ duration: 30, rpe: 7 }),
      new VDrillInsideFast({ duration: 30, rpe: 7 }),
      new VDrillOutsideFast({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new ServeBackhandDefense({ duration: 30, rpe: 7 }),
      new ServeForehandDefense({ duration: 30, rpe: 7 }),
      new ServeForehandOffense({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('speed', 'skill', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new RunningForehandStandard({ duration: 30, rpe: 7 }),
      new RunningBackhandStandard({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('split_step', 'cardio', 'full_body', [
    warmup(1, [
      new JumpingJackStandard({ duration: 40, rpe: 6 }),
      new SquatStandard({ duration: 30, rpe: 7 }),
      new CalfRaiseStandard({ duration: 30, rpe: 7 }),
      new RopeSkippingStandard({ duration: 15, rpe: 4 }),
    ]),
    workout(2, [
      new RopeSkippingHighKnees({ duration: 60, rpe: 6 }),
      new JumpPlyometricHigh({ duration: 20, rpe: 6 }),
      new JumpingJackFast({ duration: 60, rpe: 6 }),
    ]),
    workout(2, [
      new SplitBounceSwingStandard({ duration: 30, rpe: 7 }),
      new InsideInOutPreparation({ duration: 30, rpe: 7 }),
      new ReturnForehandCrossover({ duration: 30, rpe: 7 }),
      new ReturnBackhandCrossover({ repetitions: 10, rpe: 8 }),
    ]),
  ]),
  card('team_effort', 'partner', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new VDrillOutsidePartner({ duration: 30, rpe: 7 }),
      new VDrillInsidePartner({ duration: 30, rpe: 7 }),
      new ShuffletoSprintMedium({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new PyramidDrillOutsidePartner({ duration: 30, rpe: 7 }),
      new PyramidDrillInisdePartner({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new LineCollectionToRacketFast({ duration: 30, rpe: 7 }),
      new LateralStepHighHand({ duration: 30, rpe: 7 }),
    ]),
  ]),
  card('tiebreak', 'cardio', 'lower_body', [
    warmup(1, courtWarmup()),
    workout(2, [
      new CubeDrillPartner({ duration: 60, rpe: 7 }),
      new InifnityDrillPartner({ duration: 60, rpe: 7 }),
      new PyramidDrillInisdePartner({ duration: 60, rpe: 7 }),
      new VDrillInsidePartner({ duration: 60, rpe: 7 }),
    ]),
  ]),
  card('ankle', 'mobility', 'ankle_region', [
    workout(2, [
      new FibularisTriggerStandard({ duration: 60, rpe: 6 }),
      new FibularisStrechPlate({ duration: 60, rpe: 6 }),
      new CalfTriggerStandard({ duration: 60, rpe: 8 }),
      new AchillesStretchBendBand({ duration: 60, rpe: 8 }),
      new AchillesStretchStraight({ duration: 60, rpe: 6 }),
    ]),
    workout(2, [
      new FootGripStandard({ duration: 60, rpe: 8 }),
      new TibiaRotationBand({ duration: 60, rpe: 8 }),
      new CalfRaiseStandard({ duration: 60, rpe: 8 }),
      new ShinRaiseWallStandard({ duration: 60, rpe: 8 }),
    ]),
  ]),
  card('game_time', 'warmup', 'full_body', [
    warmup(1, [
      new RopeSkippingStandard({ duration: 120, rpe: 6 }),
      new ShuffleRunStandard({ duration: 30, rpe: 4 }),
      new ApproachDrill1Standard({ duration: 30, rpe: 4 }),
      new ApproachDrill2Standard({ duration: 30, rpe: 4 }),
      new InfinityDrillStandard({ duration: 30, rpe: 4 }),
    ]),
    warmup(1, splits()),
    warmup(2, bandsForTheShoulders()),
  ]),
  card('hardcourt', 'mobility', 'lower_back_region', [
    workout(2, [
      new GlutTriggerStandard({ duration: 120, rpe: 7 }),
      new RectusTriggerStandard({ duration: 120, rpe: 7 }),
      new RectusStretchStandard({ duration: 60, rpe: 7 }),
      new SideStretchBendSupport({ duration: 60, rpe: 7 }),
    ]),
    workout(2, [
      new SidePlankBendLeg({ duration: 40, rpe: 8 }),
      new PlankBendLeg({ duration: 40, rpe: 8 }),
      new BirdDogStandard({ duration: 40, rpe: 8 }),
    ]),
  ]),
  card('massage', 'cooldown', 'full_body', [
    workout(1, [
      new PlantarTriggerBall({ duration: 30, rpe: 4 }),
      new HamstringTriggerBall({ duration: 30, rpe: 4 }),
      new FibularisTriggerStandard({ duration: 30, rpe: 4 }),
      new CalfTriggerStandard({ duration: 30, rpe: 4 }),
      new RectusTriggerStandard({ duration: 30, rpe: 4 }),
      new GlutTriggerStandard({ duration: 30, rpe: 4 }),
      new ITBandTriggerStandard({ duration: 30, rpe: 4 }),
      new LowerBackTriggerStandard({ duration: 30, rpe: 4 }),
      new RhomboidTriggerStandard({ duration: 30, rpe: 4 }),
      new LatStretchStandard({ duration: 30, rpe: 4 }),
    ]),
  ]),
  card('topspin', 'mobility', 'arms_wrists', [
    workout(2, [
      new WristFlexionBand({ repetitions: 30, rpe: 8 }),
      new WristExtensionBand({ repetitions: 30, rpe: 8 }),
      new WristRadialAbductionBand({ repetitions: 30, rpe: 8 }),
      new WristUlnaAbductionBand({ repetitions: 30, rpe: 8 }),
    ]),
    workout(2, [
      new ForearmStretchFlexorKneeling({ duration: 90, rpe: 7 }),
      new ForearmStretchExtensor({ duration: 90, rpe: 7 }),
    ]),
  ]),
];
