import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemeType } from '../resources/Theme';
import { useTheme } from './theme/useTheme';

/** The phone draws only the signs in its bars: what lies under them is the app's. */
export const SystemBars = () => {
  const { fill, type } = useTheme();
  const { top } = useSafeAreaInsets();
  const isDark = type === ThemeType.DARK;
  return (
    <>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <NavigationBar style={isDark ? 'light' : 'dark'} />
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height: top, backgroundColor: fill.medium }} />
    </>
  );
};
