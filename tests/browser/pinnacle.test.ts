/** Plays from the hub through a match of three rounds to the new place, its record and the chest. */
import { expect, test } from 'vitest';
import { strongestTeams } from '#server/features/pinnacle/state';
import { markAsSeen } from '#server/player/presets';
import { challenge } from '#server/testing/pinnacleMatch';
import { TestClient } from '#server/testing/TestClient';
import { play } from './harness/play';

test('a match is won with the order changed, a defence against another account is recorded, and the chest pays', async () => {
  const game = await play({
    preset: 'day3',
    setUp(player) {
      player.level = 150;
      markAsSeen(player);
      player.pinnacle.attack.troops = strongestTeams(player);
    },
  });
  const { troops } = game.player.pinnacle.attack;
  await game.tap('btn_pk');
  await game.tap('PKView/pinnacle');
  await game.tap('PvpMainView/challenge');
  await game.see('floor2/fight');
  const rank = await game.text('floor2/rank');
  await game.tap('floor2/fight');
  await game.tap('FightView/order');
  await game.drag('listbg3', 'listbg1');
  await game.tap('PvpFightPreView/save');
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('won/score', '3:0'));
  expect(game.player.pinnacle.attack.troops).toEqual(troops.toReversed());
  await game.tap('won/confirm');
  await game.see('here/rank', rank);

  await game.tap('PvpMainView/record');
  await game.see('match0/change');
  await game.tap('PvpRecordView/close');

  const { server } = game.site;
  const bob = new TestClient({ preset: 'day3' }, 'bob', { server, serverLog: [], clock: { now: 0 } });
  bob.edit((player) => Object.assign(player, { level: 150 }));
  const { end } = challenge(bob, game.player.uid);
  game.site.passTime(120);
  end([1, 1, 0]);
  await game.see('record/red');

  game.site.passTime(3 * 3600);
  await game.tap('PvpMainView/back');
  await game.tap('PKView/pinnacle');
  await game.tap('PvpMainView/chest');
  await game.see('CommonRewardView');
  expect(game.player.goods.valdorCurrency).toBeGreaterThan(0);
  expect(game.problems).toEqual([]);
});
