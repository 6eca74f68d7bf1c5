import { makeAutoObservable } from 'mobx';
import { Files } from '../content/media/Files';
import type { EnvironmentService } from '../edition/EnvironmentService';
import { SupportedLanguage } from '../edition/languages';
import { DialogState } from '../model/DialogState';
import type { SettingsStore } from './SettingsStore';
import type { UserDataHolder } from './UserDataHolder';

/** What the menu lists, in this order. */
const guides = [
  'ruvo_explains_before_using_yorimu',
  'ruvo_explains_progression_system',
  'ruvo_explains_what_is_rpe',
  'ruvo_explains_rpe_example_01',
  'ruvo_explains_rpe_example_02',
  'ruvo_explains_rpe_example_03',
  'ruvo_explains_rpe_example_04',
  'ruvo_explains_rpe_warm_up',
  'ruvo_explains_rpe_workout',
  'ruvo_explains_rpe_cool_down',
] as const;

/** The coach's explanation videos. What leads to one that hasn't been made is not offered. */
export class GuidesStore implements UserDataHolder {
  guidesDialog = new DialogState();
  videoDialog = new DialogState();
  currentUrl?: string = undefined;

  constructor(
    private readonly environmentService: Pick<EnvironmentService, 'buildFlavor' | 'isFlavorQuellin'>,
    private readonly settingsStore: Pick<SettingsStore, 'selectedLanguage'>,
    private readonly files: Pick<typeof Files, 'guide'> = Files,
  ) {
    makeAutoObservable<this, 'files'>(this, { files: false }, { autoBind: true });
  }

  get guides() {
    return guides.filter(this.hasGuide);
  }

  hasGuide(key: string) {
    return this.findFilm(key) !== undefined;
  }

  setCurrentUrl(url?: string) {
    this.currentUrl = url;
  }

  openVideoDialog(key: string) {
    this.setCurrentUrl(this.findFilm(key)?.url);
    this.videoDialog.open();
  }

  forgetUser() {
    this.guidesDialog.close();
    this.videoDialog.close();
  }

  private findFilm(key: string) {
    return this.files.guide(this.environmentService.buildFlavor, `${key}_${this.spokenLanguage}`);
  }

  /** Only the martial-arts edition's coach speaks German too. */
  private get spokenLanguage() {
    const speaksGerman = !this.environmentService.isFlavorQuellin;
    return speaksGerman && this.settingsStore.selectedLanguage.id === SupportedLanguage.de_DE ? 'de' : 'en';
  }
}
