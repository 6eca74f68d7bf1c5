import { StyleSheet, View } from 'react-native';
import { Translations } from '../../services/Translations';
import type { Selectable } from '../../survey/inputs';
import { CheckBox } from './CheckBox';

interface Props {
  /** The question, for a screen reader. */
  label: string;
  selectables: readonly Selectable[];
  /** In the order in which they were chosen. */
  selection: readonly Selectable[];
  onSelect: (selection: Selectable[]) => void;
}

export const MultiSelector = ({ label, selectables, selection, onSelect }: Props) => (
  <View role="group" aria-label={label} style={styles.column}>
    {selectables.map(selectable => {
      const others = selection.filter(({ id }) => id !== selectable.id);
      const isSelected = others.length < selection.length;
      return (
        <CheckBox
          key={selectable.id}
          label={Translations.applicationByName(selectable.label)}
          isSelected={isSelected}
          onPress={() => onSelect(isSelected ? others : [...selection, selectable])}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 15 },
});
