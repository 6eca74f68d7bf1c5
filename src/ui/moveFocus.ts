import type { HostInstance } from 'react-native';

/** Lets the keyboard and a screen reader go on from this text, which comes into sight. */
export function moveFocus(target: HostInstance | null, options?: FocusOptions) {
  const element = target as unknown as HTMLElement | null;
  if (!element) return;
  element.tabIndex = -1;
  // There is nothing to press, so nothing to point out.
  element.style.outline = 'none';
  element.focus(options);
}
