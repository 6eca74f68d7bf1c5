import type { WorkoutRecord } from '../../model/Workout';
import { PalmLiftKneeling, WristExtensionBand, WristFlexionBand } from '../exercises/arms-and-wrists';
import {
  AchillesStretchBendBand,
  AchillesStretchBendBandWeight,
  CalfRaiseStandard,
  ShinRaiseWallStandard,
} from '../exercises/calves-and-feet';
import {
  CrunchStandard,
  CrunchWeight,
  HangingLFull,
  HangingLStandard,
  HollowBodyDiagonal,
  LSitTuckParallettesHigh,
} from '../exercises/core-front';
import { CrissCrossStandard, DerotationWall, SidePlankStandard } from '../exercises/core-sides';
import { GlutBridgeSingle, LegCurlSliding } from '../exercises/hamstrings-and-glutes';
import {
  HandstandPushUpParallette,
  HandstandTavrel,
  PikePushUpBand,
  PikePushUpStandard,
} from '../exercises/handstands';
import {
  CopenhagenPlankFloor,
  CopenhagenPlankStandard,
  GlutStretchStandard,
  HipAirplaneSupport,
  SideSwingsBallistic,
  WallSitLateralStandard,
} from '../exercises/hips';
import {
  ButtKicksStandard,
  HighKneesStandard,
  JumpPlyometricHigh,
  JumpPlyometricLow,
  LungeJumpSwitch,
  RopeSkippingDoubleUnder,
  RopeSkippingSingle,
  RopeSkippingStandard,
  RunJumpStandard,
} from '../exercises/jumps-and-runs';
import {
  AgeUkeStandard,
  GedanBaraiStandard,
  JujiUkeGedanClosedHandStandard,
  JujiUkeJodanOpenHandStandard,
  SotoUkeStandard,
  UchiUkeStandard,
} from '../exercises/karate-blocks';
import {
  HaraiotoshiUkeStandard,
  KakeUkeStandard,
  ManjiUkeStandard,
  MawashiUkeGojuRyu,
  MoroteUkeOpenHandStandard,
  NagashiUkeStandard,
  ShutoUkeShotokanStandard,
} from '../exercises/karate-circular-blocks';
import {
  MaeGeriBend,
  MaeGeriHoldKnee,
  MaeGeriStandard,
  SquatMaeGeriFast,
  SquatMaeGeriStandard,
  UshiroGeriKihonStandard,
} from '../exercises/karate-front-and-back-kicks';
import { KihonShitoRyu9Fast, KihonShotokan2Fast } from '../exercises/karate-kihon';
import {
  BurpeeRenZukiFast,
  BurpeeRenZukiStandard,
  GyakuFullStepKumiteFast,
  GyakuGuardRemoveKumiteFast,
  GyakuZukiKumiteFast,
  GyakuZukiRepetitionFast,
  KizamiGyakuKumiteFast,
  KizamiZukiKumiteFast,
  KumiteDrill1Fast,
  KumiteDrill2Fast,
  KumiteDrill3Fast,
  KumiteDrill3Standard,
  KumiteDrill4Fast,
  KumiteDrill4Standard,
  KumiteDrill5Fast,
  KumiteDrill5Standard,
  KumiteDrill6Fast,
  KumiteDrill6Standard,
  KumiteDrill7Fast,
  KumiteDrill9Fast,
  KumiteDrill9Standard,
  KumiteFeintStandard,
} from '../exercises/karate-kumite';
import { ChokuZukiStandard, GyakuZukiStandard } from '../exercises/karate-punches';
import {
  MawashiGeriFrontFast,
  MawashiGeriKihonChudan,
  MawashiGeriKihonJodan,
  MawashiGeriRearFast,
  UraMawashiGeriFrontFast,
  UraMawashiGeriRearFast,
} from '../exercises/karate-round-kicks';
import { YokoGeriBend, YokoGeriHoldKnee, YokoGeriKekomiJodan } from '../exercises/karate-side-kicks';
import { ShihonNukiteStandard, ShutoUchiStandard, TeishoUchiNagashiUkeStandard } from '../exercises/karate-strikes';
import { DragonPressStraddle, DragonPressTuck } from '../exercises/levers-and-planches';
import { LungeStandard } from '../exercises/lunges-and-single-leg-squats';
import { PushUpKneeling, PushUpStandard } from '../exercises/push-ups-and-presses';
import {
  RingDipStandard,
  RingMuscleUpStandard,
  RingMuscleUpSupport,
  RingMuscleUpTransitionSupport,
} from '../exercises/rings';
import { ChinUpBandRings, ChinUpStandardRings, RingRowDiagonal } from '../exercises/rows-and-pull-ups';
import {
  CubanRotationStandard,
  ReverseButterflyBand,
  ServantBandSupinated,
  ShoulderCircleStandard,
  ShoulderExtRotationHighBand,
  ShoulderYBand,
} from '../exercises/shoulders';
import {
  FrontSplitActive,
  FrontSplitSupport,
  JeffersonCurlStandard,
  PancakeSupport,
  SideSplitActive,
  SideSplitSupport,
} from '../exercises/splits-and-bends';
import { LegExtensionStandard, SquatGobletBackpack, SquatPistol, SquatStandard } from '../exercises/squats';
import { SplitStepBounce } from '../exercises/tennis-footwork';
import { MacacoStandard } from '../exercises/tricking-aerials-and-macaco';
import { BacksweepStandard, FrontsweepStandard, KipUpStandard, ScootStandard } from '../exercises/tricking-floor';
import { ButterflyKickStandard, Pop360Standard, TornadoKickStandard } from '../exercises/tricking-kicks';
import { RhomboidTriggerStandard } from '../exercises/trigger-points-hips-and-torso';
import {
  BridgeStandard,
  LatStretchStandard,
  PectoralisStretchBenchLowWeight,
  ShoulderExtensionActiveBand,
  ShoulderExtensionPassive,
} from '../exercises/upper-body-stretches';
import { card, warmup, workout } from './card';
import {
  bandsAndPushUps,
  basicStrength,
  calfAndHipWarmup,
  chestAndBackRelease,
  easyRuns,
  footRelease,
  frontCore,
  fullBodyStrength,
  hamstringRelease,
  hipRelease,
  karateWarmup,
  kickingWarmup,
  legWarmup,
  shoulderStretch,
  shoulderWarmup,
  sideCore,
  skippingAndSquats,
  splits,
  straddleStretch,
} from './sharedSets';

/** The general workouts of the martial-arts edition, in the order of their list. */
export const varnoWorkouts = (): WorkoutRecord[] => [
  card('ame', 'cardio', 'full_body', [
    warmup(1, [
      new SquatStandard({ duration: 30, rpe: 7 }),
      new CalfRaiseStandard({ duration: 30, rpe: 7 }),
      new JumpPlyometricLow({ duration: 40, rpe: 6 }),
      new LungeStandard({ duration: 20, rpe: 6 }),
      new PushUpKneeling({ duration: 30, rpe: 4 }),
    ]),
    workout(3, [
      new KumiteDrill1Fast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 20, rpe: 9 }),
      new KumiteDrill9Standard({ duration: 20, rpe: 9 }),
      new GyakuZukiRepetitionFast({ duration: 20, rpe: 9 }),
    ]),
  ]),
  card('chikara', 'skill', 'full_body', [
    warmup(1, [
      new ReverseButterflyBand({ duration: 30, rpe: 6 }),
      new WristFlexionBand({ duration: 30, rpe: 6 }),
      new WristExtensionBand({ duration: 30, rpe: 6 }),
      new PushUpKneeling({ duration: 20, rpe: 6 }),
      new RingRowDiagonal({ duration: 30, rpe: 6 }),
      new PikePushUpBand({ duration: 20, rpe: 6 }),
      new HandstandTavrel({ rpe: 6 }),
      new RingMuscleUpSupport({ duration: 30, rpe: 6 }),
      new AchillesStretchBendBand({ duration: 60, rpe: 6 }),
      new SquatStandard({ duration: 30, rpe: 6 }),
    ]),
    workout(3, [
      new SquatPistol({ repetitions: 3, rpe: 8 }),
      new DragonPressStraddle({ duration: 10, rpe: 8 }),
      new HandstandPushUpParallette({ repetitions: 3, rpe: 8 }),
      new RingMuscleUpStandard({ repetitions: 3, rpe: 8 }),
    ]),
    workout(2, [
      new SquatGobletBackpack({ repetitions: 12, rpe: 9 }),
      new DragonPressTuck({ duration: 20, rpe: 9 }),
      new PikePushUpBand({ repetitions: 12, rpe: 9 }),
      new RingMuscleUpSupport({ repetitions: 12, rpe: 9 }),
    ]),
  ]),
  card('chikyu', 'skill', 'full_body', [
    warmup(1, karateWarmup()),
    workout(2, [
      new ChokuZukiStandard({ duration: 30, rpe: 8 }),
      new GedanBaraiStandard({ duration: 30, rpe: 8 }),
      new MawashiGeriKihonChudan({ duration: 60, rpe: 8 }),
    ]),
    workout(2, [
      new SotoUkeStandard({ duration: 30, rpe: 8 }),
      new UchiUkeStandard({ duration: 30, rpe: 8 }),
      new YokoGeriKekomiJodan({ duration: 60, rpe: 8 }),
    ]),
    workout(2, [
      new AgeUkeStandard({ duration: 30, rpe: 8 }),
      new ShutoUkeShotokanStandard({ duration: 30, rpe: 8 }),
      new MaeGeriStandard({ duration: 60, rpe: 8 }),
    ]),
    workout(2, basicStrength()),
  ]),
  card('chinmoku', 'cooldown', 'upper_body', [workout(2, chestAndBackRelease()), workout(2, shoulderStretch())]),
  card('cho', 'skill', 'lower_body', [
    warmup(2, kickingWarmup()),
    workout(3, [
      new ScootStandard({ repetitions: 10, rpe: 3 }),
      new ButterflyKickStandard({ repetitions: 10, rpe: 3 }),
      new Pop360Standard({ repetitions: 10, rpe: 3 }),
    ]),
  ]),
  card('doragon', 'skill', 'full_body', [
    warmup(2, kickingWarmup()),
    workout(3, [
      new TornadoKickStandard({ repetitions: 10, rpe: 3 }),
      new FrontsweepStandard({ repetitions: 10, rpe: 3 }),
      new BacksweepStandard({ repetitions: 10, rpe: 3 }),
    ]),
  ]),
  card('enso', 'skill', 'upper_body', [
    warmup(2, [
      new WristFlexionBand({ repetitions: 10, rpe: 6 }),
      new WristExtensionBand({ repetitions: 10, rpe: 6 }),
      new PushUpKneeling({ repetitions: 10, rpe: 6 }),
      new RingMuscleUpSupport({ repetitions: 6, rpe: 6 }),
      new PikePushUpBand({ repetitions: 10, rpe: 6 }),
      new HollowBodyDiagonal({ duration: 30, rpe: 6 }),
    ]),
    workout(4, [
      new RingMuscleUpStandard({ repetitions: 5, rpe: 8 }),
      new PikePushUpStandard({ repetitions: 5, rpe: 8 }),
      new HangingLStandard({ repetitions: 5, rpe: 8 }),
    ]),
    workout(2, [
      new ChinUpBandRings({ repetitions: 7, rpe: 9 }),
      new RingDipStandard({ repetitions: 7, rpe: 9 }),
      new RingMuscleUpTransitionSupport({ repetitions: 7, rpe: 9 }),
    ]),
  ]),
  card('gomu', 'skill', 'full_body', [
    warmup(2, shoulderWarmup()),
    workout(4, [new KipUpStandard({ repetitions: 5, rpe: 3 }), new MacacoStandard({ repetitions: 5, rpe: 3 })]),
  ]),
  card('hana', 'warmup', 'full_body', [
    workout(2, skippingAndSquats()),
    workout(2, easyRuns()),
    workout(2, [
      new SidePlankStandard({ duration: 40, rpe: 6 }),
      new CopenhagenPlankFloor({ duration: 40, rpe: 6 }),
      new GlutBridgeSingle({ repetitions: 10, rpe: 6 }),
    ]),
    workout(2, [
      new GlutStretchStandard({ duration: 30, rpe: 6 }),
      new SideSplitSupport({ duration: 30, rpe: 6 }),
      new FrontSplitSupport({ duration: 30, rpe: 6 }),
    ]),
    workout(2, bandsAndPushUps()),
  ]),
  card('hane', 'cardio', 'full_body', [
    warmup(2, [
      new SquatStandard({ duration: 30, rpe: 7 }),
      new CalfRaiseStandard({ duration: 30, rpe: 7 }),
      new RopeSkippingStandard({ duration: 60, rpe: 4 }),
    ]),
    workout(3, [
      new RopeSkippingSingle({ duration: 60, rpe: 8 }),
      new JumpPlyometricHigh({ duration: 20, rpe: 8 }),
      new BurpeeRenZukiStandard({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('hashi', 'mobility', 'upper_body', [
    warmup(2, shoulderWarmup()),
    workout(3, [
      new BridgeStandard({ rpe: 8 }),
      new PectoralisStretchBenchLowWeight({ duration: 30, rpe: 8 }),
      new LatStretchStandard({ duration: 30, rpe: 8 }),
    ]),
    workout(2, [new ShoulderYBand({ duration: 20, rpe: 8 }), new ReverseButterflyBand({ duration: 20, rpe: 8 })]),
  ]),
  card('hashira', 'conditioning', 'lower_body', [
    warmup(1, calfAndHipWarmup()),
    workout(3, [
      new CalfRaiseStandard({ repetitions: 12, rpe: 9 }),
      new ShinRaiseWallStandard({ repetitions: 12, rpe: 9 }),
      new SquatStandard({ repetitions: 12, rpe: 8 }),
    ]),
    workout(3, [
      new LegExtensionStandard({ repetitions: 12, rpe: 8 }),
      new LegCurlSliding({ repetitions: 12, rpe: 8 }),
      new CopenhagenPlankStandard({ duration: 40, rpe: 8 }),
      new SidePlankStandard({ duration: 40, rpe: 8 }),
    ]),
  ]),
  card('heiwa', 'cooldown', 'lower_body', [
    workout(1, footRelease()),
    workout(1, hipRelease()),
    workout(1, hamstringRelease()),
    workout(1, straddleStretch()),
  ]),
  card('hi', 'skill', 'upper_body', [
    warmup(2, [
      new ShoulderCircleStandard({ duration: 20, rpe: 6 }),
      new PalmLiftKneeling({ repetitions: 10, rpe: 6 }),
      new PushUpKneeling({ repetitions: 10, rpe: 6 }),
      new PikePushUpBand({ repetitions: 10, rpe: 6 }),
    ]),
    workout(4, [
      new DragonPressTuck({ duration: 15, rpe: 8 }),
      new PikePushUpStandard({ repetitions: 5, rpe: 8 }),
      new RingDipStandard({ repetitions: 5, rpe: 8 }),
      new PushUpStandard({ repetitions: 10, rpe: 8 }),
      new LSitTuckParallettesHigh({ duration: 15, rpe: 8 }),
      new CrunchWeight({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('hyo', 'cardio', 'full_body', [
    warmup(1, [
      new SquatStandard({ duration: 30, rpe: 7 }),
      new CalfRaiseStandard({ duration: 30, rpe: 7 }),
      new JumpPlyometricLow({ duration: 40, rpe: 6 }),
      new LungeStandard({ duration: 30, rpe: 6 }),
      new SideSplitSupport({ duration: 30, rpe: 4 }),
      new FrontSplitSupport({ duration: 30, rpe: 4 }),
      new PushUpKneeling({ duration: 30, rpe: 4 }),
    ]),
    workout(1, [
      new KumiteDrill4Standard({ duration: 20, rpe: 5 }),
      new KumiteDrill4Fast({ duration: 20, rpe: 8 }),
      new KumiteDrill5Standard({ duration: 20, rpe: 5 }),
      new KumiteDrill5Fast({ duration: 20, rpe: 8 }),
      new KumiteDrill6Standard({ duration: 20, rpe: 5 }),
      new KumiteDrill6Fast({ duration: 20, rpe: 8 }),
    ]),
    workout(2, [
      new KumiteDrill4Fast({ duration: 20, rpe: 8 }),
      new KumiteDrill5Fast({ duration: 20, rpe: 8 }),
      new KumiteDrill6Fast({ duration: 20, rpe: 8 }),
    ]),
  ]),
  card('kaen', 'warmup', 'full_body', [
    workout(2, skippingAndSquats()),
    workout(2, [
      new JumpPlyometricLow({ duration: 60, rpe: 6 }),
      new WallSitLateralStandard({ duration: 40, rpe: 6 }),
      new GlutStretchStandard({ duration: 30, rpe: 6 }),
    ]),
    workout(2, splits()),
    workout(2, bandsAndPushUps()),
  ]),
  card('kaze', 'cardio', 'full_body', [
    warmup(2, [new RopeSkippingStandard({ duration: 120, rpe: 7 }), new JumpPlyometricHigh({ duration: 30, rpe: 7 })]),
    warmup(2, [
      new SideSwingsBallistic({ repetitions: 10, rpe: 7 }),
      new KumiteDrill3Standard({ duration: 45, rpe: 7 }),
    ]),
    workout(2, [new MawashiGeriFrontFast({ duration: 45, rpe: 9 }), new GyakuZukiKumiteFast({ duration: 45, rpe: 9 })]),
    workout(2, [new KumiteDrill1Fast({ duration: 45, rpe: 9 }), new KumiteDrill3Fast({ duration: 45, rpe: 9 })]),
    workout(2, [new KumiteDrill7Fast({ duration: 45, rpe: 9 }), new KumiteDrill9Fast({ duration: 45, rpe: 9 })]),
  ]),
  card('kodo', 'cardio', 'full_body', [
    warmup(1, [
      new RunJumpStandard({ duration: 30, rpe: 6 }),
      new ButtKicksStandard({ duration: 20, rpe: 6 }),
      new HighKneesStandard({ duration: 20, rpe: 6 }),
      new SplitStepBounce({ duration: 20, rpe: 7 }),
      new SideSwingsBallistic({ repetitions: 10, rpe: 7 }),
    ]),
    workout(2, [
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
      new GyakuZukiStandard({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
      new KumiteDrill1Fast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [
      new HighKneesStandard({ duration: 30, rpe: 8 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
      new MawashiGeriFrontFast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
      new KumiteDrill3Fast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
      new KumiteDrill5Fast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 30, rpe: 7 }),
    ]),
    workout(2, [new BurpeeRenZukiFast({ duration: 30, rpe: 8 })]),
  ]),
  card('mizu', 'mobility', 'lower_body', [
    warmup(2, [
      new SquatStandard({ repetitions: 12, rpe: 7 }),
      new LegCurlSliding({ repetitions: 12, rpe: 7 }),
      new HipAirplaneSupport({ repetitions: 5, rpe: 5 }),
    ]),
    workout(3, [
      new SideSplitSupport({ duration: 40, rpe: 8 }),
      new FrontSplitSupport({ duration: 40, rpe: 8 }),
      new GlutStretchStandard({ duration: 40, rpe: 8 }),
      new JeffersonCurlStandard({ duration: 40, rpe: 7 }),
      new YokoGeriBend({ duration: 15, rpe: 7 }),
      new MaeGeriBend({ duration: 15, rpe: 7 }),
    ]),
  ]),
  card('sain', 'conditioning', 'upper_body', [
    workout(3, [
      new LatStretchStandard({ duration: 40, rpe: 8 }),
      new PectoralisStretchBenchLowWeight({ duration: 40, rpe: 8 }),
      new ReverseButterflyBand({ repetitions: 10, rpe: 8 }),
      new ShoulderYBand({ duration: 40, rpe: 8 }),
      new ServantBandSupinated({ repetitions: 10, rpe: 8 }),
      new CubanRotationStandard({ repetitions: 10, rpe: 8 }),
    ]),
    workout(3, [
      new RhomboidTriggerStandard({ duration: 60, rpe: 8 }),
      new ShoulderExtensionPassive({ duration: 40, rpe: 8 }),
      new ShoulderExtRotationHighBand({ repetitions: 10, rpe: 8 }),
      new ShoulderExtensionActiveBand({ repetitions: 10, rpe: 8 }),
    ]),
  ]),
  card('seicho', 'skill', 'full_body', [
    warmup(1, karateWarmup()),
    workout(2, [
      new ShihonNukiteStandard({ duration: 30, rpe: 8 }),
      new NagashiUkeStandard({ duration: 30, rpe: 8 }),
      new ShutoUchiStandard({ duration: 30, rpe: 8 }),
      new TeishoUchiNagashiUkeStandard({ duration: 30, rpe: 8 }),
      new JujiUkeGedanClosedHandStandard({ duration: 60, rpe: 8 }),
    ]),
    workout(3, [
      new UshiroGeriKihonStandard({ duration: 60, rpe: 8 }),
      new MawashiGeriKihonJodan({ duration: 60, rpe: 8 }),
      new YokoGeriKekomiJodan({ duration: 60, rpe: 8 }),
      new SquatMaeGeriStandard({ duration: 60, rpe: 8 }),
    ]),
    workout(1, [
      new LungeJumpSwitch({ duration: 90, rpe: 8 }),
      new SideSplitSupport({ duration: 30, rpe: 8 }),
      new FrontSplitSupport({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('seppuku', 'cardio', 'full_body', [
    warmup(2, [
      new RopeSkippingDoubleUnder({ duration: 120, rpe: 6 }),
      new PushUpKneeling({ duration: 20, rpe: 6 }),
      new DerotationWall({ duration: 30, rpe: 6 }),
      new RingRowDiagonal({ duration: 30, rpe: 6 }),
      new SquatStandard({ duration: 30, rpe: 6 }),
      new LungeStandard({ duration: 15, rpe: 6 }),
      new SideSplitSupport({ duration: 40, rpe: 6 }),
      new FrontSplitSupport({ duration: 40, rpe: 6 }),
      new YokoGeriBend({ duration: 10, rpe: 8 }),
    ]),
    workout(2, [
      new KumiteDrill9Fast({ duration: 60, rpe: 9 }),
      new MawashiGeriFrontFast({ duration: 45, rpe: 9 }),
      new KumiteDrill6Fast({ duration: 45, rpe: 9 }),
      new JumpPlyometricHigh({ duration: 30, rpe: 9 }),
      new RopeSkippingSingle({ duration: 45, rpe: 9 }),
    ]),
    workout(3, [
      new KihonShotokan2Fast({ duration: 60, rpe: 9 }),
      new SquatMaeGeriFast({ duration: 45, rpe: 9 }),
      new KihonShitoRyu9Fast({ duration: 45, rpe: 9 }),
    ]),
    workout(3, [new ChinUpStandardRings({ duration: 30, rpe: 10 }), new HangingLFull({ duration: 30, rpe: 10 })]),
    workout(5, [
      new RopeSkippingDoubleUnder({ duration: 30, rpe: 10 }),
      new BurpeeRenZukiFast({ duration: 30, rpe: 8 }),
    ]),
  ]),
  card('setchi', 'skill', 'full_body', [
    warmup(1, karateWarmup()),
    workout(2, [
      new ChokuZukiStandard({ duration: 30, rpe: 8 }),
      new HaraiotoshiUkeStandard({ duration: 30, rpe: 8 }),
      new JujiUkeGedanClosedHandStandard({ duration: 60, rpe: 8 }),
    ]),
    workout(2, [
      new KakeUkeStandard({ duration: 30, rpe: 8 }),
      new JujiUkeJodanOpenHandStandard({ duration: 30, rpe: 8 }),
      new MawashiGeriKihonJodan({ duration: 60, rpe: 8 }),
      new YokoGeriKekomiJodan({ duration: 60, rpe: 8 }),
    ]),
    workout(2, [
      new ManjiUkeStandard({ duration: 30, rpe: 8 }),
      new MawashiUkeGojuRyu({ duration: 30, rpe: 8 }),
      new MoroteUkeOpenHandStandard({ duration: 30, rpe: 8 }),
      new MaeGeriStandard({ duration: 60, rpe: 8 }),
    ]),
    workout(1, basicStrength()),
  ]),
  card('taiyo', 'conditioning', 'full_body', [
    warmup(1, legWarmup()),
    workout(3, [
      new SquatStandard({ duration: 30, rpe: 8 }),
      new PushUpStandard({ duration: 30, rpe: 8 }),
      new SideSplitActive({ duration: 30, rpe: 8 }),
      new YokoGeriHoldKnee({ duration: 20, rpe: 8 }),
      new FrontSplitActive({ duration: 30, rpe: 8 }),
      new MaeGeriHoldKnee({ duration: 20, rpe: 8 }),
    ]),
    workout(3, [new CrunchStandard({ duration: 30, rpe: 8 }), new CrissCrossStandard({ duration: 30, rpe: 8 })]),
  ]),
  card('tamashi', 'cardio', 'full_body', [
    warmup(1, [
      new SquatStandard({ duration: 30, rpe: 7 }),
      new CalfRaiseStandard({ duration: 30, rpe: 7 }),
      new JumpPlyometricLow({ duration: 40, rpe: 6 }),
      new LungeStandard({ duration: 20, rpe: 6 }),
      new SideSplitSupport({ duration: 30, rpe: 4 }),
      new FrontSplitSupport({ duration: 30, rpe: 4 }),
      new PushUpKneeling({ duration: 30, rpe: 4 }),
    ]),
    workout(3, [
      new KumiteDrill2Fast({ duration: 20, rpe: 9 }),
      new KumiteFeintStandard({ duration: 20, rpe: 9 }),
      new KumiteDrill3Fast({ duration: 20, rpe: 9 }),
      new KumiteDrill7Fast({ duration: 20, rpe: 9 }),
    ]),
  ]),
  card('toso', 'skill', 'full_body', [
    warmup(1, [
      new SquatStandard({ duration: 30, rpe: 6 }),
      new LungeStandard({ duration: 45, rpe: 6 }),
      new JumpPlyometricLow({ duration: 60, rpe: 5 }),
      new PushUpStandard({ duration: 20, rpe: 6 }),
      new SideSplitSupport({ duration: 30, rpe: 6 }),
      new FrontSplitSupport({ duration: 30, rpe: 6 }),
      new JeffersonCurlStandard({ duration: 45, rpe: 6 }),
      new PancakeSupport({ duration: 45, rpe: 6 }),
    ]),
    workout(2, [
      new GyakuZukiKumiteFast({ repetitions: 10, rpe: 5 }),
      new GyakuFullStepKumiteFast({ repetitions: 10, rpe: 5 }),
      new GyakuGuardRemoveKumiteFast({ repetitions: 10, rpe: 5 }),
    ]),
    workout(2, [
      new KizamiZukiKumiteFast({ repetitions: 10, rpe: 5 }),
      new KizamiGyakuKumiteFast({ repetitions: 10, rpe: 5 }),
    ]),
    workout(2, [
      new MawashiGeriFrontFast({ repetitions: 8, rpe: 7 }),
      new MawashiGeriRearFast({ repetitions: 8, rpe: 7 }),
      new UraMawashiGeriFrontFast({ repetitions: 8, rpe: 7 }),
      new UraMawashiGeriRearFast({ repetitions: 8, rpe: 7 }),
    ]),
  ]),
  card('yama', 'conditioning', 'full_body', [
    warmup(1, [
      new CalfRaiseStandard({ repetitions: 19, rpe: 9 }),
      new AchillesStretchBendBandWeight({ duration: 40, rpe: 4 }),
      new PushUpKneeling({ repetitions: 8, rpe: 6 }),
      new RingRowDiagonal({ repetitions: 10, rpe: 6 }),
    ]),
    workout(3, fullBodyStrength()),
  ]),
  card('yosai', 'conditioning', 'core', [workout(2, frontCore())]),
  card('yumi', 'conditioning', 'core', [workout(2, sideCore())]),
];
