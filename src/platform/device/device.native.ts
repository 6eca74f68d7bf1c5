import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceType } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { Device } from '../Device';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isTablet: deviceType === DeviceType.TABLET,
  language: getLocales()[0]?.languageTag.replaceAll('-', '_'),
  build: {
    variant: __DEV__ ? 'debug' : 'release',
    flavor: process.env.EXPO_PUBLIC_FLAVOR ?? 'varno',
    versionName: nativeApplicationVersion ?? '',
    versionCode: nativeBuildVersion ?? '',
  },
};
