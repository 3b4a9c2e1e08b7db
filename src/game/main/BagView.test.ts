import { expect, it } from 'vitest';
import { configFile } from '#config/index';
import { Data } from '#game/data/Data';
import type { Rewards } from '#game/data/records';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { loadRareGoods } from '#tests/headless/rareGoods';
import { BagTab, bagList } from './bag/bagList';

/** Opens the dialog of the first goods on a tab. */
async function openFirst(goods: Rewards, tab = 'tab1') {
  const game = await enterMainScene({ setUp: (player) => Object.assign(player, { goods }) });
  const { stage } = game;
  await stage.open(ViewType.BagView);
  await stage.play(0.5);
  stage.tap(tab);
  const openFirstCell = async () => {
    const cells = stage.findAll('BagView/cell').map((cell) => ({ cell, ...cell.toWorld() }));
    stage.tap(cells.sort((a, b) => b.y - a.y || a.x - b.x)[0].cell);
    await stage.play(0.5);
  };
  await openFirstCell();
  return Object.assign(game, { openFirstCell });
}

it('taps, holds and the slider set how many to use, and a double tap uses them once', async () => {
  const { stage, line, settle } = await openFirst({ hang_gold_2: 200 });
  const counts: string[] = [];
  const after = (step: () => void) => {
    step();
    counts.push(stage.text('usedCnt'));
  };
  after(() => stage.tap('less'));
  after(() => stage.drag('more', { x: 3, y: 0 }, 0.05));
  after(() => stage.hold('more', 5.15));
  // Near its end the slider already selects all.
  after(() => stage.drag('slider', { x: 145, y: 0 }));
  after(() => stage.drag('slider', { x: -60, y: 0 }));
  // A tap on the knob does not move it, even if the finger slips.
  after(() => stage.drag('knob', { x: -12, y: 0 }));
  after(() => stage.tap('slider'));
  expect(counts).toEqual(['1/200', '2/200', '72/200', '200/200', '56/200', '56/200', '100/200']);

  stage.tap('use');
  stage.tap('use');
  await settle();
  await stage.play(0.5);
  expect(line.count(ServerMsg.backpack_exchange)).toBe(1);
  expect([stage.isOpen(ViewType.PreviewGoodsBag), stage.isOpen(ViewType.CommonRewardView)]).toEqual([false, true]);
  expect(stage.text('BagView/count')).toBe('100');
  expect(stage.findAll('BagView/cell').length).toBeGreaterThanOrEqual(35);
});

it.each([
  [5, 2],
  [1, 1],
])('of %i goods, using one and then another before the answer uses %i', async (owned, used) => {
  const { stage, line, settle, openFirstCell } = await openFirst({ hang_gold_2: owned });
  line.next(ServerMsg.backpack_exchange, { delay: 3000 });
  stage.tap('use');
  stage.tap('PreviewGoodsBag/close');
  await openFirstCell();
  stage.tap('use');
  await settle();
  expect([line.count(ServerMsg.backpack_exchange), stage.toasts]).toEqual([used, []]);
});

it('too few fragments cannot be joined', async () => {
  const { stage, line } = await openFirst({ fragment_302: 35 }, 'tab3');
  stage.tap('more');
  stage.tap('use');
  await stage.play(0.3);
  expect([stage.text('PreviewGoodsBag/pieces'), stage.text('usedCnt')]).toEqual(['35/50', '0/0']);
  expect(line.count(ServerMsg.backpack_exchange)).toBe(0);
});

it('choice boxes take no more choices than there are boxes, and no choice goes below 0', async () => {
  const game = await openFirst({ prop1: 3 });
  const { stage } = game;
  const button = (name: string, choice: number) =>
    stage.findAll(`choice/${name}`).sort((a, b) => b.toWorld().y - a.toWorld().y || a.toWorld().x - b.toWorld().x)[
      choice
    ];
  stage.tap('choose');
  stage.tap(button('more', 1));
  stage.hold(button('more', 0), 3);
  stage.tap(button('less', 2));
  expect(stage.text('total')).toBe('3/3');
  stage.tap('choose');
  await game.settle();
  const cards = configFile.goodProps[0].boxGoods.map(
    (key) => game.player.heroes.find(({ uuid }) => key === `hero_${uuid}`)?.card,
  );
  expect(cards.slice(0, 3)).toEqual([1, 0, undefined]);
  expect([game.line.count(ServerMsg.backpack_prop), stage.shows('BagView/empty')]).toEqual([1, true]);
});

it('the dialog shows what is left after a use whose answer was lost', async () => {
  const game = await openFirst({ hang_exp_2: 3 });
  game.line.next(ServerMsg.backpack_exchange, { forGood: 'cutAnswer' });
  game.stage.tap('use');
  await game.settle();
  await game.stage.play(0.5);
  expect([game.stage.text('usedCnt'), game.stage.text('BagView/count')]).toEqual(['1/2', '2']);
});

it('after a lost answer, another tap does not use a second choice box for the same choice', async () => {
  const game = await openFirst({ prop1: 3 });
  game.line.next(ServerMsg.backpack_prop, { forGood: 'cutAnswer' });
  game.stage.tap('choice/more');
  for (const _tap of [1, 2]) {
    game.stage.tap('choose');
    await game.settle();
    await game.stage.play(0.5);
  }
  expect([game.player.goods.prop1, game.stage.text('total')]).toEqual([2, '0/2']);
});

it('choices on a page that was opened anew stay when the answer for the first box comes', async () => {
  const { stage, line, settle, openFirstCell } = await openFirst({ prop1: 5 });
  line.next(ServerMsg.backpack_prop, { delay: 3000 });
  stage.tap('choice/more');
  stage.tap('choose');
  stage.tap('PreviewGoodsBag/close');
  await openFirstCell();
  for (const _tap of [1, 2]) stage.tap('choice/more');
  await settle();
  await stage.play(0.5);
  expect(stage.text('total')).toBe('2/4');
});

it('the artifact tab lists dust, then the unworn artifacts from the best, and has a dot for a new one', async () => {
  const { stage } = await enterMainScene({ setUp: (player) => grant(player, { dust1: 5 }) });
  loadRareGoods();
  const [worn] = Data.BackpackData.specials;
  const unworn = (uuid: number, level: number) => ({ ...worn, uuid, level, hero: 0 });
  Data.BackpackData.specials.push(unworn(11, 0), unworn(12, 2), unworn(13, 0));
  expect(bagList(BagTab.Artifacts).map(({ num }) => num)).toEqual([5, 12, 13, 11]);
  Object.assign(Data.BackpackData, { boxDot: 0, artifactDot: 1, toolDot: 0 });
  await stage.open(ViewType.BagView);
  expect([1, 2, 3].map((tab) => stage.shows(`tab${tab}/red`))).toEqual([false, true, false]);
});
