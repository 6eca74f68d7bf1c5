import { QuestionTexts } from '../../content/texts/questionTexts';
import { RangeInput } from '../../survey/inputs';
import { Survey } from '../../survey/Survey';
import { splitScale } from './splitScale';

test('a scale is told step by step, in every language', () => {
  expect(splitScale('How high is your heel? 1 knee, 2 hip, 3 ribs, 4 shoulder, 5 head.')).toEqual({
    words: 'How high is your heel?',
    steps: ['1 knee', '2 hip', '3 ribs', '4 shoulder', '5 head'],
  });

  for (const { id, input } of new Survey().questions) {
    const texts = QuestionTexts[id as keyof typeof QuestionTexts];
    const steps = Object.values(texts).map(({ question }) =>
      splitScale(question)
        .steps.map(step => step[0])
        .join(''),
    );
    // The second of two sides has the scale of the first.
    const isScale = input instanceof RangeInput && !id.endsWith('_right');
    expect([id, ...steps]).toEqual([id, ...steps.map(() => (isScale ? '12345' : ''))]);
  }
});
