import { Asset } from 'expo-asset';
import { makeAutoObservable } from 'mobx';
import type { MediaFile } from '../src/content/media/MediaEntry';
import type { Dependencies } from '../src/dependencies/createDependencies';
import { EnvironmentService } from '../src/edition/EnvironmentService';
import { SupportedLanguage } from '../src/edition/languages';
import { device } from '../src/platform/device/device';
import { Assets } from '../src/resources/Assets';
import { DarkTheme, LightTheme } from '../src/resources/Theme';
import { LoggingServiceConsole } from '../src/services/LoggingServiceConsole';
import { ExerciseStore } from '../src/stores/ExerciseStore';
import { NavigationStore } from '../src/stores/NavigationStore';
import { NotificationStore } from '../src/stores/NotificationStore';
import { RequestState } from '../src/stores/RequestState';
import type { MainRoute } from '../src/stores/Route';
import { MainRouteKey } from '../src/stores/RouteKeys';
import { WorkoutStore } from '../src/stores/WorkoutStore';

export class KitSettings {
  notificationsEnabled = true;

  constructor(
    public isDark: boolean,
    public isTablet: boolean,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get currentTheme() {
    return this.isDark ? DarkTheme : LightTheme;
  }

  toggleTheme() {
    this.isDark = !this.isDark;
  }

  toggleSize() {
    this.isTablet = !this.isTablet;
  }
}

/** What the kit's elements ask for, without a cloud, an account or a sound. */
export function createKitDependencies(settingsStore: KitSettings): Dependencies {
  const environmentService = new EnvironmentService({ ...device, isTablet: settingsStore.isTablet });
  const loggingService = new LoggingServiceConsole();
  const routes = tabs
    .filter(tab => environmentService.isFlavorVarno || tab.key !== MainRouteKey.KATA_LIST)
    .map(tab =>
      environmentService.isFlavorQuellin && tab.label === 'yorimu' ? { ...tab, label: 'brenzo' as const } : tab,
    );
  const dependencies = {
    environmentService,
    loggingService,
    settingsStore,
    notificationStore: new NotificationStore(),
    navigationStore: new NavigationStore(
      new WorkoutStore(),
      new ExerciseStore(),
      loggingService,
      routes,
      routes.slice(-1),
    ),
    cachingService: new KitCache(environmentService),
    audioService: { playSound() {} },
    progressionStore: { currentRank: { title: 'expert_rank' } },
    authenticationStore: {
      signInWithGoogleRequest: new RequestState(),
      signInWithAppleRequest: new RequestState(),
      isRestoringSettings: false,
      signInWithGoogle() {},
      signInWithApple() {},
    },
  };
  return dependencies as unknown as Dependencies;
}

const looks: Pick<MainRoute, 'key' | 'label' | 'image'>[] = [
  { key: MainRouteKey.TRAINING_PLAN, label: 'yorimu', image: 'training_plan_icon' },
  { key: MainRouteKey.WORKOUT_LIST, label: 'workouts', image: 'workouts_icon' },
  { key: MainRouteKey.KATA_LIST, label: 'katas', image: 'katas_icon' },
  { key: MainRouteKey.BUILDER, label: 'builder', image: 'menu_icon' },
  { key: MainRouteKey.MENU, label: 'menu', image: 'menu_icon' },
];
const tabs: MainRoute[] = looks.map((look, index) => ({ ...look, index, component: () => null }));

/** Media of the kit: what their addresses say happens to them. */
export const kitMedia = {
  picture: { filename: 'picture', url: 'picture' },
  film: { filename: 'film', url: 'film' },
  missing: { filename: 'missing', url: 'missing' },
  onTheWay: { filename: 'on the way', url: 'on the way' },
};

class KitCache {
  constructor(private readonly environmentService: EnvironmentService) {}

  getFile({ url }: MediaFile, onSuccess: (path: string) => void, onError: (message: string) => void) {
    const { buildFlavor } = this.environmentService;
    const film = Assets.video(buildFlavor, SupportedLanguage.en_GB).intro;
    if (url === 'picture') onSuccess(toAddress(Assets.image(buildFlavor).workouts_header));
    if (url === 'film') onSuccess(toAddress(film));
    if (url === 'missing') onError('No connection.');
  }

  unregisterListeners() {}
}

const toAddress = (file: unknown) => Asset.fromModule(file as number).uri;
