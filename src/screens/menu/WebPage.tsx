import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '../../platform/webView/WebView';
import { Padding } from '../../ui/Padding';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';

/** What Android and an iPhone say without a network. */
const noConnection = [-2, -1009];

/** Fills the room that it is given with a page from the web. */
export const WebPage = ({ url }: { url: string }) => {
  const { colors } = useTheme();
  const [error, setError] = useState<{ code: number }>();
  if (!error) return <WebView url={url} style={styles.page} onError={setError} />;
  return (
    <Padding style={styles.page}>
      <Text role="alert" style={{ color: colors.red }}>
        {noConnection.includes(error.code) ? 'No connection.' : JSON.stringify(error, null, 4)}
      </Text>
    </Padding>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
});
