import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from './theme/useTheme';

interface Props {
  /** The height of the bars between them. Scaled for tablets by the caller, as a font's. */
  barSize: number;
  children: ReactNode;
}

/** Short facts beside each other, with bars between them. What has no room goes to the next line. */
export const Facts = ({ barSize, children }: Props) => {
  const { stroke } = useTheme();
  const bar = { width: 1.5, height: barSize, marginHorizontal: barSize / 2, backgroundColor: stroke.light };
  return (
    <View style={styles.window}>
      <View style={[styles.facts, { marginLeft: -barSize - bar.width }]}>
        {Children.toArray(children).map((fact, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: nothing in a fact outlives a drawing.
          <View key={index} style={styles.fact}>
            <View style={bar} />
            {fact}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // Each fact brings its bar along. Those at the beginning of a line stand outside and are cut off.
  window: { flexShrink: 1, overflow: 'hidden' },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { flexDirection: 'row', alignItems: 'center' },
});
