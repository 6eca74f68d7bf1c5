import { makeAutoObservable } from 'mobx';
import type { BuildFlavor, EnvironmentService } from '../edition/EnvironmentService';
import { DialogState } from '../model/DialogState';
import { Translations } from '../services/Translations';
import type { UserDataHolder } from './UserDataHolder';

// The bundler writes each value in where its full name stands.
const hosts: Record<BuildFlavor, string | undefined> = {
  varno: process.env.EXPO_PUBLIC_WEBSITE_HOST_VARNO,
  quellin: process.env.EXPO_PUBLIC_WEBSITE_HOST_QUELLIN,
};

/** Where each edition's web site has them. */
const paths = {
  terms_and_conditions: { varno: '/app-terms', quellin: '/gtc' },
  privacy_policy: { varno: '/app-privacy', quellin: '/privacy-policy' },
  imprint: { varno: '/app-imprint', quellin: '/imprint' },
} satisfies Record<string, Record<BuildFlavor, string>>;

export type LegalDocumentId = keyof typeof paths;

export interface LegalDocument {
  id: LegalDocumentId;
  label: string;
  /** Without one the app shows a short document of its own. */
  url?: string;
}

/** The edition's legal documents, and which of them is being read. */
export class LegalStore implements UserDataHolder {
  legalDialog = new DialogState();
  private selectedId: LegalDocumentId = 'terms_and_conditions';

  constructor(
    private readonly environmentService: Pick<EnvironmentService, 'buildFlavor'>,
    private readonly host = hosts[environmentService.buildFlavor],
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Their names follow the language. */
  get urlSelectables(): LegalDocument[] {
    return (Object.keys(paths) as LegalDocumentId[]).map(id => this.describe(id));
  }

  get selectedUrl() {
    return this.describe(this.selectedId);
  }

  selectUrl({ id }: Pick<LegalDocument, 'id'>) {
    if (id in paths) this.selectedId = id;
  }

  forgetUser() {
    this.legalDialog.close();
  }

  private describe(id: LegalDocumentId): LegalDocument {
    const path = paths[id][this.environmentService.buildFlavor];
    return { id, label: Translations.application(id), url: this.host ? `https://${this.host}${path}` : undefined };
  }
}
