/*
 * Decides by exercise id whether an exercise falls on a given day of the week's plan. The number
 * of training days picks a pair of lists and the day picks one of the pair; two days a week share
 * a single list. Ids are compared as exact strings, so an exercise renamed elsewhere silently
 * stops matching until its entry here follows.
 */
import type { PlanSlot } from '../model/PlanSlot';

/**
 * Shares no id with `upperBodyDays`, so with four or more days an exercise falls on one kind of
 * day only.
 */
const legDays = [
  'squat_heavy_barbell',
  'box_jump_medium',
  'jump_plyometric_medium',
  'side_plank_one_leg',
  'leg_curl_machine',
  'calf_raise_single_weight',
  'glut_bridge_heavy_barbell',
  'deadlift_heavy_barbell',
  'front_split_active',
  'front_split_weight',
  'front_split_support',
  'side_split_active',
  'side_split_weight',
  'side_split_support',
  'yoko_geri_hold_high',
  'jefferson_curl_standard',
  'glut_stretch_standard',
  'pectoralis_stretch_bench_low_weight',
  'lat_stretch_standard',
  'rhomboid_trigger_standard',
  'shoulder_trigger_front',
];

/**
 * `bicep_curl_barbell` is in no other list, so it needs at least four training days to appear.
 */
const upperBodyDays = [
  'bench_press_heavy_barbell',
  'row_heavy_barbell',
  'bicep_curl_barbell',
  'shoulder_y_band',
  'reverse_butterfly_band',
  'servant_band_supinated',
  'shoulder_extension_active_band',
  'shoulder_extension_passive',
  'wall_slides_standard',
  'hollow_body_diagonal',
  'hollow_body_high',
  'hollow_body_low',
  'hanging_l_standard',
  'hanging_l_tuck',
  'hanging_l_full',
  'crunch_weight',
  'compression_standard',
  'hyperextension_standard',
  'side_crunch_standard',
  'side_jackknife_standard',
  'side_hip_raise_standard',
];

/**
 * Draws all its ids from the leg and upper body lists, since with few days one session has to
 * cover both.
 */
const mainDays = [
  'jump_plyometric_medium',
  'squat_heavy_barbell',
  'box_jump_medium',
  'side_plank_one_leg',
  'leg_curl_machine',
  'calf_raise_single_weight',
  'bench_press_heavy_barbell',
  'row_heavy_barbell',
  'shoulder_y_band',
  'reverse_butterfly_band',
  'servant_band_supinated',
  'pectoralis_stretch_bench_low_weight',
  'hollow_body_diagonal',
  'hollow_body_high',
  'hollow_body_low',
  'hanging_l_standard',
  'hanging_l_tuck',
  'hanging_l_full',
  'hyperextension_standard',
  'side_crunch_standard',
  'side_jackknife_standard',
  'side_hip_raise_standard',
  'jefferson_curl_standard',
  'glut_stretch_standard',
  'front_split_active',
  'front_split_weight',
  'front_split_support',
  'side_split_active',
  'side_split_weight',
  'side_split_support',
  'yoko_geri_hold_high',
];

/**
 * Shares nothing with `mainDays`. The deadlift, for example, comes on day 2 of three, on days 1
 * and 3 of four, and not at all with two.
 */
const middleDay = [
  'deadlift_heavy_barbell',
  'glut_bridge_heavy_barbell',
  'shin_raise_wall_standard',
  'lat_stretch_standard',
  'rhomboid_trigger_standard',
  'shoulder_trigger_front',
  'shoulder_extension_active_band',
  'shoulder_extension_passive',
  'wall_slides_standard',
  'crunch_weight',
  'compression_standard',
  'derotation_band',
  'rope_skipping_standard',
  'burpee_ren_zuki_fast',
  'squat_mae_geri_fast',
  'pancake_support',
  'plantar_trigger_ball',
  'achilles_stretch_straight',
];

/** Whether an exercise of the heavy training belongs on this day: the more days a week, the finer the split. */
export function matchesDays(id: string, { day, trainingDays }: PlanSlot) {
  // Any other day, even an undefined one, goes to the second list of the pair. One training day or
  // an unknown number matches nothing.
  const isFirstOrThird = day === 1 || day === 3;
  if (trainingDays === 2) return mainDays.includes(id);
  if (trainingDays === 3) return (isFirstOrThird ? mainDays : middleDay).includes(id);
  if (trainingDays !== undefined && trainingDays > 3) return (isFirstOrThird ? legDays : upperBodyDays).includes(id);
  return false;
}
