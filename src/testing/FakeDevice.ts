import type { TextStore, TextStoreName } from '../platform/TextStore';

/** A device's storage, which outlives the app. Each start of the app opens it anew, and so does each tab. */
export class FakeDevice {
  readonly texts = new Map<string, string>();
  private readonly tabs: Tab[] = [];

  open() {
    const tab = new Tab(this.texts, path => {
      for (const other of this.tabs) if (other !== tab) other.hear(path);
    });
    this.tabs.push(tab);
    return tab;
  }

  copy() {
    const copy = new FakeDevice();
    for (const [path, text] of this.texts) copy.texts.set(path, text);
    return copy;
  }
}

class Tab {
  /** Writes before all further ones fail, as if the app had been killed there. */
  writesLeft = Number.POSITIVE_INFINITY;
  private readonly listeners = new Set<(path: string) => void>();

  constructor(
    private readonly texts: Map<string, string>,
    private readonly tellOthers: (path: string) => void,
  ) {}

  hear(path: string) {
    for (const listener of this.listeners) listener(path);
  }

  openTexts(name: TextStoreName): TextStore {
    const drawer = `${name}:`;
    const pathsOfDrawer = () => [...this.texts.keys()].filter(path => path.startsWith(drawer));
    return {
      get: async key => this.texts.get(drawer + key),
      set: async (key, text) => this.write(drawer + key, text),
      remove: async key => this.write(drawer + key),
      keys: async () => pathsOfDrawer().map(path => path.slice(drawer.length)),
      clear: async () => {
        for (const path of pathsOfDrawer()) this.write(path);
      },
      onChange: listener => {
        const listen = (path: string) => path.startsWith(drawer) && listener(path.slice(drawer.length));
        this.listeners.add(listen);
        return () => this.listeners.delete(listen);
      },
    };
  }

  private write(path: string, text?: string) {
    this.writesLeft -= 1;
    if (this.writesLeft < 0) throw new Error('killed');
    if (text === undefined) this.texts.delete(path);
    else this.texts.set(path, text);
    this.tellOthers(path);
  }
}
