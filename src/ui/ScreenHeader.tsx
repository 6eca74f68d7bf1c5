import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Translations } from '../services/Translations';
import { elevation } from './elevation';
import { HeaderText } from './HeaderText';
import { useTheme } from './theme/useTheme';

interface Props {
  elevated: boolean;
}

/** The title of the current tab. Pages within a tab have none and hide the bar. */
export const ScreenHeader = observer(({ elevated }: Props) => {
  const { navigationStore } = useDependencies();
  const { fill } = useTheme();
  const { currentRoute } = navigationStore;
  return (
    <View role="banner" style={[styles.bar, { backgroundColor: fill.medium }, elevation(elevated ? 3 : 0)]}>
      {'label' in currentRoute && <HeaderText title={Translations.application(currentRoute.label)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row', alignItems: 'center' },
});
