/** Plays from the hub through a stage that the second troop wins to its box and the leaderboard. */
import { expect, test } from 'vitest';
import { ELITE_TICKETS } from '#config/elite';
import { FIGURE_IDS } from '#config/figureIds';
import { play } from './harness/play';

test('the second troop wins a stage, its stars fly into the box, and the box pays', async () => {
  const game = await play({
    preset: 'day3',
    setUp(player) {
      // The first troop, a cook alone, loses. The second has five heroes with the most stars possible.
      const second = player.troop.filter((id) => id !== FIGURE_IDS.ladle);
      for (const hero of player.heroes) hero.star = second.includes(hero.uuid) ? 15 : 1;
      const troops = [[FIGURE_IDS.ladle, 0, 0, 0, 0], [...second, 0].slice(0, 5)];
      Object.assign(player.elite, { met: {}, openedBoxes: [], troops });
    },
  });
  await game.tap('btn_active');
  await game.tap('ActivityView/elite');
  await game.tap('stage1/challenge');
  await game.tap('EliteBarrierView/challenge');
  await game.tap('EliteFightView/start');
  await game.tap('EliteTroopLessView/confirm');
  await game.fastForward(() => game.see(`head${game.player.elite.troops[1][0]}`));
  await game.fastForward(() => game.see('win/anywhere'));
  await game.tap('EliteFightView/statistics');
  await game.tap('BattleResult2/close');
  await game.tap('win/anywhere');
  await game.see('EliteView/tickets', `Challenge: ${ELITE_TICKETS.perDay - 1}`);
  await game.see('box/ready');

  await game.tap('EliteView/box');
  await game.tap('CommonRewardView/anywhere');
  await game.see('EliteView/progress', '0/3');
  await game.tap('addTickets');
  await game.tap('EliteCntGetView/claim');
  await game.see('EliteView/tickets', `Challenge: ${ELITE_TICKETS.perDay - 1 + ELITE_TICKETS.perVideo}`);
  await game.tap('EliteView/ranking');
  await game.tap('leaders/rank1');
  await game.see('ArenaPlayerInfoView');
  await game.tap('ArenaPlayerInfoView/report');
  await game.tap('reason2');
  await game.tap('GratitudeView/report');
  await game.gone('GratitudeView');
  expect(game.player).toMatchObject({ elite: { openedBoxes: [1] }, reportedToday: { length: 1 } });
  expect(game.problems).toEqual([]);
});
