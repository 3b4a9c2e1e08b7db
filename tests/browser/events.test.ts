/** Plays from the home screen through the seven days, a week of the recurring events, and the top-up event. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { CyclePageType as Page } from '#game/data/tables';
import type { Player } from '#server/player/Player';
import { secondsToCyclePage, secondsToEvent } from '#server/testing/eventDates';
import { play } from './harness/play';
import { takeReward } from './steps';

test('each event is opened on its date, played and claimed', async () => {
  const setUp = ({ goods, rounds }: Player) => {
    goods.diamond = 2000;
    for (const { tasks } of Object.values(rounds.seven?.taken ?? {})) delete tasks[12];
  };
  const game = await play({ preset: 'day3', setUp });
  const comeBack = async (date: (now: number) => number) => {
    game.site.passTime(date(game.site.server.now()));
    await game.reload();
  };

  await game.tap('sevenDaysNode');
  const points = Number(await game.text('points/total'));
  await takeReward(game, 'task12/action');
  await game.see('points/total', String(points + 10));

  // The last week of the month has both: packs for crystals or summons, and the top-up event that counts them.
  await comeBack((now) => secondsToEvent('topUp', now, 1));
  const isCrystalWeek = secondsToCyclePage(Page.CrystalShop, game.site.server.now()) < 24 * 3600;
  await game.tap('cycleNode');
  await game.tap(`page${isCrystalWeek ? Page.CrystalShop : Page.RecruitShop}`);
  await takeReward(game, 'offer1/buy');
  await game.see('offer1/limit', 'Free Times: 0');
  await takeReward(game, 'offer2/buy');
  await game.see('offer2/limit', 'Limit: 2');
  await game.tap('CycleActivityView/back');

  await game.tap('btnAccrued');
  await game.see('goal1/progress', '60/60');
  const scrolls = game.player.goods.epicScroll ?? 0;
  await takeReward(game, 'goal1/claim');
  await game.see('goal1/isClaimed');
  expect(game.player.goods.epicScroll).toBe(scrolls + configFile.paymentRewards[0].rewardNum[0]);
  expect(game.problems).toEqual([]);
});
