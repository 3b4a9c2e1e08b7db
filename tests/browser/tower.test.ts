/** Plays from the hub's tab, at which a hand points, up the tower. */
import { expect, test } from 'vitest';
import { ACTIVITY_UUID, Const } from '#game/data/Const';
import { play } from './harness/play';

test('the tower is announced, easy floors are jumped, and two are climbed in a row', async () => {
  const game = await play({
    preset: 'day1',
    setUp(player) {
      player.tower.cleared[0] = 0;
      delete player.clientData[Const.UNLOCK_ACTIVITY + ACTIVITY_UUID.TOWER];
    },
  });
  await game.see('activityFinger');
  await game.tap('btn_active');
  await game.tap('ActivityView/tower');
  await game.tap('floor1/challenge');
  await game.tap('TowerJumpView/confirm');
  await game.tap('CommonRewardView/anywhere');
  await game.gone('CommonRewardView/anywhere');
  const floor = game.player.tower.cleared[0] + 1;

  await game.tap(`floor${floor}/challenge`);
  await game.see('FightView/plaque');
  // Five levels more make both fights sure wins. They come only now, or the tower would offer to jump these floors,
  // too.
  game.site.server.edit('tester', (player) => {
    player.level += 5;
  });
  await game.page.evaluate(() => window.game.Http._ins.refetchState());
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('FightView/next'));
  await game.tap('FightView/next');
  await game.gone('FightView/next');
  await game.fastForward(() => game.see('FightView/next'));
  await game.tap('win/anywhere');

  await game.see(`floor${floor + 2}/challenge`);
  await game.tap('TowerView/ranking');
  await game.see('own/floor', `Floor ${floor + 2}`);
  expect(game.problems).toEqual([]);
});
