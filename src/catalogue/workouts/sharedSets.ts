/*
 * Builds short lists of exercises that workout cards drop into their blocks. Each export is a
 * function returning a new array literal, so the constructors run on each call and not when the
 * module loads. The cards pass a list straight to `warmup` or `workout`, so array order is the
 * order handed over. The karate cards 'chikyu', 'seicho' and 'setchi' each call `karateWarmup` and
 * get eight objects of their own; turning a set into a shared constant would make them hold the
 * same instances. An edit to a number here reaches each card that calls the set.
 */
import type { Exercise } from '../../model/Exercise';
import { ShuffleRunStandard } from '../exercises/agility-drills';
import {
  AchillesStretchBendBandWeight,
  AchillesStretchStraight,
  CalfRaiseStandard,
} from '../exercises/calves-and-feet';
import { CrunchStandard, HollowBodyDiagonal, LegRaiseStandard, PlankStandard } from '../exercises/core-front';
import {
  BodyRotationSplitStance,
  CrissCrossStandard,
  DerotationWall,
  SideClamshellStandard,
  SideCrunchAlternate,
  SideCrunchSupport,
  SideJackknifeAlternate,
  SideJackknifeStandard,
  SidePlankStandard,
  WindshieldWiperStandard,
} from '../exercises/core-sides';
import { GlutStretchStandard, HipAirplaneSupport } from '../exercises/hips';
import {
  JumpPlyometricLow,
  RopeSkippingStandard,
  RunJumpPlyometric,
  RunJumpStandard,
} from '../exercises/jumps-and-runs';
import { YokoGeriBend } from '../exercises/karate-side-kicks';
import { DragonPressTuck } from '../exercises/levers-and-planches';
import { LungeStandard } from '../exercises/lunges-and-single-leg-squats';
import { PushUpKneeling, PushUpStandard } from '../exercises/push-ups-and-presses';
import { RingRowDiagonal, RowBandStand } from '../exercises/rows-and-pull-ups';
import {
  ReverseButterflyBand,
  ReverseButterflyBandStand,
  ServantBandSupinated,
  ShoulderYBand,
} from '../exercises/shoulders';
import {
  CompressionStandard,
  FrontSplitSupport,
  HamstringStretchHalf,
  JeffersonCurlStandard,
  PancakeBendSupport,
  PancakeSupport,
  SideSplitSupport,
} from '../exercises/splits-and-bends';
import { SquatStandard } from '../exercises/squats';
import {
  PectoralisTriggerWall,
  RectusTriggerStandard,
  RhomboidTriggerStandard,
} from '../exercises/trigger-points-hips-and-torso';
import { HamstringTriggerStandard, PlantarTriggerBall } from '../exercises/trigger-points-legs';
import {
  BridgeStandard,
  LatStretchStandard,
  PectoralisStretchBenchLowWeight,
  RectusStretchStandard,
  ShoulderExtensionPassive,
  ShoulderStretchWallHigh,
  SideStretchBendSupport,
  ThoracicSpineStretchStandard,
} from '../exercises/upper-body-stretches';

// What several workouts have in common. New exercises at each call: every workout keeps its own difficulties.

export const karateWarmup = (): Exercise[] => [
  new PushUpKneeling({ repetitions: 10, rpe: 6 }),
  new DerotationWall({ duration: 30, rpe: 8 }),
  new DragonPressTuck({ duration: 15, rpe: 8 }),
  new SquatStandard({ duration: 30, rpe: 6 }),
  new LungeStandard({ duration: 30, rpe: 6 }),
  new SideSplitSupport({ duration: 30, rpe: 6 }),
  new FrontSplitSupport({ duration: 30, rpe: 6 }),
  new YokoGeriBend({ duration: 20, rpe: 8 }),
];

/**
 * The push-ups pass neither `duration` nor `repetitions`, so their amount is left to the exercise
 * class; the other two fix 40. 'chikyu' closes with this set at a count of 2, 'setchi' at 1, so
 * the count belongs to the caller.
 */
export const basicStrength = (): Exercise[] => [
  new PushUpStandard({ rpe: 10 }),
  new PlankStandard({ duration: 40, rpe: 8 }),
  new LungeStandard({ duration: 40, rpe: 8 }),
];

/**
 * 'chinmoku' places this before `shoulderStretch`, as a separate block with its own count.
 */
export const chestAndBackRelease = (): Exercise[] => [
  new RhomboidTriggerStandard({ duration: 40, rpe: 6 }),
  new LatStretchStandard({ duration: 40, rpe: 6 }),
  new PectoralisTriggerWall({ duration: 40, rpe: 6 }),
];

/**
 * At 30 per entry this is shorter than the 40 of `chestAndBackRelease`, which precedes it in
 * 'chinmoku'.
 */
export const shoulderStretch = (): Exercise[] => [
  new ThoracicSpineStretchStandard({ duration: 30, rpe: 6 }),
  new ShoulderExtensionPassive({ duration: 30, rpe: 6 }),
  new ShoulderStretchWallHigh({ duration: 30, rpe: 6 }),
];

/**
 * 'cho' and 'doragon' share this. 'toso' writes out a near copy with push-ups in place of the
 * glute stretch, so a change here does not reach it.
 */
export const kickingWarmup = (): Exercise[] => [
  new SquatStandard({ duration: 30, rpe: 6 }),
  new LungeStandard({ duration: 45, rpe: 6 }),
  new JumpPlyometricLow({ duration: 60, rpe: 5 }),
  new GlutStretchStandard({ duration: 30, rpe: 5 }),
  new SideSplitSupport({ duration: 30, rpe: 6 }),
  new FrontSplitSupport({ duration: 30, rpe: 6 }),
  new JeffersonCurlStandard({ duration: 45, rpe: 6 }),
  new PancakeSupport({ duration: 45, rpe: 6 }),
];

/**
 * Stretches at 7 come before the band work and bridge at 8. 'hashi' then repeats five of these six
 * exercises in its own blocks, for example the bench stretch at 30 and 8 instead of 60 and 7.
 */
export const shoulderWarmup = (): Exercise[] => [
  new PectoralisStretchBenchLowWeight({ duration: 60, rpe: 7 }),
  new LatStretchStandard({ duration: 60, rpe: 7 }),
  new RhomboidTriggerStandard({ duration: 60, rpe: 7 }),
  new ShoulderYBand({ duration: 20, rpe: 8 }),
  new ReverseButterflyBand({ duration: 20, rpe: 8 }),
  new BridgeStandard({ duration: 15, rpe: 8 }),
];

/**
 * Opens both 'hana' and 'kaen', so a change here alters the first block of both.
 */
export const skippingAndSquats = (): Exercise[] => [
  new RopeSkippingStandard({ duration: 120, rpe: 6 }),
  new LungeStandard({ duration: 45, rpe: 6 }),
  new SquatStandard({ duration: 30, rpe: 6 }),
];

/**
 * Follows `skippingAndSquats` in 'hana', with three equal entries adding up to a duration of 180.
 */
export const easyRuns = (): Exercise[] => [
  new RunJumpStandard({ duration: 60, rpe: 6 }),
  new RunJumpPlyometric({ duration: 60, rpe: 6 }),
  new ShuffleRunStandard({ duration: 60, rpe: 6 }),
];

/**
 * Counted in repetitions, unlike the timed sets around it; 'hana' and 'kaen' both end with it.
 */
export const bandsAndPushUps = (): Exercise[] => [
  new RowBandStand({ repetitions: 10, rpe: 6 }),
  new ReverseButterflyBandStand({ repetitions: 10, rpe: 6 }),
  new PushUpKneeling({ repetitions: 10, rpe: 6 }),
];

/**
 * The calf raises are already at 9, and 'hashira' starts its main block with the same 12 at 9.
 * Raising them here adds to that load.
 */
export const calfAndHipWarmup = (): Exercise[] => [
  new CalfRaiseStandard({ repetitions: 12, rpe: 9 }),
  new AchillesStretchBendBandWeight({ duration: 40, rpe: 4 }),
  new HipAirplaneSupport({ repetitions: 5, rpe: 5 }),
];

/**
 * First of four release and stretch sets that 'heiwa' chains, each as its own block with a count
 * of 1.
 */
export const footRelease = (): Exercise[] => [
  new PlantarTriggerBall({ duration: 40, rpe: 6 }),
  new AchillesStretchStraight({ duration: 40, rpe: 6 }),
];

/**
 * Trigger work comes before the stretch of the same muscle, the pattern `hamstringRelease` also
 * follows.
 */
export const hipRelease = (): Exercise[] => [
  new RectusTriggerStandard({ duration: 40, rpe: 6 }),
  new RectusStretchStandard({ duration: 40, rpe: 6 }),
  new GlutStretchStandard({ duration: 60, rpe: 6 }),
];

export const hamstringRelease = (): Exercise[] => [
  new HamstringTriggerStandard({ duration: 40, rpe: 6 }),
  new HamstringStretchHalf({ duration: 40, rpe: 6 }),
];

/**
 * Ends the 'heiwa' chain with holds of 60, against 40 in the two-entry sets before it.
 */
export const straddleStretch = (): Exercise[] => [
  new PancakeBendSupport({ duration: 60, rpe: 6 }),
  new SideStretchBendSupport({ duration: 60, rpe: 6 }),
];

/**
 * `karateWarmup` and `kickingWarmup` list these same two entries themselves instead of calling
 * this, so new values must be copied there to stay equal.
 */
export const splits = (): Exercise[] => [
  new SideSplitSupport({ duration: 30, rpe: 6 }),
  new FrontSplitSupport({ duration: 30, rpe: 6 }),
];

/**
 * Jumps come first here, whereas 'ame', 'hyo' and 'tamashi' spell out their own warm-ups starting
 * with squats.
 */
export const legWarmup = (): Exercise[] => [
  new JumpPlyometricLow({ duration: 40, rpe: 6 }),
  new SquatStandard({ duration: 30, rpe: 7 }),
  new CalfRaiseStandard({ duration: 30, rpe: 7 }),
  new LungeStandard({ duration: 15, rpe: 6 }),
];

/**
 * The identical 40 and 8 keep the four stations even; 'yama' sets the count of 3 itself.
 */
export const fullBodyStrength = (): Exercise[] => [
  new PushUpStandard({ duration: 40, rpe: 8 }),
  new RingRowDiagonal({ duration: 40, rpe: 8 }),
  new SquatStandard({ duration: 40, rpe: 8 }),
  new HollowBodyDiagonal({ duration: 40, rpe: 8 }),
];

/**
 * Forms the whole of 'yosai', with no warm-up block before it.
 */
export const frontCore = (): Exercise[] => [
  new LegRaiseStandard({ duration: 40, rpe: 8 }),
  new CrunchStandard({ duration: 40, rpe: 8 }),
  new SideCrunchAlternate({ duration: 40, rpe: 8 }),
  new SideJackknifeAlternate({ duration: 40, rpe: 8 }),
  new CrissCrossStandard({ duration: 40, rpe: 8 }),
  new CompressionStandard({ duration: 40, rpe: 8 }),
];

/**
 * The criss-cross entry also appears in `frontCore` with equal values, but as a separate object.
 */
export const sideCore = (): Exercise[] => [
  new SideCrunchSupport({ duration: 40, rpe: 8 }),
  new SideJackknifeStandard({ duration: 40, rpe: 8 }),
  new SidePlankStandard({ duration: 40, rpe: 8 }),
  new WindshieldWiperStandard({ duration: 40, rpe: 8 }),
  new CrissCrossStandard({ duration: 40, rpe: 8 }),
  new DerotationWall({ duration: 40, rpe: 8 }),
];

/**
 * Kept at 4 to 5, with splits of 20 at 4 where `splits` asks for 30 at 6, and in front-then-side
 * order.
 */
export const courtWarmup = (): Exercise[] => [
  new RopeSkippingStandard({ duration: 60, rpe: 5 }),
  new LungeStandard({ repetitions: 5, rpe: 4 }),
  new SideClamshellStandard({ repetitions: 10, rpe: 4 }),
  new FrontSplitSupport({ duration: 20, rpe: 4 }),
  new SideSplitSupport({ duration: 20, rpe: 4 }),
];

/**
 * Begins with the same two band entries as `bandsAndPushUps`, then goes on with band and rotation
 * work instead of push-ups.
 */
export const bandsForTheShoulders = (): Exercise[] => [
  new RowBandStand({ repetitions: 10, rpe: 6 }),
  new ReverseButterflyBandStand({ repetitions: 10, rpe: 6 }),
  new ServantBandSupinated({ repetitions: 10, rpe: 6 }),
  new BodyRotationSplitStance({ repetitions: 10, rpe: 6 }),
];
