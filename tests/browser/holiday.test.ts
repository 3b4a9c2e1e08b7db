/** Plays from the home screen through the holiday event: a pack, a bonus, the hunts and their gift. */
import { expect, test } from 'vitest';
import { TREASURE_MAP } from '#config/holiday';
import { secondsToEvent } from '#server/testing/eventDates';
import { play } from './harness/play';
import { takeReward } from './steps';

test('maps are earned and bought, and the ring stops on what the server drew', async () => {
  const game = await play({ preset: 'day3' });
  game.site.passTime(secondsToEvent('holiday', game.site.server.now()));
  await game.reload();

  await game.tap('btnNational');
  await game.tap('maps/plus');
  await takeReward(game, 'offer3/buy');
  await game.see('offer3/limit', 'Limit: 2');
  await game.gone('offer1');
  await game.tap('NationalDayGiftView/close');
  await game.tap('tab_3');
  await takeReward(game, 'offer1/buy');
  await game.see('offer1/limit', 'Limit: 0');
  await game.tap('tab_2');
  await takeReward(game, 'topUp2/claim');
  await game.see('topUp2/got');

  await game.tap('tab_0');
  const maps = game.player.goods[TREASURE_MAP];
  await game.tap('lottery/skip');
  await takeReward(game, 'lottery/ten');
  await takeReward(game, 'gift1/box');
  await game.tap('lottery/skip');
  await takeReward(game, 'lottery/once');
  await game.see(`over_cell${game.player.holidayRing.randIdx}/light`);
  await game.see('maps/amount', String(maps - 11));
  expect(game.problems).toEqual([]);
});
