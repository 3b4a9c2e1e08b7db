/** The tutorial's hand leads from the level that unlocks artifacts through the first wish to wearing its artifact. */
import { expect, test } from 'vitest';
import { UNLOCKS } from '#config/unlocks';
import { markAsSeen } from '#server/player/presets';
import { play } from './harness/play';

const HANDS = ['shopFinger', 'heroFinger', 'ArtFinger'];

test('the hand alone leads from the unlock to the first artifact that is worn', async () => {
  const game = await play({
    preset: 'guided',
    setUp(player) {
      player.level = UNLOCKS.artifacts.level - 1;
      Object.assign(player.goods, { gold: 1e9, exp: 1e9 });
      markAsSeen(player);
    },
  });
  const followHand = async (control: string, hand = 'ArtFinger') => {
    await game.see(hand);
    await game.tap(control);
  };

  await game.tap('MenuNode/btn_card');
  await game.tap('HeroView/levelUp');
  await game.see('HeroLvUpView/tapToClose');
  await game.tap('HeroLvUpView/anywhere');
  await game.tap('MenuNode/btn_battle');

  await followHand('MenuNode/btn_shop', 'shopFinger');
  await followHand('btnArtBoxOne', 'btnArtBoxOne/ArtFinger');
  const result = await game.firstInReach(['ShopArtifactHighQView/anywhere', 'ShopArtifactGetView/btnClose']);
  if (result === 'ShopArtifactHighQView/anywhere') await game.tap(result);
  await followHand('ShopArtifactGetView/btnClose', 'btnClose/ArtFinger');
  await followHand('MenuNode/btn_card', 'heroFinger');
  const hand = await game.see('HeroView/ArtFinger');
  await game.finger.tap(hand);
  await followHand('artifactTab', 'HeroInfoView/ArtFinger');
  await followHand('add', 'add/ArtFinger');
  await followHand('equip', 'owned/ArtFinger');
  await followHand('HeroArtifactEquipView/back', 'HeroArtifactEquipView/ArtFinger');

  await game.calm();
  for (const name of HANDS) await game.gone(name);
  expect(game.records.backpack).toMatchObject({ specials: [{ hero: expect.toSatisfy((id) => id > 0) }] });
  expect(game.problems).toEqual([]);
});
