import { fireEvent, screen } from '@testing-library/react-native';
import { LightTheme } from '../resources/Theme';
import { MainRouteKey } from '../stores/RouteKeys';
import { drawInApp } from '../testing/drawInApp';
import { Screen } from './Screen';
import { Text } from './Text';
import { useTheme } from './theme/useTheme';

const ThemeName = () => <Text>{useTheme().type}</Text>;

test("a screen takes the user's theme on", () => {
  const app = drawInApp(<Text>before</Text>).app;
  app.settingsStore.currentTheme = LightTheme;
  drawInApp(
    <Screen>
      <ThemeName />
    </Screen>,
    { dependencies: app },
  );
  screen.getByText('LIGHT');
});

test('the tab of the current route is lit, and another one opens by a press', () => {
  const { app } = drawInApp(<Screen />);
  const lit = () => screen.getAllByRole('tab', { selected: true }).length;
  expect(lit()).toBe(1);
  expect(screen.getByRole('tab', { name: 'Workouts' })).toBeSelected();

  fireEvent.press(screen.getByRole('tab', { name: 'Menu' }));
  expect(app.navigationStore.currentRoute.key).toBe(MainRouteKey.MENU);
  expect(screen.getByRole('tab', { name: 'Menu' })).toBeSelected();
  expect(lit()).toBe(1);
});
