/** Finds records that have changed without the client being told. */
import { isDeepStrictEqual } from 'node:util';
import type { Records } from '../player/records';

type Shown = Record<string, unknown>;

const isSame = (a: unknown, b: unknown) => a === b || isDeepStrictEqual(plain(a), plain(b));
const plain = (record: unknown) => record && JSON.parse(JSON.stringify(record));

/** The records that a request has changed, and whose new state its answer does not contain. */
export function staleRecords(before: Records, answer: object, after: Records): string[] {
  const [old, brought, now]: Shown[] = [{ ...before }, { ...answer }, { ...after }];
  return Object.keys(now).filter((key) => !isSame(old[key], now[key]) && !isSame(brought[key], now[key]));
}
