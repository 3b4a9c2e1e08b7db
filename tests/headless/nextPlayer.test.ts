/**
 * Two players take turns in a game that is never reloaded. The first finds every tab as it was, whatever a monkey has
 * done with the other's account meanwhile.
 */
import { expect, test } from 'vitest';
import { director } from '#engine';
import { Data } from '#game/data/Data';
import { Http } from '#game/network/Http';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { markAsSeen } from '#server/player/presets';
import { expectStoreInStep } from '../checks/inStep';
import { enterMainScene } from './enterMainScene';
import { Monkey } from './Monkey';
import { silenceConsole } from './silenceConsole';
import { namesOn, TAP_PATHS } from './tapPaths';
import { textsUnder } from './texts';
import { walkHome } from './walkHome';

const TABS = ['btn_shop', 'btn_pet', 'btn_card', 'btn_active', 'btn_pk', 'btn_soon', 'btn_battle'];
const PATHS_TAKEN = 8;
/** The step from one tap path to the next in the list, as neighbours there lead into the same feature. */
const STRIDE = 37;
const STEPS_ON_A_PATH = 8;
/** The age of a line in the chat, which changes by itself. */
const AGE = /\/time$/;

test.each([2, 3])('every tab is as before after monkey %i has played another account', async (seed) => {
  silenceConsole(['debug', 'warn']);
  const platform = new FakePlatform();
  usePlatform(platform);
  const game = await enterMainScene({ preset: 'day3', setUp: markAsSeen, stage: { seed, fps: 10 } });
  const { stage, server } = game;
  server.seed('other', 'day30');
  const monkey = new Monkey(stage, seed);

  async function logInAs(uname: string) {
    platform.options = { uname };
    Http._ins.reLogin();
    await walkHome(game, monkey);
    expectStoreInStep(Data, { player: server.player(uname), records: server.records(uname) });
  }

  async function lookAround() {
    const seen: Record<string, object> = {};
    for (const tab of TABS) {
      stage.tap(tab);
      await game.settle();
      await stage.play(2);
      seen[tab] = Object.fromEntries(Object.entries(textsUnder(director.scene)).filter(([path]) => !AGE.test(path)));
    }
    return seen;
  }

  await logInAs('tester');
  // The first look puts out some red dots.
  await lookAround();
  const before = await lookAround();
  await logInAs('other');
  for (let turn = 0; turn < PATHS_TAKEN; turn++) {
    const [, path] = TAP_PATHS[((seed * PATHS_TAKEN + turn) * STRIDE) % TAP_PATHS.length];
    await monkey.follow(namesOn(path, server.player('other')));
    for (let step = 0; step < STEPS_ON_A_PATH; step++) await monkey.step();
    await walkHome(game, monkey);
  }
  await logInAs('tester');
  expect(await lookAround()).toEqual(before);
});
