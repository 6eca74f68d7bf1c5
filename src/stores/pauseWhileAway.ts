import type { Timer } from '../model/Timer';
import { appState } from '../platform/appState/appState';

interface Session {
  readonly timers: readonly Timer[];
  readonly isShown: boolean;
  pauseTimers(): void;
}

/** While the app is away a session rests, as its videos do. It goes on at the return, if it is still the one shown. */
export function pauseWhileAway(session: Session, stopSounds: () => void) {
  let interrupted: Timer[] = [];
  appState.onBackground(() => {
    interrupted = session.timers.filter(timer => !timer.isPaused);
    if (interrupted.length === 0) return;
    session.pauseTimers();
    stopSounds();
  });
  appState.onForeground(() => {
    if (session.isShown) for (const timer of interrupted) timer.startTimer();
    interrupted = [];
  });
}
