/** Lets a component declare plain fields and still react when one of them is set to a new value. */

const SLOTS = Symbol('watched fields');

interface Watched {
  [SLOTS]: Record<PropertyKey, { value: unknown; onChange: () => void }>;
}

/** One pair of accessors per field name, not per instance: thousands of components are watched. */
const accessors = new Map<PropertyKey, PropertyDescriptor>();

export function watch<T extends object>(target: T, fields: readonly (keyof T)[], onChange: () => void) {
  if (!(SLOTS in target)) Object.defineProperty(target, SLOTS, { value: {} });
  for (const field of fields) {
    (target as Watched)[SLOTS][field] = { value: target[field], onChange };
    Object.defineProperty(target, field, accessorsOf(field));
  }
}

function accessorsOf(field: PropertyKey) {
  const descriptor = accessors.get(field) ?? {
    enumerable: true,
    get(this: Watched) {
      return this[SLOTS][field].value;
    },
    set(this: Watched, next: unknown) {
      const slot = this[SLOTS][field];
      if (next === slot.value) return;
      slot.value = next;
      slot.onChange();
    },
  };
  accessors.set(field, descriptor);
  return descriptor;
}
