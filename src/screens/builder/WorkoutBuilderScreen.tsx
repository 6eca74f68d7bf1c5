import { Screen } from '../../ui/Screen';

export function WorkoutBuilderScreen() {
  return <Screen showHeader={false} />;
}
