import type { CrashReports } from '../CrashReports';

const address = process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS;

/** Left out of a build that has nowhere to report to. */
const sentry: typeof import('@sentry/react-native') | undefined = process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS
  ? require('@sentry/react-native')
  : undefined;

export const crashReports: CrashReports = {
  start() {
    sentry?.init({ dsn: address, tracesSampleRate: 1, environment: 'production', enableNative: true });
  },
  setUser(user) {
    sentry?.setUser(user);
  },
  setTag(key, value) {
    sentry?.setTag(key, value);
  },
  addBreadcrumb(breadcrumb) {
    sentry?.addBreadcrumb(breadcrumb);
  },
  captureMessage(message, level, extra = {}) {
    sentry?.captureMessage(message, { level, extra });
  },
  captureException(error, extra = {}) {
    sentry?.captureException(error, { level: 'error', extra });
  },
};
