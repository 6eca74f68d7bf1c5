import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { chosenByArrowKeys } from '../../ui/chosenByArrowKeys';
import { NumericInputOutlined } from '../../ui/NumericInputOutlined';
import { useTheme } from '../../ui/theme/useTheme';
import { Field } from './Field';

/** Whether an exercise is counted or timed, and how much of it is done. */
export const MeasureFields = observer(() => {
  const { amount, isRepetitionBased, setAmount } = useDependencies().builderStore.exerciseForm;
  const type = Translations.application('type');
  const label = Translations.application(isRepetitionBased ? 'repetition_amount' : 'duration_in_seconds');
  return (
    <>
      <Field label={type}>
        <View {...chosenByArrowKeys} role="radiogroup" aria-label={type} style={styles.row}>
          <MeasureButton ofRepetitions />
          <MeasureButton ofRepetitions={false} />
        </View>
      </Field>
      <Field label={label}>
        <NumericInputOutlined label={label} value={amount} onChange={setAmount} />
      </Field>
    </>
  );
});

const MeasureButton = observer(({ ofRepetitions }: { ofRepetitions: boolean }) => {
  const { isRepetitionBased, setIsRepetitionBased } = useDependencies().builderStore.exerciseForm;
  const { canvas, stroke } = useTheme();
  const isChosen = isRepetitionBased === ofRepetitions;
  return (
    <ButtonFilled
      label={Translations.application(ofRepetitions ? 'reps' : 'duration')}
      labelSize={12}
      isChosen={isChosen}
      onPress={() => setIsRepetitionBased(ofRepetitions)}
      fillColor={isChosen ? undefined : canvas}
      style={[styles.measure, !isChosen && { borderWidth: 1.5, borderColor: stroke.light }]}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  measure: { flex: 1, paddingHorizontal: 4 },
});
