import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The properties of a scroll view that snaps page by page and tells where a swipe has come to rest. */
export const useSwipeEnd = (onEnd: (position: NativeScrollEvent) => void) => ({
  pagingEnabled: true,
  onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => onEnd(nativeEvent),
});
