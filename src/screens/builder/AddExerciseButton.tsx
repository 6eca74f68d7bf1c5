import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Exercise } from '../../model/Exercise';
import { Translations } from '../../services/Translations';
import { Icon } from '../../ui/Icon';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

/** Adds the exercise of a page to the workout that the user builds, if they came to choose one. */
export const AddExerciseButton = observer(({ exercise }: { exercise: Exercise }) => {
  const { builderStore, environmentService } = useDependencies();
  const { colors } = useTheme();
  if (exercise !== builderStore.addableExercise) return null;
  return (
    <Touchable
      label={Translations.application('add_exercise')}
      onPress={() => builderStore.openNewExercise(exercise)}
      hitSlop={10}
    >
      <Icon name="add-circle-outline" size={environmentService.getAdjustedIconSize(26)} color={colors.brand} />
    </Touchable>
  );
});
