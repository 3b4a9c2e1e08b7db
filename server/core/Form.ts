/** The fields of a request. Each reader refuses the request when its field is missing or malformed. */
import { isRecord } from '#game/data/shapes';
import { refuse } from './Refusal';

/** The largest id or amount that a client may name. */
const LARGEST = 2 ** 31 - 1;
const MOST_AT_ONCE = 9999;
/** What clients send for false or for a missing value: the text that JavaScript makes of it. */
const FALSE_TEXTS = ['', 'false', '0', 'undefined', 'null'];

export class Form<Name extends string = string> {
  private readonly fields = new Map<string, string>();

  /**
   * Clients send most values unescaped, so this is more tolerant than a standard parser: "+" and a stray "%" stay.
   * `rawField` names a field that may hold "&" and "=": it runs up to the closing time stamp.
   */
  constructor(text: string, rawField?: string) {
    const raw = rawField && new RegExp(`^(|.*?&)${rawField}=(.*?)(&time=\\d+)?$`, 's').exec(text);
    for (const pair of (raw ? raw[1] + (raw[3] ?? '') : text).split('&')) {
      const equals = pair.indexOf('=');
      if (equals > 0) this.fields.set(pair.slice(0, equals), unescapeValue(pair.slice(equals + 1)));
    }
    if (raw) this.fields.set(rawField, raw[2]);
  }

  optional(name: Name): string | undefined {
    return this.fields.get(name);
  }

  /** `longest` counts characters. */
  text(name: Name, longest = Number.POSITIVE_INFINITY): string {
    const text = this.optional(name) ?? malformed(name);
    return text.length <= longest || (text.length <= 2 * longest && [...text].length <= longest)
      ? text
      : malformed(name);
  }

  /** A whole number, by default not below 0. */
  int(name: Name, min = 0, max = LARGEST): number {
    const text = this.text(name);
    const value = Number(text);
    return /^-?\d+$/.test(text) && value >= min && value <= max ? value : malformed(name);
  }

  /** A number of things, 1 or more. */
  count(name: Name, most = MOST_AT_ONCE): number {
    return this.int(name, 1, most);
  }

  oneOf<const Choice extends string | number>(name: Name, choices: readonly Choice[]): Choice {
    const text = this.text(name);
    return choices.find((choice) => String(choice) === text) ?? malformed(name);
  }

  /** The entry of `rows` whose `column` has the field's value. */
  row<Row>(name: Name, rows: readonly Row[], column: keyof Row): Row {
    const text = this.text(name);
    return rows.find((row) => String(row[column]) === text) ?? malformed(name);
  }

  /** True for "true" and "1"; a missing field is false. */
  flag(name: Name): boolean {
    const text = this.optional(name) ?? '';
    return ['true', '1'].includes(text) || (FALSE_TEXTS.includes(text) ? false : malformed(name));
  }

  /** A list of whole numbers not below 0, such as "[101,102,0]". */
  ints(name: Name): number[] {
    const list = this.json(name);
    return Array.isArray(list) && list.length <= MOST_AT_ONCE && list.every(isWhole) ? list : malformed(name);
  }

  /** Like `ints`, but no number may occur twice. */
  distinctInts(name: Name): number[] {
    const list = this.ints(name);
    return new Set(list).size === list.length ? list : malformed(name);
  }

  /** Whole numbers with whole numbers as keys, such as {"1":5,"2":0}. */
  intMap(name: Name): Record<number, number> {
    const map = this.json(name);
    const entries = isRecord(map) ? Object.entries(map) : malformed(name);
    if (entries.length > MOST_AT_ONCE) malformed(name);
    return Object.fromEntries(
      entries.map(([key, value]) => (/^\d{1,9}$/.test(key) && isWhole(value) ? [key, value] : malformed(name))),
    );
  }

  /** `count` lists of `length` whole numbers, under the keys from 1 on, such as {"1":[101,0],"2":[0,0]}. */
  intLists(name: Name, count: number, length: number): number[][] {
    const map = this.json(name);
    return Array.from({ length: count }, (_, index) => {
      const list = isRecord(map) && map[index + 1];
      return Array.isArray(list) && list.length === length && list.every(isWhole) ? list : malformed(name);
    });
  }

  json(name: Name): unknown {
    try {
      return JSON.parse(this.text(name));
    } catch {
      return malformed(name);
    }
  }
}

const isWhole = (value: unknown): value is number =>
  typeof value === 'number' && Number.isInteger(value) && value >= 0 && value <= LARGEST;

function malformed(name: string): never {
  return refuse(`The request's field "${name}" is missing or malformed.`);
}

function unescapeValue(value: string): string {
  return decoded(value) ?? value.replace(ESCAPED, (character) => decoded(character) ?? character);
}

/** Matches a single escaped character: a pattern for a whole run of them overflows the stack on long texts. */
const ESCAPED = /%[0-7][\da-f]|%[cd][\da-f]%[\da-f]{2}|%e[\da-f](?:%[\da-f]{2}){2}|%f[0-4](?:%[\da-f]{2}){3}/gi;

function decoded(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
