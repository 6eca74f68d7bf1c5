import { BackHandler } from 'react-native';

/** The handler says whether it went back; else the phone leaves the app. The newest handler is asked first. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
