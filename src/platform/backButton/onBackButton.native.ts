import { BackHandler } from 'react-native';

/** The handler says whether it went back; else the phone leaves the app. */
export function onBackButton(goBack: () => boolean) {
  BackHandler.addEventListener('hardwareBackPress', goBack);
}
