/** The weekly events: two pages of goals in several rounds, and five shops. */
import { CRYSTALS_AN_HOUR, WEEKS } from '#config/cycle';
import { configFile } from '#config/index';
import type { Rewards, WeeklyActivityRecord } from '#game/data/records';
import { BtnGotType, type CyclePackRow, type CycleWareRow, CyclePageType as Page } from '#game/data/tables';
import { rewardsOfRow } from '#game/rules/rewards';
import { secondsUntil, weekOf } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { NOT_FOR_SALE } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import type { Deed } from '../../player/deeds';
import { type Offer, TimedEvent } from '../../player/events';
import { countOf, goodsOf, grant, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { ENDED } from '../../player/refusals';

const WEEK: TimedEvent = new TimedEvent({
  name: 'week',
  calendar: 'cyclePages',
  unlock: 'cycle',
  lapses: ['crystal'],
  owed: (player, at) => sumOf(...Object.keys(LADDERS).flatMap((page) => climbToTheTop(player, Number(page), at))),
});

interface Ladder {
  deed: Deed;
  rows: { id: number; round: number; need: number; goods: Rewards }[];
}
/** Something in a weekly shop, bought for goods at its `price` or for money as its `product`. */
type Ware = Offer & { price?: Rewards; product?: string };

const LADDERS: Record<number, Ladder> = {
  [Page.HeroRecruit]: {
    deed: 'summon',
    rows: configFile.weeklyHeroRecruits.map((row) => ({ ...row, need: row.recruitIntegral, goods: rewardsOfRow(row) })),
  },
  [Page.Artifact]: {
    deed: 'wish',
    rows: configFile.weeklyArtifactWishes.map((row) => ({ ...row, need: row.wishTime, goods: rewardsOfRow(row) })),
  },
};

function pack(row: CyclePackRow): Ware {
  const offer = { id: row.id, limit: row.limitNum, goods: rewardsOfRow(row) };
  if (row.buyCondition === BtnGotType.RMB) return { ...offer, product: row.buyID[0] };
  if (row.buyCondition === BtnGotType.Diamond) return { ...offer, price: { diamond: row.price } };
  return { ...offer, price: row.buyCondition === BtnGotType.Gold ? { gold: row.price } : {} };
}

const soldFor =
  (coin: string) =>
  ({ id, limitNum, goodsType, goodsNum, price }: CycleWareRow): Ware => ({
    id,
    limit: limitNum,
    goods: goodsOf(goodsType, goodsNum),
    price: { [coin]: price },
  });

const SHOPS: Record<number, Ware[]> = {
  [Page.RecruitShop]: configFile.weeklyRecruitShops.map(pack),
  [Page.CrystalCollect]: configFile.weeklyCrystalCollects.map(soldFor('crystal')),
  [Page.CrystalShop]: configFile.weeklyCrystalShops.map(pack),
  [Page.Business]: configFile.weeklyBlackMarkets.map(soldFor('diamond')),
  [Page.RecruitBusiness]: configFile.weeklyRecruitMarkets.map(soldFor('diamond')),
};

const listOf = (page: Page) => `page${page}`;
/** The event pages of a week. They are announced on Monday and open on Tuesday. */
const pagesAt = (now: number) => WEEKS[weekOf(now) % WEEKS.length];
const offers = (player: Player, page: Page, now: number) => pagesAt(now).includes(page) && WEEK.isOpen(player, now);

function requirePage(page: Page, now: number) {
  if (!pagesAt(now).includes(page)) refuse(ENDED);
}

/** When all goals of a round are claimed, the next round begins, and counts what was done beyond the last goal. */
function climbed(player: Player, page: Page, now: number) {
  const { deed, rows } = LADDERS[page];
  const got = WEEK.taken(player, listOf(page), now);
  const rounds = rows.at(-1)?.round ?? 1;
  const round = rows.find(({ id }) => !got[id])?.round ?? rounds;
  const usedUp = rows.filter((row, i) => row.round < round && rows[i + 1].round > row.round);
  const done = pagesAt(now).includes(page) ? WEEK.count(player, deed) : 0;
  const count = done - usedUp.reduce((sum, { need }) => sum + need, 0);
  const waiting = rows.filter((row) => row.round === round && row.need <= count && !got[row.id]);
  return { round, rounds, count, got, waiting, dot: Number(waiting.length > 0 && offers(player, page, now)) };
}

/** Claims all reached goals of a ladder, round by round. */
function climbToTheTop(player: Player, page: Page, at: number): Rewards[] {
  const { waiting, dot } = climbed(player, page, at);
  if (!dot) return [];
  for (const { id } of waiting) WEEK.note(player, listOf(page), id, at);
  return [...waiting.map(({ goods }) => goods), ...climbToTheTop(player, page, at)];
}

function weeklyInfo(player: Player, now: number): WeeklyActivityRecord {
  const { phase, endsAt, nextAt } = WEEK.run(player, now);
  const [h, aw] = [Page.HeroRecruit, Page.Artifact].map((page) => climbed(player, page, now));
  const left = (page: Page, ware: Ware) => WEEK.left(player, listOf(page), ware, now);
  const stock = (page: Page) => Object.fromEntries(SHOPS[page].map((ware) => [ware.id, left(page, ware)]));
  const isFree = ({ price }: Ware) => price && Object.keys(price).length === 0;
  const dot = (page: Page) =>
    Number(offers(player, page, now) && SHOPS[page].some((ware) => isFree(ware) && left(page, ware) > 0));
  return {
    open: Number(phase === 'running'),
    valid: secondsUntil(phase === 'running' ? endsAt : nextAt, now),
    activity: pagesAt(now),
    crystal: countOf(player, 'crystal'),
    hrRound: h.round,
    totalRound: h.rounds,
    hCnt: h.count,
    hGot: h.got,
    hDot: h.dot,
    awRound: aw.round,
    totalRoundWish: aw.rounds,
    awCnt: aw.count,
    awGot: aw.got,
    awDot: aw.dot,
    rRemainCnt: stock(Page.RecruitShop),
    rShopDot: dot(Page.RecruitShop),
    csRemainCnt: stock(Page.CrystalShop),
    cShopDot: dot(Page.CrystalShop),
    ccRemainCnt: stock(Page.CrystalCollect),
    bmRemainCnt: stock(Page.Business),
    rmRemainCnt: stock(Page.RecruitBusiness),
  };
}

const SEEDED_CRYSTALS = 20;

export const keeper: Keeper = {
  events: [WEEK],
  opens: ['cycle'],
  seed(player, _d, { now }) {
    WEEK.settle(player, now);
    if (offers(player, Page.CrystalCollect, now)) grant(player, { crystal: SEEDED_CRYSTALS });
  },
  records: (player, now) => ({ weeklyActivityInfo: weeklyInfo(player, now) }),
  idleFinds: (player, now): Rewards => (offers(player, Page.CrystalCollect, now) ? { crystal: CRYSTALS_AN_HOUR } : {}),
  products: [Page.RecruitShop, Page.CrystalShop].flatMap((page) =>
    SHOPS[page].flatMap((ware) =>
      ware.product ? WEEK.pack(listOf(page), ware.product, ware, ({ now }) => requirePage(page, now)) : [],
    ),
  ),
};

export const handlers: Feature = {
  weekly_show: ({ player, now }) => ({ weeklyActivityInfo: weeklyInfo(player, now) }),

  weekly_got(call) {
    const { player, form, now } = call;
    const page = form.oneOf('type', [...Object.keys(LADDERS), ...Object.keys(SHOPS)].map(Number));
    requirePage(page, now);
    if (page in SHOPS) {
      const ware = form.row('id', SHOPS[page], 'id');
      return { rewards: WEEK.sell(call, listOf(page), ware, ware.price ?? refuse(NOT_FOR_SALE)) };
    }
    const { id } = form.row('id', LADDERS[page].rows, 'id');
    const due = WEEK.claimDue(call, listOf(page), id, climbed(player, page, now).waiting);
    return { rewards: grant(player, sumOf(...due.map(({ goods }) => goods))) };
  },
};
