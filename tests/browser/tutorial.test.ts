/** The first minutes, led by the hand alone. */
import { expect, test } from 'vitest';
import { launchGame } from './harness';
import { sharedChrome } from './harness/chrome';
import { followHand } from './steps';

const STEPS_WITH_HAND = 27;

// Side by side, since both spend most of their time waiting.
test.concurrent.for(['tall', 'desktop'] as const)(
  'a new account is led through the tutorial in a %s window',
  async (window, { onTestFinished }) => {
    const game = await launchGame({ browser: await sharedChrome(), preset: 'new', window });
    onTestFinished(() => game.close());
    expect(await followHand(game)).toBe(STEPS_WITH_HAND);
    await game.see('FightView/start');
    await game.calm();
    expect(game.problems).toEqual([]);
  },
);
