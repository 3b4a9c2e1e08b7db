/** What happens when count-downs end, on the home screen and on any page that is open meanwhile. */
import { expect, test } from 'vitest';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { DAY_MS } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { expectStoreInStep } from '../checks/inStep';
import { enterMainScene } from './enterMainScene';
import { silenceConsole } from './silenceConsole';
import { startTour, stopsByFile } from './TourGame';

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

test.each(stopsByFile)('once all events are over, no page asks for them again and again: %s', async (_, stops) => {
  silenceConsole();
  const { game, tour } = await startTour();
  // One stop for each screen: the others are named "<screen>-<state>".
  const screens = Object.entries(stops).filter(([name]) => !name.includes('-'));
  for (const [screen, steps] of screens) {
    if ((await tour.arrive(steps)) === 'fight') continue;
    game.stage.time.jump(8 * DAY_MS);
    await game.stage.play(4);
    const { length } = game.line.sent;
    await game.stage.play(4);
    const asked = game.line.sent.slice(length).map(({ path }) => path);
    expect.soft(asked, screen).toEqual([]);
    takeErrors();
  }
});
