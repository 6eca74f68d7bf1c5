import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';

const stillness = 100;

/**
 * The properties of a scroll view that snaps page by page and tells where a swipe has come to rest. Not every browser
 * has an event for it: a swipe has ended once nothing has moved for a moment.
 */
export function useSwipeEnd(onEnd: (position: NativeScrollEvent) => void) {
  const alarm = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onEnd);
  latest.current = onEnd;
  useEffect(() => () => clearTimeout(alarm.current), []);

  return {
    style: { scrollSnapType: 'x mandatory' } as ViewStyle,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      clearTimeout(alarm.current);
      alarm.current = setTimeout(() => latest.current(nativeEvent), stillness);
    },
  };
}
