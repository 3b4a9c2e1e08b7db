/** Plays from the hub through a trial's fight to its sweep. */
import { expect, test } from 'vitest';
import { TRIAL_ROWS } from '#config/trials';
import { Trial } from '#game/data/tables/trials';
import { play } from './harness/play';

test('a trial is won with the free try, and then swept for a key', async () => {
  const game = await play({
    preset: 'day3',
    setUp(player) {
      player.trials.won = {};
      player.goods.key1 = 1;
    },
  });
  const before = game.player.goods.gold;
  await game.tap('btn_active');
  await game.tap('ActivityView/trials');
  await game.tap('trial1');
  await game.tap('ResBarrierView/challenge');
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('FightView/anywhere'));
  await game.tap('FightView/anywhere');
  await game.see('trial1/cost');

  await game.tap('trial1');
  await game.tap('ResBarrierView/left');
  await game.tap('ResBarrierView/sweep');
  await game.see('ResBattleView/key1', '0');
  expect(game.player.goods.gold - before).toBe(2 * TRIAL_ROWS[Trial.Gold][0].num[0]);
  expect(game.problems).toEqual([]);
});
