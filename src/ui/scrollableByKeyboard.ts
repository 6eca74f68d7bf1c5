import { Platform } from 'react-native';

/** For a scrolling view that can only be read: without a control inside, the keyboard finds nothing to scroll by. */
export const scrollableByKeyboard = (label: string) =>
  Platform.OS === 'web' ? ({ role: 'group', 'aria-label': label, tabIndex: 0 } as const) : undefined;
