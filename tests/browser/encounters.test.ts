/** The caged pet and the bat on the home screen, by taps. */
import { expect, test } from 'vitest';
import { addDeed } from '#server/player/deeds';
import { countOf } from '#server/player/goods';
import { play } from './harness/play';

test('the sixth quest brings both visitors: the caged pet is freed, and the bat is beaten', async () => {
  const game = await play({ preset: 'day3' });
  const owned = (goods: string) => countOf(game.player, goods);
  const won = (page: string) => game.fastForward(() => game.see(`${page}/rewardCell`));
  await game.tap('btnTask');
  await game.see('TaskView/claim');
  game.site.server.edit('tester', (player) => addDeed(player, 'dailyTask', 5));
  await game.tap('TaskView/claim');
  await game.see('TaskView/score', '10');
  await game.tap('TaskView/back');
  const [eggs, gold] = [owned('petEgg'), owned('gold')];

  await game.tap('petBarrierNode');
  await game.see('cage');
  await game.tap('FightView/start');
  await won('winNodePet');
  await game.tap('winNodePet/anywhere');
  await game.see('BattleView');
  await game.gone('petBarrierNode');
  expect(owned('petEgg')).toBe(eggs + 1);

  await game.tap('batNode');
  await game.drag('swipes', { x: 150, y: 80 });
  await won('win');
  await game.tap('win/anywhere');
  await game.see('BattleView');
  await game.gone('batNode');
  expect(owned('gold')).toBeGreaterThan(gold);
  expect(game.problems).toEqual([]);
});
