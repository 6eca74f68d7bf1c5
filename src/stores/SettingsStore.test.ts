import { reaction } from 'mobx';
import { SupportedLanguage } from '../edition/languages';
import { DarkTheme, LightTheme, type Theme } from '../resources/Theme';
import { FirestoreService } from '../services/FirestoreService';
import { Translations } from '../services/Translations';
import { FakeDocumentStore } from '../testing/FakeDocumentStore';
import { FakeLoggingService } from '../testing/FakeLoggingService';
import { FakeNotificationStore } from '../testing/FakeNotificationStore';
import { SettingsStore } from './SettingsStore';

const path = 'flavors/varno/settings/anna';

class FakeWorkoutLists {
  /** The language of the texts at each rebuild. */
  readonly rebuilds: string[] = [];
  initializeWorkouts() {
    this.rebuilds.push(Translations.locale);
  }
}

function setUp({ stored, deviceLanguage }: { stored?: unknown; deviceLanguage?: string } = {}) {
  const cloud = new FakeDocumentStore();
  if (stored !== undefined) cloud.documents.set(path, { settings: stored, metadata: {} });
  const firestore = new FirestoreService(new FakeLoggingService(), cloud, { buildFlavor: 'varno', version: '' });
  firestore.setUser({ uid: 'anna' });
  const notifications = new FakeNotificationStore();
  const workouts = new FakeWorkoutLists();
  const store = new SettingsStore(firestore, workouts, notifications, { deviceLanguage });
  return { cloud, notifications, workouts, store };
}

beforeEach(() => {
  jest.useFakeTimers();
  Translations.setLocale(SupportedLanguage.en_GB);
});

test('several changes are written once, a second after the last, and come back at the next start', async () => {
  const { cloud, store } = setUp();
  const themes: Theme[] = [];
  const themeContext = { setTheme: (theme: Theme) => void themes.push(theme) };
  store.toggleDarkModeEnabled(themeContext);
  store.toggleImperialUnits();
  await jest.advanceTimersByTimeAsync(900);
  store.toggleDarkModeEnabled(themeContext);
  store.toggleDarkModeEnabled(themeContext);
  store.selectGetReadyTime({ id: 60, label: '' });
  store.selectGetReadyTime({ id: 7, label: '' });
  await jest.advanceTimersByTimeAsync(999);
  expect(cloud.documents.size).toBe(0);
  await jest.advanceTimersByTimeAsync(1);

  expect(themes).toEqual([LightTheme, DarkTheme, LightTheme]);
  expect(cloud.documents.get(path)?.settings).toEqual({
    darkModeEnabled: false,
    notificationsEnabled: true,
    imperialUnits: true,
    audioEnabled: true,
    language: 'en_GB',
    getReadyTime: 60,
    introWatched: false,
    automaticReady: true,
    redirectToMuscleAndMotionEnabled: false,
  });

  const next = setUp({ stored: { ...Object(cloud.documents.get(path)?.settings), ofALaterVersion: 1 } });
  await next.store.restoreSettings();
  await next.store.persistSettings();
  expect(next.cloud.documents.get(path)).toMatchObject({ settings: { imperialUnits: true, ofALaterVersion: 1 } });
  expect(next.store).toMatchObject({ darkModeEnabled: false, imperialUnits: true, selectedGetReadyTime: { id: 60 } });
});

test('a new language reaches texts, workouts and choices before anyone sees it selected', () => {
  const { store, workouts } = setUp();
  const seen: string[] = [];
  reaction(
    () => store.selectedLanguage,
    ({ label }) => void seen.push(`${label}, ${Translations.locale}, ${store.selectedGetReadyTime.label}`),
  );
  store.selectLanguage({ id: 'de_DE', label: 'German' });
  store.selectLanguage({ id: 'fr_FR', label: 'French' });

  const german = Translations.application('language_de', 'de_DE');
  const seconds = Translations.application('seconds', 'de_DE');
  expect(seen).toEqual([`${german}, de_DE, 5 ${seconds}`]);
  expect(workouts.rebuilds).toEqual(['de_DE']);
  expect(store.getReadyTimeSelectables.at(-1)?.label).toBe(`1 ${Translations.application('minute', 'de_DE')}`);
});

test.each([
  ['es_ES', 'es_ES'],
  ['pt_BR', 'pt_PT'],
  ['fr_FR', 'en_GB'],
  ['', 'en_GB'],
  [undefined, 'en_GB'],
])('without stored settings a device in %s gets %s, and nothing is written', async (deviceLanguage, language) => {
  for (const stored of [undefined, null, 'damaged']) {
    const { cloud, store } = setUp({ stored, deviceLanguage });
    const documents = cloud.documents.size;
    await store.restoreSettings();
    expect(store.selectedLanguage.id).toBe(language);
    await jest.advanceTimersByTimeAsync(5000);
    expect(cloud.documents.size).toBe(documents);
    Translations.setLocale('en_GB');
  }
});

test('a damaged value costs only itself', async () => {
  const { store } = setUp({
    deviceLanguage: 'de_DE',
    stored: { darkModeEnabled: null, audioEnabled: 'no', introWatched: true, getReadyTime: 7, language: 'fr_FR' },
  });
  await store.restoreSettings();
  expect(store).toMatchObject({
    darkModeEnabled: true,
    audioEnabled: true,
    introWatched: true,
    selectedGetReadyTime: { id: 5 },
    selectedLanguage: { id: 'en_GB' },
  });
});

test('a failed write is told to the user and changes nothing', async () => {
  const { cloud, notifications, store } = setUp();
  cloud.failure = new Error('refused');
  store.toggleAudioEnabled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(notifications.errors).toEqual(['Something went wrong when trying to persist user settings.']);
  expect(store.audioEnabled).toBe(false);
  await expect(store.restoreSettings()).rejects.toBe(cloud.failure);
});
