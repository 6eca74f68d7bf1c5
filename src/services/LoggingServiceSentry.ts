import type { CrashReports } from '../platform/CrashReports';
import { crashReports } from '../platform/crashReports/crashReports';
import type { LogData, LoggingService } from './LoggingService';

/** For released builds: reports go to the crash-report service. */
export class LoggingServiceSentry implements LoggingService {
  constructor(
    flavor: string,
    private readonly reports: CrashReports = crashReports,
  ) {
    reports.start();
    reports.setTag('flavor', flavor);
  }

  setUser(id?: string, email?: string | null) {
    this.reports.setUser(id === undefined ? null : { id, email: email ?? '' });
  }

  setCustomTag(key: string, value: string) {
    this.reports.setTag(key, value);
  }

  breadcrumb(message: string, category = 'info', data?: LogData) {
    this.reports.addBreadcrumb({ message, category, level: 'debug', ...(data && { data }) });
  }

  log(message: string, extra?: LogData) {
    this.reports.captureMessage(message, 'info', extra);
  }

  warn(message: string, extra?: LogData) {
    this.reports.captureMessage(message, 'warning', extra);
  }

  error(error: Error, extra?: LogData) {
    this.reports.captureException(error, extra);
  }
}
