/** The offers on the home screen, and the privilege levels, against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { PLACES } from '#config/places';
import { clock, rectsOverlap } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getPayCfgByPid, getTimeLimitPackage2sById } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import { Track } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import type { MarketPrivilegeView } from '#game/market/MarketPrivilegeView';
import { bonusLines } from '#game/market/privilege/bonusLines';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import type { PresetName } from '#server/player/presets';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import type { FirstRechargeView } from './FirstRechargeView';
import type { RewardSelView } from './RewardSelView';

afterEach(() => vi.restoreAllMocks());

async function withOffers(secondsLeft: Record<number, number>, preset: PresetName = 'day1') {
  const setUp = ({ gifts }: Player) => {
    for (const [id, left] of Object.entries(secondsLeft)) gifts.since[Number(id)] = clock.now() - (7200 - left) * 1000;
  };
  const game = await enterMainScene({ preset, setUp, stage: { fps: 10 } });
  const tap = async (...names: string[]) => {
    for (const name of names) {
      game.stage.tap(name);
      await game.stage.play(0.8);
    }
  };
  return Object.assign(game, { tap });
}

test('the first top-up opens by itself when no gift is cheaper', async () => {
  const { stage } = await enterMainScene({
    preset: 'day1',
    prepare: () => Object.assign(Global, { IsGiftShow: false }),
  });
  await stage.until(() => stage.isOpen(ViewType.FirstRechargeView));
});

test('each first top-up shows its own hero with his stars, its goods and its price', async () => {
  const { stage } = await logIn({ preset: 'day3' });
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  for (const [bought, { rewardNum, stars, buyID }] of Data.firstRechargeConfig.entries()) {
    Data.VipData.firstPay = bought;
    await stage.open(ViewType.FirstRechargeView);
    const texts = textsUnder(stage.find('FirstRechargeView'));
    const price = `￥${getPayCfgByPid(buyID[0])?.commodityPrice}`;
    expect(
      texts.filter((text) => text.endsWith(price)),
      'on the tag and on the button',
    ).toHaveLength(2);
    expect(rewardNum.filter((count) => !isWritten(count, texts))).toEqual([]);
    expect(stage.view<FirstRechargeView>(ViewType.FirstRechargeView).stars.count).toBe(stars);
    UIView._ins.destroyView(ViewType.FirstRechargeView);
  }
});

test('an announced gift opens as soon as no other screen covers the home screen', async () => {
  const { stage, tap } = await withOffers({ 1: 7000 }, 'day3');
  await stage.open(ViewType.BagView);
  Data.IsShowGiftView = true;
  await stage.play(1);
  expect(stage.isOpen(ViewType.Gift1View)).toBe(false);
  await tap('BagView/close');
  await stage.until(() => stage.isOpen(ViewType.Gift1View));
});

test('chosen rewards count only when confirmed, belong to their tier, and are what is bought', async () => {
  const game = await withOffers({ 1: 7000 });
  const { stage, tap } = game;
  await tap('gift1Node', 'tier2', 'Gift1View/reward1');
  const counts = getTimeLimitPackage2sById(Data.VipData.lp2?.[0].uus[1] ?? 0)?.choiceNum1 ?? [];
  expect(counts.map((_, index) => stage.text(`candidate${index + 1}`))).toEqual(counts.map(String));
  await tap(`candidate${counts.length}`);
  expect(stage.text('RewardSelView')).toContain(`*${counts.at(-1)}`);
  await tap('cancel', 'Gift1View/buy');
  expect(Data.VipData.cost).toBe(0);
  await tap('Gift1View/reward1', 'candidate1', 'forward', 'candidate1', 'candidate1', 'forward');
  expect([stage.shows('RewardSelView/hint'), stage.text('forward')]).toEqual([true, 'Next']);
  await tap('candidate1', 'forward', 'tier1');
  expect(stage.shows('Gift1View/empty')).toBe(true);
  await tap('tier2', 'Gift1View/buy');
  expect(game.player.goods).toMatchObject({ fragment_105: 15, vipExp: 300 });
  expect([stage.isOpen(ViewType.Gift1View), stage.shows('gift1Node')]).toEqual([false, false]);
});

test('the goods for the next slot are in view after a choice from the end of a long list', async () => {
  const { stage } = await logIn();
  const all = Data.payGoodChoicesConfig.map(({ uuid }) => uuid);
  const slots = [all, all.slice(0, 2)];
  const picking = { index: 1, chooseRwdArr: slots, chooseNumArr: slots, choosedIdArr: [all[0]], totalNum: 2, uuid: 1 };
  await stage.open(ViewType.RewardSelView, picking);
  stage.view<RewardSelView>(ViewType.RewardSelView).scroll.scrollToBottom();
  stage.tap('forward');
  await stage.play(0.5);
  expect(rectsOverlap(stage.find('candidate1').worldBox, stage.find('candidates').worldBox)).toBe(true);
});

test('each size of a gift pack shows its own price, also on the button', async () => {
  const { stage, tap } = await withOffers({ 1: 7000 });
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  await tap('gift1Node');
  for (const [tier, price] of Object.entries({ tier1: '￥6', tier2: '￥30' })) {
    await tap(tier);
    expect([stage.text(tier), stage.text('Gift1View/buy')]).toEqual([price, price]);
  }
});

test('an offer names the stage whose boss has fallen, on whichever difficulty', async () => {
  const bosses = PLACES.filter(({ kind }) => kind === 'boss');
  const places = [Track.Normal, Track.Hard, Track.Nightmare].map((track) => {
    const index = bosses.findLastIndex((boss) => boss.track === track);
    return { id: index + 1, name: `${bosses[index].map}-${bosses[index].largeLevel}` };
  });
  const { stage, tap } = await withOffers(Object.fromEntries(places.map(({ id }) => [id, 7000])));
  await tap('gift1Node');
  const words = ['Stage', 'Difficult Stage', 'Nightmare Stage'];
  for (const [index, { id, name }] of places.entries())
    expect(stage.text(`offer${id}/description`)).toContain(`cleared ${words[index]} ${name}.`);
});

test('an offer that ends while rewards are chosen for another changes neither page nor tier', async () => {
  const game = await withOffers({ 1: 7000, 2: 6 });
  const { stage, tap } = game;
  await tap('gift1Node', 'Gift1View/right', 'offer1/tier2', 'offer1/reward1');
  await stage.play(6);
  updateData({ vip: game.records.vip });
  await tap('candidate1', 'forward', 'candidate1', 'forward', 'offer1/buy');
  expect(game.player.goods).toMatchObject({ fragment_105: 15, vipExp: 300 });
});

test('the countdowns go on after an answer has replaced the offers; the home entry goes with the last offer', async () => {
  const game = await withOffers({ 1: 4, 2: 12 });
  const { stage, tap } = game;
  await tap('gift1Node');
  updateData({ vip: game.records.vip });
  await stage.until(() => stage.text('offer2/time') === 'Expires in 00:00:05');
  expect(stage.text('gift1Time')).toBe('00:00:05');
  await stage.play(7);
  expect([Data.VipData.lp2, stage.shows('gift1Node')]).toEqual([[], false]);
});

test.each([
  ['week', 7, '￥30'],
  ['month', 30, '￥68'],
])('a %s of VIP lasts %i days and costs %s', async (button, days, price) => {
  const { stage, tap } = await withOffers({});
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  await tap('vipNode');
  expect(stage.text(`VipView/${button}`)).toContain(price);
  const untold = Data.vipConfig.filter(
    ({ id, additionNum }) => !isWritten(additionNum, textsUnder(stage.find(`VipView/benefit${id}`))),
  );
  expect(untold).toEqual([]);
  await tap(`VipView/${button}`);
  expect(Math.ceil((Data.VipData.v ?? 0) / 86_400)).toBe(days);
  expect([stage.shows('VipView/invitation'), stage.text('VipView/remaining')]).toEqual([
    false,
    expect.stringContaining(String(days)),
  ]);
});

test('the VIP page says how long a week lasts, even if the answer to its purchase was lost', async () => {
  const { stage, line, tap } = await withOffers({});
  await tap('vipNode');
  line.next(ServerMsg.pay_test, { forGood: 'cutAnswer' });
  await tap('VipView/week');
  await stage.until(() => stage.shows('VipView/remaining'));
  await stage.play(1);
  expect(stage.text('VipView/remaining')).toContain('7d');
});

test('the gift of a privilege level is given from that level on', async () => {
  const { stage } = await logIn({ preset: 'day3' });
  await stage.open(ViewType.MarketPrivilegeView);
  await stage.play(1);
  const claims: boolean[] = [];
  const own = Data.VipData.valdorLevel ?? 0;
  for (const level of [own, own + 1]) {
    const texts = textsUnder(stage.find('MarketPrivilegeView'));
    expect(texts.filter((text) => text.includes(` Lv. ${level} `) || text.startsWith(`Lv. ${level} `))).toHaveLength(2);
    expect(Data.valdorAddTypeConfig[level].num.filter((count) => !isWritten(count, texts))).toEqual([]);
    stage.tap('MarketPrivilegeView/claim');
    await stage.play(1.5);
    claims.push(stage.isOpen(ViewType.CommonRewardView));
    UIView._ins.destroyView(ViewType.CommonRewardView);
    await stage.play(0.5);
    stage.tap('MarketPrivilegeView/right');
    await stage.play(1);
  }
  expect(claims).toEqual([true, false]);

  Data.VipData.valdorLevel = Data.valdorAddTypeConfig.at(-1)?.privilegeLevel;
  UIView._ins.destroyView(ViewType.MarketPrivilegeView);
  await stage.open(ViewType.MarketPrivilegeView);
  expect(stage.shows('MarketPrivilegeView/right')).toBe(false);
});

test('a privilege level is shown from its first bonus, also on a page whose last level was scrolled', async () => {
  const { stage } = await logIn({ preset: 'day3' });
  const { valdorAddAttrConfig: lines } = Data;
  Data.valdorAddAttrConfig = [...lines, ...lines, ...lines];
  await stage.open(ViewType.MarketPrivilegeView);
  await stage.play(1);
  const { scroll } = stage.view<MarketPrivilegeView>(ViewType.MarketPrivilegeView).pages[0];
  scroll.scrollToBottom();
  expect(scroll.offset.y).toBeGreaterThan(0);
  // Two pages take turns, so this one shows the level after next.
  stage.tap('MarketPrivilegeView/right');
  await stage.play(1);
  stage.tap('MarketPrivilegeView/right');
  await stage.play(1);
  expect(scroll.offset.y).toBe(0);
});

test("VIP's benefits begin right below the folding panel, open or not", async () => {
  const { stage, tap } = await withOffers({});
  await tap('vipNode');
  const firstRow = () => {
    const [field, row] = ['VipView/field', 'VipView/benefit1'].map((name) => stage.find(name).worldBox);
    return Math.round(field.y + field.height - row.y - row.height);
  };
  const distance = firstRow();
  await tap('fold');
  expect([stage.shows('adPanel'), firstRow()]).toEqual([true, distance]);
  await tap('fold');
  expect([stage.shows('adPanel'), firstRow(), stage.shows('VipView/benefit5')]).toEqual([false, distance, true]);
});

test('a bonus line needs all its kinds and a value, and shares are cut to a tenth of a percent', async () => {
  await logIn();
  Data.valdorAddTypeConfig = [
    {
      privilegeLevel: 0,
      type: [],
      num: [],
      additionType: ['1', '2', '3', '10', '11', '12'],
      additionNum: [0.0999, 0, 0.1, 0.58, 123_456, 0],
    },
  ];
  expect(bonusLines(0).map(({ key, values }) => i18n.t(key, values).replace(/<.*?>/g, ''))).toEqual([
    'Hero ATK +9.9%',
    'Patrol gold and EXP +58%',
    'Free claims a day: gold +123k, gems +0',
  ]);
});
