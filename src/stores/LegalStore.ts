import type { EnvironmentService } from '../app/EnvironmentService';
import { DialogState } from '../model/DialogState';

export class LegalStore {
  readonly legalDialog = new DialogState();

  constructor(readonly environmentService: EnvironmentService) {}
}
