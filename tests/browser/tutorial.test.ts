/** The first minutes, led by the hand alone. */
import { expect, test } from 'vitest';
import { play } from './harness/play';
import { followHand } from './steps';

const STEPS_WITH_HAND = 27;

test.each(['tall', 'desktop'] as const)(
  'a new account is led through the tutorial in a %s window',
  async (window) => {
    const game = await play({ preset: 'new', window });
    expect(await followHand(game)).toBe(STEPS_WITH_HAND);
    await game.see('FightView/start');
    await game.calm();
    expect(game.problems).toEqual([]);
  },
  300_000,
);
