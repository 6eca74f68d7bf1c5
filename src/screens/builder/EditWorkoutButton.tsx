import { useDependencies } from '../../dependencies/useDependencies';
import type { WorkoutOfBuilder } from '../../model/WorkoutOfBuilder';
import { Translations } from '../../services/Translations';
import { SubRouteKey } from '../../stores/RouteKeys';
import { CornerButton } from '../../ui/CornerButton';
import { useTheme } from '../../ui/theme/useTheme';

/** On the card of a workout that the user built: opens it in the builder. */
export const EditWorkoutButton = ({ workout }: { workout: WorkoutOfBuilder }) => {
  const { builderStore, environmentService, navigationStore } = useDependencies();
  const { stroke } = useTheme();
  const edit = () => {
    builderStore.openWorkout(workout);
    navigationStore.navigateTo(SubRouteKey.WORKOUT_BUILDER);
  };
  return (
    <CornerButton
      label={`${Translations.application('edit')}: ${workout.title}`}
      icon="tune"
      size={environmentService.getAdjustedFontSize(28)}
      color={stroke.strong}
      onPress={edit}
    />
  );
};
