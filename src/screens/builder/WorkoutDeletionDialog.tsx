import { useDependencies } from '../../dependencies/useDependencies';
import { UserFacingError } from '../../model/UserFacingError';
import { MainRouteKey } from '../../stores/RouteKeys';
import { DeleteDialog } from './DeleteDialog';

/** Asks before the workout that the user changes is gone. */
export const WorkoutDeletionDialog = () => {
  const { builderStore, navigationStore, notificationStore } = useDependencies();
  const deleteWorkout = async () => {
    navigationStore.navigateTo(MainRouteKey.BUILDER);
    if (await builderStore.deleteWorkout()) return;
    notificationStore.pushErrorNotification(new UserFacingError('Something went wrong when deleting your workout.'));
  };
  return <DeleteDialog state={builderStore.deleteDialog} subject="workout" onConfirm={deleteWorkout} />;
};
