import { StyleSheet, View } from 'react-native';
import { ButtonFilled } from '../src/ui/ButtonFilled';
import { ButtonOutlined } from '../src/ui/ButtonOutlined';
import { Circle } from '../src/ui/Circle';
import { Spacer } from '../src/ui/Spacer';
import { Exhibit } from './Exhibit';

const press = () => {};

export const Buttons = () => (
  <Exhibit title="Buttons">
    <View style={styles.row}>
      <ButtonFilled label="Begin" onPress={press} />
      <ButtonOutlined label="Cancel" onPress={press} />
    </View>
    <Spacer />
    <View style={styles.row}>
      <ButtonFilled label="Start" icon="play-arrow" onPress={press} />
      <ButtonFilled accessibleName="Start over" icon="refresh" onPress={press} />
      <ButtonOutlined accessibleName="Edit" icon="tune" onPress={press} />
    </View>
    <Spacer />
    <View style={styles.row}>
      <ButtonFilled label="Save" loading onPress={press} />
      <ButtonFilled label="Save" disabled onPress={press} />
      <ButtonOutlined label="Save" disabled onPress={press} />
    </View>
    <Spacer />
    <View style={styles.row}>
      <Circle label="Previous" iconName="chevron-left" onPress={press} />
      <Circle label="Next" iconName="chevron-right" onPress={press} />
      <Circle label="Pause" iconName="pause" disabled onPress={press} />
    </View>
  </Exhibit>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
