import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** The code is the phone's own. A browser gives Android's for a missing network. */
  onError?(error: { code: number; description: string }): void;
}
