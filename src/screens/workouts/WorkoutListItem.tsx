import { useState } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Workout } from '../../model/Workout';
import { WorkoutOfBuilder } from '../../model/WorkoutOfBuilder';
import { openedId } from '../../ui/openedId';
import { Reanimated } from '../../ui/Reanimated';
import { useTheme } from '../../ui/theme/useTheme';
import { EditWorkoutButton } from '../builder/EditWorkoutButton';
import { WorkoutCard } from './WorkoutCard';

interface Props {
  workout: Workout;
  index: number;
  /** How many cards the list has. */
  count: number;
}

/** As many as are in sight when a list opens. */
const enteringCards = 8;
const corner = 6;
const gap = 8;

/** One of the cards that form a column. They come up one after the other, except where the user returns to a place. */
export const WorkoutListItem = ({ workout, index, count }: Props) => {
  const { navigationStore, scrollOffsetStore, workoutStore } = useDependencies();
  const { fill } = useTheme();
  const [isStill] = useState(() => index >= enteringCards || scrollOffsetStore.anyScrollOffset > 500);
  const top = index === 0 ? corner : 0;
  const bottom = index === count - 1 ? corner : 0;
  return (
    <Reanimated
      type="from-bottom"
      magnitude={isStill ? 0 : 15}
      duration={isStill ? 0 : 200}
      delay={isStill ? 0 : index * 80}
      active
      style={{ marginBottom: index === count - 1 ? 0 : gap }}
    >
      <WorkoutCard
        id={workoutStore.selectedWorkout === workout ? openedId : undefined}
        workout={workout}
        onPress={() => navigationStore.selectWorkoutAndNavigate(workout)}
        style={{
          backgroundColor: fill.medium,
          borderTopLeftRadius: top,
          borderTopRightRadius: top,
          borderBottomLeftRadius: bottom,
          borderBottomRightRadius: bottom,
        }}
      />
      {workout instanceof WorkoutOfBuilder && <EditWorkoutButton workout={workout} />}
    </Reanimated>
  );
};
