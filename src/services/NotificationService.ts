import type { LocalNotifications } from '../platform/LocalNotifications';
import { localNotifications } from '../platform/notifications/localNotifications';
import type { LoggingService } from './LoggingService';

/** The phone's own notifications. A failure is logged and gives nothing. */
export class NotificationService {
  readonly androidChannelId = 'default';

  constructor(
    private readonly loggingService: LoggingService,
    private readonly notifications: LocalNotifications = localNotifications,
  ) {}

  createAndroidChannel() {
    return this.attempt('Error when trying to create channel: ', () =>
      this.notifications.createChannel(this.androidChannelId, 'Default Channel'),
    );
  }

  /** The notification whose press opened the app. */
  getInitialNotification() {
    return this.attempt('Error when trying to find initial notification: ', () =>
      this.notifications.getInitialNotification(),
    );
  }

  getTriggerNotificationIds() {
    return this.attempt('', () => this.notifications.getPendingIds());
  }

  cancelNotification(id: string) {
    return this.attempt('Error when trying to cancel notification: ', () => this.notifications.cancel(id));
  }

  private async attempt<Result>(complaint: string, request: () => Promise<Result>): Promise<Result | undefined> {
    try {
      return await request();
    } catch (error) {
      this.loggingService.error(new Error(complaint + (error as Error).message));
      return undefined;
    }
  }
}
