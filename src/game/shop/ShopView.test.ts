import { afterEach, expect, it } from 'vitest';
import { artifacts } from '#config/artifacts';
import { BASIC_RULES, HEROIC_RULES } from '#config/summon';
import { UNLOCKS } from '#config/unlocks';
import { worth } from '#config/worth';
import { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { color, StarRow } from '#game/common/widgets';
import { Const, Rating } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getHeroInfoById, getHeroInitCfgByQuality } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import type { Edition } from '#game/data/settings';
import { BuyType, ShopBox } from '#game/data/tables';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { secondsToNextDay } from '#server/core/calendar';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { enterMainScene } from '#tests/headless/enterMainScene';
import type { GameStage } from '#tests/headless/openGame';
import { EPIC_RECRUIT } from './boxes';

afterEach(() => Object.assign(Global, { ArtUnlockGuide: false, ArtUnlockGuideStep: 0 }));

async function openShop(goods = {}, change?: (player: Player) => void) {
  const setUp = (player: Player) => {
    Object.assign(player.goods, goods);
    change?.(player);
  };
  const game = await enterMainScene({ preset: 'day3', setUp });
  const tap = async (name: string, seconds = 0.7) => {
    game.stage.tap(name);
    await game.stage.play(seconds);
  };
  await tap('btn_shop');
  return Object.assign(game, { tap });
}

/** Whether all cards are dealt. Until then it closes the screens that present rare heroes. */
const allDealt = (stage: GameStage) => () => {
  if (stage.isOpen(ViewType.ShopHighQView)) UIView._ins.onBackPressed();
  return stage.shows('btnClose');
};

it('a free claim shows its gift, clears the red dot and starts the wait', async () => {
  const { stage, tap, line } = await openShop();
  const diamonds = Data.PlayerData.diamond;
  await tap('gemBox/claim');
  expect(stage.text('ShopDCGetView/amount')).toBe(`x${Data.PlayerData.diamond - diamonds}`);
  await tap('ShopDCGetView/confirm');
  await tap('gemBox/claim');
  expect(stage.text('gemBox/left')).toMatch(/^Free after 00:0\d$/);
  expect([stage.shows('gemBox/red'), line.count(ServerMsg.shop_buy)]).toEqual([false, 1]);
});

it('the first visit of a new day shows its gifts', async () => {
  const { stage, tap, line } = await openShop();
  for (const name of ['gemBox/claim', 'ShopDCGetView/confirm', 'btn_battle']) await tap(name);
  stage.time.jump(secondsToNextDay(stage.time.now()) * 1000);
  await tap('btn_shop', 7);
  expect([stage.shows('gemBox/red'), line.count(ServerMsg.shop_show)]).toEqual([true, 0]);
});

it('a free recruit offers no further one for money, and has a wait of its own', async () => {
  const { stage, tap } = await openShop();
  Data.constConfig.recruitTime = 600;
  await tap('basic/claim');
  await stage.until(allDealt(stage), 60);
  expect(stage.shows('again')).toBe(false);
  expect(Data.ADCDList[EPIC_RECRUIT.slot]).toBeGreaterThan(500);
});

it.each([
  ['basic', BASIC_RULES],
  ['heroic', HEROIC_RULES],
])('the %s recruit tells its own odds', async (card, { odds }) => {
  const { stage, tap } = await openShop();
  await tap(`${card}/rates`);
  expect(stage.text('ShopHeroRateView')).toContain(`Common Hero ${odds[0]}.00% Rare Hero ${odds[1]}.00%`);
});

it('after ten summons ten more are offered for scrolls, and the bonus of a full bar shows when the cards close', async () => {
  const { stage, tap } = await openShop({ legendScroll: 20 });
  await tap('heroic/ten');
  await stage.until(allDealt(stage), 60);
  expect(stage.text('again')).toContain('10');
  await tap('btnClose');
  expect(stage.text('CommonRewardView')).toMatch(/ 50$/);
  expect(stage.text('heroic')).toContain('5/20 ? 2 ');
});

it('each draw says how far off its next bonus and legendary are; a locked wish also names its level', async () => {
  const { stage, records } = await openShop({}, (player) => {
    player.level = UNLOCKS.artifacts.level;
    Object.assign(player.summons.basic, { draws: 13, dry: 4 });
    Object.assign(player.summons.heroic, { draws: 27, dry: 5 });
    Object.assign(player.summons.well, { draws: 28, dry: 6 });
  });
  expect(['basic', 'heroic', 'wish'].map((card) => stage.text(card))).toEqual([
    expect.stringContaining('56 more summon to get Legendary Hero 3/10 ? 25'),
    expect.stringContaining('15 more summon to get Legendary Hero 7/20 ? 2'),
    expect.stringContaining('14 more Wish to get Legendary Artifact 8/10 ? 1'),
  ]);
  expect(stage.find('LuckNode/water').y, 'little luck is little water').toBeLessThan(20);

  Data.TeamData.level = UNLOCKS.artifacts.level - 1;
  updateData({ shop: records.shop });
  expect(stage.text('wishShut')).toContain(`reaches ${UNLOCKS.artifacts.level}. 14 more Wish`);
});

it('each gift and draw tells what it gives or costs, and how often it is free', async () => {
  const { stage, records } = await openShop({}, (player) => {
    player.level = UNLOCKS.artifacts.level;
  });
  const shop = structuredClone(records.shop);
  for (const [index, box] of (shop?.shopList ?? []).entries())
    Object.assign(box, { price: 21 + index, remainCnt: 31 + index });
  updateData({ shop: { ...shop, price10: 41, aPrice10: 42 } });
  const boxOf = (uuid: ShopBox) => Data.ShopData.shopList?.find((box) => box.uuid === uuid) ?? {};
  const [gold, gems, exp, basic] = [ShopBox.Gold, ShopBox.Diamond, ShopBox.Exp, ShopBox.EpicRecruit].map(boxOf);
  const told: [place: string, ...numbers: (number | undefined)[]][] = [
    ['goldBox', gold.rewardGoldNum?.[0], gold.remainCnt],
    ['gemBox', gems.rewardDiamondNum?.[0], gems.remainCnt],
    ['experienceBox', exp.rewardExpNum?.[0], exp.remainCnt],
    ['basic', basic.remainCnt],
    ['heroic/btnHeroBoxOne', boxOf(ShopBox.LegendRecruit).price],
    ['heroic/ten', 41],
    ['wish/btnArtBoxOne', boxOf(ShopBox.Wish).price],
    ['wish/ten', 42],
  ];
  const isTold = (place: string, number = 0) => isWritten(number, textsUnder(stage.find(place)));
  expect(told.filter(([place, ...numbers]) => !numbers.every((number) => isTold(place, number)))).toEqual([]);
});

it('the bonuses of several draws are added up', async () => {
  const { stage, tap, line } = await openShop({ legendScroll: 20 });
  const withBonus = (answer: object) => ({ ...answer, triggerRewards: { soulStone3: 50 } });
  line.next(ServerMsg.shop_buy, { change: withBonus }, { change: withBonus });
  await tap('heroic/ten');
  await stage.until(allDealt(stage), 60);
  const price = stage
    .find('again')
    .getComponentsInChildren(Label)
    .find((label) => label.string === '10');
  expect(price?.color, 'just enough for ten more').toBe(color.white);
  await tap('again');
  await stage.until(allDealt(stage), 60);
  expect(stage.text('again')).toContain(String(10 * worth('legendScroll')));
  await tap('btnClose');
  expect(stage.text('CommonRewardView')).toMatch(/ 100$/);
});

it('the specials are restocked for a video, and then not again until its wait is over', async () => {
  const { stage, tap, line } = await openShop();
  const left = Data.ShopData.refreshCnt ?? 0;
  for (const _attempt of [1, 2]) {
    await stage.open(ViewType.ShopSaleRefView, { remainFreshCnt: left });
    await tap('ShopSaleRefView/refresh');
  }
  expect([Data.ShopData.refreshCnt, line.count(ServerMsg.shop_refresh_hero)]).toEqual([left - 1, 1]);
});

it('missing scrolls are offered for diamonds, and paid once although the answer is lost', async () => {
  const game = await openShop({ legendScroll: 3, diamond: 7 * worth('legendScroll') });
  await game.tap('heroic/ten');
  expect([game.stage.isOpen(ViewType.CommonTipView), game.line.count(ServerMsg.shop_buy)]).toEqual([true, 0]);
  expect(game.stage.text('CommonTipView/message')).toContain(`Buy 7 more for ${7 * worth('legendScroll')} Gems`);
  game.line.next(ServerMsg.shop_buy, 'cutAnswer');
  await game.tap('CommonTipView/confirm');
  await game.settle();
  await game.stage.until(() => game.stage.isOpen(ViewType.ShopHeroGetView));
  expect([game.player.goods.diamond, Data.PlayerData.diamond]).toEqual([0, 0]);
});

it('a draw costs its diamonds once if it takes two scrolls, and is not held up if it takes none', async () => {
  const { stage, tap, line } = await openShop({ legendScroll: 0, diamond: 10_000 });
  const row = Data.shopConfig.find(({ uuid }) => uuid === ShopBox.LegendRecruit);
  const gems = worth('legendScroll');
  Object.assign(row ?? {}, { buyType: [BuyType.Diamond, BuyType.Scroll], price: [gems, 2] });
  await tap('heroic/btnHeroBoxOne');
  expect(stage.text('CommonTipView/message')).toContain(`Buy 1 more for ${gems} Gems`);
  UIView._ins.destroyView(ViewType.CommonTipView);

  Object.assign(row ?? {}, { buyType: [BuyType.Diamond], price: [gems] });
  await tap('heroic/btnHeroBoxOne');
  expect([stage.isOpen(ViewType.CommonTipView), line.count(ServerMsg.shop_buy)]).toEqual([false, 1]);
});

it('scrolls that the draw before may have taken do not pay for another one until its answer', async () => {
  const { stage, tap, line } = await openShop({ legendScroll: 20 });
  await tap('heroic/ten');
  await stage.until(allDealt(stage), 60);
  line.next(ServerMsg.shop_buy, { delay: 3000 });
  for (const name of ['again', 'btnClose', 'CommonRewardView/anywhere', 'heroic/btnHeroBoxOne']) await tap(name, 0.6);
  expect(Http._ins.countOf(ServerMsg.shop_buy)).toBe(1);
});

it('the cards wait for the reveal of a rare new hero, and ignore reveals from elsewhere', async () => {
  const { stage, tap } = await openShop();
  const cards = () => stage.findAll('cards/card').length;
  // One hero comes twice.
  const rewards = { heroNew_303: 1, hero_302: 3, heroNew_304: 1, 'heroNew_304+10': 1, gold: 5 };
  await stage.open(ViewType.ShopHeroGetView, { rewards });
  EventCenter.dispatchEvent(EventConst.CONTINUE_SHOW_RWD);
  await stage.play(5);
  expect([cards(), stage.isOpen(ViewType.ShopHighQView), stage.shows('btnClose')]).toEqual([3, true, false]);
  expect(stage.text('ShopHighQView')).toContain('Marksman Castle Guardian Ranged');
  const [boom] = stage.findAll('cards/card');
  const stars = boom.getComponentsInChildren(StarRow).filter(({ node }) => node.activeInHierarchy);
  const ownStars = getHeroInitCfgByQuality(getHeroInfoById(302)?.quality ?? 0)?.star;
  expect([stage.text(boom), ...stars.map(({ count }) => count)]).toEqual(['x3 Granny Boom', ownStars]);
  expect(stage.findAll('cards/card/new'), 'of three cards, one is of a new hero').toHaveLength(1);
  await tap('ShopHighQView/confirm');
  await stage.play(0.5);
  expect(stage.isOpen(ViewType.ShopHighQView)).toBe(false);
  EventCenter.dispatchEvent(EventConst.CONTINUE_SHOW_RWD);
  await stage.play(1);
  expect([cards(), stage.shows('btnClose')]).toEqual([5, true]);
});

it('a rare new hero can be shared in the two chat apps, once, for the gems that the button names', async () => {
  const { stage, tap, settle } = await openShop({}, (player) => grant(player, { hero_304: 1 }));
  const sharing = { isRewarded: true, offerInMenu() {}, open: async () => {}, ask: async () => true };
  const button = 'ShopHighQView/share';
  const offeredIn: Edition[] = [];
  for (const edition of ['tw', 'tt', 'qq', 'wx'] as const) {
    UIView._ins.destroyView(ViewType.ShopHighQView);
    asEdition(edition, { sharing });
    await stage.open(ViewType.ShopHighQView, { icon: 'heroNew_304', num: 1 });
    await stage.until(() => stage.shows('ShopHighQView/confirm'), 10);
    if (stage.shows(button)) offeredIn.push(edition);
  }
  expect(offeredIn).toEqual(['qq', 'wx']);

  const { diamond } = Data.PlayerData;
  const gems = Number(stage.text(button).match(/\d+/));
  await stage.play(0.5);
  await tap(button);
  await settle();
  expect([Data.PlayerData.diamond - diamond, stage.shows(button)]).toEqual([gems, false]);
});

it('repeated taps that close the reveal of a rare hero do not press "Again" in the same place', async () => {
  const { stage, line } = await openShop({ legendScroll: 5 });
  await stage.open(ViewType.ShopHeroGetView, { rewards: { heroNew_304: 1 } });
  await stage.until(() => stage.shows('ShopHighQView/confirm'), 10);
  await stage.play(0.5);
  const { y } = stage.find('ShopHighQView/confirm').toWorld();
  const tapThere = async (seconds: number) => {
    stage.tapAt({ x: 450, y });
    await stage.play(seconds);
  };
  while (!stage.shows('again')) await tapThere(0.4);
  await tapThere(1);
  expect(line.count(ServerMsg.shop_buy)).toBe(0);
  await tapThere(0.1);
  expect(line.count(ServerMsg.shop_buy)).toBe(1);
});

it('drawn cards can be closed even if a reward under them is still revealing its hero', async () => {
  const { stage } = await openShop();
  showRewardCommon({ heroNew_304: 1 });
  await stage.until(() => stage.isOpen(ViewType.ShopHighQView));
  await stage.open(ViewType.ShopHeroGetView, { rewards: { heroNew_304: 1 } });
  await stage.until(() => stage.shows('btnClose'), 10);
});

it('the survey follows the first legendary hero, when the cards close', async () => {
  const { stage, tap } = await openShop();
  Data.PlayerData.clientData[Const.SATISFACTION_RECORD] = 0;
  for (const isAsked of [true, false]) {
    await stage.open(ViewType.ShopHeroGetView, { rewards: { hero_302: 1 } });
    await stage.play(4);
    await tap('btnClose', 2);
    expect(stage.isOpen(ViewType.SatisfactionView)).toBe(isAsked);
    expect(Data.PlayerData.clientData[Const.SATISFACTION_RECORD]).toBe(Rating.Asked);
    if (isAsked) await tap('SatisfactionView/close');
  }
});

it('the reveal of an artifact says whether it is legendary or mythic', async () => {
  const { stage } = await openShop();
  const words: string[] = [];
  for (const quality of [3, 4]) {
    const icon = `special${artifacts.find((row) => row.quality === quality)?.artifactId}`;
    await stage.open(ViewType.ShopArtifactHighQView, { icon, num: 1 });
    words.push(stage.text('ShopArtifactHighQView'));
    UIView._ins.destroyView(ViewType.ShopArtifactHighQView);
  }
  expect(words).toEqual([expect.stringContaining('Legendary'), expect.stringContaining('Mythic')]);
});

it('each card of a wish tells how many of its goods have come, and "Again" makes another wish', async () => {
  const game = await openShop({ jewel: 1, legendScroll: 1 });
  const { stage } = game;
  await stage.open(ViewType.ShopArtifactGetView, { rewards: { dust1: 30, dust2: 10 } });
  await stage.until(allDealt(stage), 10);
  expect(stage.findAll('cards/card').map((card) => stage.text(card))).toEqual(['x30', 'x10']);
  await game.tap('again');
  expect(game.player.goods).toMatchObject({ jewel: 0, legendScroll: 1 });
});

it('the result of a draw without goods can be closed', async () => {
  const { stage } = await openShop();
  await stage.open(ViewType.ShopArtifactGetView, { rewards: {} });
  expect(stage.shows('btnClose')).toBe(true);
});

it('the artifact guide leads through a wish to the hero tab; the luck rises after the wish is closed', async () => {
  const { stage, tap } = await openShop({ jewel: 1 });
  await tap('btn_battle');
  Object.assign(Global, { ArtUnlockGuide: true, ArtUnlockGuideStep: 1 });
  await tap('btn_shop', 1.3);
  const luck = stage.text('LuckNode/luck');
  expect(stage.shows('btnArtBoxOne/ArtFinger')).toBe(true);
  await tap('btnArtBoxOne', 3);
  if (stage.isOpen(ViewType.ShopArtifactHighQView)) await tap('ShopArtifactHighQView/anywhere');
  expect([stage.shows('btnClose/ArtFinger'), stage.text('LuckNode/luck')]).toEqual([true, luck]);
  await tap('btnClose', 1.6);
  expect([stage.shows('heroFinger'), stage.text('LuckNode/luck')]).toEqual([
    true,
    `Lucky: ${Data.ShopData.luckyValue}`,
  ]);
});
