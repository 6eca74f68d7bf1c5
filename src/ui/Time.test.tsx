import { screen } from '@testing-library/react-native';
import { drawInApp } from '../testing/drawInApp';
import { Time } from './Time';

test.each([
  [0, '0:00'],
  [59.9, '0:59'],
  [65, '1:05'],
  [3599, '59:59'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [36000, '10:00:00'],
])('%d seconds read %s', (seconds, text) => {
  drawInApp(<Time seconds={seconds} />);
  screen.getByText(text);
});
