import { type ReactElement, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { NoResults } from './NoResults';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  /** The item at the top when the list opens. */
  initialIndex?: number;
}

/** A scrolling list that draws its items as they come into sight. */
export const List = <Item,>({ data, renderItem, initialIndex = 0 }: Props<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  const isAtStart = useRef(initialIndex === 0);

  const goToStart = () => {
    if (isAtStart.current) return;
    isAtStart.current = true;
    list.current?.scrollToIndex({ index: initialIndex, animated: false });
  };

  return data.length === 0 ? (
    <NoResults />
  ) : (
    <FlatList
      ref={list}
      style={styles.list}
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => renderItem(item, index)}
      // Only what has been drawn can be scrolled to.
      initialNumToRender={initialIndex + 15}
      onContentSizeChange={goToStart}
      onScrollToIndexFailed={({ averageItemLength }) =>
        list.current?.scrollToOffset({ offset: initialIndex * averageItemLength, animated: false })
      }
    />
  );
};

const styles = StyleSheet.create({
  // As high as its items, up to the room that there is.
  list: { flexGrow: 0 },
});
