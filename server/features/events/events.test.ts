/** The weekly and monthly events, the seven days and the top-up event. */
import { describe, expect, test } from 'vitest';
import { configFile as file } from '#config/index';
import { SEVEN_DAYS } from '#config/sevenDays';
import { worth } from '#config/worth';
import type { SevenDayRecord } from '#game/data/records';
import { BtnGotType, CyclePageType as Page } from '#game/data/tables';
import { translate } from '#game/i18n/tables';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import { keepers } from '../../core/Keeper';
import { addDeed, type Deed } from '../../player/deeds';
import { countOf, grant, sumOf } from '../../player/goods';
import { CLAIMED, ENDED, NOT_REACHED, SOLD_OUT } from '../../player/refusals';
import { LOCKED } from '../../player/unlocks';
import { playEightWeeks, type Request } from '../../testing/eightWeeks';
import { secondsToCyclePage, secondsToEvent } from '../../testing/eventDates';
import { TestClient } from '../../testing/TestClient';

const DAY = 24 * 3600;
const week = (client: TestClient) => client.records.weeklyActivityInfo ?? expect.unreachable();
const refusal = (client: TestClient, ...request: Request) => client.send(...request).errmsg;
const order = (purchaseId: string) => ({ purchaseId, id: 0, cid: [] });
const does = (client: TestClient, deed: Deed, count: number, detail?: string | number) =>
  client.edit((player) => addDeed(player, deed, count, detail));

function later(seconds: (now: number) => number, client = new TestClient({ preset: 'day8' })) {
  client.passTime(seconds(client.now));
  client.logIn();
  return client;
}
const onPage = (page: Page) => later((now) => secondsToCyclePage(page, now));
const mailed = ({ player }: TestClient) =>
  player.mailbox.mails.filter((mail) => /has ended/.test(JSON.stringify(mail))).map(({ rewards }) => rewards);

describe('over eight weeks these events open, pay once a round, close and come back empty', () => {
  test('the weekly pages', () => {
    const goods = (rows: { id: number; limitNum: number }[]) =>
      rows.flatMap(({ id, limitNum }) => Array(limitNum).fill(id));
    const packs = (rows: typeof file.weeklyRecruitShops) =>
      goods(rows.filter((row) => row.buyCondition !== BtnGotType.RMB));
    const rows: Record<number, number[]> = {
      [Page.HeroRecruit]: file.weeklyHeroRecruits.map(({ id }) => id),
      [Page.Artifact]: file.weeklyArtifactWishes.map(({ id }) => id),
      [Page.RecruitShop]: packs(file.weeklyRecruitShops),
      [Page.CrystalShop]: packs(file.weeklyCrystalShops),
      [Page.CrystalCollect]: goods(file.weeklyCrystalCollects.slice(0, 2)),
      [Page.Business]: goods(file.weeklyBlackMarkets.slice(-1)),
      [Page.RecruitBusiness]: goods(file.weeklyRecruitMarkets.slice(-1)),
    };
    const rounds = playEightWeeks({
      event: 'cyclePages',
      isOpen: (client) => week(client).open,
      progress: (client) => ({ ...week(client), activity: 0, rShopDot: 0, cShopDot: 0 }),
      earn(client) {
        for (const deed of ['summon', 'wish'] as const) does(client, deed, 500);
        client.edit((player) => grant(player, { diamond: 5000, crystal: 900 }));
      },
      claims: (client) =>
        week(client).activity.flatMap((type) => (rows[type] ?? []).map((id): Request => ['weekly_got', { type, id }])),
    });
    expect(rounds).toBe(8);
  });

  test('the monthly races', () => {
    const rounds = playEightWeeks({
      event: 'month',
      isOpen: ({ records }) => records.monthlyActivityInfo?.valid,
      progress: ({ records }) => records.monthlyActivityInfo,
      earn(client) {
        does(client, 'heroGained', 100, 5);
        does(client, 'arenaFight', 200, 'won');
      },
      claims: () => [
        ...file.monthlyHeroIntegrals.map(({ id }): Request => ['month_got', { type: 'hero', id }]),
        ...file.monthlyArenaIntegrals.map(({ id }): Request => ['month_got', { type: 'arena', id }]),
      ],
    });
    expect(rounds).toBe(2);
  });

  test('the top-up event', () => {
    const rounds = playEightWeeks({
      event: 'topUp',
      isOpen: ({ records }) => records.paymentInfo?.countdown,
      progress: ({ records }) => records.paymentInfo,
      earn: (client) => does(client, 'payment', 2000),
      claims: () => file.paymentRewards.map(({ id }) => ['payment_got_rewards', { id }]),
    });
    expect(rounds).toBe(2);
  });
});

test("a ladder's next round opens when all goals of this one are claimed, and counts what was done beyond them", () => {
  const client = onPage(Page.HeroRecruit);
  const first = file.weeklyHeroRecruits.filter(({ round }) => round === 1);
  const [top, next] = [first[first.length - 1], file.weeklyHeroRecruits[first.length]];
  const claim = ({ id }: { id: number }): Request => ['weekly_got', { type: Page.HeroRecruit, id }];
  does(client, 'summon', top.recruitIntegral - 1);
  expect(refusal(client, ...claim(top))).toBe(NOT_REACHED.en);
  does(client, 'summon', 1 + next.recruitIntegral);
  expect(refusal(client, ...claim(next))).toBe(NOT_REACHED.en);
  expect(client.call(...claim(top)).rewards).toEqual(rewardsOfRows(first));
  expect(week(client)).toMatchObject({ hrRound: 2, hCnt: next.recruitIntegral, hDot: 1 });
  client.call(...claim(next));
  expect(week(client).hDot).toBe(0);
});

test('the monthly races count heroes by quality and fights by outcome', () => {
  const client = onPage(Page.HeroRecruit);
  const before = client.records.monthlyActivityInfo?.heroIntegral ?? 0;
  client.edit((player) => grant(player, { hero_101: 2, hero_102: 1, hero_104: 1, hero_302: 1, hero_105: 1 }));
  does(client, 'arenaFight', 4, 'won');
  does(client, 'arenaFight', 2, 'lost');
  expect(client.call('month_show').monthlyActivityInfo).toMatchObject({
    heroIntegral: before + 115,
    arenaIntegral: 10,
    arenaIntegralDot: 1,
  });
});

test("the weekly shops take their price, and refuse another week's rows, packs for money, and players who have not unlocked them", () => {
  const client = onPage(Page.Business);
  const [box] = file.weeklyBlackMarkets;
  const { diamond } = client.player.goods;
  client.call('weekly_got', { type: Page.Business, id: box.id });
  expect(client.player.goods.diamond).toBe(diamond - box.price);
  expect(week(client).bmRemainCnt[box.id]).toBe(box.limitNum - 1);

  const { goods } = client.player;
  expect(refusal(client, 'weekly_got', { type: Page.CrystalCollect, id: 1 })).toBe('Not enough resources.');
  expect(refusal(client, 'weekly_got', { type: Page.RecruitShop, id: 1 })).toBe(ENDED.en);
  expect(refusal(client, 'pay_test', order(file.weeklyRecruitShops[1].buyID[0]))).toBe(ENDED.en);
  expect(refusal(client, 'weekly_got', { type: Page.CrystalShop, id: 2 })).toMatch(/not currently for sale/);
  expect(client.player.goods).toEqual(goods);
  expect(refusal(client.another('bob', 'guided'), 'weekly_got', { type: Page.CrystalShop, id: 1 })).toBe(LOCKED.en);
});

test('patrols find crystals only in the week of the crystals', () => {
  const found = (client: TestClient) => client.call('hangup_rewards_got').rewards?.crystal;
  expect(found(onPage(Page.CrystalCollect))).toBeGreaterThan(0);
  expect(found(onPage(Page.HeroRecruit))).toBeUndefined();
  expect(found(later((now) => secondsToCyclePage(Page.CrystalCollect, now, 0)))).toBeUndefined();
});

test('goods that an event takes away at its end say so', () => {
  const lapsing = keepers().flatMap(({ events = [] }) => events.flatMap(({ plan }) => plan.lapses ?? []));
  const rows = file.goodTools.filter(({ type }) => lapsing.includes(type));
  expect(rows.length).toBe(lapsing.length);
  const words = rows.map(({ description }) => translate('en', description));
  expect(words.filter((text) => !/gone when|before the week ends/i.test(text))).toEqual([]);
});

describe('nothing is lost that was paid for', () => {
  const pack = file.weeklyCrystalShops[1];
  const { crystal, diamond } = rewardsOfRow(pack);
  const packOrder = order(pack.buyID[0]);

  test('crystals lapse with their week; the bought ones come back as diamonds', () => {
    const client = onPage(Page.CrystalShop);
    client.edit((player) => grant(player, { crystal: 500 }));
    for (let i = 0; i < pack.limitNum; i++) client.call('pay_test', packOrder);
    expect(refusal(client, 'pay_test', packOrder)).toBe(SOLD_OUT.en);
    later(() => 13 * DAY, client);
    expect(countOf(client.player, 'crystal')).toBe(0);
    expect(mailed(client)).toContainEqual({
      diamond: pack.limitNum * crystal * worth('crystal'),
    });
  });

  test.each([6, 14])(
    "a pack that is delivered %i days after its order pays in full, and does not use up a later week's limit",
    (days) => {
      const client = onPage(Page.CrystalShop);
      const placed = String(client.call('pay_create_midas_order', packOrder).midasOrderId);
      client.call('paid_pay_by_rmb', { order: placed });
      later(() => days * DAY, client);
      expect(client.call('pay_reward', { order: placed }).rewards).toEqual({
        diamond: diamond + crystal * worth('crystal'),
      });
      expect(week(client).csRemainCnt[pack.id]).toBe(pack.limitNum);
    },
  );

  test('a top-up counts on the day on which it was paid, however late it is delivered', () => {
    const client = later((now) => secondsToEvent('topUp', now, 6) + DAY / 2 - 10);
    const topUpOrder = order(file.buyDiamond[0].buyID[0]);
    const placed = { order: String(client.call('pay_create_midas_order', topUpOrder).midasOrderId) };
    for (const _ of ['paid', 'said again']) client.call('paid_pay_by_rmb', placed);
    client.passTime(20);
    client.call('pay_reward', placed);
    expect(mailed(client)).toEqual([rewardsOfRow(file.paymentRewards[0])]);
    expect(client.records.vip?.cost).toBe(6);
  });

  test('milestones of the top-up event that were reached but not claimed are mailed, once', () => {
    const client = later((now) => secondsToEvent('topUp', now, 7));
    does(client, 'payment', 1000);
    later((now) => secondsToEvent('topUp', now), client);
    does(client, 'payment', 30);
    expect(refusal(client, 'payment_got_rewards', { id: 3 })).toBe(NOT_REACHED.en);
    client.call('payment_got_rewards', { id: 1 });
    does(client, 'payment', 70);
    for (const days of [7, 1, 28]) later(() => days * DAY, client);
    expect(mailed(client)).toEqual([rewardsOfRow(file.paymentRewards[2])]);
  });
});

test('goals that were reached and not claimed are mailed at the end, with all that their claims would have opened', () => {
  const client = onPage(Page.HeroRecruit);
  const rows = file.weeklyHeroRecruits.filter(({ round }) => round === 1);
  const next = file.weeklyHeroRecruits[rows.length];
  does(client, 'summon', rows[rows.length - 1].recruitIntegral + next.recruitIntegral);
  does(client, 'arenaFight', 5, 'won');
  for (const days of [7, 28]) later(() => days * DAY, client);
  expect(mailed(client)).toEqual([rewardsOfRow(file.monthlyArenaIntegrals[0]), rewardsOfRows([...rows, next])]);
});

test('the tasks of the seven days open day by day, their points bring prizes, and all ends after the tenth day', () => {
  const client = new TestClient({ preset: 'day1' });
  const show = () => client.call<{ sevenDay?: SevenDayRecord }>('seven_show').sevenDay;
  const task = (d: number, i: number): Request => ['seven_got', { type: 1, d, id: SEVEN_DAYS[d - 1][i].id }];
  const prize: Request = ['seven_got', { type: 2, id: 1 }];
  expect(refusal(client, ...task(2, 0)), 'done, but its day is ahead').toBe(NOT_REACHED.en);
  expect(refusal(client, ...task(1, 3))).toBe(NOT_REACHED.en);

  for (const deed of ['summon', 'idleClaim'] as const) does(client, deed, 5);
  expect(refusal(client, ...prize)).toBe(NOT_REACHED.en);
  expect(client.call(...task(1, 3)).rewards, 'with all that are done').toEqual(
    sumOf(...SEVEN_DAYS[0].map(({ goods }) => goods)),
  );
  expect(client.call(...prize).sevenDayDotInfo).toEqual({ sevenShow: 1, sevenDot: 0 });
  expect(show()).toMatchObject({ taskScore: 50, days: { 1: { full: 1 }, 2: { unlock: 0, dot: 0 } } });

  later(() => 9 * DAY, client);
  for (const again of [prize, task(1, 0)]) expect(refusal(client, ...again)).toBe(CLAIMED.en);
  expect(client.records.sevenDayDotInfo).toEqual({ sevenShow: 1, sevenDot: 1 });
  const done = Object.values(show()?.days ?? {}).flatMap(({ tasks }) => tasks.flatMap((t) => (t.canGot ? t.id : [])));
  later(() => DAY, client);
  const left = SEVEN_DAYS.flat().filter(({ id }) => done.includes(id));
  expect(mailed(client)).toContainEqual(sumOf(...left.map(({ goods }) => goods)));
  expect(refusal(client, ...task(2, 0))).toBe(ENDED.en);
  expect([show(), client.records.sevenDayDotInfo?.sevenShow]).toEqual([undefined, 0]);
});
