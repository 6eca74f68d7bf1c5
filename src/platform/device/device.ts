import type { Device } from '../Device';

// Where the phones read what is installed, the bundler writes the app's configuration in.
const configuration: { version?: string } = JSON.parse(process.env.APP_MANIFEST ?? '{}');
const versionName = configuration.version ?? '0.0.0';

const isTablet = typeof window !== 'undefined' && window.innerWidth >= 820 && window.innerHeight >= 900;

export const device: Device = {
  os: 'web',
  isTablet,
  language: typeof navigator === 'undefined' ? undefined : navigator.language?.replace('-', '_'),
  build: {
    variant: typeof __DEV__ === 'undefined' || __DEV__ ? 'debug' : 'release',
    flavor: process.env.EXPO_PUBLIC_FLAVOR ?? 'varno',
    versionName,
    versionCode: versionName,
  },
};
