import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen lit while it is watched without a touch, until the returned function is called. */
export function keepAwake() {
  activateKeepAwakeAsync().catch(() => {});
  return () => void deactivateKeepAwake().catch(() => {});
}
