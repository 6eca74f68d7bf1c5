import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { Translations } from '../services/Translations';
import { Padding } from './Padding';
import { Text } from './Text';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
}

/** A scrolling list that draws its items as they come into sight. */
export const List = <Item,>({ data, renderItem }: Props<Item>) =>
  data.length === 0 ? (
    <Padding>
      <Text>{Translations.application('no_results')}</Text>
    </Padding>
  ) : (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => renderItem(item, index)}
    />
  );
