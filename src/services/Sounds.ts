import type { SoundPlayer } from '../platform/SoundPlayer';
import { loadSound } from '../platform/sound/loadSound';
import { soundFiles } from '../resources/soundFiles';
import { toCamelCase } from './toCamelCase';

/** Questions whose text is also spoken. */
const voiceOvers = [
  'age_test',
  'arm_pain',
  'benchpress_max_weight',
  'bodyweight',
  'calf_raises_max_weight',
  'calf_raises',
  'crunches_side',
  'deadlift_max_weight',
  'foot_pain',
  'frontsplit_hold',
  'frontsplit',
  'glut_bridge_max_weight_reps',
  'hamstring_mobility',
  'hip_pain',
  'hollow_body',
  'knee_pain',
  'knee_to_wall_test',
  'l_sit_hold',
  'l_sit_reps',
  'leg_curls_max_weight',
  'leg_curls',
  'leg_external_rotation',
  'leg_internal_rotation_test',
  'lower_back_problems',
  'plank_side',
  'pushups',
  'quadrizeps_stretch',
  'rowing_max_weight',
  'rowing',
  'season',
  'shoulder_active_flexion',
  'shoulder_external_rotation_test',
  'shoulder_internal_rotation',
  'shoulder_passive_extension',
  'shoulder_pain',
  'sidesplit_hold',
  'sidesplit',
  'single_leg_balance',
  'single_leg_bridge_test',
  'single_leg_squat_test',
  'squats_deep',
  'squats_rotation',
  'squats_knees_collapse',
  'squats_max_weight',
  'squats',
  'supine_knee_to_chest_problems',
  'tibial_rotation_test',
  'thoracic_spine_rotation',
  'training_days_advanced',
  'training_days_basic',
] as const;

const effects = [
  'countdownStart',
  'oneMinute',
  'thirtySeconds',
  'twentySeconds',
  'countdownFinish',
  'badup',
  'breathe',
  'brenzoThinking',
  'gong',
  'buzz',
  'clicks',
  'bam',
  'cooldown',
  'progressionLevelUp',
  'snap',
] as const;

type CamelCase<Key extends string> = Key extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail>>}`
  : Key;

export type SoundKey = CamelCase<(typeof voiceOvers)[number]> | (typeof effects)[number];

/** Every sound of the app. A question's voice-over stands under the question's id in lower camel case. */
export const Sounds = Object.fromEntries([
  ...voiceOvers.map(id => [toCamelCase(id), load(id)]),
  ...effects.map(key => [key, load(key)]),
]) as Record<SoundKey, SoundPlayer>;

function load(name: keyof typeof soundFiles) {
  return loadSound(soundFiles[name], message => console.warn(`Could not load sound asset for ${name}:`, message));
}
