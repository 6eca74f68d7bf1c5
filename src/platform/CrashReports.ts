export type ReportLevel = 'debug' | 'info' | 'warning' | 'error';
export type ReportData = Record<string, unknown>;

/** The client of the crash-report service. Nothing here ever fails or waits. */
export interface CrashReports {
  start(): void;
  setUser(user: { id: string; email: string } | null): void;
  setTag(key: string, value: string): void;
  addBreadcrumb(breadcrumb: { message: string; category: string; level: ReportLevel; data?: ReportData }): void;
  captureMessage(message: string, level: ReportLevel, extra?: ReportData): void;
  captureException(error: unknown, extra?: ReportData): void;
}
