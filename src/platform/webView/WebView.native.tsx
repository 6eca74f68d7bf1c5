import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from '../WebViewProps';

export function WebView({ url, style, onError }: WebViewProps) {
  return (
    <NativeWebView
      source={{ uri: url }}
      style={[{ backgroundColor: 'black' }, style]}
      onError={({ nativeEvent: { code, description } }) => onError?.({ code, description })}
    />
  );
}
