export type LogData = Record<string, unknown>;

/** Where the app tells what happened. Nothing here ever fails toward its caller. */
export interface LoggingService {
  /** Nobody, after a sign-out. */
  setUser(id?: string, email?: string | null): void;
  setCustomTag(key: string, value: string): void;
  /** A step on the trail that later reports carry. */
  breadcrumb(message: string, category?: string, data?: LogData): void;
  log(message: string, extra?: LogData): void;
  warn(message: string, extra?: LogData): void;
  error(error: Error, extra?: LogData): void;
}
