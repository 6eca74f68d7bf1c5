import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** Browsers don't tell a page whether a page inside it has failed. */
  onError?(error: { code: number; description: string }): void;
}
