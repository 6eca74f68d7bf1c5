import { observer } from 'mobx-react-lite';
import { Activity, useEffect, useState } from 'react';
import { useDependencies } from '../dependencies/useDependencies';
import { ExerciseList } from '../screens/exercise/ExerciseList';
import { WorkoutList } from '../screens/workouts/WorkoutList';

/** Long enough for the first page, and before the user goes on. In milliseconds. */
const DELAY = 1000;

/** Draws the tabs' pages once, unseen: else the first press on each waits until all that it needs is built and loaded. */
export const Rehearsal = observer(() => {
  const { navigationStore, workoutListStore } = useDependencies();
  const [stage, setStage] = useState<'waiting' | 'drawing' | 'done'>('waiting');
  useEffect(() => {
    const alarm = setTimeout(() => setStage(stage === 'waiting' ? 'drawing' : 'done'), DELAY);
    return () => clearTimeout(alarm);
  }, [stage]);
  if (stage !== 'drawing') return null;

  const { currentRoute, routes } = navigationStore;
  const otherTabs = routes.filter(route => 'index' in route && route !== currentRoute);
  const { commonWorkouts } = workoutListStore;
  return (
    <Activity mode="hidden">
      {otherTabs.map(({ key, component: Page }) => (
        <Page key={key} />
      ))}
      {/* Long lists draw no cards until they know their size. */}
      <WorkoutList workouts={commonWorkouts.slice(0, 2)} />
      {/* The page behind each card. */}
      <ExerciseList workout={commonWorkouts[0]} />
    </Activity>
  );
});
