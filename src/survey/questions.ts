import type { Edition } from '../edition/Edition';
import {
  type Answers,
  ArmProblemsAnswer,
  FootProblemsAnswer,
  HipProblemsAnswer,
  KneeProblemsAnswer,
  KneeToWallTestAnswer,
  LegInternalRotationProblemsAnswer,
  ShoulderExternalRotationTestAnswer,
  ShoulderProblemsAnswer,
  SingleLegBridgeTestAnswer,
  SingleLegSquatTestAnswer,
  SupineKneeToChestProblemsAnswer,
  type SurveyAnswers,
  TestedRepetitions,
  ThoracicSpineRotationProblemsAnswer,
  TibialRotationTestAnswer,
  TrainingDaysAnswer,
  TrainingDurationAdvancedAnswer,
  TrainingDurationBasicAnswer,
} from './answers';
import { HeightInput, MultiSelectionInput, NumericInput, RangeInput, SingleSelectionInput, YesNoInput } from './inputs';
import type { QuestionTraits } from './SurveyQuestion';

const yesNo = () => new YesNoInput();
const number = () => new NumericInput();
const scale = () => new RangeInput(1, 5);

/** Choices are given by the keys of their texts, in the order shown. */
const oneOf = (choices: Record<string, number>) => () => new SingleSelectionInput(toSelectables(choices));
const someOf = (choices: Record<string, string>) => () => new MultiSelectionInput(toSelectables(choices));
const toSelectables = <Id extends number | string>(choices: Record<string, Id>) =>
  Object.entries(choices).map(([label, id]) => ({ id, label }));

const testedRepetitions = oneOf({
  one_rep: TestedRepetitions.ONE,
  three_reps: TestedRepetitions.THREE,
  five_reps: TestedRepetitions.FIVE,
});
const painfulSpots = someOf({
  at_thigh_front: SingleLegBridgeTestAnswer.FRONT,
  at_thigh_back: SingleLegBridgeTestAnswer.BACK,
  butt: SingleLegBridgeTestAnswer.GLUT,
  at_lower_back: SingleLegBridgeTestAnswer.LOWER_BACK,
});

const inBasic = (survey: SurveyAnswers) => survey.isBasic;
const inAdvanced = (survey: SurveyAnswers) => survey.isAdvanced;
const inMartialArts = (_survey: SurveyAnswers, edition: Edition) => !edition.isFlavorQuellin;

type YesNoQuestion = { [Key in keyof Answers]: Answers[Key] extends boolean ? Key : never }[keyof Answers];
const afterYesTo = (question: YesNoQuestion) => (survey: SurveyAnswers) => survey.answer(question) === true;

const holdsFor = (survey: SurveyAnswers, test: 'hollow_body' | 'l_sit_hold') => (survey.answer(test) ?? 0) >= 10;

/** The questionnaire, page by page. Of a test on both sides, the plain key asks for the left. */
export const questionPages: readonly { readonly [Key in keyof Answers]?: QuestionTraits }[] = [
  {
    training_days_basic: {
      isAsked: inBasic,
      input: oneOf({
        one_time: TrainingDaysAnswer.ONE,
        two_times: TrainingDaysAnswer.TWO,
        three_times: TrainingDaysAnswer.THREE,
        four_times: TrainingDaysAnswer.FOUR,
      }),
    },
    training_duration_basic: {
      isAsked: inBasic,
      input: oneOf({
        sixty_minutes: TrainingDurationBasicAnswer.SIXTY_MINUTES,
        thirty_minutes: TrainingDurationBasicAnswer.THIRTY_MINUTES,
      }),
    },
    training_days_advanced: {
      isAsked: inAdvanced,
      input: oneOf({
        two_times: TrainingDaysAnswer.TWO,
        three_times: TrainingDaysAnswer.THREE,
        four_times: TrainingDaysAnswer.FOUR,
      }),
    },
    training_duration_advanced: {
      isAsked: inAdvanced,
      input: oneOf({
        ninety_minutes: TrainingDurationAdvancedAnswer.NINETY_MINUTES,
        sixty_minutes: TrainingDurationAdvancedAnswer.SIXTY_MINUTES,
      }),
    },
  },
  { season: { input: yesNo } },
  { age_test: { input: number } },
  { bodyweight: { input: number }, height: { id: 'height_test', input: () => new HeightInput() } },
  {
    foot_pain: { input: yesNo },
    foot_problems: {
      isEnabled: afterYesTo('foot_pain'),
      input: someOf({
        frontside: FootProblemsAnswer.FRONT,
        inside: FootProblemsAnswer.INNER,
        outside: FootProblemsAnswer.OUTER,
        sole: FootProblemsAnswer.SOLE,
      }),
    },
  },
  {
    knee_pain: { input: yesNo },
    knee_problems: {
      isEnabled: afterYesTo('knee_pain'),
      input: someOf({
        frontside: KneeProblemsAnswer.FRONT,
        backside: KneeProblemsAnswer.BACK,
        outside: KneeProblemsAnswer.OUTER,
        inside: KneeProblemsAnswer.INNER,
      }),
    },
  },
  {
    hip_pain: { input: yesNo },
    hip_problems: {
      isEnabled: afterYesTo('hip_pain'),
      input: someOf({
        frontside: HipProblemsAnswer.FRONT,
        inside: HipProblemsAnswer.INNER,
        outside: HipProblemsAnswer.OUTER,
        backside: HipProblemsAnswer.BACK,
      }),
    },
  },
  { lower_back_problems: { input: yesNo } },
  {
    shoulder_pain: { input: yesNo },
    shoulder_problems: {
      isEnabled: afterYesTo('shoulder_pain'),
      input: someOf({
        frontside: ShoulderProblemsAnswer.FRONT,
        top_and_outside: ShoulderProblemsAnswer.TOP,
        backside: ShoulderProblemsAnswer.BACK,
      }),
    },
  },
  {
    arm_pain: { input: yesNo },
    arm_problems: {
      isEnabled: afterYesTo('arm_pain'),
      input: someOf({
        elbow_outside: ArmProblemsAnswer.OUTER,
        elbow_inside: ArmProblemsAnswer.INNER,
        elbow_backside: ArmProblemsAnswer.BACK,
        elbow_rotation: ArmProblemsAnswer.ROTATION,
      }),
    },
  },
  {
    single_leg_balance: { input: number, needsTimer: true },
    single_leg_balance_right: { input: number, needsTimer: true },
  },
  {
    knee_to_wall_test: {
      input: oneOf({
        no: KneeToWallTestAnswer.NO,
        left_side_less_flexibel: KneeToWallTestAnswer.LEFT,
        right_side_less_flexibel: KneeToWallTestAnswer.RIGHT,
        both_sides_immobile: KneeToWallTestAnswer.BOTH,
      }),
    },
  },
  {
    tibial_rotation: {
      id: 'tibial_rotation_test',
      input: oneOf({
        no: TibialRotationTestAnswer.NO,
        left: TibialRotationTestAnswer.LEFT,
        right: TibialRotationTestAnswer.RIGHT,
      }),
    },
  },
  { squats_deep: { input: yesNo } },
  { squats_knees_collapse: { isAsked: inBasic, input: yesNo } },
  { squats_rotation: { isAsked: inBasic, input: yesNo } },
  {
    single_leg_squat_test: {
      input: oneOf({
        no: SingleLegSquatTestAnswer.NO,
        left: SingleLegSquatTestAnswer.LEFT,
        right: SingleLegSquatTestAnswer.RIGHT,
        both_sides_unsafe: SingleLegSquatTestAnswer.BOTH,
      }),
    },
  },
  { shoulder_active_flexion: { input: scale } },
  { shoulder_passive_extension: { input: scale } },
  { shoulder_internal_rotation: { input: scale }, shoulder_internal_rotation_right: { input: scale } },
  {
    shoulder_external_rotation_test: {
      input: oneOf({
        no: ShoulderExternalRotationTestAnswer.NO,
        left: ShoulderExternalRotationTestAnswer.LEFT,
        right: ShoulderExternalRotationTestAnswer.RIGHT,
        both_sides_immobile: ShoulderExternalRotationTestAnswer.BOTH,
      }),
    },
  },
  {
    thoracic_spine_rotation: { input: yesNo },
    thoracic_spine_rotation_problems: {
      isEnabled: afterYesTo('thoracic_spine_rotation'),
      input: oneOf({
        left: ThoracicSpineRotationProblemsAnswer.LEFT,
        right: ThoracicSpineRotationProblemsAnswer.RIGHT,
        both_sides_immobile: ThoracicSpineRotationProblemsAnswer.BOTH,
      }),
    },
  },
  {
    leg_internal_rotation_test: { input: yesNo },
    leg_internal_rotation_problems: {
      isEnabled: afterYesTo('leg_internal_rotation_test'),
      input: oneOf({
        left: LegInternalRotationProblemsAnswer.LEFT,
        right: LegInternalRotationProblemsAnswer.RIGHT,
      }),
    },
  },
  {
    leg_external_rotation: { input: scale },
    leg_external_rotation_right: { input: scale },
    leg_external_rotation_pain: { input: yesNo },
  },
  {
    supine_knee_to_chest_test: { input: yesNo },
    supine_knee_to_chest_problems: {
      isEnabled: afterYesTo('supine_knee_to_chest_test'),
      input: oneOf({
        both_sides_immobile: SupineKneeToChestProblemsAnswer.BOTH,
        left: SupineKneeToChestProblemsAnswer.LEFT,
        right: SupineKneeToChestProblemsAnswer.RIGHT,
      }),
    },
  },
  { hamstring_mobility: { input: yesNo } },
  { quadrizeps_stretch: { input: yesNo }, quadrizeps_stretch_right: { input: yesNo } },
  { single_leg_bridge_test: { input: painfulSpots }, single_leg_bridge_test_right: { input: painfulSpots } },
  { frontsplit: { input: scale } },
  {
    frontsplit_hold: { input: number, needsTimer: true },
    frontsplit_hold_right: { input: number, needsTimer: true },
  },
  { sidesplit: { input: scale }, sidesplit_blockade: { input: yesNo } },
  { sidesplit_hold: { input: number, needsTimer: true } },
  {
    yoko_geri_height: { isAsked: inMartialArts, input: scale },
    yoko_geri_height_right: { isAsked: inMartialArts, input: scale },
  },
  { squats: { isAsked: inBasic, input: number } },
  {
    plank_side: { input: number, needsTimer: true },
    plank_side_right: { input: number, needsTimer: true },
  },
  {
    pushups: { isAsked: inBasic, input: number },
    pushups_kneeling: {
      isAsked: inBasic,
      isEnabled: survey => (survey.answer('pushups') ?? Number.POSITIVE_INFINITY) <= 2,
      input: number,
    },
  },
  { calf_raises: { isAsked: inBasic, input: number }, calf_raises_right: { isAsked: inBasic, input: number } },
  { crunches_side: { isAsked: inBasic, input: number }, crunches_side_right: { isAsked: inBasic, input: number } },
  { hollow_body: { input: number, needsTimer: true } },
  {
    l_sit_hold: {
      isEnabled: survey => holdsFor(survey, 'hollow_body'),
      // Who is too weak for the L-sit is never asked, and gets its preliminary exercises by this answer.
      input: () => new NumericInput(0),
      needsTimer: true,
    },
  },
  {
    l_sit_reps: {
      isEnabled: survey => holdsFor(survey, 'hollow_body') && holdsFor(survey, 'l_sit_hold'),
      input: number,
    },
  },
  { leg_curls: { isAsked: inBasic, input: number } },
  { rowing: { isAsked: inBasic, input: number } },
  {
    squats_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    squats_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    benchpress_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    benchpress_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    deadlift_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    deadlift_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    rowing_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    rowing_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    leg_curls_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    leg_curls_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    glut_bridge_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    glut_bridge_max_weight: { isAsked: inAdvanced, input: number },
  },
  {
    calf_raises_max_weight_reps: { isAsked: inAdvanced, input: testedRepetitions },
    calf_raises_max_weight: { isAsked: inAdvanced, input: number },
    calf_raises_max_weight_right: { isAsked: inAdvanced, input: number },
  },
];
