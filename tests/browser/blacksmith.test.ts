/** Plays from the home screen through a day in the workshop. */
import { expect, test } from 'vitest';
import { orders } from '#config/smithy';
import type { Player } from '#server/player/Player';
import { play } from './harness/play';

const RING = 2101;
const withRing = ({ smithy }: Player) =>
  Object.assign(smithy, { anvil: { uuid: RING, strength: 120, price: 5, isFirst: false, isRecord: false } });

test('wares are forged, sold, delivered and shelved; the storeroom grows, the workshop changes, auto-forge runs during a fight', async () => {
  const game = await play({
    preset: 'day8',
    setUp(player) {
      const { smithy } = player;
      Object.assign(smithy, { day: Number.MAX_SAFE_INTEGER, material: 2, shelves: {} });
      smithy.orders = [{ uuid: orders[0].uuid, count: orders[0].typeNum - 1, got: 0 }];
      smithy.storeroom.steps = 4;
      Object.assign(player.goods, { bread: 50, material2: 50, silver: 5000, speedReel: 30 });
    },
  });
  const takeRing = async (use: string) => {
    game.site.server.edit('tester', withRing);
    await game.tap('BlacksmithView/back');
    await game.tap('smithyNode');
    await game.tap('BlacksmithView/ware');
    await game.tap(`BlacksmithResultView/${use}`);
    await game.gone('BlacksmithResultView');
  };
  await game.tap('smithyNode');
  await game.tap('BlacksmithView/anvil');
  await game.see('BlacksmithResultView/wareName');
  const name = await game.text('BlacksmithResultView/wareName');
  await game.reload();
  await game.tap('smithyNode');
  await game.tap('BlacksmithView/anvil');
  await game.see('BlacksmithResultView/wareName', name);
  await game.tap('BlacksmithResultView/close');

  await takeRing('sell');
  await takeRing('deliver');
  await game.see('tracked1/count', '2/2');
  await takeRing('stock');
  await game.tap('BlacksmithView/shelves');
  await game.see('place1_0/wareName', 'Curtain Ring');
  for (const button of ['upgradeTab', 'purchase', 'upgrade/levelUp', 'waiting/speedUp', 'BlacksmithSpeedView/use'])
    await game.tap(button);
  await game.see('upgrade/level', 'Current level: 5');
  await game.tap('BlacksmithShelfView/close');

  for (const button of ['BlacksmithView/scene', 'BlacksmithChangeView/left', 'BlacksmithChangeView/go'])
    await game.tap(button);
  await game.gone('BlacksmithChangeView');
  expect(game.player.smithy.workshop).toBe(2);

  await game.tap('BlacksmithView/auto');
  for (const button of ['option1', 'option2', 'option3', 'BlacksmithAutoView/start', 'BlacksmithView/back'])
    await game.tap(button);
  await game.see('smithyNode/smithyAuto');
  for (const button of ['btn_active', 'ActivityView/trials', 'trial1', 'ResBarrierView/challenge', 'FightView/start'])
    await game.tap(button);
  const forged = game.player.deeds.forge;
  await game.until(() => game.player.deeds.forge > forged);
  expect(game.problems).toEqual([]);
});
