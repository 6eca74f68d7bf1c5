import { makeAutoObservable, observableRef } from 'mobx';
import type { EnvironmentService } from '../edition/EnvironmentService';
import { SupportedLanguage } from '../edition/languages';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import type { DocumentData } from '../platform/DocumentStore';
import { isRecord } from '../platform/documents/storedValues';
import { DarkTheme, LightTheme, type Theme } from '../resources/Theme';
import { DelayedWork } from '../services/DelayedWork';
import type { FirestoreService } from '../services/FirestoreService';
import { Translations } from '../services/Translations';
import type { NotificationStore } from './NotificationStore';
import type { UserDataHolder } from './UserDataHolder';

export interface Choice<Id> {
  id: Id;
  label: string;
}

const defaults = {
  darkModeEnabled: true,
  notificationsEnabled: true,
  imperialUnits: false,
  audioEnabled: true,
  introWatched: false,
  automaticReady: true,
  redirectToMuscleAndMotionEnabled: false,
};
type Switch = keyof typeof defaults;
const switches = Object.keys(defaults) as Switch[];

const defaultLanguage = SupportedLanguage.en_GB;
const defaultGetReadyTime = 5;

interface WorkoutLists {
  /** Builds the built-in workouts anew, in the current language. With `restore` what the user did with them stays. */
  initializeWorkouts(restore: boolean): void;
}

/** The user's settings. They are written a second after the last change, or once the app is put away. */
export class SettingsStore implements UserDataHolder {
  static readonly DEBOUNCE_DURATION = 1000;

  settingsDialog = new DialogState();
  introVideoDialog = new DialogState(true);

  darkModeEnabled = defaults.darkModeEnabled;
  notificationsEnabled = defaults.notificationsEnabled;
  audioEnabled = defaults.audioEnabled;
  /** Weights in pounds. */
  imperialUnits = defaults.imperialUnits;
  introWatched = defaults.introWatched;
  /** The countdown before an exercise starts by itself. */
  automaticReady = defaults.automaticReady;
  /** An exercise's partner link opens without its explanation. */
  redirectToMuscleAndMotionEnabled = defaults.redirectToMuscleAndMotionEnabled;

  languageSelectables = this.getLanguageSelectables();
  getReadyTimeSelectables = this.getTimeSecondSelectables();
  selectedLanguage = pick(this.languageSelectables, defaultLanguage);
  /** In seconds. */
  selectedGetReadyTime = pick(this.getReadyTimeSelectables, defaultGetReadyTime);

  /** As they were read. Other versions of the app may know more of them. */
  private stored: DocumentData = {};
  private readonly pendingWrite = new DelayedWork(SettingsStore.DEBOUNCE_DURATION, () => this.persistSettings());

  constructor(
    private readonly firestoreService: Pick<FirestoreService, 'fetchSettingsData' | 'persistSettingsData'>,
    private readonly workoutListStore: WorkoutLists,
    private readonly notificationStore: Pick<NotificationStore, 'pushErrorNotification'>,
    private readonly environmentService: Pick<EnvironmentService, 'deviceLanguage'>,
  ) {
    makeAutoObservable<this, 'stored'>(
      this,
      {
        stored: false,
        languageSelectables: observableRef,
        getReadyTimeSelectables: observableRef,
        selectedLanguage: observableRef,
        selectedGetReadyTime: observableRef,
      },
      { autoBind: true },
    );
  }

  get currentTheme(): Theme {
    return this.darkModeEnabled ? DarkTheme : LightTheme;
  }

  toggleDarkModeEnabled(themeContext: { setTheme(theme: Theme): void }) {
    this.toggle('darkModeEnabled');
    themeContext.setTheme(this.currentTheme);
  }

  toggleNotificationsEnabled() {
    this.toggle('notificationsEnabled');
  }

  toggleAudioEnabled() {
    this.toggle('audioEnabled');
  }

  toggleImperialUnits() {
    this.toggle('imperialUnits');
  }

  toggleIntroWatched() {
    this.toggle('introWatched');
  }

  toggleAutomaticReady() {
    this.toggle('automaticReady');
  }

  setRedirectToMuscleAndMotionEnabled(isEnabled: boolean) {
    this.redirectToMuscleAndMotionEnabled = isEnabled;
    this.persistSettingsDebounced();
  }

  selectLanguage(choice: Choice<unknown>) {
    this.applyLanguage(choice.id);
    this.persistSettingsDebounced();
  }

  selectGetReadyTime(choice: Choice<unknown>) {
    this.applyGetReadyTime(choice.id);
    this.persistSettingsDebounced();
  }

  persistSettingsDebounced() {
    this.pendingWrite.schedule();
  }

  async persistSettings() {
    const settings = {
      ...this.stored,
      ...Object.fromEntries(switches.map(name => [name, this[name]])),
      language: this.selectedLanguage.id,
      getReadyTime: this.selectedGetReadyTime.id,
    };
    try {
      await this.firestoreService.persistSettingsData({ settings });
    } catch {
      this.notificationStore.pushErrorNotification(
        new UserFacingError('Something went wrong when trying to persist user settings.'),
      );
    }
  }

  async restoreSettings() {
    const document = await this.firestoreService.fetchSettingsData();
    this.applySettings(document?.settings);
  }

  forgetUser() {
    this.settingsDialog.close();
    this.introVideoDialog.open();
    this.stored = {};
    Object.assign(this, defaults);
    this.applyLanguage(defaultLanguage);
    this.applyGetReadyTime(defaultGetReadyTime);
  }

  getLanguageSelectables(): Choice<SupportedLanguage>[] {
    return [
      { id: SupportedLanguage.de_DE, label: Translations.application('language_de') },
      { id: SupportedLanguage.en_GB, label: Translations.application('language_en') },
      { id: SupportedLanguage.pt_PT, label: Translations.application('language_pt') },
      { id: SupportedLanguage.es_ES, label: Translations.application('language_es') },
    ];
  }

  getTimeSecondSelectables(): Choice<number>[] {
    const seconds = [3, 4, 5, 10, 15, 30, 45].map(id => ({
      id,
      label: `${id} ${Translations.application('seconds')}`,
    }));
    return [...seconds, { id: 60, label: `1 ${Translations.application('minute')}` }];
  }

  private toggle(name: Switch) {
    this[name] = !this[name];
    this.persistSettingsDebounced();
  }

  /** What is missing or damaged keeps its value. Without stored settings the language follows the device. */
  private applySettings(stored: unknown) {
    if (!isRecord(stored)) {
      const deviceLanguage = this.environmentService.deviceLanguage?.slice(0, 2);
      this.applyLanguage(this.languageSelectables.find(({ id }) => id.slice(0, 2) === deviceLanguage)?.id);
      return;
    }
    this.stored = stored;
    for (const name of switches) {
      const value = stored[name];
      if (typeof value === 'boolean') this[name] = value;
    }
    this.applyGetReadyTime(stored.getReadyTime);
    this.applyLanguage(stored.language);
  }

  private applyGetReadyTime(id: unknown) {
    this.selectedGetReadyTime =
      this.getReadyTimeSelectables.find(choice => choice.id === id) ?? this.selectedGetReadyTime;
  }

  /** Texts, workouts and the labels of the choices all follow, before anyone sees the new selection. */
  private applyLanguage(id: unknown) {
    const language = this.languageSelectables.find(choice => choice.id === id);
    if (!language || language.id === this.selectedLanguage.id) return;
    Translations.setLocale(language.id);
    this.workoutListStore.initializeWorkouts(true);
    this.languageSelectables = this.getLanguageSelectables();
    this.getReadyTimeSelectables = this.getTimeSecondSelectables();
    this.selectedLanguage = pick(this.languageSelectables, language.id);
    this.selectedGetReadyTime = pick(this.getReadyTimeSelectables, this.selectedGetReadyTime.id);
  }
}

function pick<Id>(choices: Choice<Id>[], id: Id): Choice<Id> {
  return choices.find(choice => choice.id === id) ?? { id, label: '' };
}
