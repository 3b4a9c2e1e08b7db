import { beforeEach, expect, test } from 'vitest';
import type { Node } from '#engine';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ViewType } from '#game/module/ViewType';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { loadRareGoods, OWN_ARTIFACT } from '#tests/headless/rareGoods';
import { goodsInfo } from './goodsInfo';

let stage: GameStage;
beforeEach(async () => {
  stage = await openGame();
  loadRareGoods();
});

test.each([
  ['hero_301', { name: 'Twig', description: expect.stringContaining('evolving Twig'), owned: '0' }],
  ['fragment_301', { name: 'Twig', description: 'Collect 50 of them to summon Hero Twig.', owned: '120k' }],
  ['auxiliary2', { name: 'Workshop', description: 'Unlock：Support' }],
  ['hang_exp_8', { name: 'Squad Experience (8 hour(s))', owned: '3' }],
  ['hang_anything_2', { name: 'Gold (2 hr(s))', owned: '0' }],
  ['unheardOf', { name: 'unheardOf', description: '', owned: '0' }],
])('%s is described by the rule for its kind', (key, info) => {
  Data.BackpackData.tools = [{ fragment_301: 120_000 }];
  Data.BackpackData.boxes = [{ hang_exp_8: 3 }];
  expect(goodsInfo(key)).toMatchObject(info);
});

test('the bar of a fragment shows only in the bag', async () => {
  await stage.open(ViewType.PreviewGoods, { icon: 'fragment_301', num: 35, _isBag: true });
  expect(stage.text('pieces')).toBe('35/50');
  stage.tap('close');
  await stage.open(ViewType.PreviewGoods, { icon: 'fragment_301', num: 35 });
  expect(stage.shows('pieces')).toBe(false);
});

test.each([ViewType.PreviewGoods, ViewType.PreviewGoodsExchange])('%s follows what the player owns', async (view) => {
  Data.BackpackData.boxes = [];
  await stage.open(view, { icon: 'prop1', num: 1 });
  updateData({ backpack: { boxes: [{ prop1: 7 }] } });
  expect(stage.text('ownedCount')).toBe('7');
});

test.each([
  ['worn by its hero', '_artifact_', 302, ['Market:+300', 'Market:+15', 'Activated', 'Equipped'], 'Equip to'],
  ['worn by another', '_artifact_', 301, ['Equip to activate', 'Equipped'], 'Activated'],
  ['still to be won', 'special1', 302, ['Market:+200', 'Exclusive Skill(???)'], 'Equipped'],
  ['that is unknown', 'heroArtifact9', 302, ['contains no skill'], 'Equipped'],
])('the preview of an artifact %s shows its state and bonuses', async (_, icon, wearer, shown, hidden) => {
  Data.BackpackData.specials[0].hero = wearer;
  await stage.open(ViewType.PreviewGoodsArtifact, { icon, num: OWN_ARTIFACT });
  const text = stage.text('PreviewGoodsArtifact');
  for (const words of shown) expect(text).toContain(words);
  expect(text).not.toContain(hidden);
});

test('a box inside a box opens over the first and closes alone', async () => {
  await stage.open(ViewType.PreviewGoodsExchange, { icon: 'prop1', num: 1 });
  stage.tap(stage.find('content').children[0]);
  await stage.until(() => stage.isOpen(ViewType.PreviewGoodsExchange2));
  stage.run(0.6);
  expect(stage.text('PreviewGoodsExchange2/content')).toBe('30');
  stage.tap('PreviewGoodsExchange2/close');
  expect([ViewType.PreviewGoodsExchange, ViewType.PreviewGoodsExchange2].map((view) => stage.isOpen(view))).toEqual([
    true,
    false,
  ]);
});

test('a choice box shows how often each choice is taken, and how many of the boxes that uses up', async () => {
  await stage.open(ViewType.PreviewGoodsBag, { icon: 'prop1', num: 5, _gotMax: 3, _isBag: true, _isUsedItem: true });
  const [, second] = stage.findAll('choice');
  for (const _tap of [1, 2]) stage.tap(second.find('more') as Node);
  expect([stage.text(second), stage.text('total')]).toEqual(['500 2', '2/3']);
});
