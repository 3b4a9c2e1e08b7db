/** Plays from the home screen onto the boss board, through turns to a kill and its chest. */
import { expect, test } from 'vitest';
import { NYGridType } from '#game/data/tables';
import { markAsSeen } from '#server/player/presets';
import { headingFor, withBoard } from '#server/testing/bossBoard';
import { secondsToEvent } from '#server/testing/eventDates';
import { play } from './harness/play';

test('a fire bomb and its fire bring the Airship down, and its chest is taken', async () => {
  const game = await play({ preset: 'day8', setUp: markAsSeen });
  const { server } = game.site;
  game.site.passTime(secondsToEvent('island', server.now()));
  await game.reload();
  const secondBoss = { ...headingFor(NYGridType.FireBomb), beaten: 1, life: 800 };
  server.edit('tester', (player) => withBoard(player, secondBoss, { drumstick: 5, drawing: 0 }));
  await game.tap('btnSnow');
  await game.tap('NewYearMainView/boss');
  await game.see('drumsticks/held', '5/5');
  const before = game.player.goods.diamond;

  await game.tap('NewYearBossView/start');
  await game.tap('NewYearBossView/start');
  await game.fastForward(() => game.see('NewYearBossView/life', '100'));
  await game.see('burning');
  await game.tap('NewYearBossView/start');
  await game.tap('NewYearBossView/start');
  await game.fastForward(() => game.see('NewYearBossEndView/level', 'Lv. 2 Treasure Chest'));
  await game.tap('NewYearBossEndView/claim');
  await game.tap('CommonRewardView/anywhere');
  await game.see('bossLevel', 'Lv.3');
  expect(game.player.goods.diamond).toBe(before + 10);

  await game.tap('NewYearBossView/ranking');
  await game.see('rank1/score');
  expect(game.problems).toEqual([]);
});
