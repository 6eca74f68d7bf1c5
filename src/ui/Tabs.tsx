import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ApplicationTextKey } from '../content/texts/applicationTexts';
import { useDependencies } from '../dependencies/useDependencies';
import { Translations } from '../services/Translations';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useTheme } from './theme/useTheme';

export interface TabPage {
  /** A page without one has no tab. */
  label?: ApplicationTextKey;
  render: (index: number) => ReactNode;
}

interface Props {
  pages: readonly TabPage[];
  /** Called with each press on a tab. */
  onPageSelected?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Pages of which one is shown, below the strip that chooses it. It observes what they read while they are rendered. */
export const Tabs = observer(({ pages, onPageSelected, style }: Props) => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  const [selected, setSelected] = useState(0);
  const select = (index: number) => {
    setSelected(index);
    onPageSelected?.(index);
  };
  const marginHorizontal = environmentService.getAdjustedSpacings(20);
  return (
    <View style={[styles.full, style]}>
      <View role="tablist" style={[styles.strip, { borderBottomColor: stroke.light, marginHorizontal }]}>
        {pages.map(
          ({ label }, index) =>
            label && <Tab key={label} label={label} isSelected={index === selected} onPress={() => select(index)} />,
        )}
      </View>
      {pages[selected]?.render(selected)}
    </View>
  );
});

interface TabProps {
  label: ApplicationTextKey;
  isSelected: boolean;
  onPress: () => void;
}

const Tab = ({ label, isSelected, onPress }: TabProps) => {
  const { environmentService } = useDependencies();
  const { colors, text } = useTheme();
  const fontSize = environmentService.getAdjustedFontSize(10);
  return (
    <Touchable
      hasWords
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.tab, { height: environmentService.getAdjustedViewSize(40) }]}
    >
      <Text numberOfLines={1} style={{ fontSize, color: isSelected ? text.primary : text.tertiary }}>
        {Translations.application(label).toUpperCase()}
      </Text>
      {isSelected && <View style={[styles.indicator, { backgroundColor: colors.brand }]} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  full: { width: '100%' },
  strip: { flexDirection: 'row', borderBottomWidth: 1 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Covers the strip's line.
  indicator: {
    position: 'absolute',
    bottom: -1,
    width: '100%',
    height: 5,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
  },
});
