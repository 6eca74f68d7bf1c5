import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { DurationParts } from '../../plan/getDuration';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';
import { getDurationString } from './getDurationString';
import { TimelineSection } from './TimelineSection';

interface Props {
  duration: DurationParts;
}

/** The stretch of the timeline between two cards. */
export const CycleDuration = ({ duration }: Props) => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  const look = { fontSize: environmentService.getAdjustedFontSize(16), color: stroke.light };
  return (
    <View style={styles.row}>
      <TimelineSection style={styles.section}>
        <Text style={[styles.text, look]}>{getDurationString(duration).toUpperCase()}</Text>
      </TimelineSection>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15 },
  section: { paddingLeft: 20, paddingVertical: 30 },
  text: { fontFamily: 'Roboto-Medium' },
});
