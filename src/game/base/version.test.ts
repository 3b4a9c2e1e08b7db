import { expect, it } from 'vitest';
import { compareVersion } from './version';

it.each([
  ['2.0.10', '2.0.9', 1],
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
  ['v3.0.6', '9.0.0', Number.NaN],
])('compares version %s with %s', (a, b, result) => {
  expect(compareVersion(a, b)).toBe(result);
});
