/** The last stage of all: three teams, one after the other. */
import { expect, test } from 'vitest';
import { equipmentOf } from '#config/equipment';
import { Track } from '#game/data/tables';
import { atTeamStage, threeTeams } from '#tests/headless/campaign';
import { play } from './harness/play';

test('the last nightmare stage is passed after one team has lost, and ends the campaign', async () => {
  const game = await play({
    preset: 'day30',
    setUp(player) {
      atTeamStage(Track.Nightmare, 8, 15)(player);
      player.level = 180;
      for (const hero of player.heroes) {
        hero.star = 15;
        for (const { equipId } of equipmentOf(hero.uuid)) player.equipment[equipId] = { level: 40, spent: {} };
      }
      player.barrier.hardTroop = threeTeams(player);
    },
  });
  async function fight(page: string) {
    await game.fastForward(() => game.see(`FightView/${page}`));
  }
  await game.tap('BattleView/challenge');
  await game.tap('BarrierView/challenge');

  // One hero alone is too few.
  const others = game.player.barrier.hardTroop[1].slice(1).map((id) => `FightView/hero${id}`);
  for (const hero of others) await game.tap(hero);
  await game.tap('FightView/start');
  await game.tap('EliteTroopLessView/confirm');
  await fight('lose');
  await game.tap('FightView/restart');
  for (const hero of others) await game.tap(hero);

  for (const _team of [1, 2, 3]) {
    await game.tap('FightView/start');
    await fight('win');
    await game.tap('FightView/anywhere');
  }
  expect(game.player.barrier.nightFull).toBe(1);
  await game.tap('BattleView/challenge');
  await game.see('Toast', 'Stage Cleared');
  expect(game.problems).toEqual([]);
});
