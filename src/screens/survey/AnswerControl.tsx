import { observer } from 'mobx-react-lite';
import { Translations } from '../../services/Translations';
import {
  HeightInput,
  type Input,
  MultiSelectionInput,
  NumericInput,
  RangeInput,
  SingleSelectionInput,
  YesNoInput,
} from '../../survey/inputs';
import { NumericInputOutlined } from '../../ui/NumericInputOutlined';
import { Slider } from '../../ui/Slider';
import { MultiSelector } from './MultiSelector';
import { SingleSelector } from './SingleSelector';
import { YesNoSelector } from './YesNoSelector';

interface Props {
  questionId: string;
  input: Input;
}

export const AnswerControl = observer(({ questionId, input }: Props) => {
  const { name, answerPlaceholder } = Translations.question(questionId);
  const answer = (value: unknown) => {
    input.value = value;
  };

  if (input instanceof RangeInput) {
    const { value, minValue, maxValue } = input;
    const step = maxValue < 10 ? 1 : Math.trunc(maxValue / 10);
    return <Slider label={name} value={value} minValue={minValue} maxValue={maxValue} step={step} onChange={answer} />;
  }
  if (input instanceof YesNoInput) return <YesNoSelector label={name} value={input.value} onSelect={answer} />;
  if (input instanceof SingleSelectionInput)
    return <SingleSelector label={name} selectables={input.selectables} selection={input.value} onSelect={answer} />;
  if (input instanceof MultiSelectionInput)
    return <MultiSelector label={name} selectables={input.selectables} selection={input.value} onSelect={answer} />;
  if (input instanceof NumericInput)
    return (
      <NumericInputOutlined
        question={name}
        label={answerPlaceholder}
        value={input.value}
        onChange={answer}
        isHeight={input instanceof HeightInput}
      />
    );
  return null;
});
