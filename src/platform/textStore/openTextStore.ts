import { clear, createStore, del, get, keys, promisifyRequest } from 'idb-keyval';
import type { TextStore, TextStoreName } from '../TextStore';
import { MemoryTextStore } from './MemoryTextStore';

/** Each edition has its own drawers, also where both are served from one address. */
export function openTextStore(name: TextStoreName): TextStore {
  if (typeof indexedDB === 'undefined') return new MemoryTextStore();

  const database = createStore(`${process.env.EXPO_PUBLIC_FLAVOR ?? 'varno'}.${name}`, 'texts');
  return {
    get: key => get<string>(key, database),
    set: (key, text) =>
      database('readwrite', texts => {
        texts.put(text, key);
        // A page that is being closed drops what it hasn't committed itself.
        texts.transaction.commit();
        return promisifyRequest(texts.transaction);
      }),
    remove: key => del(key, database),
    keys: () => keys<string>(database),
    clear: () => clear(database),
  };
}
