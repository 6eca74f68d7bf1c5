import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Translations } from '../services/Translations';
import type { Selectable } from './Selectable';
import { Tag } from './Tag';

interface Props<Choice extends Selectable> {
  selection: readonly Choice[];
  /** Their labels are text keys. */
  selectables: readonly Choice[];
  onSelect: (selection: Choice[]) => void;
  /** Then one tag is always chosen. */
  hideAllTag?: boolean;
}

/** A row of tags that filters a list by one of them. */
export const TagSelector = <Choice extends Selectable>({
  selection,
  selectables,
  onSelect,
  hideAllTag = false,
}: Props<Choice>) => {
  const [first] = selectables;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a filter that opens without a choice makes one.
  useEffect(() => {
    if (hideAllTag && selection.length === 0 && first) onSelect([first]);
  }, []);

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} role="radiogroup" style={row}>
      {!hideAllTag && (
        <Tag
          label={Translations.application('all')}
          isHighlighted={selection.length === 0}
          onPress={() => onSelect([])}
          style={selectables.length === 0 && last}
        />
      )}
      {selectables.map((selectable, index) => (
        <Tag
          key={selectable.id}
          label={Translations.application(selectable.label)}
          isHighlighted={selection.some(({ id }) => id === selectable.id)}
          onPress={() => onSelect([selectable])}
          style={index === selectables.length - 1 && last}
        />
      ))}
    </ScrollView>
  );
};

/** As high as its tags, also where there is room for more. */
const row = { flexGrow: 0 };
const last = { marginRight: 0 };
