/** A player at one moment, as text. Writing it costs more than most handlers do, so each part is written only once. */
import type { Player } from './Player';

/** The part that stands for a whole player or ledger, for code that lists all its keys. */
export const ALL_KEYS = '*';
/**
 * Fields of which each entry is a part of its own: nearly every request changes some entries, and most code reads only
 * a few.
 */
export const LEDGERS = ['goods', 'deeds'] as const;

/**
 * The texts of one player's parts. A WeakMap would be slower, because the garbage collector keeps its contents longer.
 */
let held = new Map<unknown, string>();

/** Makes a snapshot whose texts are reused for that player's parts until `dropSnapshot`. */
export function takeSnapshot(player: Player): Snapshot {
  const snapshot = new Snapshot(player);
  held = new Map();
  for (const [key, text] of snapshot.parts) held.set(Reflect.get(player, key), text);
  return snapshot;
}

/** Call it before anything may change the player that `takeSnapshot` was given. */
export function dropSnapshot() {
  held = new Map();
}

/** Like `dropSnapshot`, for one part. */
export function dropSnapshotPart(player: Player, part: string) {
  held.delete(Reflect.get(player, part.split('/')[0]));
}

const textOf = (value: unknown): string => held.get(value) ?? JSON.stringify(value);

/** One part of the player as JSON, such as "troop", "goods/gold" or "goods/*". */
export function textOfPart(player: Player, part: string): string {
  let there: unknown = player;
  for (const key of part.split('/')) if (key !== ALL_KEYS) there = Reflect.get(Object(there), key);
  return textOf(there);
}

export class Snapshot {
  /** A copy, for reading only. */
  readonly player: Player;
  readonly parts = new Map<string, string>();

  constructor(player: Player) {
    for (const key of Object.keys(player)) {
      const text = textOf(Reflect.get(player, key));
      if (text !== undefined) this.parts.set(key, text);
    }
    this.player = madeWhenRead(this.parts);
  }

  get text(): string {
    return `{${Array.from(this.parts, ([key, text]) => `${JSON.stringify(key)}:${text}`).join()}}`;
  }

  /** The parts that are different in the other snapshot. */
  changedIn(other: Snapshot): ReadonlySet<string> {
    const changed = new Set<string>();
    for (const [part, text] of this.parts) if (other.parts.get(part) !== text) changed.add(part);
    for (const part of other.parts.keys()) if (!this.parts.has(part)) changed.add(part);
    for (const ledger of LEDGERS.filter((name) => changed.has(name))) {
      const [old, now] = [this.player[ledger], other.player[ledger]];
      for (const key of Object.keys({ ...old, ...now })) if (old[key] !== now[key]) changed.add(`${ledger}/${key}`);
      changed.add(`${ledger}/${ALL_KEYS}`);
    }
    return changed.size > 0 ? changed.add(ALL_KEYS) : changed;
  }
}

/** A player whose parts are parsed only when they are first read, since most code reads only a few of them. */
function madeWhenRead(parts: ReadonlyMap<string, string>): Player {
  const make = (made: object, key: PropertyKey) => {
    const text = Object.hasOwn(made, key) ? undefined : parts.get(String(key));
    if (text === undefined) return;
    const part: unknown = JSON.parse(text);
    held.set(part, text);
    Reflect.set(made, key, part);
  };
  return new Proxy({} as Player, {
    get(made, key) {
      make(made, key);
      return Reflect.get(made, key);
    },
    has: (_, key) => parts.has(String(key)),
    getOwnPropertyDescriptor(made, key) {
      make(made, key);
      return Reflect.getOwnPropertyDescriptor(made, key);
    },
    ownKeys: () => [...parts.keys()],
  });
}
