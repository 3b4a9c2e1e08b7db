import { expect, it, vi } from 'vitest';

it('searches a list on an older phone as on a new one', async () => {
  const list = [3, 1, 2, 1];
  const search = () => [
    list.findLast((_, index) => index < 3),
    list.findLastIndex((item, index) => item === 1 && index < 3),
    list.findLastIndex((item) => item > 3),
  ];
  const expected = search();
  const { findLast, findLastIndex } = Array.prototype;
  for (const name of ['findLast', 'findLastIndex']) Reflect.deleteProperty(Array.prototype, name);
  vi.resetModules();
  await import('./language');
  const found = search();
  for (const value of [findLast, findLastIndex]) {
    Object.defineProperty(Array.prototype, value.name, { value, configurable: true, writable: true });
  }
  expect(found).toEqual(expected);
});
