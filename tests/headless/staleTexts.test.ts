/**
 * After each tap path, the open page shows what it shows when it is opened anew: it has followed the records. On the home
 * screen, no new listeners, timers or tweens are left. Up to the first page, the whole state was never fetched.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { scheduler } from '#engine/time/scheduler';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { UIView } from '#game/module/UIView';
import type { EndpointKey } from '#game/network/endpoints';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { enterForTaps, followTaps } from './followTaps';
import { Monkey } from './Monkey';
import { payloadsOf } from './payloadsOf';
import { silenceConsole } from './silenceConsole';
import { walkHomeComparing } from './stalePages';
import { TAP_PATHS } from './tapPaths';

/** Auto-forge goes on behind other screens, once the workshop has been open. */
const LISTENS_ON = `${EventConst.SMITHY_AUTO_FORGE} Object`;
/** The home screen is always in motion. */
const AT_HOME = /\/(BattleView|MenuNode)\b/;

/** All that listens, waits or moves. */
const atWork = () => [
  ...EventCenter.listeners,
  ...scheduler.running.filter((job) => !AT_HOME.test(job)),
  ...Array(clock.timerCount).fill('timeout'),
];

test.each(TAP_PATHS)(
  'no page is out of date and nothing is left at work after %s',
  async (_endpoint, taps, account) => {
    silenceConsole();
    const game = await enterForTaps(1, account);
    const { stage } = game;
    const refetches = payloadsOf(EventConst.STATE_RESYNCED);
    await stage.play(2);
    const before = atWork();
    await followTaps(game, taps);
    await game.settle();
    expect(refetches).toEqual([]);
    expect(await walkHomeComparing(game, new Monkey(stage, 1))).toEqual([]);
    await stage.play(4);
    expect(without(atWork(), [...before, LISTENS_ON])).toEqual([]);
  },
);

/** What is asked for on a page that can be opened anew before the answer, and the taps that do so. */
const REOPENED: [EndpointKey, taps: string][] = [
  ['artifact_upgrade', 'strengthen fill'],
  ['hero_new_equip_reset', 'reset'],
  ['backpack_exchange', 'BagView/goods'],
  ['statue_upgrade', 'btnTask statueTab'],
  ['beast_prop_upgrade', 'NewYearBossView/enhance'],
];

test.each(REOPENED)(
  'a page that is opened anew before the answer to %s shows what it has brought',
  async (key, again) => {
    const [, taps, account] = TAP_PATHS.find(([endpoint]) => endpoint === key) ?? [key, ''];
    const game = await enterForTaps(1, account);
    game.line.next(ServerMsg[key], { delay: 3000 });
    await followTaps(game, taps);
    UIView._ins.onBackPressed();
    await followTaps(game, again);
    expect(Http._ins.isAsking(ServerMsg[key])).toBe(true);
    await game.settle();
    expect(await walkHomeComparing(game, new Monkey(game.stage, 1))).toEqual([]);
  },
);

/** The first list without the entries of the second, each of which removes only one that is equal. */
function without(list: string[], taken: string[]) {
  const rest = [...taken];
  return list.filter((one) => {
    const index = rest.indexOf(one);
    if (index >= 0) rest.splice(index, 1);
    return index < 0;
  });
}
