/** Plays from home into the snow festival's mine: all three tools dig, then pass, chest and ranking. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { GirdType } from '#game/rules/mining';
import { secondsToEvent } from '#server/testing/eventDates';
import { play } from './harness/play';

test('pickaxe, bomb and drill dig down, and the pass pays', async () => {
  const game = await play({ preset: 'day8' });
  const { site } = game;
  site.passTime(secondsToEvent('snow', site.server.now()));
  // A preset that was made while the festival ran has begun to dig.
  site.server.edit('tester', (player) => delete player.rounds.mining);
  await game.reload();
  site.server.edit('tester', ({ mining }) => {
    for (const { ld } of mining.map.slice(6)) ld.fill(GirdType.Clod);
    mining.map[6].ld[2] = GirdType.Mine_Diamond;
    Object.assign(mining, {
      grade: configFile.miningPassRewards.length,
      hoesUsed: configFile.miningConsts.loopBox - 1,
    });
  });
  const { diamond } = game.player.goods;
  await game.tap('btnSnow');
  await game.tap('DEggMainView/mine');
  await game.see('DEggFinger');

  await game.tap('earth/cell6_2');
  await game.see('DEggMineView/depth', 'Layer 7');
  await game.drag('DEggMineView/Bomb', 'earth/cell5_2');
  await game.see('DEggMineView/depth', 'Layer 9');
  await game.tap('DEggMineView/Bit');
  await game.tap('earth/cell5_2');
  await game.see('DEggMineView/depth', 'Layer 10');
  await game.see('Bit/count', String(game.player.goods.bit));
  expect(game.player.goods.diamond).toBeGreaterThan(diamond);
  expect(game.player.mining.map[5].li).toBe(10);

  await game.see('DEggMineView/progress', 'Claim');
  await game.tap('DEggMineView/pass');
  const putAway = async () => {
    await game.see('CommonRewardView/tapToClose');
    await game.tap('CommonRewardView/anywhere');
  };
  await game.tap('level1/free');
  await putAway();
  await game.tap('DEggMineBPView/unlock');
  await game.tap('DEggMineBPUnlockView/buy');
  await putAway();
  await game.see('DEggMineBPView/purchased');
  await game.tap('DEggMineBPView/chest');
  await game.tap('DEggMineBPAddView/claim');
  await putAway();
  await game.see('DEggMineBPView/count', `0/${configFile.miningConsts.loopBox}`);
  await game.tap('DEggMineBPView/back');

  await game.tap('DEggMineView/ranking');
  await game.see('own/score', '10 Floor');
  await game.tap('DEggMineRankView/tab1');
  await game.see('prizes/from1');
  await game.tap('DEggMineRankView/back');
  await game.tap('DEggMineView/back');
  await game.tap('DEggMainView/back');
  await game.see('btnSnow');
  expect(game.problems).toEqual([]);
});
