import { type RefObject, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, type ViewStyle } from 'react-native';

const nearlyThere = 0.2;

/**
 * Lets a horizontal scroll view snap page by page and tells to which page the user has swiped. Few browsers say when a
 * swipe has ended, and its last inches take them long: a page counts as soon as it is all but there. What moves towards
 * the current page is no swipe. `shownWidth` is that of the view when the current page was last put in its place.
 */
export function useSwipes(
  pageCount: number,
  currentPage: number,
  onSwipe: (page: number) => void,
  shownWidth: RefObject<number>,
) {
  const lastPosition = useRef(currentPage);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // While the phone turns, the browser moves the pages by itself.
    if (Math.abs(layoutMeasurement.width - shownWidth.current) > 1) return;
    const position = (contentOffset.x / contentSize.width) * pageCount;
    const isLeaving = Math.abs(position - currentPage) > Math.abs(lastPosition.current - currentPage);
    lastPosition.current = position;
    const page = Math.round(position);
    if (isLeaving && page !== currentPage && Math.abs(position - page) < nearlyThere) onSwipe(page);
  };
  return {
    onScroll,
    scrollEventThrottle: 16,
    // The keyboard reaches whatever scrolls.
    tabIndex: 0 as const,
    style: [styles.snapping, currentPage === 0 && styles.atStart],
  };
}

const styles = StyleSheet.create({
  snapping: {
    scrollSnapType: 'x mandatory',
    touchAction: 'pan-x pinch-zoom',
    overscrollBehaviorX: 'none',
  } as ViewStyle,
  // Where there is no page before, a browser would take the swipe for its own and leave the session.
  atStart: { touchAction: 'pan-right pinch-zoom' } as ViewStyle,
});
