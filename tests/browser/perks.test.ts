/** Plays from the home screen through the perks hub and the new zone's festival. */
import { expect, test } from 'vitest';
import { play } from './harness/play';
import { takeReward } from './steps';

test('the calendars, a level, a race and the luxury pack are claimed', async () => {
  // The payer owns every hero, so that no reveal of a new one comes between.
  const game = await play({ preset: 'payer', setUp: ({ perks }) => Object.assign(perks, { levelGot: {} }) });

  await game.tap('btnPerks');
  await game.see('carnival/progress', 'Progress: 20/8888');
  await game.tap('carnival/claimToday');
  await game.tap('ShopHeroGetView/btnClose');
  await game.see('carnival/progress', 'Progress: 30/8888');
  await game.see('carnival/claimToday', 'Try again tomorrow');

  await game.tap('tab_welfareSign');
  await takeReward(game, 'dailyGift/claimToday');
  await game.see('dailyGift/day3/isClaimed');
  await game.tap('tab_welfareLevel');
  const { level, goods } = game.player;
  await takeReward(game, 'growth/row1/claim');
  expect(game.player.goods.vipExp).toBe(goods.vipExp + 50 * Math.floor(level / 5));
  await game.tap('PerksView/back');

  await game.tap('BtnNewZone');
  await takeReward(game, 'race/row1/claim');
  await game.tap('race/ranking');
  await game.tap('own/chest');
  await game.see('NewZoneRankView/chestTip');
  await game.tap('NewZoneRankView/hideTip');
  await game.tap('NewZoneRankView/close');

  await game.tap('tab_grandGift');
  await game.tap('luxury/unlock');
  await takeReward(game, 'NewZoneBuyView/buy');
  await takeReward(game, 'luxury/day2/claim');
  await game.see('luxury/day2/taken');
  expect(game.problems).toEqual([]);
});
