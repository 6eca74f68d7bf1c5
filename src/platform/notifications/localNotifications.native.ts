import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  dismissNotificationAsync,
  getAllScheduledNotificationsAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { AppState } from 'react-native';
import type { LocalNotifications, NotificationEvent } from '../LocalNotifications';

const launch = getLastNotificationResponse();

export const localNotifications: LocalNotifications = {
  async createChannel(id, name) {
    await setNotificationChannelAsync(id, { name, importance: AndroidImportance.DEFAULT });
    return id;
  },
  async getInitialNotification() {
    return launch ? { notification: { id: getId(launch) } } : undefined;
  },
  async getPendingIds() {
    const pending = await getAllScheduledNotificationsAsync();
    return pending.map(({ identifier }) => identifier);
  },
  /** Also takes it off the screen, if it shows already. */
  async cancel(id) {
    await cancelScheduledNotificationAsync(id);
    await dismissNotificationAsync(id);
  },
  onForegroundEvent: listener => onPress(isActive => isActive, listener),
  onBackgroundEvent: listener => onPress(isActive => !isActive, listener),
};

function onPress(isMeant: (isActive: boolean) => boolean, listener: (event: NotificationEvent) => void) {
  const subscription = addNotificationResponseReceivedListener(response => {
    // The press that opened the app is reported here once more.
    if (isLaunch(response) || !isMeant(AppState.currentState === 'active')) return;
    listener({ type: 'press', id: getId(response) });
  });
  return () => subscription.remove();
}

const getId = (response: NotificationResponse) => response.notification.request.identifier;

const isLaunch = (response: NotificationResponse) =>
  launch !== null && getId(response) === getId(launch) && response.notification.date === launch.notification.date;
