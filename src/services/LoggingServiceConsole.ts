import type { LogData, LoggingService } from './LoggingService';

/** Phones print bare messages; a browser's console can unfold the data beside them. */
const canUnfoldData = typeof document !== 'undefined';

/** For developers: nothing leaves the device. */
export class LoggingServiceConsole implements LoggingService {
  setUser() {}

  setCustomTag() {}

  breadcrumb() {}

  log(message: string, extra?: LogData) {
    if (extra && canUnfoldData) console.log(message, extra);
    else console.log(message);
  }

  warn(message: string, extra?: LogData) {
    if (extra) console.warn(message, extra);
    else console.warn(message);
  }

  error(error: Error) {
    console.error(error.message);
  }
}
