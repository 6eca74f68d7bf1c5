import { DialogState } from '../model/DialogState';
import type { LocalNotifications, NotificationEvent } from '../platform/LocalNotifications';
import { NotificationService } from '../services/NotificationService';
import { FakeLoggingService } from '../testing/FakeLoggingService';
import { PushNotificationStore } from './PushNotificationStore';
import { MainRouteKey } from './RouteKeys';
import { UserStore } from './UserStore';

type Listener = (event: NotificationEvent) => void;

class FakeLocalNotifications implements LocalNotifications {
  channels = 0;
  failure?: Error;
  foreground: Listener = () => {};
  background: Listener = () => {};

  constructor(private readonly launchedBy?: string) {}

  async createChannel(id: string) {
    if (this.failure) throw this.failure;
    this.channels += 1;
    return id;
  }

  async getInitialNotification() {
    return this.launchedBy ? { notification: { id: this.launchedBy } } : undefined;
  }

  async getPendingIds(): Promise<string[]> {
    throw new Error('refused');
  }

  async cancel() {}

  onForegroundEvent(listener: Listener) {
    this.foreground = listener;
    return () => {};
  }

  onBackgroundEvent(listener: Listener) {
    this.background = listener;
    return () => {};
  }
}

class FakeNavigationStore {
  readonly visited: string[] = [];
  constructor(private readonly places: string[] = Object.values(MainRouteKey)) {}

  hasRoute(key: string) {
    return this.places.includes(key);
  }

  navigateTo(key: string) {
    if (!this.hasRoute(key)) throw new Error('No such route.');
    this.visited.push(key);
  }
}

function setUp({ launchedBy, places }: { launchedBy?: string; places?: string[] } = {}) {
  const log = new FakeLoggingService();
  const phone = new FakeLocalNotifications(launchedBy);
  const navigation = new FakeNavigationStore(places);
  const survey = { surveyTypeDialog: new DialogState() };
  const users = new UserStore();
  const service = new NotificationService(log, phone);
  const store = new PushNotificationStore(navigation, survey, service, users, phone);
  return { log, phone, navigation, survey, users, service, store };
}

const settle = () => new Promise(resolve => setImmediate(resolve));

test.each([
  ['startQuestionnaire', ['TRAINING_PLAN'], true],
  ['finishQuestionnaire', ['TRAINING_PLAN'], true],
  ['nextWorkout2', ['WORKOUT_LIST'], false],
  ['startKata', ['KATA_LIST'], false],
  ['unknown', [], false],
  [undefined, [], false],
])('a press on %s opens %s', (id, visited, isAsking) => {
  const { navigation, phone, survey } = setUp();
  phone.foreground({ type: 'other', id });
  expect(navigation.visited).toEqual([]);
  phone.foreground({ type: 'press', id });
  expect(navigation.visited).toEqual(visited);
  expect(survey.surveyTypeDialog.isVisible).toBe(isAsking);
});

test('a kata reminder changes nothing in an edition without katas', () => {
  const { navigation, phone } = setUp({ places: [MainRouteKey.TRAINING_PLAN] });
  phone.foreground({ type: 'press', id: 'startKata' });
  expect(navigation.visited).toEqual([]);
});

test('the press that opened the app leads on once the first user is in, and only then', async () => {
  const { navigation, phone, users } = setUp({ launchedBy: 'startWorkout' });
  phone.background({ type: 'press', id: 'startKata' });
  await settle();
  expect(navigation.visited).toEqual([]);

  users.setUser({ uid: 'anna' });
  await settle();
  users.setUser(null);
  users.setUser({ uid: 'ben' });
  await settle();
  expect(navigation.visited).toEqual(['WORKOUT_LIST']);
  expect(phone.channels).toBe(1);

  phone.background({ type: 'press', id: 'startKata' });
  expect(navigation.visited).toEqual(['WORKOUT_LIST', 'KATA_LIST']);
});

test('a failure of the phone is logged and stops nothing', async () => {
  const { log, navigation, phone, service, users } = setUp({ launchedBy: 'startWorkout' });
  phone.failure = new Error('refused');
  users.setUser({ uid: 'anna' });
  await settle();
  expect(navigation.visited).toEqual(['WORKOUT_LIST']);
  await expect(service.getTriggerNotificationIds()).resolves.toBeUndefined();
  expect(log.errors.map(({ message }) => message)).toEqual(['Error when trying to create channel: refused', 'refused']);
});
