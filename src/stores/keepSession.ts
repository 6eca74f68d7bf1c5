import { reaction, runInAction } from 'mobx';
import { WrappedError } from '../model/WrappedError';
import { isAmount, toRecord } from '../platform/documents/storedValues';
import type { LoggingService } from '../services/LoggingService';
import type { StorageService } from '../services/StorageService';
import type { SessionStage } from './SessionStage';

const STORAGE_KEY = 'persisted:session';

interface Session {
  /** Whose pages these are. */
  sessionKey?: string;
  currentPage: number;
  currentStage: SessionStage;
}

/**
 * Phones end an app that is away: during a long call, or in the night after a workout that was finished and not yet
 * confirmed. Its session is there again at the next start.
 */
export function keepSession(
  session: Session,
  storageService: Pick<StorageService, 'get' | 'save' | 'remove'>,
  loggingService: LoggingService,
) {
  const report = (error: unknown) =>
    loggingService.error(new WrappedError(error, 'Failed to keep the training session on the device.'));

  const restore = async () => {
    const left = readSession(await storageService.get(STORAGE_KEY));
    // The user may have started another one meanwhile.
    if (left && !session.sessionKey) runInAction(() => Object.assign(session, left));
  };
  const follow = () =>
    reaction(
      () => toText(session),
      text => void (text ? storageService.save(STORAGE_KEY, text) : storageService.remove(STORAGE_KEY)).catch(report),
    );
  void restore().catch(report).then(follow);
}

/** Nothing before its first exercise: there is nothing to lose yet. */
const toText = ({ sessionKey, currentPage, currentStage }: Session) =>
  sessionKey && currentStage !== 'intro' ? JSON.stringify({ sessionKey, currentPage, currentStage }) : undefined;

function readSession(text = '{}'): Session | undefined {
  const { sessionKey, currentPage, currentStage } = toRecord(JSON.parse(text));
  const isRunning = currentStage === 'workout' || currentStage === 'outro';
  return typeof sessionKey === 'string' && isAmount(currentPage) && isRunning
    ? { sessionKey, currentPage, currentStage }
    : undefined;
}
