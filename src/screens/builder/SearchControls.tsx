import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Icon } from '../../ui/Icon';
import { Label } from '../../ui/Label';
import { Padding } from '../../ui/Padding';
import { TagSelector } from '../../ui/TagSelector';
import { TextInput } from '../../ui/TextInput';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

/** By name, or else by type and body region. */
export const SearchControls = observer(() => {
  const { exerciseSearch } = useDependencies().builderStore;
  return (
    <Padding style={styles.controls}>
      <SearchField />
      <View style={styles.filter}>
        <Label>{Translations.application('filter_exercise_type')}</Label>
        <TagSelector
          label={Translations.application('filter_exercise_type')}
          selectables={exerciseSearch.exerciseTypeFilters}
          selection={exerciseSearch.exerciseTypeFilter}
          onSelect={exerciseSearch.selectExerciseTypeFilter}
        />
      </View>
      <View style={styles.filter}>
        <Label>{Translations.application('filter_body_region')}</Label>
        <TagSelector
          label={Translations.application('filter_body_region')}
          selectables={exerciseSearch.bodyRegionFilters}
          selection={exerciseSearch.bodyRegionFilter}
          onSelect={exerciseSearch.selectBodyRegionFilter}
        />
      </View>
    </Padding>
  );
});

/** Only the text itself is drawn at each keystroke. */
const SearchField = () => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  return (
    <View style={styles.search}>
      <SearchText />
      <View pointerEvents="none" style={[styles.end, { left: inset }]}>
        <Icon name="search" size={environmentService.getAdjustedIconSize(24)} color={stroke.medium} />
      </View>
      <ClearButton />
    </View>
  );
};

const SearchText = observer(() => {
  const { builderStore, environmentService } = useDependencies();
  const { searchText, setSearchText } = builderStore.exerciseSearch;
  const { fill, text } = useTheme();
  const look = {
    paddingHorizontal: environmentService.getAdjustedIconSize(24) + 2 * inset,
    backgroundColor: fill.light,
    borderColor: fill.light,
    fontSize: environmentService.getAdjustedFontSize(16),
  };
  return (
    <TextInput
      value={searchText}
      placeholder={Translations.application('exercise_name')}
      placeholderTextColor={text.tertiary}
      onChangeText={setSearchText}
      autoCorrect={false}
      style={[styles.field, look]}
    />
  );
});

const ClearButton = observer(() => {
  const { builderStore, environmentService } = useDependencies();
  const { hasSearchText, clearSearchText } = builderStore.exerciseSearch;
  const { stroke } = useTheme();
  if (!hasSearchText) return null;
  return (
    <Touchable
      label={Translations.application('delete')}
      onPress={clearSearchText}
      hitSlop={10}
      style={[styles.end, { right: inset }]}
    >
      <Icon name="close" size={environmentService.getAdjustedIconSize(24)} color={stroke.medium} />
    </Touchable>
  );
});

/** From the field's ends to its icons, and from these to the text. */
const inset = 12;

const styles = StyleSheet.create({
  controls: { gap: 16 },
  filter: { gap: 8 },
  search: { justifyContent: 'center' },
  field: { paddingVertical: 12 },
  end: { position: 'absolute' },
});
