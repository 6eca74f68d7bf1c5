import type { Device } from '../Device';

// Where the phones read what is installed, the bundler writes the app's configuration in.
const configuration: { version?: string } = JSON.parse(process.env.APP_MANIFEST ?? '{}');
const versionName = configuration.version ?? '0.0.0';

const isTablet = typeof window !== 'undefined' && hasRoomOfTablet();
// The page is as wide as what it was taken for, however its window changes later.
if (typeof document !== 'undefined') document.documentElement.dataset.device = isTablet ? 'tablet' : 'phone';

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

/** A desktop's window is mostly wide and low, and the tablet's pictures need height. A real tablet may lie on its side. */
function hasRoomOfTablet() {
  const { innerWidth, innerHeight, screen } = window;
  const isDesktop = window.matchMedia('(hover: hover) and (pointer: fine)').matches;
  return isDesktop
    ? innerWidth >= 820 && innerHeight >= 1100
    : Math.min(innerWidth, screen.width, screen.height) >= 744;
}
