import { expect, it } from 'vitest';
import { deepClone, deepCopy } from './copying';

it('copies deeply; only deepClone keeps null', () => {
  const record = { none: null, list: [1, { count: 2 }] };
  expect(deepCopy(record)).toEqual({ ...record, none: {} });
  expect(deepClone(record)).toEqual(record);
  for (const copy of [deepCopy(record), deepClone(record)]) expect(copy.list[1]).not.toBe(record.list[1]);
});
