import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Either way up. A tablet that shares its screen between apps may refuse: then the screen stays as it is. */
export const orientation = {
  lockPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {}),
  lockLandscape: () => void lockAsync(OrientationLock.LANDSCAPE).catch(() => {}),
};
