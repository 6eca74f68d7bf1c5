import type { TextStore } from '../TextStore';

/** For places without a storage of their own, such as plain Node. */
export class MemoryTextStore implements TextStore {
  private readonly texts = new Map<string, string>();

  async get(key: string) {
    return this.texts.get(key);
  }

  async set(key: string, text: string) {
    this.texts.set(key, text);
  }

  async remove(key: string) {
    this.texts.delete(key);
  }

  async keys() {
    return [...this.texts.keys()];
  }

  async clear() {
    this.texts.clear();
  }

  /** Nobody else writes here. */
  onChange() {
    return () => {};
  }
}
