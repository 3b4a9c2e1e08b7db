/** Losses and lost answers in the fight for a caged pet, against the real server. */
import { expect, test, vi } from 'vitest';
import { random } from '#engine';
import { isReachable } from '#engine/locate';
import { BarrierRwdItem } from '#game/common/cells';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { withVisitors } from '#server/testing/visitors';
import { asEdition } from '#tests/headless/edition';
import { enterMainScene } from '#tests/headless/enterMainScene';

async function atTheCage(change?: (player: Player) => void) {
  const setUp = (player: Player) => {
    withVisitors(player);
    change?.(player);
  };
  const game = await enterMainScene({ preset: 'guided', setUp, stage: { fps: 10 } });
  async function tap(name: string) {
    await game.stage.until(() => game.stage.shows(name), 120);
    await game.stage.play(2);
    game.stage.tap(name);
  }
  await tap('petBarrierNode');
  return { game, stage: game.stage, tap };
}

test('a loss offers another try, and the balloon on the home screen stays on its side', async () => {
  const { stage, tap } = await atTheCage((player) => {
    Object.assign(player, { level: 1, troop: [player.troop[0], 0, 0, 0, 0] });
  });
  const balloon = stage.find('petBarrierNode');
  const side = balloon.x;
  await tap('FightView/start');
  await tap('lose/restart');
  await tap('FightView/back');
  await stage.play(1);
  expect([balloon.activeInHierarchy, balloon.x]).toEqual([true, side]);
});

test('a win whose answers are all lost shows the gift that was paid', async () => {
  const { game, stage, tap } = await atTheCage((player) => Object.assign(player, { level: 20 }));
  game.line.next(ServerMsg.pets_fight_end, { forGood: 'cutAnswer' });
  await tap('FightView/start');
  await stage.until(() => stage.shows('winNodePet/rewards'), 120);
  expect([
    game.player.encounters.rescues,
    stage
      .find('winNodePet/rewards')
      .getComponentsInChildren(BarrierRwdItem)
      .map(({ data }) => data),
  ]).toEqual([1, [expect.objectContaining({ icon: 'petEgg', num: 1 })]]);
});

test('a win whose report was lost frees the pet when it is sent again, without another fight', async () => {
  const { game, stage, tap } = await atTheCage((player) => Object.assign(player, { level: 20 }));
  game.line.next(ServerMsg.pets_fight_end, { forGood: 'cutRequest' });
  await tap('FightView/start');
  await tap('trouble/leave');
  await stage.play(3);
  expect(game.player.encounters.rescues).toBe(1);
  expect(['FightView', 'BattleView', 'petBarrierNode'].map((name) => stage.shows(name))).toEqual([false, true, false]);
});

test('in a chat app, neither the balloon nor the bat covers an entry of the home screen or is covered by one', async () => {
  vi.spyOn(random, 'pick').mockImplementation((sides) => sides[sides.length - 1]);
  const prepare = () => void asEdition('qq');
  const { stage } = await enterMainScene({ preset: 'day3', setUp: withVisitors, prepare, stage: { fps: 10 } });
  vi.restoreAllMocks();
  await stage.play(2);
  const buttons = ['petBarrierNode', 'batNode', 'inviteNode', 'qqGroupNode', 'qqDeskTopNode'];
  for (let second = 0; second < 12; second++) {
    expect(buttons.filter((name) => !isReachable(stage.find(name)))).toEqual([]);
    await stage.play(1);
  }
});
