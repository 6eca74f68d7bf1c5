import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface StickyHeader {
  /** How far the content has to be scrolled. At 0 the element is always shown. */
  scrollOffset: number;
  element: React.ReactElement;
}

export interface StickyScrollProps {
  /** Pinned at the top one below the other, once the content has been scrolled far enough. */
  headers: readonly StickyHeader[];
  initialScrollOffset?: number;
  /** Called whenever a scroll comes to rest. */
  onScrollEnd?: (offset: number) => void;
}

const restAfter = 120;

/** Which headers are pinned, and where the scrolling rests. The list itself is drawn anew only when a header changes. */
export function useStickyScroll({ headers, initialScrollOffset = 0, onScrollEnd }: StickyScrollProps) {
  const countAt = (offset: number) => headers.filter(header => header.scrollOffset <= offset).length;
  const [pinnedAt, setPinnedAt] = useState(() => ({
    offset: initialScrollOffset,
    count: countAt(initialScrollOffset),
  }));
  const offset = useRef(initialScrollOffset);
  /** Where the page opened. Until it moves on from there, the user hasn't scrolled. */
  const start = useRef<number>(undefined);
  const alarm = useRef<ReturnType<typeof setTimeout>>(undefined);
  const report = useRef(onScrollEnd);
  report.current = onScrollEnd;

  const isShown = useRef(false);

  // A press on a list that still moves leaves the screen before the scroll has come to rest.
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      if (alarm.current !== undefined) report.current?.(offset.current);
      clearTimeout(alarm.current);
    };
  }, []);

  const pinAt = (reached: number) => {
    offset.current = Math.max(0, reached);
    const count = countAt(offset.current);
    if (count !== pinnedAt.count) setPinnedAt({ offset: offset.current, count });
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // Browsers tell of the end of a scroll late: by then the list may be gone, and stand at 0.
    if (!isShown.current || (start.current !== undefined && Math.abs(y - start.current) < 1)) return;
    start.current = undefined;
    pinAt(y);
    clearTimeout(alarm.current);
    alarm.current = setTimeout(() => {
      alarm.current = undefined;
      report.current?.(offset.current);
    }, restAfter);
  };

  /** Content that is too short opens before the wanted offset. That must not count as a scroll of the user. */
  const openAt = (reached: number) => {
    clearTimeout(alarm.current);
    alarm.current = undefined;
    pinAt(reached);
    start.current = offset.current;
  };

  return { pinned: headers.filter(header => header.scrollOffset <= pinnedAt.offset), onScroll, openAt };
}
