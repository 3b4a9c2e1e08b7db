/** Campaign fights in the built game, by taps. */
import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import { grant } from '#server/player/goods';
import { expectStoreInStep } from '../checks/inStep';
import { atSection } from '../headless/campaign';
import { play } from './harness/play';
import { fightResult, startFight, storeOf, timeScale } from './steps';

test('the first three stages are won, also when an answer is lost', async () => {
  const game = await play({
    setUp(player) {
      player.level = 30;
      grant(player, { hero_105: 1, hero_302: 1 });
    },
    // Older browsers lack this function.
    beforeLoad: (page) => page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'toSorted')),
  });
  await game.tap('BattleView/challenge');
  await game.see('FightView/stageTitle', 'Stage1-1');
  await game.tap('hero105');
  await game.shot('main/FightView');
  await game.tap('hero302');
  await game.tap('campAddMine');
  await game.shot('main/CampAddView');
  await game.tap('CampAddView/anywhere');

  await game.tap('FightView/start', 2);
  expect(await fightResult(game)).toBe('win');
  expect(game.player.troop.filter(Boolean).slice(-2)).toEqual([105, 302]);
  await game.tap('win/anywhere');
  await startFight(game);
  game.site.line.next(endpoints.barrier_end, 'cutAnswer');
  expect(await fightResult(game)).toBe('win');
  await game.shot('main/FightView-win', 1200);
  await game.tap('win/statistics');
  await game.shot('battleResult/BattleResult1');
  await game.tap('BattleResult1/close');
  await game.tap('win/anywhere');
  await startFight(game);
  expect(await fightResult(game)).toBe('win');
  await game.tap('win/anywhere');

  await game.see('BattleView');
  expect(game.player.barrier.largeLevel).toBe(4);
  expectStoreInStep(await storeOf(game), game);
  expect(game.problems).toEqual([]);
});

test('a win that a reload has kept from the server is paid after the login, once', async () => {
  const game = await play({ setUp: (player) => Object.assign(player, { level: 30 }) });
  await startFight(game);
  game.site.line.down = true;
  await game.gone('speed');
  await game.page.goto('about:blank');
  expect(game.player.barrier.id).toBe(1);
  game.site.line.mend();
  await game.page.goBack();
  await game.until(() => game.page.evaluate(() => window.game?.Data.barrierData.id === 2));
  const { gold } = game.player.goods;
  await game.reload();
  await game.see('BattleView');
  expect([game.player.goods.gold, game.player.barrier.id]).toEqual([gold, 2]);
});

test('a stage is lost, started again, left half-way and reloaded; the advice leads to the heroes', async () => {
  const game = await play({ setUp: atSection(2, 3) });
  await startFight(game);
  await game.tap('speed');
  await game.shot('main/FightView-fight', 1200);
  expect(await fightResult(game)).toBe('lose');
  await game.tap('lose/restart');
  await game.tap('FightView/start');
  await game.see('speed', 'x2');
  await game.tap('exit');
  await game.see('BattleView');
  expect(await timeScale(game)).toBe(1);
  await startFight(game);
  await game.reload();
  expect([await timeScale(game), game.site.line.count(endpoints.barrier_end)]).toEqual([1, 1]);

  await startFight(game);
  expect(await fightResult(game)).toBe('lose');
  await game.shot('main/FightView-lose', 1200);
  await game.tap('upgradeHeroes');
  await game.see('HeroView');
  expect(await game.find('BattleView')).toBeNull();
  expect(game.problems).toEqual([]);
});
