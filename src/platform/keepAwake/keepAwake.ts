import { appState } from '../appState/appState';

/** Keeps the screen lit while it is watched without a touch, until the returned function is called. */
export function keepAwake() {
  let isOver = false;
  let lock: WakeLockSentinel | undefined;
  const request = async () => {
    // Refused to save the battery, and unknown to old browsers.
    lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
    if (isOver) void lock?.release();
  };
  void request();
  // A browser takes it back whenever the page is hidden.
  const stopListening = appState.onForeground(request);
  return () => {
    isOver = true;
    stopListening();
    void lock?.release();
  };
}
