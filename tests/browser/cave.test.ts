/** A cave is won and worked, looted by a second account, avenged and collected. */
import { expect, test } from 'vitest';
import { CAVE_GRADES, caveTypeId } from '#config/cave';
import { setOutToLoot, winFields, withCaves } from '#server/testing/caves';
import { TestClient } from '#server/testing/TestClient';
import { play } from './harness/play';
import { fightResult } from './steps';

test('a mine is worked, looted by a second account and avenged', async () => {
  const game = await play({
    preset: 'day3',
    setUp(player) {
      withCaves(player, { type: caveTypeId('gold', 1, 5), d: 1 });
      // No computer player raids the cave before the second account does.
      player.cave.raidDay = Number.MAX_SAFE_INTEGER;
    },
  });
  const { server } = game.site;
  const enter = async () => {
    await game.tap('btn_active');
    await game.tap('ActivityView/cave');
  };
  await enter();
  await game.tap('cave1');
  await game.tap('MineBarrierView/fight');
  await game.tap('MineFightView/start');
  expect(await fightResult(game)).toBe('win');
  await game.tap('win/anywhere');
  await game.see('MineExploitView/dig');
  for (const uuid of game.player.troop) await game.tap(`MineExploitView/hero${uuid}`);
  await game.tap('dig');
  await game.see('cave1/mining');

  const bob = new TestClient({ preset: 'day3' }, 'bob', { server, serverLog: [], clock: { now: 0 } });
  const { id, defenders, num } = setOutToLoot(bob, game.player.uid);
  bob.call('cave_mine_plunder', { id, ...winFields(game.site, defenders) });
  // Bob becomes weak, so that the revenge is surely won.
  bob.edit((player) => Object.assign(player, { level: 1 }));

  await game.reload();
  await enter();
  await game.see('log/red');
  await game.tap('MineView/log');
  await game.see('visit/taken', `-${num}`);
  await game.tap('visit/revenge');
  await game.tap('MineBarrierView/fight');
  await game.tap('MineFightView/start');
  expect(await fightResult(game)).toBe('win');
  await game.tap('win/anywhere');

  const { gold } = game.player.goods;
  const [{ speed }] = game.player.cave.digs;
  const [{ hours }] = CAVE_GRADES;
  game.site.passTime(hours * 3600);
  await game.tap('queue1');
  await game.see('queue1/null');
  expect(game.player.goods.gold - gold).toBeCloseTo(speed * hours * 60 - num, -1);
  expect(game.player.cave.log).toMatchObject([{ isAvenged: true }]);
  expect(game.problems).toEqual([]);
});
