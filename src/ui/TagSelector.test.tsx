import { fireEvent, screen } from '@testing-library/react-native';
import { drawInApp } from '../testing/drawInApp';
import { TagSelector } from './TagSelector';

const [strength, cardio] = ['strength', 'cardio'].map(id => ({ id, label: id })) as [Choice, Choice];
type Choice = { id: string; label: string };

test('one tag is chosen at a time, or all', () => {
  const onSelect = jest.fn();
  drawInApp(<TagSelector label="Kind" selection={[strength]} selectables={[strength, cardio]} onSelect={onSelect} />);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([screen.getByRole('radio', { name: /strength/i })]);

  fireEvent.press(screen.getByRole('radio', { name: /cardio/i }));
  fireEvent.press(screen.getByRole('radio', { name: /all/i }));
  expect(onSelect.mock.calls).toEqual([[[cardio]], [[]]]);
});

test.each([
  { selection: [], chosen: [[[strength]]] },
  { selection: [cardio], chosen: [] },
])('without a tag for all, the first is chosen only where none is', ({ selection, chosen }) => {
  const onSelect = jest.fn();
  drawInApp(
    <TagSelector label="Kind" hideAllTag selection={selection} selectables={[strength, cardio]} onSelect={onSelect} />,
  );
  expect(onSelect.mock.calls).toEqual(chosen);
  expect(screen.queryByRole('radio', { name: /all/i })).toBeNull();
});
