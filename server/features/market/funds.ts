/** Funds are bought round by round, and pay as chapters and floors are cleared. A round's last claim opens the next. */
import { configFile } from '#config/index';
import type { CountById } from '#game/data/records';
import { type FundRow, MarketProduct, ShopType } from '#game/data/tables';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Product } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { campaignRecord } from '../../player/campaign';
import { dueRows } from '../../player/dueRows';
import { grant, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { NOT_BOUGHT, OWNED, SOLD_OUT } from '../../player/refusals';
import { standing } from '../../player/standings';
import { requireOpen } from './gates';

interface Savings {
  round: number;
  paidRound: number;
  claimed: CountById;
}

declare module '../../player/Player' {
  interface FeatureState {
    funds: { growth: Savings; tower: Savings };
  }
}

interface Fund {
  name: 'growth' | 'tower';
  type: ShopType;
  key: string;
  rows: FundRow[];
  cleared(player: Player): number;
}

const GROWTH: Fund = {
  name: 'growth',
  type: ShopType.GrowthFund,
  key: MarketProduct.GrowthFund,
  rows: configFile.growPackage,
  cleared(player) {
    const { map, full } = campaignRecord(player);
    return full ? map : map - 1;
  },
};

const TOWER: Fund = {
  name: 'tower',
  type: ShopType.TowerFund,
  key: MarketProduct.TowerFund,
  rows: configFile.towerPackage,
  cleared: (player) => standing(player, 'towerFloor'),
};

const rowsOf = (fund: Fund, { round }: Savings) => fund.rows.filter((row) => row.round === round);

function product(fund: Fund): Product {
  return {
    key: fund.key,
    check({ player }) {
      const savings = player.funds[fund.name];
      requireOpen(player, fund.type);
      if (rowsOf(fund, savings).length === 0) refuse(SOLD_OUT);
      if (savings.paidRound === savings.round) refuse(OWNED);
    },
    deliver({ player }) {
      const savings = player.funds[fund.name];
      savings.paidRound = savings.round;
    },
  };
}

function claim(fund: Fund, { player, form }: Call<'id'>) {
  const savings = player.funds[fund.name];
  const row = form.row('id', fund.rows, 'id');
  if (row.round > savings.paidRound) refuse(NOT_BOUGHT);
  const reached = fund.rows.filter(({ round, num }) => round <= savings.paidRound && num <= fund.cleared(player));
  const due = dueRows(row.id, reached, savings.claimed);
  for (const { id } of due) savings.claimed[id] = 1;
  if (rowsOf(fund, savings).every(({ id }) => savings.claimed[id])) savings.round++;
  return { rewards: grant(player, sumOf(...due.map((each) => ({ [each.rewardType]: each.rewardNum })))) };
}

const noSavings = (): Savings => ({ round: 1, paidRound: 0, claimed: {} });

export const keeper: Keeper = {
  start: () => ({ funds: { growth: noSavings(), tower: noSavings() } }),
  seed({ funds }, _d, { name }) {
    if (name === 'payer') for (const savings of Object.values(funds)) savings.paidRound = 1;
  },
  records: ({ funds: { growth, tower } }) => ({
    vip: {
      gr: growth.round,
      gp: growth.paidRound,
      gg: growth.claimed,
      tr: tower.round,
      tp: tower.paidRound,
      tg: tower.claimed,
    },
  }),
  products: [GROWTH, TOWER].map(product),
};

export const handlers: Feature = {
  package_grow_got: (call) => claim(GROWTH, call),
  package_tower_got: (call) => claim(TOWER, call),
};
