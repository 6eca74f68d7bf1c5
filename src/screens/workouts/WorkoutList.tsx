import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Workout } from '../../model/Workout';
import { WorkoutListItem } from './WorkoutListItem';

interface Props {
  workouts: readonly Workout[];
}

const fewestCards = 3;
const leastCardHeight = 50;

/**
 * The cards of a few dozen workouts, within a page that scrolls. The first ones are drawn at once, as many as the
 * place needs to which the user returns, and the others as soon as there is time.
 */
export const WorkoutList = ({ workouts }: Props) => {
  const { scrollOffsetStore } = useDependencies();
  const [firstCards] = useState(() =>
    Math.max(fewestCards, Math.round(scrollOffsetStore.anyScrollOffset / leastCardHeight)),
  );
  const shown = useDeferredValue(workouts, workouts.slice(0, firstCards));
  return (
    <View>
      {shown.map((workout, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a workout may stand twice.
        <WorkoutListItem key={`${workout.id}${index}`} workout={workout} index={index} count={workouts.length} />
      ))}
    </View>
  );
};
