import { useDependencies } from '../../dependencies/useDependencies';
import type { Exercise } from '../../model/Exercise';
import { Translations } from '../../services/Translations';
import { ExerciseTitle } from '../exercise/ExerciseTitle';
import { getExerciseTitle } from '../exercise/getExerciseTitle';
import { ChoiceCard } from './ChoiceCard';

/** One exercise of an unfolded progression. */
export const ExerciseChoice = ({ exercise }: { exercise: Exercise }) => {
  const { builderStore } = useDependencies();
  const { name, variation } = getExerciseTitle(exercise);
  return (
    <ChoiceCard
      exercise={exercise}
      action={{
        label: `${Translations.application('add_exercise')}: ${name} ${variation}`,
        icon: 'add-circle-outline',
        onPress: () => builderStore.openNewExercise(exercise),
      }}
    >
      <ExerciseTitle exercise={exercise} />
    </ChoiceCard>
  );
};
