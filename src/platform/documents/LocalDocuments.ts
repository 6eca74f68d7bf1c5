import type { DocumentData, DocumentStore } from '../DocumentStore';
import type { TextStore } from '../TextStore';
import { isRecord } from './storedValues';

/** Documents that never leave the device, each as one JSON text under its path. */
export class LocalDocuments implements DocumentStore {
  constructor(private readonly texts: TextStore) {}

  async get(path: string) {
    return parse(await this.texts.get(path));
  }

  getFromDevice(path: string) {
    return this.get(path);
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
    const documents = new Map<string, DocumentData>();
    for (const path of paths.sort()) {
      const document = await this.get(path);
      if (document) documents.set(path.slice(prefix.length), document);
    }
    return documents;
  }

  follow(path: string, listener: (data?: DocumentData) => void) {
    return this.texts.onChange(async key => {
      if (key === path) listener(await this.get(path));
    });
  }

  async waitForPendingWrites() {}
}

/** A text that no longer reads as a record counts as absent: failing on it would lock its owner out for good. */
function parse(text = ''): DocumentData | undefined {
  try {
    const data = JSON.parse(text);
    return isRecord(data) ? data : undefined;
  } catch {
    return undefined;
  }
}
