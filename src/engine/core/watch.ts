/** Lets a component declare plain fields and still react when one of them is set to a new value. */

export function watch<T extends object>(target: T, fields: readonly (keyof T)[], onChange: () => void) {
  for (const field of fields) {
    let value = target[field];
    Object.defineProperty(target, field, {
      enumerable: true,
      get: () => value,
      set(next) {
        if (next === value) return;
        value = next;
        onChange();
      },
    });
  }
}
