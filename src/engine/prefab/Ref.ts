/** Names a node or component inside a prefab, so that it can be handed to a component before it is built. */
import type { Component } from '../core/Component';

export class Ref<T> {
  /** Refs that a component waits for; `prefab` complains about those that are left. */
  static readonly awaited = new Set<Ref<unknown>>();

  private current?: T;
  private readonly waiting: (() => void)[] = [];

  constructor(readonly kind: string) {}

  get isSet() {
    return this.current !== undefined;
  }

  get value(): T {
    if (this.current === undefined) throw new Error(`The ref to a ${this.kind} is not set yet`);
    return this.current;
  }

  set(value: T) {
    this.current = value;
    Ref.awaited.delete(this);
    for (const callback of this.waiting.splice(0)) callback();
  }

  whenSet(callback: () => void) {
    if (this.isSet) return callback();
    Ref.awaited.add(this);
    this.waiting.push(callback);
  }
}

export const ref = <T>(kind: abstract new (...parameters: never[]) => T) => new Ref<T>(kind.name);

/** A row of refs of one kind. */
export const refs = <T>(kind: abstract new (...parameters: never[]) => T, count: number) =>
  Array.from({ length: count }, () => ref(kind));

export const OWNER = Symbol('owner');

/** The fields of a component as refs. */
export type Parts<T> = { readonly [Field in Exclude<keyof T, keyof Component>]-?: Ref<NonNullable<T[Field]>> } & {
  readonly [OWNER]: { set(component: T): void };
};

/**
 * `const view = partsOf(MailView)`, then `<MailView parts={view} />` and, before or after it,
 * `<Label ref={view.title} />`: the label is the screen's `title`.
 */
export function partsOf<T extends object>(kind: new () => T): Parts<T> {
  const owner = ref(kind);
  const made: Record<PropertyKey, Ref<unknown>> = { [OWNER]: owner };
  const make = (field: string) => {
    const part = new Ref<unknown>(`${kind.name}.${field}`);
    owner.whenSet(() => bind(owner.value, field, part));
    return part;
  };
  return new Proxy({} as Parts<T>, {
    get: (_, field) => (made[field] ??= make(String(field))),
  });
}

/** What a prefab may write for a field: the value, or refs in place of the nodes and components in it. */
export type Bindable<T> = T | Ref<NonNullable<T>> | (T extends readonly (infer E)[] ? readonly Bindable<E>[] : never);

/** Sets the field now, or as soon as all refs in the value are set. */
export function bind(target: object, field: string, value: unknown) {
  const missing = missingIn(value);
  if (missing) missing.whenSet(() => bind(target, field, value));
  else (target as Record<string, unknown>)[field] = resolved(value);
}

/** The first ref in the value that is not set. */
function missingIn(value: unknown): Ref<unknown> | undefined {
  if (value instanceof Ref) return value.isSet ? undefined : value;
  if (!Array.isArray(value)) return undefined;
  for (const one of value) {
    const missing = missingIn(one);
    if (missing) return missing;
  }
  return undefined;
}

function resolved(value: unknown): unknown {
  if (value instanceof Ref) return value.value;
  return Array.isArray(value) ? value.map(resolved) : value;
}
