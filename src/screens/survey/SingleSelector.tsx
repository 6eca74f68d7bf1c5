import { StyleSheet, View } from 'react-native';
import { capitalize } from '../../services/capitalize';
import { Translations } from '../../services/Translations';
import type { Selectable } from '../../survey/inputs';
import { chosenByArrowKeys } from '../../ui/chosenByArrowKeys';
import { CheckBox } from './CheckBox';

interface Props {
  /** The question, for a screen reader. */
  label: string;
  selectables: readonly Selectable[];
  selection: Selectable | undefined;
  onSelect: (choice: Selectable) => void;
}

export const SingleSelector = ({ label, selectables, selection, onSelect }: Props) => (
  <View {...chosenByArrowKeys} role="radiogroup" aria-label={label} style={styles.column}>
    {selectables.map(selectable => (
      <CheckBox
        key={selectable.id}
        circle
        label={capitalize(Translations.applicationByName(selectable.label))}
        isSelected={selection?.id === selectable.id}
        onPress={() => onSelect(selectable)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 15 },
});
