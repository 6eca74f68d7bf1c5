import { act, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { drawInApp } from '../testing/drawInApp';
import { Reanimated } from './Reanimated';
import { Text } from './Text';

beforeEach(() => {
  jest.useFakeTimers();
  // On phones the movement runs outside of what a test can see.
  jest.replaceProperty(Platform, 'OS', 'web');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('content enters after its wait, and stays for a while once it is no longer active', () => {
  const badge = (active: boolean) => (
    <Reanimated type="from-top" magnitude={20} duration={150} delay={100} delayOut={700} active={active}>
      <Text>Get ready</Text>
    </Reanimated>
  );
  const opacityAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return StyleSheet.flatten(screen.getByText('Get ready').parent?.parent?.parent?.props.style).opacity;
  };

  const { rerender } = drawInApp(badge(false));
  expect(opacityAfter(1000)).toBe(0);
  rerender(badge(true));
  expect([opacityAfter(90), opacityAfter(200)]).toEqual([0, 1]);
  rerender(badge(false));
  expect([opacityAfter(680), opacityAfter(200)]).toEqual([1, 0]);
});
