/** Lets buttons take methods as they stand. Bound on first use: of the exercises that a plan tries, few are ever shown. */
export function bindWhenRead<Type extends object>(type: { prototype: Type }, ...names: (keyof Type & string)[]) {
  for (const name of names) {
    const method = type.prototype[name] as () => void;
    Object.defineProperty(type.prototype, name, {
      get(this: Type) {
        const bound = () => method.call(this);
        Object.defineProperty(this, name, { value: bound });
        return bound;
      },
    });
  }
}
