/** Keeps what is made of a player until a part that was read for it changes. A proxy of the player notes the reads. */
import type { Player } from './Player';
import { ALL_KEYS, LEDGERS, textOfPart } from './Snapshot';

/** `note` gets "troop" or "goods/gold", as often as it is read. */
export function trackReads(player: Player, note: (part: string) => void): Player {
  const ledgers = LEDGERS.map((name) => [name, view(player[name], (key) => note(`${name}/${key}`))]);
  return view(player, note, Object.fromEntries(ledgers));
}

function view<T extends object>(whole: T, note: (key: string) => void, views: Record<PropertyKey, object> = {}): T {
  return new Proxy(whole, {
    get(target, key) {
      if (Object.hasOwn(views, key)) return views[key];
      note(String(key));
      return Reflect.get(target, key);
    },
    has(target, key) {
      note(String(key));
      return Reflect.has(target, key);
    },
    getOwnPropertyDescriptor(target, key) {
      note(String(key));
      return Reflect.getOwnPropertyDescriptor(target, key);
    },
    ownKeys(target) {
      note(ALL_KEYS);
      return Reflect.ownKeys(target);
    },
  });
}

/** The number of players whose results are kept: those who played last. */
const MOST_PLAYERS = 500;

/** Keeps what `work` makes of each player until a part that it has read changes. Results must not be changed. */
export function memoized<Result>(work: (player: Player) => Result): (player: Player) => Result {
  const kept = new Map<number, { read: Map<string, string>; result: Result }[]>();
  return (player) => {
    const results = kept.get(player.uid) ?? [];
    const same = results.find(({ read }) => [...read].every(([part, text]) => textOfPart(player, part) === text));
    if (same) return same.result;
    const parts = new Set<string>();
    const result = work(trackReads(player, (part) => parts.add(part)));
    const read = new Map([...parts].map((part) => [part, textOfPart(player, part)]));
    // Two results, because a request compares the player with his state before it.
    kept.delete(player.uid);
    kept.set(player.uid, [{ read, result }, ...results].slice(0, 2));
    const [oldest] = kept.keys();
    if (kept.size > MOST_PLAYERS) kept.delete(oldest);
    return result;
  };
}
