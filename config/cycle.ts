/** The weekly and monthly events: their milestones, and what their shops sell. */
import type { Rewards } from '#game/data/records';
import { BtnGotType, type CommodityRow, type CyclePackRow, CyclePageType as Page } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { commodity, productKey } from './commodities';
import { roundOff, upTo } from './numbers';
import type { TableShare } from './tableShare';
import { shopPrice, WORTH_PER_YUAN, worthOf } from './worth';

/** The pages of the two kinds of weeks, which alternate. */
export const WEEKS = [
  [Page.HeroRecruit, Page.RecruitShop, Page.RecruitBusiness, Page.HeroChange],
  [Page.CrystalCollect, Page.CrystalShop, Page.Business, Page.Artifact],
];
export const CRYSTALS_AN_HOUR = 2;
/** Points by a hero's quality, and by a fight's outcome. The notes on the pages state them, too. */
export const HERO_POINTS = { 1: 1, 2: 3, 3: 10, 4: 50, 5: 50 };
export const ARENA_POINTS = { won: 2, lost: 1 };

type Step = [need: number, goods: Rewards];
type Ware = [limit: number, goods: Rewards];
/** Without a price in ¥ it is free, or sold for `gems`. */
type Pack = { limit: number; goods: Rewards; yuan?: number; gems?: true };

/** A free player gets through one round in a week. */
const ROUNDS = 4;
const SUMMONS: Step[] = [
  [10, { diamond: 30 }],
  [30, { epicScroll: 1, diamond: 40 }],
  [50, { substitutionStone: 2, diamond: 50 }],
  [80, { legendScroll: 1, hang_gold_4: 1 }],
  [120, { legendScroll: 1, jewel: 1, diamond: 50 }],
];
const WISHES: Step[] = [
  [2, { diamond: 20, dust1: 15 }],
  [4, { diamond: 20, dust1: 30 }],
  [7, { jewel: 1 }],
  [10, { diamond: 50, dust2: 10 }],
  [15, { jewel: 1, legendScroll: 1, diamond: 50 }],
];
const HEROES: Step[] = [
  [100, { diamond: 30, epicScroll: 1 }],
  [400, { diamond: 50, legendScroll: 1 }],
  [800, { diamond: 50, fragment_206: 10 }],
  [1400, { legendScroll: 1, substitutionStone: 2 }],
  [2200, { diamond: 50, legendScroll: 2 }],
  [4000, { prop1: 1, legendScroll: 2, diamond: 100 }],
];
const DUELS: Step[] = [
  [10, { diamond: 30, arenaTicket: 1 }],
  [30, { diamond: 50, arenaCoin: 50 }],
  [60, { jewel: 1, arenaTicket: 2 }],
  [100, { diamond: 50, arenaCoin: 100 }],
  [150, { jewel: 2, diamond: 50 }],
  [240, { prop1: 1, jewel: 2, arenaCoin: 200 }],
];

const SUMMON_PACKS: Pack[] = [
  { limit: 1, goods: { epicScroll: 1, diamond: 20 } },
  { limit: 3, goods: { epicScroll: 2 }, yuan: 6 },
  { limit: 2, goods: { legendScroll: 3, epicScroll: 2 }, yuan: 30 },
  { limit: 3, goods: { epicScroll: 4, hang_exp_4: 1 }, gems: true },
  { limit: 2, goods: { legendScroll: 10, fragment_105: 30 }, yuan: 128 },
];
const CRYSTAL_PACKS: Pack[] = [
  { limit: 1, goods: { crystal: 30, diamond: 20 } },
  { limit: 3, goods: { crystal: 60 }, yuan: 6 },
  { limit: 2, goods: { crystal: 200, jewel: 1 }, yuan: 30 },
  { limit: 3, goods: { dust1: 90, hang_gold_8: 1 }, gems: true },
  { limit: 2, goods: { crystal: 700, jewel: 6 }, yuan: 128 },
];
/** The `id` of the pack with the badge. */
const BEST_PACK = 3;

const SUMMON_BOXES: Ware[] = [
  [5, { epicScroll: 2, hang_gold_4: 1 }],
  [2, { substitutionStone: 2, soulStone3: 25 }],
  [2, { legendScroll: 3, epicScroll: 3 }],
  [1, { prop1: 1, legendScroll: 4, soulStone3: 50 }],
];
const CRYSTAL_BOXES: Ware[] = [
  [5, { blue: 100, hang_exp_4: 1 }],
  [3, { purple: 80, dust1: 60 }],
  [2, { jewel: 3, dust2: 20 }],
  [1, { jewel: 6, yellow: 60, dust2: 40 }],
];
/** What crystals are traded for. The first trade has the badge. */
const TRADES: Ware[] = [
  [2, { legendScroll: 1 }],
  [2, { jewel: 1 }],
  [2, { substitutionStone: 1 }],
  [5, { fragment_404: 5 }],
  [5, { epicScroll: 1 }],
  [1, { prop1: 1 }],
  [10, { dust1: 20 }],
  [10, { hang_gold_2: 1 }],
  [10, { hang_exp_2: 1 }],
];

const commodities: CommodityRow[] = [];

const ladder = (steps: Step[], des: string) =>
  steps.map(([need, goods], i) => ({ need, id: i + 1, des, ...rewardColumns(goods) }));
/** The steps of all rounds, with ids that count on from round to round. */
const inRounds = (steps: Step[], des: string) =>
  upTo(ROUNDS).flatMap((round) =>
    ladder(steps, des).map((row) => ({ ...row, round, id: (round - 1) * steps.length + row.id })),
  );

/** Adds diamonds to a paid pack until it is worth its price. The products are numbered from `base` on. */
function packRows(packs: Pack[], base: number, family: string): CyclePackRow[] {
  return packs.map(({ limit, goods, yuan, gems }, i) => {
    const [id, name] = [i + 1, `CYCLE_${family}_PACK_${i + 1}`];
    const row = { id, name, limitNum: limit, icon: Number(id === BEST_PACK), buyID: [], ...rewardColumns(goods) };
    if (gems) return { ...row, buyCondition: BtnGotType.Diamond, price: shopPrice(goods, 'diamond', 'limited') };
    if (!yuan) return { ...row, buyCondition: BtnGotType.Free, price: 0 };
    commodities.push(commodity(base + id, yuan, name));
    const all = rewardColumns({ ...goods, diamond: roundOff(yuan * WORTH_PER_YUAN.deal - worthOf(goods)) });
    return { ...row, ...all, buyCondition: BtnGotType.RMB, price: yuan, buyID: [productKey(base + id)] };
  });
}

const wareRows = (wares: Ware[], coin: string) =>
  wares.map(([limitNum, goods], i) => ({
    id: i + 1,
    limitNum,
    price: shopPrice(goods, coin, 'limited'),
    goodsType: Object.keys(goods),
    goodsNum: Object.values(goods),
  }));
const boxRows = (wares: Ware[]) => wareRows(wares, 'diamond').map((row) => ({ ...row, des: `CYCLE_BOX_${row.id}` }));

export const tables: TableShare = {
  weeklyHeroRecruits: inRounds(SUMMONS, 'TASK_DESC_5').map(({ need, ...row }) => ({ ...row, recruitIntegral: need })),
  weeklyArtifactWishes: inRounds(WISHES, 'TASK_DESC_6').map(({ need, ...row }) => ({ ...row, wishTime: need })),
  monthlyHeroIntegrals: ladder(HEROES, 'CYCLE_GOAL_HERO').map(({ need, ...row }) => ({ ...row, heroIntegral: need })),
  monthlyArenaIntegrals: ladder(DUELS, 'CYCLE_GOAL_ARENA').map(({ need, ...row }) => ({ ...row, arenaIntegral: need })),
  weeklyRecruitShops: packRows(SUMMON_PACKS, 20800, 'SUMMON'),
  weeklyCrystalShops: packRows(CRYSTAL_PACKS, 20810, 'CRYSTAL'),
  weeklyRecruitMarkets: boxRows(SUMMON_BOXES),
  weeklyBlackMarkets: boxRows(CRYSTAL_BOXES),
  weeklyCrystalCollects: wareRows(TRADES, 'crystal').map((row) => ({ ...row, icon: Number(row.id === 1) })),
  commodities,
};
