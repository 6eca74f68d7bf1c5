import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

export const fullscreen = {
  enableFullscreen: () => hideBars(true),
  disableFullscreen: () => hideBars(false),
};

function hideBars(isHidden: boolean) {
  StatusBar.setHidden(isHidden, 'fade');
  if (Platform.OS === 'android') NavigationBar.setHidden(isHidden);
}
