/** The subscription: its terms, and what it brings. */
import type { Rewards } from '#game/data/records';
import { VIP_EPIC_BOX_ROW, VIP_GEMS_ROW, type VipBenefitRow } from '#game/data/tables';
import { commodity } from './commodities';
import type { TableShare } from './tableShare';
import { countWorth } from './worth';

export const VIP_TERMS = [
  { days: 7, ...commodity(2006, 30, 'VIP_WEEK_NAME') },
  { days: 30, ...commodity(2007, 68, 'VIP_MONTH_NAME') },
];

/** The goods that a box can hold. It always holds one of them. */
const box = (diamonds: number, ...goods: string[]): Rewards[] =>
  goods.map((key) => ({ [key]: countWorth(key, diamonds) }));

export const VIP = {
  dailyGems: 60,
  epicBox: box(45, 'soulStone3', 'purple', 'blue', 'epicScroll'),
  legendBox: box(80, 'fragment_302', 'fragment_404', 'fragment_406', 'fragment_408'),
  /** Shares on top of the patrol's gold and experience, of its hero shards, and of all that a quick patrol brings. */
  income: 0.2,
  shards: 0.5,
  quickPatrol: 0.3,
};

const percent = (share: number) => Math.round(share * 100);

const BENEFITS: [id: number, icon: string, key: string, additionNum: number, available: number][] = [
  [VIP_GEMS_ROW, 'diamond', 'VIP_DESC_1', VIP.dailyGems, 1],
  [VIP_EPIC_BOX_ROW, 'box3', 'VIP_DESC_10', 1, 1],
  [2, 'box4', 'VIP_DESC_2', 1, 1],
  [3, 'goldDui', 'VIP_DESC_3', percent(VIP.income), 0],
  [5, 'energy', 'VIP_DESC_5', percent(VIP.quickPatrol), 0],
  [6, 'soulStone3', 'VIP_DESC_6', percent(VIP.shards), 0],
];

export const tables: TableShare = {
  commodities: VIP_TERMS.map(({ days, ...row }) => row),
  privileges: BENEFITS.map(
    ([id, icon, key, additionNum, available], index): VipBenefitRow => ({
      id,
      icon,
      key,
      additionNum,
      available,
      hide: 0,
      privilegeSort: index + 1,
    }),
  ),
};
