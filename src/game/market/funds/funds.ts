/** The two funds. One pays for the campaign's chapters, the other for the tower's floors. */
import { Data } from '#game/data/Data';
import type { CountById } from '#game/data/records';
import { type FundRow, MarketProduct, ShopType } from '#game/data/tables';
import { isOffered } from '../offers';

export interface Fund {
  shopType: ShopType;
  product: string;
  claim: 'package_grow_got' | 'package_tower_got';
  texts: Record<'name' | 'promise' | 'milestone' | 'notBought', string>;
  rows(): FundRow[];
  state(): { round?: number; paidRound?: number; claimed?: CountById };
  /** The chapter or floor that the player is in, and whether it is cleared too. */
  progress(): { at: number; isFull: boolean };
}

export const FUNDS: Fund[] = [
  {
    shopType: ShopType.GrowthFund,
    product: MarketProduct.GrowthFund,
    claim: 'package_grow_got',
    texts: { name: 'SHOP_FUFEI15', promise: 'GROW_GIFT2', milestone: 'SHOP_FUFEI25', notBought: 'SHOP_FUFEI46' },
    rows: () => Data.growPackageConfig,
    state: () => ({ round: Data.VipData.gr, paidRound: Data.VipData.gp, claimed: Data.VipData.gg }),
    progress: () => ({ at: Data.barrierData.map, isFull: Boolean(Data.barrierData.full) }),
  },
  {
    shopType: ShopType.TowerFund,
    product: MarketProduct.TowerFund,
    claim: 'package_tower_got',
    texts: { name: 'SHOP_FUFEI16', promise: 'GROW_GIFT6', milestone: 'SHOP_FUFEI26', notBought: 'SHOP_FUFEI47' },
    rows: () => Data.towerPackageConfig,
    state: () => ({ round: Data.VipData.tr, paidRound: Data.VipData.tp, claimed: Data.VipData.tg }),
    progress: () => ({ at: Data.TowerData.layer ?? 1, isFull: Boolean(Data.TowerData.full) }),
  },
];

export const rowsOfRound = (fund: Fund, round = fund.state().round) =>
  fund.rows().filter((row) => row.round === round && isOffered(row));

export const isBought = (fund: Fund) => fund.state().paidRound === fund.state().round;

export const isClaimed = (fund: Fund, { id }: FundRow) => fund.state().claimed?.[id] === 1;

export function clearedOf(fund: Fund) {
  const { at, isFull } = fund.progress();
  return isFull ? at : at - 1;
}

export const isPackageCurRoundShow = (fund: Fund) => rowsOfRound(fund).some((row) => !isClaimed(fund, row));
