import { useEffect } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from '../WebViewProps';

/** All that a page may do but move the one around it. */
const freedoms = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';

export function WebView({ url, style, onError }: WebViewProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one page is asked for once.
  useEffect(() => {
    // The frame itself doesn't tell whether its page has come.
    fetch(url, { method: 'HEAD', mode: 'no-cors' }).catch(({ message }) =>
      onError?.({ code: -2, description: message }),
    );
  }, [url]);

  return (
    <View style={style}>
      <iframe
        src={url}
        title={url}
        sandbox={freedoms}
        // A page that brings no background counts on a browser's white.
        style={{ width: '100%', height: '100%', border: 'none', background: 'white' }}
      />
    </View>
  );
}
