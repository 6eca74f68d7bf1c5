import { Screen } from '../../ui/Screen';

export function WorkoutDetailsScreen() {
  return <Screen showHeader={false} />;
}
