/** What happens when count-downs end. */
import { test } from 'vitest';
import { Data } from '#game/data/Data';
import { DAY_MS } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { expectStoreInStep } from '../checks/inStep';
import { enterMainScene } from './enterMainScene';

test('whichever count-down has ended, the home screen knows what a login would bring', async () => {
  // At midnight everything is fetched, so this ends in the middle of a day.
  const endVip = ({ vip, createdAt }: Player) => Object.assign(vip, { until: createdAt + 3.6 * DAY_MS });
  const game = await enterMainScene({ preset: 'payer', stage: { fps: 5 }, setUp: endVip });
  // Never in the last hours of a day, when the arena's season may have ended: only its own page asks for that.
  for (let days = 0; days < 14; days += 1 / 4) {
    game.stage.time.jump(DAY_MS / 4);
    await game.stage.play(5);
    await game.settle();
    expectStoreInStep(Data, game);
  }
});
