import { View } from 'react-native';
import type { WebViewProps } from '../WebViewProps';

export function WebView({ url, style }: WebViewProps) {
  return (
    <View style={style}>
      {/* A page that brings no background counts on a browser's white. */}
      <iframe src={url} title={url} style={{ width: '100%', height: '100%', border: 'none', background: 'white' }} />
    </View>
  );
}
