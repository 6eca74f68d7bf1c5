import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { announce } from './announce';
import { ButtonOutlined } from './ButtonOutlined';
import { InputOutlined } from './InputOutlined';

interface Props {
  value?: number;
  label: string;
  /** Tells fields of the same label apart, for a screen reader. */
  question?: string;
  onChange: (value: number | undefined) => void;
  /** Leaves out the buttons for steps of ten. */
  hideDecimalChanges?: boolean;
  /** In centimetres, but one that is written in metres is taken, too. */
  isHeight?: boolean;
}

/** What stands in the field while the user writes: "72.5" for 72. */
interface Draft {
  readonly text: string;
  readonly value?: number;
}

const highest = 10000;

export const NumericInputOutlined = ({
  value,
  label,
  question = '',
  onChange,
  hideDecimalChanges = false,
  isHeight = false,
}: Props) => {
  // The digits behind a point don't count, but they must stay in sight until the number is changed: were "72." to
  // become "72" at once, the next digit would make it 725.
  const [draft, setDraft] = useState<Draft>();
  const { environmentService } = useDependencies();
  const text = draft && draft.value === value ? draft.text : String(value ?? '');

  const change = (next: number) => {
    setDraft(undefined);
    onChange(next);
  };
  const type = (typed: string) => {
    const next = (isHeight && readMetres(typed)) || readFirstNumber(typed);
    onChange(next.value);
    setDraft(next);
  };
  const stepButton = (step: number, isEnabled: boolean) => (
    <ButtonOutlined
      label={step > 0 ? `+${step}` : String(step)}
      disabled={!isEnabled}
      onPress={() => {
        const next = Math.min(highest, Math.max(0, (value ?? 0) + step));
        change(next);
        announce(String(next));
      }}
      width={environmentService.getAdjustedViewSize(48)}
      style={styles.step}
    />
  );

  return (
    <View style={styles.row}>
      {stepButton(-1, value !== undefined && value >= 1)}
      {!hideDecimalChanges && stepButton(-10, !!value)}
      <InputOutlined
        value={text}
        label={label}
        aria-label={label.startsWith(question) ? label : `${question}, ${label}`}
        onChange={type}
        onBlur={() => setDraft(undefined)}
        keyboardType="numeric"
        selectTextOnFocus
      />
      {!hideDecimalChanges && stepButton(10, value !== highest)}
      {stepButton(1, value !== highest)}
    </View>
  );
};

/** Of "100.5 kg x 5", 100, written as "100.5". */
function readFirstNumber(typed: string): Draft {
  // Three digits behind the point of a small number are its thousands: "1.500", "1,500", "1 500".
  const [, thousands, hundreds] = /^\D*([1-9])[.,'’\s](\d{3})(?!\d)/.exec(typed) ?? [];
  if (thousands) return { text: thousands + hundreds, value: Number(thousands + hundreds) };
  const [, whole, fraction = ''] = /(\d+)([.,]\d*)?/.exec(typed.replace(/^[.,]/, '0$&')) ?? [];
  if (!whole) return { text: '' };
  const value = Math.min(highest, Number(whole));
  return { text: value + fraction, value };
}

/** The centimetres of "1.64" or "1m64". */
function readMetres(typed: string): Draft | undefined {
  const [, text = '', metres, fraction = ''] = /^\D*(([12])[.,m](\d+))/.exec(typed) ?? [];
  return text ? { text, value: Number(metres + fraction.padEnd(2, '0').slice(0, 2)) } : undefined;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', flexShrink: 1, gap: 6 },
  // The label needs the room that a wider button gives to its padding, and the number that of the buttons.
  step: { paddingHorizontal: 0, flexShrink: 1, minWidth: 36 },
});
