import type { ListRenderItemInfo } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { memo, useDeferredValue } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Progression } from '../../model/Progression';
import { Translations } from '../../services/Translations';
import { Dialog } from '../../ui/Dialog';
import { NoResults } from '../../ui/NoResults';
import { Padding } from '../../ui/Padding';
import { StickyList } from '../../ui/StickyList';
import { BuilderAddExerciseDialog } from './BuilderAddExerciseDialog';
import { ProgressionItem } from './ProgressionItem';
import { SearchControls } from './SearchControls';

/** Finds an exercise among all of the catalogue. */
export const BuilderSearchDialog = observer(() => {
  const { builderSearchDialog } = useDependencies().builderStore;
  return (
    <Dialog state={builderSearchDialog} title={Translations.application('add_exercise')} fullscreen>
      <BuilderAddExerciseDialog />
      <Results />
    </Dialog>
  );
});

/** The dialog opens and the typed letter appears first: the list follows as soon as there is time. */
const Results = observer(() => {
  const { exerciseSearch } = useDependencies().builderStore;
  return <ProgressionList progressions={useDeferredValue(exerciseSearch.commonProgressions, undefined)} />;
});

const ProgressionList = memo(({ progressions }: { progressions?: readonly Progression[] }) => {
  const { exerciseSearch } = useDependencies().builderStore;
  return (
    <StickyList
      headers={[]}
      initialScrollOffset={exerciseSearch.scrollOffset}
      onScrollEnd={offset => {
        exerciseSearch.scrollOffset = offset;
      }}
      data={progressions}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={SearchControls}
      // Else the list would hold on to a card of the last search and run away from the search field.
      maintainVisibleContentPosition={{ disabled: true }}
      ListEmptyComponent={progressions && NoResults}
    />
  );
});

const renderItem = ({ item }: ListRenderItemInfo<Progression>) => (
  <Padding style={{ paddingTop: 0, paddingBottom: 8 }}>
    <ProgressionItem progression={item} />
  </Padding>
);
