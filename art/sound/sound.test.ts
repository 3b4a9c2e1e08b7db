import { expect, test } from 'vitest';
import { effects } from './effects';
import { loudness, peak } from './kit/desk';
import { db, Filter, type Samples } from './kit/dsp';
import { tune } from './kit/notation';

/** What a phone's small speaker leaves of a sound. */
function onPhone(channels: Samples[]) {
  const cuts = [new Filter(450), new Filter(450)];
  return channels.map((channel) => channel.map((x) => cuts.reduce((rest, cut) => cut.highpass(rest), x)));
}

test.each(Object.entries(effects))(
  '%s is about as loud as the others, also on a phone, and does not clip',
  (_, sound) => {
    const channels = sound.make();
    expect(loudness(onPhone(channels))).toBeGreaterThan(-27);
    expect(loudness(onPhone(channels))).toBeLessThan(-19.5);
    expect(loudness(channels)).toBeGreaterThan(-23);
    expect(loudness(channels)).toBeLessThan(-15.5);
    expect(peak(channels)).toBeLessThan(db(-1.5));
  },
);

test('a tune with a wrong number of steps in a bar is refused', () => {
  expect(tune('c5:2 - e5 | g5:4', 4).map(({ at }) => at)).toEqual([0, 3, 4]);
  expect(() => tune('c5:2 - e5 | g5:3', 4)).toThrow('Bar 2 holds 3 steps');
});
