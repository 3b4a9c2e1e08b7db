/** Changes one value of an answer at random: it is left out, null, or of another type. */
import { isRecord } from '#game/data/shapes';

export interface Spoiled {
  data: unknown;
  /** Where the value stands, such as "heroes.0.card"; empty for the whole answer. */
  path: string;
  value: unknown;
}

/** What a value is replaced by. A number is not among them, as it would be a readable text. */
const VALUES = [undefined, null, 'x', [null], { x: null }];
/** The chance to spoil the value at each level on the way down. At 0, long lists would take nearly all hits. */
const STOP_CHANCE = 0.15;

/** Null counts as a list, because servers may write an empty list as null. */
const kindOf = (value: unknown) => (value === null || Array.isArray(value) ? 'list' : typeof value);

export function spoil(data: unknown, random: () => number): Spoiled {
  const pick = <T>(options: T[]) => options[Math.floor(random() * options.length)];
  const root = { data: structuredClone(data) };
  let holder: object = root;
  const keys = ['data'];
  let old = root.data;
  while ((isRecord(old) || Array.isArray(old)) && Object.keys(old).length > 0 && random() > STOP_CHANCE) {
    holder = old;
    keys.push(pick(Object.keys(holder)));
    old = Reflect.get(holder, keys[keys.length - 1]);
  }
  const value = pick(VALUES.filter((other) => kindOf(other) !== kindOf(old)));
  Reflect.set(holder, keys[keys.length - 1], value);
  return { data: root.data, path: keys.slice(1).join('.'), value };
}
