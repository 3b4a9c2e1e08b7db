import { describe, expect, it, vi } from 'vitest';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { EQUIPMENT_LEVELS } from '#config/unlocks';
import { Label, ScrollView, touches } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { HeroItem } from '#game/common/cells';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { totalPower } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { formatNum } from '#game/i18n/numberFormat';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { newHero } from '#game/rules/heroRecord';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { shardsFor } from '#server/testing/shards';
import { logIn } from '#tests/headless/logIn';
import { CardNode2 } from './roster/CardNode2';
import { ShowListType } from './shownHero';

const LEVEL_UP = ServerMsg.hero_new_levelUp;
const RICH = 1e9;

async function openRoster(setUp?: (player: Player) => void) {
  const game = await logIn({
    setUp(player) {
      player.heroes = [102, 301, 402].map((uuid) => newHero(configFile, uuid));
      setUp?.(player);
    },
  });
  await game.stage.open(ViewType.HeroView);
  return game;
}
type Game = Awaited<ReturnType<typeof openRoster>>;

const team =
  (level: number, gold = RICH, exp = RICH) =>
  (player: Player) =>
    Object.assign(player, { level, goods: { gold, exp } });

const cardsOf = ({ stage }: Game) =>
  stage
    .find('roster')
    .getComponentsInChildren(CardNode2)
    .filter((card) => card.node.activeInHierarchy && card.data)
    .sort((a, b) => a.itemID - b.itemID);
const listed = (game: Game) => cardsOf(game).map((card) => card.data?.uuid);

/** Holds the level-up button. Unlike in `stage.hold`, answers arrive and screens load meanwhile. */
async function holdLevelUp({ stage }: Game, seconds: number) {
  const finger = stage.find('levelUp').toWorld();
  touches.start(finger);
  await stage.play(seconds);
  touches.end(finger);
}

describe('levelling', () => {
  it('a tap, however brief or lingering, buys one level at the price shown, with the last gold too', async () => {
    const steps = configFile.teamGrades.filter(({ level }) => level === 102 || level === 103);
    const sumOf = (cost: 'costGold' | 'upgradeExp') => steps.reduce((sum, step) => sum + step[cost], 0);
    const game = await openRoster(team(101, sumOf('costGold'), sumOf('upgradeExp')));
    const { stage } = game;
    expect(['goldCost/owned', 'expCost/owned'].map((name) => stage.text(name))).toEqual([
      String(sumOf('costGold')),
      String(sumOf('upgradeExp')),
    ]);
    const inks = new Set<string | undefined>();
    for (const seconds of [0, 0.25]) {
      const { gold, exp } = game.player.goods;
      const priceIn = (name: string) => Number(stage.text(`${name}/price`).slice(1));
      const left = { gold: gold - priceIn('goldCost'), exp: exp - priceIn('expCost') };
      const power = totalPower();
      inks.add(stage.find('goldCost/owned').getComponent(Label)?.color);
      stage.hold('levelUp', seconds);
      await game.settle();
      expect(game.player.goods).toMatchObject(left);
      expect(stage.text('powerGain')).toBe(`+${formatNum(totalPower() - power)}`);
    }
    expect(inks.size, 'the exact price is not marked as lacking').toBe(1);
    expect(stage.text('card102/level')).toBe('Lv.103');
    expect(stage.sounds).toContain('audio/hero_lv_up');
  });

  it('a held button sends level after level, also while the first answer is slow', async () => {
    const game = await openRoster(team(6));
    game.line.next(LEVEL_UP, { delay: 3000 });
    await holdLevelUp(game, 0.8);
    expect([game.player.level, game.line.count(LEVEL_UP)]).toEqual([6, 1]);
    await game.settle();
    expect([game.player.level, game.line.count(LEVEL_UP)]).toEqual([9, 3]);
  });

  const [seventh, eighth] = configFile.teamGrades.filter(({ level }) => level === 7 || level === 8);
  it.each([
    ['that can no longer be paid', team(6, seventh.costGold + eighth.costGold), 8],
    ['above the last', team(configFile.teamGrades.length - 2, 1e14, 1e14), configFile.teamGrades.length],
  ])('a held button sends no level %s', async (_, setUp, level) => {
    const game = await openRoster(setUp);
    game.line.next(LEVEL_UP, { delay: 3000 });
    await holdLevelUp(game, 2);
    await game.settle();
    expect([game.player.level, game.line.count(LEVEL_UP), game.stage.toasts]).toEqual([level, 2, []]);
  });

  it('on a slow line a held button also opens the slot of a level that comes while an earlier result is up', async () => {
    const game = await openRoster(team(4));
    const { stage } = game;
    game.line.next(LEVEL_UP, { delay: 3000 });
    await holdLevelUp(game, 2);
    await game.settle();
    expect(game.player.level).toBeGreaterThanOrEqual(EQUIPMENT_LEVELS[0]);
    await stage.until(() => stage.shows('HeroLvUpView/tapToClose'));
    stage.tap('HeroLvUpView/anywhere');
    await stage.until(() => stage.isOpen(ViewType.HeroEquipActivationView), 2);
  });

  it('a held button goes on up to a level with a prize, whose page is not closed by the next taps', async () => {
    const game = await openRoster(team(2));
    const { stage } = game;
    await holdLevelUp(game, 3);
    expect(game.player.level).toBe(5);
    expect(['oldLevel', 'newLevel', 'rating/after'].map((name) => stage.text(name))).toEqual([
      '4',
      '5',
      String(totalPower()),
    ]);
    expect(game.player.goods.epicScroll).toBe(1);

    stage.tap('HeroLvUpView/anywhere');
    expect(stage.isOpen(ViewType.HeroLvUpView)).toBe(false);
    await stage.open(ViewType.HeroLvUpView, { levelUp: [9, 10], power: [1, 2], rewards: {}, pos: 0 });
    expect(['oldLevel', 'newLevel', 'rating/before'].map((name) => stage.text(name))).toEqual(['9', '10', '1']);
    stage.tap('HeroLvUpView/anywhere');
    expect(stage.isOpen(ViewType.HeroLvUpView)).toBe(true);
  });

  it('many rewards of a level, and many materials that an artifact returns, stay on their paper', async () => {
    const { stage } = await openRoster();
    const goods = { gold: 1, diamond: 1, dust1: 1, dust2: 1, blue: 1, purple: 1, yellow: 1 };
    const widthOf = (name: string) => stage.find(name).width * stage.find(name).scale;
    await stage.open(ViewType.HeroLvUpView, { levelUp: [9, 10], power: [1, 2], rewards: goods, pos: 0 });
    expect(widthOf('rewards')).toBeLessThan(680);
    await stage.open(ViewType.HeroArtifactEnhanceReturnView, goods);
    expect(widthOf('returned')).toBeLessThan(548);
  });

  it.each([
    ['without gold or experience', team(3, 0, 0), ['Not enough Gold'], 'Level up'],
    ['without experience', team(3, RICH, 0), ['Not enough Experience'], 'Level up'],
    ['at the last level', team(configFile.teamGrades.length), [], 'Max Level'],
  ])('%s a held button sends nothing and says so at most once', async (_, setUp, toasts, caption) => {
    const game = await openRoster(setUp);
    const { stage, line } = game;
    await holdLevelUp(game, 1);
    expect([line.count(LEVEL_UP), stage.toasts, stage.text('levelUp')]).toEqual([0, toasts, caption]);
    expect(stage.shows('levelUp/red')).toBe(false);
  });

  it('after a lost answer nothing is bought until the true price is on the screen', async () => {
    const game = await openRoster(team(1));
    const { stage, line } = game;
    line.next(LEVEL_UP, 'cutAnswer');
    stage.tap('levelUp');
    line.down = true;
    await stage.until(() => stage.toasts.length > 0, 60);
    await stage.play(0.1);
    line.down = false;
    stage.tap('levelUp');
    await game.settle();
    expect([game.player.level, stage.text('card102/level')]).toEqual([2, 'Lv.2']);
  });
});

describe('the lists', () => {
  it('the roster is sorted by quality, stars and class, and narrowed by camp or class', async () => {
    const game = await openRoster((player) => {
      grant(player, { hero_105: 1, hero_206: 1 });
      player.heroes[2].star = 2;
    });
    expect(listed(game)).toEqual([105, 206, 301, 402, 102]);
    const recorded = Object.fromEntries(game.player.heroes.map(({ uuid, star }) => [uuid, star]));
    expect(cardsOf(game).map(({ starNode }) => starNode.count)).toEqual(listed(game).map((uuid = 0) => recorded[uuid]));
    game.stage.tap('filter4');
    expect(listed(game)).toEqual([206]);
    game.stage.tap('filterKind');
    expect(listed(game)).toHaveLength(5);
    game.stage.tap('filter3');
    expect(listed(game)).toEqual([301]);
  });

  it('the collection marks who is missing, and its dots go once they are seen', async () => {
    const game = await openRoster((player) => grant(player, { hero_105: 1 }));
    const { stage } = game;
    const shown = (...names: string[]) => names.map((name) => stage.shows(name));
    expect(shown('manual/red')).toEqual([true]);
    stage.tap('manual');
    await stage.play(0.5);
    expect(stage.text('collection').match(/\w+ Hero/g)).toEqual([
      'Mythic Hero',
      'Legendary Hero',
      'Epic Hero',
      'Rare Hero',
    ]);
    const shelved = stage
      .find('collection')
      .getComponentsInChildren(CardNode2)
      .filter(({ node }) => node.activeInHierarchy)
      .map(({ node, data }) => ({ uuid: data?.uuid, ...node.toWorld() }))
      .sort((a, b) => b.y - a.y || a.x - b.x)
      .map(({ uuid }) => uuid);
    const browsed = Data.ShowHeroList[ShowListType.Collection].map(({ uuid }) => uuid);
    expect(browsed.slice(0, shelved.length), 'the next hero is the next card').toEqual(shelved);
    expect(shown('card105/red', 'card105/missing', 'card106/missing')).toEqual([true, false, true]);
    stage.tap('card105');
    await stage.until(() => stage.isOpen(ViewType.HeroInfoView));
    await game.settle();
    stage.tap('HeroInfoView/back');
    expect(shown('card105', 'card105/red')).toEqual([true, false]);
    stage.tap('ownHeroes');
    expect(shown('manual', 'manual/red')).toEqual([true, false]);
  });

  it('the heroes of the collection can be viewed without a connection, and their gear cannot be enhanced there', async () => {
    const game = await openRoster((player) => grant(player, { hero_105: 1 }));
    const { stage, line } = game;
    line.down = true;
    stage.tap('manual');
    await stage.play(0.5);
    stage.tap('card105');
    await stage.until(() => stage.isOpen(ViewType.HeroInfoView));
    stage.tap('HeroInfoView/slot1');
    await stage.until(() => stage.isOpen(ViewType.HeroEquipView));
    expect(stage.shows('enhance')).toBe(false);
  });

  it('the guiding hand for equipment points at the first card, however far the list was scrolled', async () => {
    const { stage } = await openRoster((player) => {
      player.heroes = heroRows.map(({ uuid }) => newHero(configFile, uuid));
    });
    const scroll = stage.find('roster').getComponent(ScrollView);
    scroll?.scrollToBottom();
    stage.step();
    Global.EquipUnlockFinger = true;
    EventCenter.dispatchEvent(EventConst.UNLOCK_EQUIP_HERO_VIEW_FINGER);
    stage.step();
    expect([stage.shows('EquipUnlockFinger'), scroll?.offset.y]).toEqual([true, 0]);
    Global.EquipUnlockFinger = false;
  });

  it('two hundred heroes need no more cards than fifty, and a frame of scrolling redraws one line at most', async () => {
    const crowd = (count: number) => (player: Player) => {
      player.heroes = Array.from({ length: count }, (_, i) => ({ uuid: heroRows[i % 24].uuid, star: 3, card: 0 }));
    };
    const few = cardsOf(await openRoster(crowd(50))).length;
    const game = await openRoster(crowd(200));
    const list = game.stage.find('roster');
    const redraws = vi.spyOn(CardNode2.prototype, 'onData');
    list.getComponent(ScrollView)?.scrollToBottom(4);
    for (let frame = 0; frame < 250; frame++) {
      redraws.mockClear();
      game.stage.step();
      expect(redraws.mock.calls.length).toBeLessThanOrEqual(4);
    }
    expect(cardsOf(game)).toHaveLength(few);
    expect(cardsOf(game).at(-1)?.data).toBe(Data.ShowHeroList[1][199]);
  });
});

describe('quick evolution', () => {
  async function openBatch(cards: number[]) {
    const game = await openRoster((player) => {
      for (const [i, card] of cards.entries()) player.heroes[i].card = card;
    });
    game.stage.tap('quickEvolve');
    await game.stage.play(0.6);
    return game;
  }

  it('spends what it lists, of the ticked heroes only, and once, however often it is tapped', async () => {
    const [climb, step] = [shardsFor(102, 1, 5), shardsFor(301, 1, 2)];
    const game = await openBatch([climb + 1, step, 0]);
    const { stage, line } = game;
    expect([stage.text('hero102/shards'), stage.text('hero301/shards'), stage.shows('hero402')]).toEqual([
      `${climb + 1}/${climb}`,
      `${step}/${step}`,
      false,
    ]);
    expect(stage.shows('quickEvolve/red')).toBe(true);
    const heads = stage.find('HeroLevelUpView/hero102').getComponentsInChildren(HeroItem);
    expect(heads.map(({ data }) => data.star)).toEqual([1, 5]);
    const pointsForStatue = () => Number(stage.text('statueExp').match(/\d+/)?.[0]);
    const pointsOfBoth = pointsForStatue();
    stage.tap('hero301');
    const promised = pointsForStatue();
    expect(pointsOfBoth).toBeGreaterThan(promised);
    // A change of the heroes' record must not tick the second hero again.
    updateData({ heroes: Data.HeroData.heroes });
    line.next(ServerMsg.hero_new_batch_starUp, { delay: 500 });
    stage.tap('evolveAll');
    stage.tap('evolveAll');
    await game.settle();
    expect(game.player.heroes.map(({ star, card }) => [star, card])).toEqual([
      [5, 1],
      [1, step],
      [1, 0],
    ]);
    expect(game.player.deeds.statuePoints).toBe(promised);
    await stage.play(3);
    expect([line.count(ServerMsg.hero_new_batch_starUp), stage.toasts]).toEqual([2, Array(2).fill('Hero Evolved')]);
    expect([stage.isOpen(ViewType.HeroLevelUpView), stage.shows('card102/red')]).toEqual([false, false]);
    // One hero is left who could evolve, and he has a dot of his own.
    expect([stage.shows('card301/red'), stage.shows('quickEvolve/red')]).toEqual([true, false]);
  });

  it('closes its page when the answer comes, also if the page was closed and opened again', async () => {
    const game = await openBatch([shardsFor(102, 1, 5)]);
    const { stage, line } = game;
    line.next(ServerMsg.hero_new_batch_starUp, { delay: 3000 });
    stage.tap('evolveAll');
    await stage.play(0.5);
    stage.tap('HeroLevelUpView/close');
    await stage.play(0.5);
    stage.tap('quickEvolve');
    await stage.play(0.6);
    expect(stage.isOpen(ViewType.HeroLevelUpView)).toBe(true);
    await game.settle();
    expect(stage.isOpen(ViewType.HeroLevelUpView)).toBe(false);
  });

  it('with nobody to evolve it says so and sends nothing', async () => {
    const { stage, line } = await openBatch([]);
    stage.tap('evolveAll');
    await stage.play(0.1);
    expect([stage.shows('nothing'), line.count(ServerMsg.hero_new_batch_starUp)]).toEqual([true, 0]);
    expect(stage.toasts).toEqual(['Please select a hero that can be evolved.']);
  });
});
