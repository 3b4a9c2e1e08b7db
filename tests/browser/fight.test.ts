/** Campaign fights in the built game, by taps. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { endpoints } from '#game/network/endpoints';
import { standAt } from '#server/features/fight/stageFight';
import { grant } from '#server/player/goods';
import type { Game } from './harness';
import { play } from './harness/play';

const timeScale = (game: Game) => game.page.evaluate(() => window.game.director.timeScale);

test('the first three stages are won in a row, also when an answer is lost', async () => {
  const game = await play({
    setUp(player) {
      player.level = 30;
      grant(player, { hero_105: 1, hero_302: 1 });
    },
  });
  await game.tap('BattleView/challenge');
  await game.see('FightView/stageTitle', 'Stage1-1');
  await game.drag('hero105', 'place4');
  await game.shot('main/FightView');
  await game.tap('hero302');
  await game.tap('campAddMine');
  await game.shot('main/CampAddView');
  await game.tap('CampAddView/anywhere');

  await game.tap('FightView/start', 2);
  await game.see('win');
  expect(game.player.troop.slice(3)).toEqual([302, 105]);
  await game.tap('win/next');
  game.site.line.next(endpoints.barrier_end, 'cutAnswer');
  await game.see('speed');
  await game.see('win');
  await game.shot('main/FightView-win', 1200);
  await game.tap('win/statistics');
  await game.shot('battleResult/BattleResult1');
  await game.tap('BattleResult1/close');
  await game.tap('win/next');
  await game.see('speed');
  await game.see('win');
  await game.tap('win/anywhere');

  await game.see('BattleView');
  expect(game.player.barrier.largeLevel).toBe(4);
  expect(await game.page.evaluate(() => window.game.Data.PlayerData.gold)).toBe(game.player.goods.gold);
  expect(game.problems).toEqual([]);
});

test('a stage is lost, started again, left half-way and reloaded; the advice leads to the heroes', async () => {
  const game = await play({ setUp: (player) => standAt(player, configFile.barrierConfig[13]) });
  const openFight = async () => {
    await game.tap('BattleView/challenge');
    await game.tap('BarrierView/challenge');
    await game.tap('FightView/start');
  };
  await openFight();
  await game.tap('speed');
  await game.shot('main/FightView-fight', 1200);
  await game.tap('lose/restart');
  await game.tap('FightView/start');
  await game.see('speed', 'x2');
  await game.tap('exit');
  await game.see('BattleView');
  expect(await timeScale(game)).toBe(1);
  await openFight();
  await game.see('speed');
  await game.reload();
  expect([await timeScale(game), game.site.line.count(endpoints.barrier_end)]).toEqual([1, 1]);

  await openFight();
  await game.see('lose');
  await game.shot('main/FightView-lose', 1200);
  await game.tap('upgradeHeroes');
  await game.see('HeroView');
  expect(await game.find('BattleView')).toBeNull();
  expect(game.problems).toEqual([]);
});
