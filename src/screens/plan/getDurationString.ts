import type { DurationParts } from '../../plan/getDuration';
import { Translations } from '../../services/Translations';

const units = [
  ['days', 'day'],
  ['hours', 'hour'],
  ['minutes', 'minute'],
  ['seconds', 'second'],
] as const;

/** Only the largest unit: "3 days". */
export function getDurationString(parts: DurationParts) {
  const unit = units.find(([plural]) => parts[plural] > 0);
  if (!unit) return 'Just started';
  const [plural, singular] = unit;
  const count = parts[plural];
  return `${count} ${Translations.application(count === 1 ? singular : plural)}`;
}
