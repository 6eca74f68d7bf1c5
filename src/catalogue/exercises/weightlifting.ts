/*
 * Registers barbell lifts in pairs: `exercise` turns an id into an exercise class, and
 * `progression` wraps that class with a title, a training type and the body regions it works.
 * Lifts that load the same regions share one list from the top of the module; the others spell
 * theirs out in the call. It all runs once at import, from top to bottom, so a list or class has
 * to be declared above the call that takes it. Each progression holds a single exercise, and
 * nothing here links a lift to its heavy variant as easier or harder.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { progression } from '../progression';

/**
 * The members are read while the module loads, so both enums must stay ordinary imports; an
 * `import type` would leave nothing to destructure.
 */
const { SKILL_AND_STRENGTH, STRENGTH } = ExerciseType;
const {
  FOREARM,
  GLUTES_BACK,
  LOWER_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

/**
 * Both clean and jerk progressions receive this very array, not a copy made here. Treat it and the
 * lists below as read-only, since a change in place could reach each progression that shares the
 * list.
 */
const cleanandJerkMuscles = [
  FOREARM,
  UPPER_ARM_BACK,
  UPPER_BACK,
  LOWER_BACK,
  GLUTES_BACK,
  THIGH_FRONT,
  THIGH_BACK,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
];
/**
 * The clean and jerk list without UPPER_ARM_BACK and SHOULDER_FRONT, which leaves eight regions.
 * Six progressions use it, from the plain clean to the hang clean, so an edit made for one of them
 * changes all six.
 */
const cleanMuscles = [
  FOREARM,
  UPPER_BACK,
  LOWER_BACK,
  GLUTES_BACK,
  THIGH_FRONT,
  THIGH_BACK,
  SHOULDER_BACK,
  SHOULDER_OUTER,
];
/**
 * Holds the same ten regions as `cleanandJerkMuscles` in another order. They are separate arrays,
 * so a region added to one doesn't appear in the other.
 */
const hangSnatchMuscles = [
  FOREARM,
  UPPER_ARM_BACK,
  UPPER_BACK,
  LOWER_BACK,
  GLUTES_BACK,
  THIGH_BACK,
  THIGH_FRONT,
  SHOULDER_OUTER,
  SHOULDER_BACK,
  SHOULDER_FRONT,
];
/**
 * Only the two receive variants take this list. The plain overhead squat names the same six
 * regions in its own call, so a change meant for both has to be made twice.
 */
const overheadSquatReceiveMuscles = [UPPER_ARM_BACK, UPPER_BACK, GLUTES_BACK, LOWER_BACK, THIGH_FRONT, SHOULDER_FRONT];
/**
 * Differs from `cleanMuscles` in one region: LOWER_LEG_CALF stands in place of FOREARM. The three
 * power cleans and the plain power snatch share it, while the full and the heavy power snatch
 * bring their own lists.
 */
const powerMuscles = [
  UPPER_BACK,
  GLUTES_BACK,
  THIGH_FRONT,
  THIGH_BACK,
  LOWER_LEG_CALF,
  SHOULDER_BACK,
  SHOULDER_OUTER,
  LOWER_BACK,
];
/**
 * The shortest list, with no leg region even for the jump and toes variants that use it.
 */
const pushPressMuscles = [UPPER_ARM_BACK, UPPER_BACK, SHOULDER_FRONT];
/**
 * Compared with `hangSnatchMuscles`, LOWER_LEG_CALF replaces UPPER_ARM_BACK; the other nine
 * regions are the same.
 */
const snatchMuscles = [
  FOREARM,
  UPPER_BACK,
  LOWER_BACK,
  GLUTES_BACK,
  THIGH_FRONT,
  THIGH_BACK,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  LOWER_LEG_CALF,
];
/**
 * All three shoulder regions are here, but of the thigh only the front, and neither FOREARM nor
 * UPPER_BACK.
 */
const splitJerkMuscles = [
  LOWER_BACK,
  UPPER_ARM_BACK,
  SHOULDER_FRONT,
  SHOULDER_BACK,
  SHOULDER_OUTER,
  GLUTES_BACK,
  THIGH_FRONT,
];

/**
 * The class gets its own export because the progression needs it as its only step, and other
 * modules can then import either one. The pattern repeats below: the id is in snake case, the
 * title is separate text, and neither is derived from the other, so a rename means editing both.
 */
export const CleanandJerkBarbell = exercise('clean_and_jerk_barbell');
export const CleanandJerkBarbellProgression = progression(
  'Clean and Jerk Barbell',
  SKILL_AND_STRENGTH,
  cleanandJerkMuscles,
  [CleanandJerkBarbell],
);

export const CleanandJerkHeavyBarbell = exercise('clean_and_jerk_heavy_barbell');
export const CleanandJerkHeavyBarbellProgression = progression(
  'Clean and Jerk Heavy Barbell',
  SKILL_AND_STRENGTH,
  cleanandJerkMuscles,
  [CleanandJerkHeavyBarbell],
);

export const CleanBarbell = exercise('clean_barbell');
export const CleanBarbellProgression = progression('Clean Barbell', SKILL_AND_STRENGTH, cleanMuscles, [CleanBarbell]);

export const CleanHeavyBarbell = exercise('clean_heavy_barbell');
export const CleanHeavyBarbellProgression = progression('Clean Heavy Barbell', SKILL_AND_STRENGTH, cleanMuscles, [
  CleanHeavyBarbell,
]);

export const CleanSecondPullBarbell = exercise('clean_second_pull_barbell');
export const CleanSecondPullBarbellProgression = progression(
  'Clean Second Pull Barbell',
  SKILL_AND_STRENGTH,
  cleanMuscles,
  [CleanSecondPullBarbell],
);

export const CleanSecondPullHeavyBarbell = exercise('clean_second_pull_heavy_barbell');
export const CleanSecondPullHeavyBarbellProgression = progression(
  'Clean Second Pull Heavy Barbell',
  SKILL_AND_STRENGTH,
  cleanMuscles,
  [CleanSecondPullHeavyBarbell],
);

export const CleanToSquatFrontHeavyBarbell = exercise('clean_to_squat_front_heavy_barbell');
export const CleanToSquatFrontHeavyBarbellProgression = progression(
  'Clean To Squat Front Heavy Barbell',
  SKILL_AND_STRENGTH,
  cleanMuscles,
  [CleanToSquatFrontHeavyBarbell],
);

/**
 * The one clean typed as STRENGTH instead of SKILL_AND_STRENGTH, although it shares the regions of
 * the others.
 */
export const HangCleanHeavyBarbell = exercise('hang_clean_heavy_barbell');
export const HangCleanHeavyBarbellProgression = progression('Hang Clean Heavy Barbell', STRENGTH, cleanMuscles, [
  HangCleanHeavyBarbell,
]);

export const HangSnatchBarbell = exercise('hang_snatch_barbell');
export const HangSnatchBarbellProgression = progression('Hang Snatch Barbell', SKILL_AND_STRENGTH, hangSnatchMuscles, [
  HangSnatchBarbell,
]);

export const HangSnatchHeavyBarbell = exercise('hang_snatch_heavy_barbell');
export const HangSnatchHeavyBarbellProgression = progression(
  'Hang Snatch Heavy Barbell',
  SKILL_AND_STRENGTH,
  hangSnatchMuscles,
  [HangSnatchHeavyBarbell],
);

/**
 * Takes the eight regions of `cleanMuscles` and adds UPPER_ARM_FRONT and LOWER_LEG_CALF, ten in
 * all. No other lift here names UPPER_ARM_FRONT, so the list stays in the call.
 */
export const HipCleanHeavyBarbell = exercise('hip_clean_heavy_barbell');
export const HipCleanHeavyBarbellProgression = progression(
  'Hip Clean Heavy Barbell',
  SKILL_AND_STRENGTH,
  [
    FOREARM,
    UPPER_ARM_FRONT,
    UPPER_BACK,
    LOWER_BACK,
    GLUTES_BACK,
    THIGH_BACK,
    THIGH_FRONT,
    LOWER_LEG_CALF,
    SHOULDER_BACK,
    SHOULDER_OUTER,
  ],
  [HipCleanHeavyBarbell],
);

/**
 * Six regions against the ten of the heavy variant below, so the two can't share a constant as the
 * hang snatches do.
 */
export const HipSnatchBarbell = exercise('hip_snatch_barbell');
export const HipSnatchBarbellProgression = progression(
  'Hip Snatch Barbell',
  SKILL_AND_STRENGTH,
  [FOREARM, UPPER_ARM_BACK, UPPER_BACK, LOWER_BACK, SHOULDER_BACK, THIGH_BACK],
  [HipSnatchBarbell],
);

export const HipSnatchHeavyBarbell = exercise('hip_snatch_heavy_barbell');
export const HipSnatchHeavyBarbellProgression = progression(
  'Hip Snatch Heavy Barbell',
  SKILL_AND_STRENGTH,
  [
    SHOULDER_BACK,
    LOWER_BACK,
    SHOULDER_OUTER,
    SHOULDER_FRONT,
    LOWER_LEG_CALF,
    GLUTES_BACK,
    THIGH_BACK,
    THIGH_FRONT,
    UPPER_ARM_BACK,
    FOREARM,
  ],
  [HipSnatchHeavyBarbell],
);

export const OverheadSquatBarbell = exercise('overhead_squat_barbell');
export const OverheadSquatBarbellProgression = progression(
  'Overhead Squat Barbell',
  STRENGTH,
  [THIGH_FRONT, UPPER_ARM_BACK, UPPER_BACK, LOWER_BACK, GLUTES_BACK, SHOULDER_FRONT],
  [OverheadSquatBarbell],
);

/**
 * Adds LOWER_LEG_CALF to the six regions of the lighter overhead squat, seven in total.
 */
export const OverheadSquatHeavyBarbell = exercise('overhead_squat_heavy_barbell');
export const OverheadSquatHeavyBarbellProgression = progression(
  'Overhead Squat Heavy Barbell',
  STRENGTH,
  [THIGH_FRONT, LOWER_LEG_CALF, UPPER_ARM_BACK, UPPER_BACK, LOWER_BACK, GLUTES_BACK, SHOULDER_FRONT],
  [OverheadSquatHeavyBarbell],
);

export const OverheadSquatReceiveBarbell = exercise('overhead_squat_receive_barbell');
export const OverheadSquatReceiveBarbellProgression = progression(
  'Overhead Squat Receive Barbell',
  STRENGTH,
  overheadSquatReceiveMuscles,
  [OverheadSquatReceiveBarbell],
);

/**
 * The id ends in `_heavy_barbell` while the constant and the title stop at Heavy. Code that looks
 * the exercise up by id needs the longer spelling.
 */
export const OverheadSquatReceiveHeavy = exercise('overhead_squat_receive_heavy_barbell');
export const OverheadSquatReceiveHeavyProgression = progression(
  'Overhead Squat Receive Heavy',
  STRENGTH,
  overheadSquatReceiveMuscles,
  [OverheadSquatReceiveHeavy],
);

export const PowerCleanBarbell = exercise('power_clean_barbell');
export const PowerCleanBarbellProgression = progression('Power Clean Barbell', SKILL_AND_STRENGTH, powerMuscles, [
  PowerCleanBarbell,
]);

export const PowerCleanHeavyBarbell = exercise('power_clean_heavy_barbell');
export const PowerCleanHeavyBarbellProgression = progression(
  'Power Clean Heavy Barbell',
  SKILL_AND_STRENGTH,
  powerMuscles,
  [PowerCleanHeavyBarbell],
);

export const PowerCleanReceiveBarbell = exercise('power_clean_receive_barbell');
export const PowerCleanReceiveBarbellProgression = progression(
  'Power Clean Receive Barbell',
  SKILL_AND_STRENGTH,
  powerMuscles,
  [PowerCleanReceiveBarbell],
);

export const PowerSnatchBarbell = exercise('power_snatch_barbell');
export const PowerSnatchBarbellProgression = progression('Power Snatch Barbell', SKILL_AND_STRENGTH, powerMuscles, [
  PowerSnatchBarbell,
]);

/**
 * Works the eight regions of `powerMuscles` plus UPPER_ARM_BACK and SHOULDER_FRONT. Adding those
 * two to the shared list instead would also change the power cleans.
 */
export const PowerSnatchBarbellFull = exercise('power_snatch_barbell_full');
export const PowerSnatchBarbellFullProgression = progression(
  'Power Snatch Barbell Full',
  SKILL_AND_STRENGTH,
  [
    UPPER_BACK,
    GLUTES_BACK,
    THIGH_FRONT,
    THIGH_BACK,
    LOWER_LEG_CALF,
    SHOULDER_BACK,
    SHOULDER_OUTER,
    UPPER_ARM_BACK,
    LOWER_BACK,
    SHOULDER_FRONT,
  ],
  [PowerSnatchBarbellFull],
);

export const PowerSnatchHeavyBarbell = exercise('power_snatch_heavy_barbell');
export const PowerSnatchHeavyBarbellProgression = progression(
  'Power Snatch Heavy Barbell',
  SKILL_AND_STRENGTH,
  [
    UPPER_BACK,
    GLUTES_BACK,
    THIGH_FRONT,
    THIGH_BACK,
    LOWER_LEG_CALF,
    SHOULDER_BACK,
    SHOULDER_OUTER,
    UPPER_ARM_BACK,
    SHOULDER_FRONT,
  ],
  [PowerSnatchHeavyBarbell],
);

/**
 * The four push presses are typed as STRENGTH, like the overhead squats, and share one list, so
 * they differ only in id and title.
 */
export const PushPressHeavyBarbell = exercise('push_press_heavy_barbell');
export const PushPressHeavyBarbellProgression = progression('Push Press Heavy Barbell', STRENGTH, pushPressMuscles, [
  PushPressHeavyBarbell,
]);

export const PushPressJumpBarbell = exercise('push_press_jump_barbell');
export const PushPressJumpBarbellProgression = progression('Push Press Jump Barbell', STRENGTH, pushPressMuscles, [
  PushPressJumpBarbell,
]);

export const PushPressJumpHeavyBarbell = exercise('push_press_jump_heavy_barbell');
export const PushPressJumpHeavyBarbellProgression = progression(
  'Push Press Jump Heavy Barbell',
  STRENGTH,
  pushPressMuscles,
  [PushPressJumpHeavyBarbell],
);

export const PushPressToesBarbell = exercise('push_press_toes_barbell');
export const PushPressToesBarbellProgression = progression('Push Press Toes Barbell', STRENGTH, pushPressMuscles, [
  PushPressToesBarbell,
]);

export const SnatchBarbell = exercise('snatch_barbell');
export const SnatchBarbellProgression = progression('Snatch Barbell', SKILL_AND_STRENGTH, snatchMuscles, [
  SnatchBarbell,
]);

/**
 * The deadlift and the second pull count as working the same ten regions as the full snatch,
 * because they pass the same array.
 */
export const SnatchDeadliftHeavyBarbell = exercise('snatch_deadlift_heavy_barbell');
export const SnatchDeadliftHeavyBarbellProgression = progression(
  'Snatch Deadlift Heavy Barbell',
  SKILL_AND_STRENGTH,
  snatchMuscles,
  [SnatchDeadliftHeavyBarbell],
);

export const SnatchHeavyBarbell = exercise('snatch_heavy_barbell');
export const SnatchHeavyBarbellProgression = progression('Snatch Heavy Barbell', SKILL_AND_STRENGTH, snatchMuscles, [
  SnatchHeavyBarbell,
]);

export const SnatchSecondPullHeavyBarbell = exercise('snatch_second_pull_heavy_barbell');
export const SnatchSecondPullHeavyBarbellProgression = progression(
  'Snatch Second Pull Heavy Barbell',
  SKILL_AND_STRENGTH,
  snatchMuscles,
  [SnatchSecondPullHeavyBarbell],
);

export const SplitJerkBarbell = exercise('split_jerk_barbell');
export const SplitJerkBarbellProgression = progression('Split Jerk Barbell', SKILL_AND_STRENGTH, splitJerkMuscles, [
  SplitJerkBarbell,
]);

export const SplitJerkHeavyBarbell = exercise('split_jerk_heavy_barbell');
export const SplitJerkHeavyBarbellProgression = progression(
  'Split Jerk Heavy Barbell',
  SKILL_AND_STRENGTH,
  splitJerkMuscles,
  [SplitJerkHeavyBarbell],
);
