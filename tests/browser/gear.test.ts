import { expect, test } from 'vitest';
import { Const } from '#game/data/Const';
import { grant } from '#server/player/goods';
import { play } from './harness/play';

test('a slot opens with a level, is enhanced and reset', async () => {
  const game = await play({
    preset: 'guided',
    setUp: (player) => Object.assign(player, { level: 7, goods: { gold: 1e4, exp: 1e4, diamond: 20 } }),
  });
  const hero = game.player.troop[0];
  await game.tap('MenuNode/btn_card');
  await game.tap('HeroView/levelUp');
  for (const screen of ['HeroLvUpView', 'HeroEquipActivationView']) {
    await game.see(`${screen}/tapToClose`);
    await game.tap(`${screen}/anywhere`);
  }
  const given = game.player.goods.blue;
  for (const [screen, step] of [
    ['HeroView', `card${hero}`],
    ['HeroInfoView', 'slot1'],
    ['HeroEquipView', 'enhance'],
  ]) {
    await game.see(`${screen}/EquipUnlockFinger`);
    await game.tap(step);
  }
  await game.until(() => game.player.goods.blue < given);
  await game.see('cost/owned', `${game.player.goods.blue}`);
  await game.tap('reset');
  await game.tap('HeroEquipResetView/confirm');
  await game.tap('HeroEquipResetEndView/anywhere');
  await game.see('cost/owned', `${given}`);
  expect(game.problems).toEqual([]);
});

test('hands lead from the unlock through a wish to a worn artifact, which is then moved and fed', async () => {
  const game = await play({
    preset: 'day1',
    setUp(player) {
      player.level = 35;
      delete player.clientData[Const.UNLOCK_ARTIFACT];
      grant(player, { jewel: 1, dust1: 10, gold: 1000 });
    },
  });
  const wearer = () => game.player.artifacts.owned[0].hero;
  await game.see('shopFinger');
  await game.tap('MenuNode/btn_shop');
  await game.see('ShopView/ArtFinger');
  await game.tap('btnArtBoxOne');
  await game.see('ShopArtifactGetView/ArtFinger');
  await game.tap('ShopArtifactGetView/btnClose');
  await game.see('heroFinger');
  await game.tap('MenuNode/btn_card');
  for (const [hand, step] of [
    ['HeroView', `card${game.player.troop[0]}`],
    ['HeroInfoView', 'artifactTab'],
    ['add', 'add'],
    ['owned', 'equip'],
    ['HeroArtifactEquipView', 'HeroArtifactEquipView/back'],
  ]) {
    await game.see(`${hand}/ArtFinger`);
    await game.tap(step);
  }
  const first = await game.until(wearer);

  for (const step of ['HeroInfoView/next', 'add', 'equip', 'HeroArtifactEquipView/back', 'strengthen', 'fill'])
    await game.tap(step);
  await game.tap('HeroArtifactEnhanceView/enhance');
  await game.see('HeroArtifactEnhanceView/level', '+1');
  expect([0, first]).not.toContain(wearer());
  expect(game.problems).toEqual([]);
});
