import { Screen } from '../../ui/Screen';

export function MenuScreen() {
  return <Screen />;
}
