import { Screen } from '../../ui/Screen';

export function ExerciseDetailsScreen() {
  return <Screen showHeader={false} />;
}
