/** A pet hatches and joins a fight, by taps. */
import { expect, test } from 'vitest';
import { atSection } from '#tests/headless/campaign';
import { play } from './harness/play';

test('an egg is hatched, two pets are merged by a drag, and the new one fights', async () => {
  const game = await play({
    preset: 'day1',
    setUp(player) {
      atSection(3, 1)(player);
      player.pet = 0;
      player.kennel.board.fill(0).splice(0, 2, 1, 7);
    },
  });
  await game.tap('btn_pet');
  await game.tap('PetView/hatch');
  await game.see('PetView/eggs', '4/5');
  await game.see('petNode_2');
  await game.drag('petNode_0', 'petNode_1');
  await game.see('petNode_1', 'C');
  await game.calm();
  const merged = game.player.kennel.board[1];

  await game.tap('btn_battle');
  await game.tap('BattleView/challenge');
  await game.tap('BarrierView/challenge');
  await game.tap('petMine/window');
  await game.tap(`petPicker/pet${merged + 1000}`);
  await game.tap('petPicker/confirm');
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('petSkillMine'));
  expect(game.player.pet).toBe(merged);
  expect(game.problems).toEqual([]);
});
