import { when } from 'mobx';
import type { DialogState } from '../model/DialogState';
import type { LocalNotifications, NotificationEvent } from '../platform/LocalNotifications';
import { localNotifications } from '../platform/notifications/localNotifications';
import type { NotificationService } from '../services/NotificationService';
import type { NavigationStore } from './NavigationStore';
import { MainRouteKey } from './RouteKeys';
import type { UserStore } from './UserStore';

/** Opens the screen that belongs to a pressed reminder. */
export class PushNotificationStore {
  private isReady = false;

  constructor(
    private readonly navigationStore: Pick<NavigationStore, 'navigateTo' | 'hasRoute'>,
    private readonly surveyStore: { readonly surveyTypeDialog: DialogState },
    private readonly notificationService: Pick<NotificationService, 'createAndroidChannel' | 'getInitialNotification'>,
    userStore: Pick<UserStore, 'isAuthenticated'>,
    notifications: LocalNotifications = localNotifications,
  ) {
    notifications.onBackgroundEvent(({ type, id = '' }) => {
      if (this.isReady) this.handleNotification(type, id);
    });
    notifications.onForegroundEvent(({ type, id = '' }) => this.handleNotification(type, id));
    when(
      () => userStore.isAuthenticated,
      () => {
        this.isReady = true;
        void this.bootstrap();
      },
    );
  }

  async bootstrap() {
    await this.notificationService.createAndroidChannel();
    const initial = await this.notificationService.getInitialNotification();
    if (initial) this.handleNotification('press', initial.notification.id ?? '');
  }

  handleNotification(type: NotificationEvent['type'], id: string) {
    if (type !== 'press') return;
    switch (id) {
      case 'startQuestionnaire':
      case 'finishQuestionnaire':
        this.navigationStore.navigateTo(MainRouteKey.TRAINING_PLAN);
        this.surveyStore.surveyTypeDialog.open();
        break;
      case 'startWorkout':
      case 'nextWorkout1':
      case 'nextWorkout2':
      case 'nextWorkout3':
        this.navigationStore.navigateTo(MainRouteKey.WORKOUT_LIST);
        break;
      case 'startKata':
        if (this.navigationStore.hasRoute(MainRouteKey.KATA_LIST)) {
          this.navigationStore.navigateTo(MainRouteKey.KATA_LIST);
        }
    }
  }
}
