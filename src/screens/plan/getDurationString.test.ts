import { getDuration } from '../../plan/getDuration';
import { getDurationString } from './getDurationString';
import { getLocalizedDate } from './getLocalizedDate';

test.each([
  [29 * 3_600_000, '1 day'],
  [2 * 3_600_000 + 59_000, '2 hours'],
  [61_000, '1 minute'],
  [4_900, '4 seconds'],
  [900, 'Just started'],
])('%p ms read as %p', (time, text) => {
  expect(getDurationString(getDuration(time, 0)).toLowerCase()).toBe(text.toLowerCase());
});

test('a date is that of the prime meridian', () => {
  expect(getLocalizedDate(Date.UTC(2024, 2, 5, 23, 59))).toBe('2024-03-05');
});
