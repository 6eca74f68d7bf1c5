import { makeAutoObservable } from 'mobx';
import type { EnvironmentService } from '../edition/EnvironmentService';
import { SupportedLanguage } from '../edition/languages';
import { DialogState } from '../model/DialogState';
import { UserFacingError } from '../model/UserFacingError';
import type { FileStorage } from '../platform/FileStorage';
import { fileStorage } from '../platform/fileStorage/fileStorage';
import { settlesWithin } from '../platform/settlesWithin';
import type { LoggingService } from '../services/LoggingService';
import type { StorageService } from '../services/StorageService';
import type { NotificationStore } from './NotificationStore';
import type { SettingsStore } from './SettingsStore';

/** The cloud's own patience lasts for minutes. */
const TIME_TO_FIND = 5_000;

/** The coach's explanation videos, which lie in the cloud's file storage. */
export class GuidesStore {
  guidesDialog = new DialogState();
  videoDialog = new DialogState();
  currentUrl?: string = undefined;
  private request = 0;

  constructor(
    private readonly loggingService: Pick<LoggingService, 'error'>,
    private readonly environmentService: Pick<EnvironmentService, 'buildFlavor' | 'isFlavorQuellin'>,
    private readonly settingsStore: Pick<SettingsStore, 'selectedLanguage'>,
    private readonly notificationStore: Pick<NotificationStore, 'pushErrorNotification'>,
    private readonly storageService: Pick<StorageService, 'get' | 'save'>,
    private readonly files: FileStorage = fileStorage,
  ) {
    makeAutoObservable<this, 'request' | 'files'>(this, { request: false, files: false }, { autoBind: true });
  }

  setCurrentUrl(url?: string) {
    this.currentUrl = url;
  }

  /** Plays the guide of this key, unless another one or none is wanted by the time it is found. */
  async openVideoDialog(key: string) {
    this.request += 1;
    const { request } = this;
    const path = `static/${this.environmentService.buildFlavor}/${key}_${this.spokenLanguage}.mp4`;
    try {
      const url = await this.findFile(path);
      if (request !== this.request) return;
      this.setCurrentUrl(url);
      this.videoDialog.open();
    } catch (error) {
      const { message } = error as Error;
      this.loggingService.error(
        new Error(`Error when opening video in guides section: ${message} (reference: ${path})`),
      );
      if (request === this.request) this.notificationStore.pushErrorNotification(explain(error));
    }
  }

  closeVideoDialog() {
    this.request += 1;
    this.videoDialog.close();
  }

  /** Only the martial-arts edition's coach speaks German too. */
  private get spokenLanguage() {
    const speaksGerman = !this.environmentService.isFlavorQuellin;
    return speaksGerman && this.settingsStore.selectedLanguage.id === SupportedLanguage.de_DE ? 'de' : 'en';
  }

  /** The address found last still leads to the copy on the device when there is no network. */
  private async findFile(path: string) {
    const search = this.files.getDownloadUrl(path);
    try {
      if (!(await settlesWithin(TIME_TO_FIND, search))) throw new UserFacingError('No connection.');
      const url = await search;
      this.storageService.save(path, url).catch(() => {});
      return url;
    } catch (error) {
      const knownUrl = await this.storageService.get(path);
      if (knownUrl === undefined) throw error;
      return knownUrl;
    }
  }
}

const explain = (error: unknown) =>
  error instanceof UserFacingError ? error : new UserFacingError('The file could not be loaded.');
