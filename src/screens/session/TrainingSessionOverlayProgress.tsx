import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { useTheme } from '../../ui/theme/useTheme';
import { useSessionFrame } from './useSessionFrame';

const sideMargin = 50;
const leastWidth = 3;

/** One segment a page, a group a set. */
export const TrainingSessionOverlayProgress = observer(() => {
  const { currentStage, currentPage, pages, workout } = useDependencies().trainingSessionStore;
  const { width, scale } = useSessionFrame();
  const { colors } = useTheme();
  if (currentStage !== 'workout' || !workout) return null;

  const sets = workout.expandedSets.filter(({ exercises }) => exercises.length > 0);
  const [setGap, segmentGap] = sets.length > 10 ? [10, 1] : [20, 2];
  const gaps = (sets.length - 1) * setGap + (pages.length - sets.length) * segmentGap;
  // Where there is no room for both, the segments keep theirs.
  const room = Math.max(0, width - 2 * sideMargin - pages.length * leastWidth);
  const squeeze = Math.min(1, room / gaps);

  const segments = sets.flatMap(({ exercises }) =>
    exercises.map((_, index) => ({ isFirst: index === 0, isLast: index === exercises.length - 1 })),
  );
  return (
    <View pointerEvents="none" style={[styles.bar, { height: 5 * Math.max(1, scale) }]}>
      {segments.map((segment, page) => (
        <Segment
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its position.
          key={page}
          {...segment}
          gap={page === 0 ? 0 : squeeze * (segment.isFirst ? setGap : segmentGap)}
          color={page === currentPage ? colors.brand : page < currentPage ? colors.ocean : '#AAAAAA'}
        />
      ))}
    </View>
  );
});

interface SegmentProps {
  color: string;
  /** Before it. */
  gap: number;
  isFirst: boolean;
  isLast: boolean;
}

/** With the next page only two of them change. */
const Segment = memo(({ color, gap, isFirst, isLast }: SegmentProps) => (
  <View
    style={[
      styles.segment,
      { backgroundColor: color, marginLeft: gap },
      isFirst && styles.first,
      isLast && styles.last,
    ]}
  />
));

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: sideMargin, right: sideMargin, flexDirection: 'row' },
  segment: { flex: 1 },
  first: { borderTopLeftRadius: 3 },
  last: { borderTopRightRadius: 3 },
});
