import { Screen } from '../../ui/Screen';

export function TrainingSessionScreen() {
  return <Screen showHeader={false} />;
}
