import { useState } from 'react';
import { NumericInputOutlined } from '../src/ui/NumericInputOutlined';
import { Picker } from '../src/ui/Picker';
import type { Selectable } from '../src/ui/Selectable';
import { Slider } from '../src/ui/Slider';
import { Spacer } from '../src/ui/Spacer';
import { Spacing } from '../src/ui/Spacing';
import { TagSelector } from '../src/ui/TagSelector';
import { TextInput } from '../src/ui/TextInput';
import { Toggle } from '../src/ui/Toggle';
import { useTheme } from '../src/ui/theme/useTheme';
import { Exhibit } from './Exhibit';

const languages = [
  { id: 'en', label: 'English' },
  { id: 'de', label: 'Deutsch' },
  { id: 'es', label: 'Español' },
  { id: 'pt', label: 'Português' },
];
const categories = ['strength', 'mobility', 'cardio', 'stretch', 'core'].map(label => ({ id: label, label }));

export const Inputs = () => {
  const { text } = useTheme();
  const [isOn, setIsOn] = useState(true);
  const [isOther, setIsOther] = useState(false);
  const [repetitions, setRepetitions] = useState<number | undefined>(12);
  const [weight, setWeight] = useState<number>();
  const [effort, setEffort] = useState<number | undefined>(8);
  const [answer, setAnswer] = useState<number>();
  const [language, setLanguage] = useState(languages[0]);
  const [filter, setFilter] = useState<Selectable[]>([]);
  const [name, setName] = useState('');
  return (
    <Exhibit title="Inputs">
      <Toggle label="Dark mode" pressed={isOn} onPress={() => setIsOn(!isOn)} />
      <Spacer spacing={Spacing.S16} />
      <Toggle label="Imperial units" pressed={isOther} onPress={() => setIsOther(!isOther)} />
      <Spacer spacing={Spacing.S16} />
      <Picker label="Language" selection={language} selectables={languages} onSelect={setLanguage} />
      <Spacer spacing={Spacing.S24} />
      <NumericInputOutlined label="Repetitions" value={repetitions} onChange={setRepetitions} />
      <Spacer spacing={Spacing.S12} />
      <NumericInputOutlined label="Weight" value={weight} onChange={setWeight} hideDecimalChanges />
      <Spacer />
      <Slider label="Effort" value={effort} minValue={1} maxValue={10} step={1} onChange={setEffort} />
      <Slider label="Knee pain" value={answer} minValue={1} maxValue={5} step={1} onChange={setAnswer} />
      <Spacer spacing={Spacing.S16} />
      <TagSelector label="Category" selection={filter} selectables={categories} onSelect={setFilter} />
      <Spacer spacing={Spacing.S16} />
      <TextInput value={name} onChangeText={setName} placeholder="Workout name" placeholderTextColor={text.tertiary} />
    </Exhibit>
  );
};
