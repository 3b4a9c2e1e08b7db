/** The market against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getPayCfgByPid, getPayGoodChoicesById } from '#game/data/lookups/purchases';
import { MarketProduct } from '#game/data/tables';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { DAY_MS } from '#server/core/calendar';
import { countOf, goodsOf, sumOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { type LoginOptions, logIn } from '#tests/headless/logIn';
import { optionsOnOffer } from './deals/choice';
import { dealDots, fundDots, isMarketRed } from './dots';
import { FUNDS, isBought } from './funds/funds';

afterEach(() => vi.restoreAllMocks());

async function market(data: { first?: number; second?: number }, account: LoginOptions = { preset: 'day3' }) {
  const game = await logIn(account);
  const { stage } = game;
  // In this edition no store names the prices, so those of the tables are shown.
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  await stage.open(ViewType.MarketView, data);
  await stage.play(1);
  /** Taps a control, and closes the rewards that follow. */
  const tap = async (name: string) => {
    stage.tap(name);
    await game.settle();
    await stage.play(0.6);
    UIView._ins.destroyView(ViewType.CommonRewardView);
    await stage.play(0.6);
  };
  const shows = (name: string) => stage.shows(name);
  return { game, stage, tap, shows };
}

test.each([
  [{}, 'day3', 'normalNode'],
  [{ first: 1 }, 'guided', 'rail/monthCards'],
  [{ first: 1, second: 2 }, 'day3', 'milestone10'],
  [{ first: 2, second: 6 }, 'guided', 'doubled'],
  [{ first: 3 }, 'day3', 'level2'],
] as const)('the market, opened with %o on %s, shows %s', async (data, preset, name) => {
  expect((await market(data, { preset })).shows(name)).toBe(true);
});

test('a player with too few gems is led to the packs of gems', async () => {
  const { stage, tap, shows } = await market({ first: 1 }, { preset: 'guided' });
  await stage.open(ViewType.DiamondLessView);
  await tap('go');
  expect(shows('doubled')).toBe(true);
  expect(stage.text('deal1')).toBe('60 60 +100% First Top-up ￥6');
});

test('the sheet of the market begins at the same height on every page, also on a tall phone', async () => {
  const { stage, tap } = await market({}, { preset: 'day3', stage: { height: 1624 } });
  const tops: number[] = [];
  for (const page of ['fundsPage', 'dealsPage', 'passPage']) {
    await tap(page);
    const { y, height } = stage.find('sheet').worldBox;
    tops.push(Math.round(y + height));
  }
  expect(new Set(tops).size).toBe(1);
});

test('a pass that is still locked tells when it opens', async () => {
  const { stage, shows } = await market({}, { preset: 'guided' });
  stage.tap('passPage');
  await stage.play(0.3);
  expect([shows('bpNode'), stage.text('Toast')]).toEqual([false, 'Clear Stage 2-10 to unlock']);
});

test('free deals light the red dots of their tabs and of the home entry until they are taken', async () => {
  const { stage, tap } = await market({});
  Object.assign(Data.PlayerData.battlePass, { battlePassDot: 0 });
  expect(dealDots()).toEqual([true, true, true, false, false, false, true]);
  for (const tab of ['starter', 'daily', 'weekly', 'specials']) {
    expect(isMarketRed()).toBe(true);
    await tap(tab);
    expect(stage.text('deal1/limit')).toBe('Limit: 1');
    await tap('deal1/buy');
    expect(stage.text('deal1/limit')).toBe('Limit: 0');
  }
  Data.VipData.valdorDot = 0;
  expect(isMarketRed()).toBe(false);
});

test('a month card is bought once, and its button then claims what it pays', async () => {
  const { stage, tap, shows } = await market({ first: 1 });
  for (const isClaimed of [false, true]) {
    await tap('smc/button');
    expect([stage.text('smc/time'), shows('smc/claimed')]).toEqual(['Remaining: 30d', isClaimed]);
  }
  expect(stage.text('privilege')).toContain('150/400 Get 250 points to Lv.4');
});

test("the tower fund's button buys that fund, not the other", async () => {
  const { tap } = await market({ first: 1, second: 2 });
  await tap('buyFund');
  expect(FUNDS.map(isBought)).toEqual([false, true]);
});

/** The diamonds of one season's pass, all levels together. */
const passDiamonds = () => {
  const levels = Data.battlePassConfig.filter(({ rewardCycle }) => rewardCycle === 1);
  return String(sumOf(...levels.map((row) => goodsOf(row.highRewardType, row.highRewardNum))).diamond);
};

test("the pass shows one season's rewards, which are locked until it is bought", async () => {
  const { stage, tap } = await market({ first: 3 });
  const { nextGrade, remainScore, fullScore } = Data.PlayerData.battlePass;
  const told = ['season', 'grade', 'bpNode/score'].map((name) => stage.text(name));
  expect(told).toEqual(['1', String(nextGrade), `${remainScore}/${fullScore}`]);
  expect(stage.findAll('level1/locked')).toHaveLength(2);
  await tap('buyPass');
  expect(textsUnder(stage.find('MarketBpBuyView'))).toContain(passDiamonds());
});

test('month cards, bundles and the fund tell their prices, and a card also all that it pays', async () => {
  const { stage, tap } = await market({ first: 1 });
  const priceOf = (product: string) => String(getPayCfgByPid(product)?.commodityPrice);
  const cards = { smc: Data.smallMonthConfig[0], bmc: Data.bigMonthConfig[0] };
  for (const [card, { diamondNum, rewardNum, dayRewardNum }] of Object.entries(cards)) {
    const texts = textsUnder(stage.find(card));
    expect([diamondNum, ...rewardNum, ...dayRewardNum].filter((number) => !isWritten(number, texts))).toEqual([]);
  }
  const told = [stage.text('smc/button'), stage.text('bmc/button')];
  await tap('towerFund');
  told.push(stage.text('buyFund'));
  await tap('dealsPage');
  await tap('specials');
  await tap('collections');
  for (const bundle of ['bundle1', 'bundle2']) {
    await tap(bundle);
    told.push(stage.text('MarketNormalGiftView/buy'));
  }
  const products = [MarketProduct.SmallCard, MarketProduct.BigCard, MarketProduct.TowerFund];
  const bundles = Data.payValueCollectionsConfig.map(({ buyID }) => buyID[0]);
  expect(told.map((text) => text.replace(/\D/g, ''))).toEqual([...products, ...bundles].map(priceOf));
});

test('in the third season the pass has the rewards of the first, and pays them also for levels claimed before', async () => {
  const setUp = (player: Player) => {
    player.createdAt -= 62 * DAY_MS;
  };
  const { stage, tap, shows } = await market({ first: 3 }, { preset: 'day3', setUp });
  expect(stage.text('season')).toBe('3');
  await tap('level2/continue');
  expect(textsUnder(stage.find('MarketBpBuyView'))).toContain(passDiamonds());
  await tap('MarketBpBuyView/buy');
  expect([shows('owned'), shows('buyPass'), shows('level2/locked')]).toEqual([true, false, false]);
  await tap('level2/claim');
  expect(shows('level2/claimed')).toBe(true);
});

test('the weekly deals tell how many days and hours they last', async () => {
  const { stage, tap } = await market({});
  Data.VipData.weeklyValidTime = 2 * 86_400 + 3 * 3600 + 60;
  await tap('weekly');
  expect(stage.text('clock')).toBe('Refresh in 2d 3h');
});

test('the monthly deals have no tab, but can be opened directly and sell up to their limit', async () => {
  const { game, stage, tap, shows } = await market({ first: 2, second: 4 });
  for (let taps = 0; taps < 3; taps++) await tap('deal2/buy');
  expect([shows('rail/monthly'), stage.text('deal2/limit')]).toEqual([false, 'Limit: 0']);
  expect([game.player.deals.md, game.line.count(ServerMsg.pay_test)]).toEqual([{ 2: 2 }, 2]);
});

test("a round's last claim brings the next round; the last round stays on the screen", async () => {
  const { stage, tap, shows } = await market({ first: 1, second: 1 }, { preset: 'day30' });
  await tap('milestone1/claim');
  expect([Data.VipData.gg, fundDots()[0]]).toEqual([{}, false]);
  for (const chapter of [1, 5]) {
    await tap('buyFund');
    expect(fundDots()[0]).toBe(true);
    await tap(`milestone${chapter}/claim`);
  }
  expect([shows('milestone8/claimed'), shows('buyFund')]).toEqual([true, false]);
  expect(stage.text('growthFund')).toBe('Growth FundI');
});

test('a fund shows a red dot for the chapters before the current one, and not for that one', async () => {
  await market({ first: 1, second: 1 }, { preset: 'day30' });
  const [last, ...others] = Data.growPackageConfig.toReversed();
  const claimed = Object.fromEntries(others.map(({ id }) => [id, 1]));
  Object.assign(Data.VipData, { gr: last.round, gp: last.round, gg: claimed });
  const news = [0, 1].map((further) => {
    Data.barrierData.map = last.num + further;
    return fundDots()[0];
  });
  expect(news).toEqual([false, true]);
});

test('a fund counts the last chapter, too, once it is cleared', async () => {
  const { stage, tap } = await market({ first: 1 });
  const [{ id, num }] = Data.growPackageConfig;
  const counts: string[] = [];
  for (const full of [0, 1]) {
    Object.assign(Data.barrierData, { map: num, full });
    await tap('growthFund');
    counts.push(stage.text(`milestone${id}/progress`));
    await tap('monthCards');
  }
  expect(counts).toEqual([`(${num - 1}/${num})`, `(${num}/${num})`]);
});

test('the chosen hero is shown, bought and kept, also behind an option that is no hero', async () => {
  const { game, stage, tap } = await market({ second: 7 });
  Object.assign(getPayGoodChoicesById(optionsOnOffer()[0]) ?? {}, { rewardType: 'gold' });
  await tap('switchHero');
  await tap('option408');
  await tap('MarketSelHeroView/preview');
  expect(stage.text('HeroInfoView')).toContain('Sanguine Count');
  UIView._ins.destroyView(ViewType.HeroInfoView);
  await tap('MarketSelHeroView/confirm');
  EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_SURE_CHANGE, { heroId: 105, isLeft: true });
  expect(stage.text('deal2')).toContain('60 6 60');
  await tap('deal2/buy');
  expect(countOf(game.player, 'fragment_408')).toBe(6);
  expect(game.player.clientData[Const.MARKET_NORMAL_SEL_HERO]).toBe(8);
  expect(stage.text('chosenHero')).toContain('Sanguine Count');
});

test('if the stored choice of a hero is no longer among the options, the first one counts', async () => {
  const setUp: LoginOptions['setUp'] = ({ clientData }) =>
    Object.assign(clientData, { [Const.MARKET_NORMAL_SEL_HERO]: 40 });
  const { game, stage, tap } = await market({ second: 7 }, { preset: 'day3', setUp });
  expect(stage.text('deal2')).toBe('60 4 60 Limit: 1 ￥6');
  await tap('deal2/buy');
  expect(countOf(game.player, 'fragment_105')).toBe(4);
});
