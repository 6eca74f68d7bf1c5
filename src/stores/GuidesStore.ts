import type { EnvironmentService } from '../app/EnvironmentService';
import { DialogState } from '../model/DialogState';
import type { LoggingService } from '../services/LoggingService';
import type { SettingsStore } from './SettingsStore';

export class GuidesStore {
  readonly guidesDialog = new DialogState();

  constructor(
    readonly loggingService: LoggingService,
    readonly environmentService: EnvironmentService,
    readonly settingsStore: SettingsStore,
  ) {}
}
