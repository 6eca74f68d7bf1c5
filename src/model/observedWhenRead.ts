import { _isComputingDerivation, createAtom, type IAtom } from 'mobx';

/**
 * A base class whose fields turn observable once a view reads them.
 * A plan tries thousands of exercises: one observable per field would cost more than all its rules.
 */
export function observedWhenRead<Fields extends object>(...names: (keyof Fields & string)[]) {
  class Observed {
    private atom?: IAtom;

    constructor(private readonly values: Fields) {}

    static {
      for (const name of names) {
        Object.defineProperty(Observed.prototype, name, {
          get(this: Observed) {
            if (_isComputingDerivation()) {
              this.atom ??= createAtom('Exercise');
              this.atom.reportObserved();
            }
            return this.values[name];
          },
          set(this: Observed, value: Fields[typeof name]) {
            // A record may come back changed inside.
            if (value === this.values[name] && typeof value !== 'object') return;
            this.values[name] = value;
            this.atom?.reportChanged();
          },
        });
      }
    }
  }
  return Observed as unknown as new (
    values: Fields,
  ) => Fields;
}
