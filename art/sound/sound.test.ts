import { expect, test } from 'vitest';
import { effects } from './effects';
import { loudness, peak } from './kit/desk';
import { db } from './kit/dsp';
import { tune } from './kit/notation';

test.each(Object.entries(effects))('%s is about as loud as the others and does not clip', (_, sound) => {
  const channels = sound.make();
  expect(loudness(channels)).toBeGreaterThan(-23);
  expect(loudness(channels)).toBeLessThan(-15.5);
  expect(peak(channels)).toBeLessThan(db(-1.5));
});

test('a bar that does not add up is refused', () => {
  expect(tune('c5:2 - e5 | g5:4', 4).map(({ at }) => at)).toEqual([0, 3, 4]);
  expect(() => tune('c5:2 - e5 | g5:3', 4)).toThrow('Bar 2 holds 3 steps');
});
