/** How the pages of the weekly and monthly events differ. */
import { Data } from '#game/data/Data';
import type { Claims, CountById } from '#game/data/records';
import { type CycleGoalRow, CyclePageType as Page } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';

/** The balances that a page can show above it. A page names them by number, from 1. */
export const BALANCES = ['diamond', 'gold', 'crystal', 'legendScroll', 'arenaTicket', 'jewel'];
export const CELLS = ['milestone', 'shop', 'merchant', 'crystal'] as const;
export const MONTHLY_PAGES = [Page.HeroCollect, Page.ArenaKing];

export interface MilestoneEntry extends CycleGoalRow {
  _t: Page;
  got: number;
  _now: number;
  _total: number;
}

/** An offer of a weekly shop. `_remain` purchases are left this week. */
export type ShopEntry<Row> = Row & { _t: Page; _remain: number };

export interface PagePlan {
  title: string;
  /** The id of the hero who presents the page. */
  host: number;
  balances: number[];
  /** Left out for the star swap, which has no list. */
  list?: { cell: (typeof CELLS)[number]; entries(page: Page): unknown[] };
  dot?(): number;
  round?(): [now: number, of: number];
  note?: string;
  hasJump?: boolean;
}

const [RECRUIT, COLLECT] = [
  [1, 4],
  [1, 3, 6],
];
const week = () => Data.WeeklyActivityData;
const month = () => Data.MonthlyActivityData;

/** The list of a page with milestones. Claimed ones move to its end. */
function ladder<Row extends CycleGoalRow>(read: () => [Row[], now: number, Claims], target: (row: Row) => number) {
  const entries = (_t: Page): MilestoneEntry[] => {
    const [rows, _now, got] = read();
    return rows
      .map((row) => ({ ...row, _t, _now, _total: target(row), got: Number(row.id in got) }))
      .sort((a, b) => a.got - b.got || a.id - b.id);
  };
  return { cell: 'milestone', entries } as const;
}

function shop(cell: (typeof CELLS)[number], read: () => [{ id: number }[], left: CountById]) {
  const entries = (_t: Page) => {
    const [rows, left] = read();
    return rows.map((row) => ({ ...row, _t, _remain: left[row.id] ?? 0 }));
  };
  return { cell, entries };
}

const ofRound = <Row extends { round: number }>(rows: Row[], now: number) => rows.filter(({ round }) => round === now);

export const PAGES: Record<number, PagePlan | undefined> = {
  [Page.HeroRecruit]: {
    title: 'SHOP_FUFEI8',
    host: 402,
    balances: RECRUIT,
    hasJump: true,
    list: ladder(
      () => [ofRound(Data.weeklyHeroRecruitsConfig, week().hrRound), week().hCnt, week().hGot],
      (row) => row.recruitIntegral,
    ),
    dot: () => week().hDot,
    round: () => [week().hrRound, week().totalRound],
  },
  [Page.RecruitShop]: {
    title: 'HERO_BUFF_321',
    host: 102,
    balances: RECRUIT,
    list: shop('shop', () => [Data.weeklyRecruitShopsConfig, week().rRemainCnt]),
    dot: () => week().rShopDot,
  },
  [Page.CrystalCollect]: {
    title: 'HERO_BUFF_361',
    host: 404,
    balances: COLLECT,
    note: 'HERO_BUFF_350',
    hasJump: true,
    list: shop('crystal', () => [Data.weeklyCrystalCollectsConfig, week().ccRemainCnt]),
  },
  [Page.CrystalShop]: {
    title: 'HERO_BUFF_322',
    host: 102,
    balances: COLLECT,
    list: shop('shop', () => [Data.weeklyCrystalShopsConfig, week().csRemainCnt]),
    dot: () => week().cShopDot,
  },
  [Page.Business]: {
    title: 'HERO_BUFF_351',
    host: 401,
    balances: COLLECT,
    list: shop('merchant', () => [Data.weeklyBlackMarketsConfig, week().bmRemainCnt]),
  },
  [Page.Artifact]: {
    title: 'HERO_BUFF_496',
    host: 205,
    balances: COLLECT,
    list: ladder(
      () => [ofRound(Data.weeklyArtifactWishesConfig, week().awRound), week().awCnt, week().awGot],
      (row) => row.wishTime,
    ),
    dot: () => week().awDot,
    round: () => [week().awRound, week().totalRoundWish],
  },
  [Page.RecruitBusiness]: {
    title: 'HERO_BUFF_371',
    host: 401,
    balances: RECRUIT,
    list: shop('merchant', () => [Data.weeklyRecruitMarketsConfig, week().rmRemainCnt]),
  },
  [Page.HeroChange]: { title: 'YIXZH_4', host: 406, balances: RECRUIT },
  [Page.HeroCollect]: {
    title: 'HERO_BUFF_356',
    host: 206,
    balances: RECRUIT,
    note: 'HERO_BUFF_357',
    hasJump: true,
    list: ladder(
      () => [Data.monthlyHeroIntegralsConfig, month().heroIntegral, month().heroIntegralGot],
      (row) => row.heroIntegral,
    ),
    dot: () => month().heroIntegralDot,
  },
  [Page.ArenaKing]: {
    title: 'HERO_BUFF_358',
    host: 105,
    balances: [1, 5],
    note: 'HERO_BUFF_359',
    hasJump: true,
    list: ladder(
      () => [Data.monthlyArenaIntegralsConfig, month().arenaIntegral, month().arenaIntegralGot],
      (row) => row.arenaIntegral,
    ),
    dot: () => month().arenaIntegralDot,
  },
};

/** The page's title; empty for a page that this client does not know. */
export function getCyclePageTitle(page: number) {
  const plan = PAGES[page];
  return plan ? i18n.t(plan.title) : '';
}
