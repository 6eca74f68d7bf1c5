/** With how many repetitions a maximal weight was tested. */
export enum TestedRepetitions {
  ONE = 1,
  THREE = 3,
  FIVE = 5,
}

export enum ArmProblemsAnswer {
  ROTATION = 'ROTATION',
  OUTER = 'OUTER',
  INNER = 'INNER',
  BACK = 'BACK',
}

export enum HipProblemsAnswer {
  FRONT = 'FRONT',
  INNER = 'INNER',
  OUTER = 'OUTER',
  BACK = 'BACK',
}

export enum KneeProblemsAnswer {
  FRONT = 'FRONT',
  BACK = 'BACK',
  OUTER = 'OUTER',
  INNER = 'INNER',
}

export enum ShoulderProblemsAnswer {
  FRONT = 'FRONT',
  TOP = 'TOP',
  BACK = 'BACK',
}

export enum SingleLegBridgeTestAnswer {
  FRONT = 'FRONT',
  BACK = 'BACK',
  GLUT = 'GLUT',
  LOWER_BACK = 'LOWER_BACK',
}

export enum FootProblemsAnswer {
  FRONT = 'FRONT',
  INNER = 'INNER',
  OUTER = 'OUTER',
  SOLE = 'SOLE',
}

export enum ThoracicSpineRotationProblemsAnswer {
  LEFT,
  RIGHT,
  BOTH,
}

export enum LegInternalRotationProblemsAnswer {
  LEFT,
  RIGHT,
}

export enum SupineKneeToChestProblemsAnswer {
  BOTH,
  LEFT,
  RIGHT,
}

export enum SingleLegSquatTestAnswer {
  NO,
  LEFT,
  RIGHT,
  BOTH,
}

export enum ShoulderExternalRotationTestAnswer {
  NO,
  LEFT,
  RIGHT,
  BOTH,
}

export enum KneeToWallTestAnswer {
  NO,
  LEFT,
  RIGHT,
  BOTH,
}

export enum TibialRotationTestAnswer {
  NO,
  LEFT,
  RIGHT,
}

export enum TrainingDaysAnswer {
  ONE = 1,
  TWO,
  THREE,
  FOUR,
}

export enum TrainingDurationBasicAnswer {
  SIXTY_MINUTES = 1,
  THIRTY_MINUTES,
}

export enum TrainingDurationAdvancedAnswer {
  NINETY_MINUTES = 1,
  SIXTY_MINUTES,
}

/** What each question of the questionnaire asks for. Two sides are asked one by one: the plain name is the left. */
export interface Answers {
  age_test: number;
  arm_pain: boolean;
  arm_problems: readonly ArmProblemsAnswer[];
  benchpress_max_weight_reps: TestedRepetitions;
  benchpress_max_weight: number;
  bodyweight: number;
  calf_raises: number;
  calf_raises_right: number;
  calf_raises_max_weight_reps: TestedRepetitions;
  calf_raises_max_weight: number;
  calf_raises_max_weight_right: number;
  crunches_side: number;
  crunches_side_right: number;
  deadlift_max_weight_reps: TestedRepetitions;
  deadlift_max_weight: number;
  foot_pain: boolean;
  foot_problems: readonly FootProblemsAnswer[];
  frontsplit: number;
  frontsplit_hold: number;
  frontsplit_hold_right: number;
  glut_bridge_max_weight_reps: TestedRepetitions;
  glut_bridge_max_weight: number;
  hamstring_mobility: boolean;
  height: number;
  hip_pain: boolean;
  hip_problems: readonly HipProblemsAnswer[];
  hollow_body: number;
  knee_pain: boolean;
  knee_problems: readonly KneeProblemsAnswer[];
  knee_to_wall_test: KneeToWallTestAnswer;
  l_sit_hold: number;
  l_sit_reps: number;
  leg_curls: number;
  leg_curls_max_weight_reps: TestedRepetitions;
  leg_curls_max_weight: number;
  leg_external_rotation: number;
  leg_external_rotation_right: number;
  leg_external_rotation_pain: boolean;
  leg_internal_rotation_test: boolean;
  leg_internal_rotation_problems: LegInternalRotationProblemsAnswer;
  lower_back_problems: boolean;
  plank_side: number;
  plank_side_right: number;
  pushups: number;
  pushups_kneeling: number;
  quadrizeps_stretch: boolean;
  quadrizeps_stretch_right: boolean;
  rowing: number;
  rowing_max_weight_reps: TestedRepetitions;
  rowing_max_weight: number;
  season: boolean;
  shoulder_active_flexion: number;
  shoulder_external_rotation_test: ShoulderExternalRotationTestAnswer;
  shoulder_internal_rotation: number;
  shoulder_internal_rotation_right: number;
  shoulder_pain: boolean;
  shoulder_passive_extension: number;
  shoulder_problems: readonly ShoulderProblemsAnswer[];
  sidesplit: number;
  sidesplit_blockade: boolean;
  sidesplit_hold: number;
  single_leg_balance: number;
  single_leg_balance_right: number;
  single_leg_bridge_test: readonly SingleLegBridgeTestAnswer[];
  single_leg_bridge_test_right: readonly SingleLegBridgeTestAnswer[];
  single_leg_squat_test: SingleLegSquatTestAnswer;
  squats: number;
  squats_deep: boolean;
  squats_knees_collapse: boolean;
  squats_max_weight_reps: TestedRepetitions;
  squats_max_weight: number;
  squats_rotation: boolean;
  supine_knee_to_chest_test: boolean;
  supine_knee_to_chest_problems: SupineKneeToChestProblemsAnswer;
  thoracic_spine_rotation: boolean;
  thoracic_spine_rotation_problems: ThoracicSpineRotationProblemsAnswer;
  tibial_rotation: TibialRotationTestAnswer;
  training_days_advanced: TrainingDaysAnswer;
  training_days_basic: TrainingDaysAnswer;
  training_duration_basic: TrainingDurationBasicAnswer;
  training_duration_advanced: TrainingDurationAdvancedAnswer;
  yoko_geri_height: number;
  yoko_geri_height_right: number;
}

export enum SurveyType {
  /** Training at home or on the court. */
  BASIC = 'BASIC',
  /** Training in a gym. */
  ADVANCED = 'ADVANCED',
}

/** What the rules of the training plan read of a questionnaire. */
export interface SurveyAnswers {
  readonly type: SurveyType;
  readonly isBasic: boolean;
  readonly isAdvanced: boolean;
  /** The answer to a question; undefined while there is none. */
  answer<Question extends keyof Answers>(question: Question): Answers[Question] | undefined;
}
