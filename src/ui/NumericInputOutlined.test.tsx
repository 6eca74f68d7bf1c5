import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawInApp } from '../testing/drawInApp';
import { NumericInputOutlined } from './NumericInputOutlined';

function draw(start?: number, isHeight = false) {
  const values: (number | undefined)[] = [];
  const Owner = () => {
    const [value, setValue] = useState(start);
    const change = (next: number | undefined) => {
      values.push(next);
      setValue(next);
    };
    return <NumericInputOutlined label="Weight" value={value} onChange={change} isHeight={isHeight} />;
  };
  drawInApp(<Owner />);
  return values;
}

test.each([
  ['100 kg x 5', 100],
  ['120-130', 120],
  ['ca. 80', 80],
  ['007', 7],
  ['20000', 10000],
  [' 5', 5],
  ['-3', 3],
  ['72.5', 72],
  ['72,5', 72],
  ['72.500', 72],
  ['1.500', 1500],
  ['1 500 m', 1500],
  ['.5', 0],
  ['', undefined],
])('%j typed gives %j', (typed, value) => {
  const values = draw(1);
  fireEvent.changeText(screen.getByLabelText('Weight'), typed);
  expect(values).toEqual([value]);
});

test.each([
  ['1.8 m', 180],
  ['1m64', 164],
  ['1,645', 164],
  ['181,5', 181],
  ['170', 170],
  ["5'11", 5],
])('a height of %j is %d cm', (typed, value) => {
  const values = draw(undefined, true);
  fireEvent.changeText(screen.getByLabelText('Weight'), typed);
  expect(values).toEqual([value]);
});

test.each([
  { keys: '72.5', steps: [7, 72, 72, 72], rest: '72' },
  { keys: '.5', steps: [0, 0], rest: '0' },
  { keys: '1,64', steps: [1, 1, 160, 164], rest: '164', isHeight: true },
])('$keys typed digit by digit stays in sight until the field is left', ({ keys, steps, rest, isHeight }) => {
  const values = draw(undefined, isHeight);
  const field = screen.getByLabelText('Weight');
  for (const key of keys) fireEvent.changeText(field, field.props.value + key);
  expect(values).toEqual(steps);

  fireEvent(field, 'blur');
  expect(field.props.value).toBe(rest);
});

test.each([
  { value: undefined, results: { '+1': 1, '+10': 10 } },
  { value: 0, results: { '+1': 1, '+10': 10 } },
  { value: 5, results: { '-1': 4, '-10': 0, '+1': 6, '+10': 15 } },
  { value: 9995, results: { '-1': 9994, '-10': 9985, '+1': 9996, '+10': 10000 } },
  { value: 10000, results: { '-1': 9999, '-10': 9990 } },
])('at $value the buttons give $results', ({ value, results }) => {
  const given: Record<string, number | undefined> = {};
  for (const step of ['-1', '-10', '+1', '+10']) {
    const values = draw(value);
    fireEvent.press(screen.getByRole('button', { name: step }));
    if (values.length > 0) given[step] = values[0];
    screen.unmount();
  }
  expect(given).toEqual(results);
});
