import type { LogData, LoggingService } from '../services/LoggingService';

interface Entry {
  kind: 'breadcrumb' | 'log' | 'warning' | 'error';
  message: string;
  data?: LogData;
}

export class FakeLoggingService implements LoggingService {
  readonly entries: Entry[] = [];
  readonly errors: Error[] = [];
  readonly tags: Record<string, string> = {};

  setUser() {}

  setCustomTag(key: string, value: string) {
    this.tags[key] = value;
  }

  breadcrumb(message: string, _category?: string, data?: LogData) {
    this.entries.push({ kind: 'breadcrumb', message, data });
  }

  log(message: string, data?: LogData) {
    this.entries.push({ kind: 'log', message, data });
  }

  warn(message: string, data?: LogData) {
    this.entries.push({ kind: 'warning', message, data });
  }

  error(error: Error, data?: LogData) {
    this.errors.push(error);
    this.entries.push({ kind: 'error', message: error.message, data });
  }
}
