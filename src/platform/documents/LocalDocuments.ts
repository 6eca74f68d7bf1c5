import type { DocumentData, DocumentStore } from '../DocumentStore';
import type { TextStore } from '../TextStore';

/** Documents that never leave the device, each as one JSON text under its path. */
export class LocalDocuments implements DocumentStore {
  constructor(private readonly texts: TextStore) {}

  async get(path: string) {
    return parse(await this.texts.get(path));
  }

  async set(path: string, data: DocumentData) {
    await this.texts.set(path, JSON.stringify(data));
  }

  async delete(path: string) {
    await this.texts.remove(path);
  }

  async list(collectionPath: string) {
    const prefix = `${collectionPath}/`;
    const paths = (await this.texts.keys()).filter(
      path => path.startsWith(prefix) && !path.slice(prefix.length).includes('/'),
    );
    const documents = await Promise.all(paths.sort().map(path => this.get(path)));
    return documents.filter(document => document !== undefined);
  }

  async waitForPendingWrites() {}
}

/** A text that no longer reads counts as absent: failing on it would lock its owner out for good. */
function parse(text: string | undefined): DocumentData | undefined {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}
