import type { LocalNotifications } from '../LocalNotifications';

/** Browsers hold no reminders for a closed page. */
export const localNotifications: LocalNotifications = {
  createChannel: async id => id,
  getInitialNotification: async () => undefined,
  getPendingIds: async () => [],
  async cancel() {},
  onForegroundEvent: () => () => {},
  onBackgroundEvent: () => () => {},
};
