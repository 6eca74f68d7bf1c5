import { fireEvent, screen } from '@testing-library/react-native';
import { drawInApp } from '../testing/drawInApp';
import { ButtonFilled } from './ButtonFilled';

test.each([
  { what: 'a button', props: {}, isPressable: true },
  { what: 'a busy button', props: { loading: true }, isPressable: true },
  { what: 'a disabled button', props: { disabled: true }, isPressable: false },
])('$what can be pressed: $isPressable', ({ props, isPressable }) => {
  const onPress = jest.fn();
  const { log } = drawInApp(<ButtonFilled label="Begin" onPress={onPress} {...props} />);

  screen.getByText('BEGIN');
  fireEvent.press(screen.getByRole('button', { name: 'Begin' }));

  expect(onPress.mock.calls).toEqual(isPressable ? [[]] : []);
  expect(log.entries.map(({ message }) => message)).toEqual(isPressable ? ['User pressed button: Begin'] : []);
});
