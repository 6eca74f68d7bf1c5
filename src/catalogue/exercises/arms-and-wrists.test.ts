import { ExercisePriority } from '../../model/PlanParameters';
import { ArmProblemsAnswer, SurveyType } from '../../survey/answers';
import { plannedExercises } from '../../testing/plannedExercises';
import * as armsAndWrists from './arms-and-wrists';

const { BACK, INNER, OUTER, ROTATION } = ArmProblemsAnswer;
const { OPTIONAL_1, OPTIONAL_2, PAIN } = ExercisePriority;

test.each([
  ['karateka', [], {}],
  ['karateka', [OUTER], { forearm_stretch_extensor: PAIN, wrist_extension_standard: PAIN }],
  ['karateka', [BACK], { tricep_stretch_standard: PAIN, wrist_ulna_abduction_standard: PAIN }],
  [
    'karateka',
    [INNER, ROTATION],
    { forearm_stretch_flexor_kneeling: PAIN, wrist_flexion_standard: PAIN, wrist_rotation: PAIN },
  ],
  [
    'player',
    [OUTER],
    {
      forearm_stretch_extensor: PAIN,
      wrist_extension_standard: PAIN,
      forearm_stretch_flexor: OPTIONAL_2,
      wrist_ulna_abduction_standard: OPTIONAL_1,
    },
  ],
])('a %s with elbow pain %p', (user, arm_problems, priorities) => {
  const plan = { type: SurveyType.ADVANCED, isFlavorVarno: user === 'karateka' };
  const planned = plannedExercises(armsAndWrists, { arm_problems }, plan);
  expect(Object.fromEntries(planned.map(({ id, planPriority }) => [id, planPriority]))).toEqual(priorities);
});
