import { StyleSheet, View } from 'react-native';
import { capitalize } from '../../services/capitalize';
import { Translations } from '../../services/Translations';
import { chosenByArrowKeys } from '../../ui/chosenByArrowKeys';
import { CheckBox } from './CheckBox';

interface Props {
  /** The question, for a screen reader. */
  label: string;
  value: boolean | undefined;
  onSelect: (value: boolean) => void;
}

export const YesNoSelector = ({ label, value, onSelect }: Props) => (
  <View {...chosenByArrowKeys} role="radiogroup" aria-label={label} style={styles.row}>
    <CheckBox
      circle
      label={capitalize(Translations.application('yes'))}
      isSelected={value === true}
      onPress={() => onSelect(true)}
    />
    <CheckBox
      circle
      label={capitalize(Translations.application('no'))}
      isSelected={value === false}
      onPress={() => onSelect(false)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 80 },
});
