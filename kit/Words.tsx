import { StyleSheet, View } from 'react-native';
import { HeaderText } from '../src/ui/HeaderText';
import { Headline } from '../src/ui/Headline';
import { Label } from '../src/ui/Label';
import { Paragraph } from '../src/ui/Paragraph';
import { Spacer } from '../src/ui/Spacer';
import { Text } from '../src/ui/Text';
import { Time } from '../src/ui/Time';
import { useTheme } from '../src/ui/theme/useTheme';
import { Exhibit } from './Exhibit';

export const Words = () => {
  const { colors, text } = useTheme();
  return (
    <Exhibit title="Words">
      <Headline large>Large headline</Headline>
      <Headline>Headline</Headline>
      <Headline small>Small headline</Headline>
      <Spacer />
      <Text>Text in the app's own font.</Text>
      <Text style={{ color: text.tertiary }}>A hint, in the third colour.</Text>
      <Paragraph>
        A paragraph. Keep your back long and your knees soft, breathe out as you push, and stop before it hurts.
      </Paragraph>
      <Spacer />
      <View style={styles.row}>
        <Label>LABEL</Label>
        <Label white>QUIET LABEL</Label>
        <Time seconds={65} />
        <Time seconds={3725} />
      </View>
      <View style={styles.row}>
        {(['red', 'mildRed', 'green', 'orange', 'ocean', 'brand'] as const).map(name => (
          <Text key={name} style={{ color: colors[name] }}>
            {name}
          </Text>
        ))}
      </View>
      <Spacer />
      <HeaderText title="week 2" subtitle="day 3" onBack={() => {}} />
    </Exhibit>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'center', marginVertical: 6 },
});
