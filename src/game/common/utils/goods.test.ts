import { beforeEach, expect, it } from 'vitest';
import { Data } from '#game/data/Data';
import { getFragmentInfo } from '#game/data/goodsKey';
import { ArtifactOrder, sortArtifact, sortRwd } from './goodsOrder';
import { getRwdBgPath, getRwdPath } from './goodsPictures';

beforeEach(() => {
  Object.assign(Data, {
    heroCfg: [{ uuid: 12, quality: 3 }],
    goodsConfig: [
      { type: 'gold', sort: 2 },
      { type: 'diamond', sort: 1 },
    ],
    artifactsConfig: [
      { artifactId: 1, artifactType: 7, quality: 1 },
      { artifactId: 2, artifactType: 8, quality: 4 },
    ],
  });
  Object.assign(Data.BackpackData, {
    specials: [
      { uuid: 10, artifactId: 1, level: 1, hero: 101 },
      { uuid: 11, artifactId: 2, level: 1, hero: 0 },
      { uuid: 12, artifactId: 2, level: 5, hero: 0 },
    ],
  });
});

it.each([
  ['vip@heroNew_12', 'hero/12', 'item/barrier_rwd_purple'],
  ['hero_6017', 'hero/6015', 'item/barrier_rwd_white'],
  ['vld@gold', 'item/common_gold', 'item/barrier_rwd_blue'],
  ['gold_box_6', 'item/common_gold_box', 'item/barrier_rwd_purple'],
  ['gold_box_5', 'item/common_gold_box', 'item/barrier_rwd_orange'],
  ['hang_exp_8', 'item/common_hang_exp', 'item/barrier_rwd_blue'],
  ['heroExp', 'item/common_hero_exp', 'item/barrier_rwd_blue'],
  ['vipExp', 'item/common_vipExp', 'item/barrier_rwd_orange'],
  ['box6', 'item/common_card_white', 'item/barrier_rwd_white'],
  ['box16', 'item/common_card_purgold', 'item/barrier_rwd_orange'],
  ['abyssBox2', 'item/common_abyssBox2', 'item/barrier_rwd_orange'],
  ['warrior4', 'item/common_soulStone4', 'hero/hero_headbg_4'],
  ['props', 'item/common_equip_reset', 'item/barrier_rwd_orange'],
  ['prop9', 'item/common_prop9', 'item/barrier_rwd_red'],
  ['special2', 'artifact/artifact_8', 'artifact/artifactBg_4'],
])('finds the icon and the frame of %s', (key, icon, frame) => {
  expect([getRwdPath(key), getRwdBgPath(key)]).toEqual([`images/commonItem/${icon}`, `images/commonItem/${frame}`]);
});

it('reads soul stones and fragments', () => {
  expect(getFragmentInfo('shooter4')).toMatchObject({ type: 'shooter', id: 4, star: 5, occu: 3 });
  expect(getFragmentInfo('fragment_204')).toMatchObject({ type: 'hero', id: 204 });
  expect(getFragmentInfo('gold')).toBeUndefined();
});

it('sorts rewards by the goods table, with bonus shares after their kind and unknown goods last', () => {
  const entries = [
    { icon: 'unknown' },
    { icon: 'vld@gold', valdor: 1 },
    { icon: 'vip@gold', vip: 1 },
    { icon: 'gold' },
    { icon: 'diamond' },
  ];
  const sorted = sortRwd(entries.map((entry) => ({ ...entry, num: 1 })));
  expect(sorted.map(({ icon }) => icon)).toEqual(['diamond', 'gold', 'vip@gold', 'vld@gold', 'unknown']);
});

it.each([
  [ArtifactOrder.WorstFirst, [1, 2, 10, 11, 12]],
  [ArtifactOrder.WornThenBest, [10, 2, 1, 12, 11]],
  [ArtifactOrder.BestFirst, [2, 1, 12, 11, 10]],
])('lists dust and artifacts in order %i', (mode, order) => {
  const entries = [11, 1, 10, 2, 12].map((num) => ({ icon: num < 10 ? `dust${num}` : '_artifact_', num }));
  expect(sortArtifact(entries, mode).map(({ num }) => num)).toEqual(order);
});
