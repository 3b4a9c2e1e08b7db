import { expect, test } from 'vitest';
import { SWEEP_TO_FLOOR } from '#config/abyss';
import { configFile } from '#config/index';
import { ShopBox } from '#game/data/tables';
import { Trial } from '#game/data/tables/trials';
import type { EndpointKey } from '#game/network/endpoints';
import { type Deed, deedsEver } from '../player/deeds';
import { grant } from '../player/goods';
import { secondsToEvent } from '../testing/eventDates';
import { type Fields, TestClient } from '../testing/TestClient';

/** Each deed that one request can do without a fight, how often the request does it, and the request. */
const REQUESTS: [Deed, times: number, EndpointKey, Fields?][] = [
  ['idleClaim', 1, 'hangup_rewards_got'],
  ['quickPatrol', 1, 'hangup_rewards_quick_got', { share: true }],
  ['summon', 10, 'shop_buy', { uuid: ShopBox.LegendRecruit, b10: true }],
  ['wish', 10, 'shop_buy', { uuid: ShopBox.Wish, b10: true }],
  ['shopBuy', 1, 'shop_buy', { uuid: 4 }],
  ['shopBuy', 1, 'arena_shop_buy', { id: configFile.arenaShops[0].id }],
  ['trial', 1, 'fam_sweep', { act: Trial.Gold, id: 1 }],
  ['abyssFloor', SWEEP_TO_FLOOR, 'abyss_sweep'],
  ['hatch', 1, 'pets_sys_hatch'],
  ['guildSign', 1, 'corps_sign'],
  ['forge', 1, 'smithy_forge_equip'],
  ['share', 1, 'stat_share'],
  ['share', 1, 'share_share_one'],
  ['festivalDraw', 10, 'snow_draw', { b10: true }],
  ['drumstick', 1, 'beast_run', { id: 1 }],
  // One claim takes all finished quests: the one for the login, and five for requests above.
  ['dailyTask', 6, 'task_got', { id: 1 }],
  ['levelUp', 1, 'hero_new_levelUp'],
];

test('every deed that quests and events ask for is counted, as often as it is done', () => {
  const client = new TestClient({ preset: 'day8' });
  client.passTime(secondsToEvent('island', client.now));
  client.logIn();
  client.edit((player) => {
    const coins = { diamond: 9000, arenaCoin: 999, gold: 1e9, exp: 1e9 };
    grant(player, { ...coins, legendScroll: 10, jewel: 10, year_3: 10, vipExp: 1000 });
  });
  client.call('beast_show');
  client.call('abyss_mode', { mode: 1 });
  client.passTime(3600);
  for (const [deed, times, endpoint, fields] of REQUESTS) {
    const before = deedsEver(client.player, deed);
    client.call(endpoint, fields);
    expect([endpoint, deed, deedsEver(client.player, deed) - before]).toEqual([endpoint, deed, times]);
  }
});
