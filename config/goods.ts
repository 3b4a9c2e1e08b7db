/** Everything that can be handed out, in the order in which rewards are shown. Artifacts bring their own rows. */
import type { GoodsPropRow, GoodsRow } from '#game/data/tables';
import { FIRST_BOUGHT } from './firstTopUp';
import { heroRows } from './heroes';
import { MATERIALS } from './smithyTools';
import type { TableShare } from './tableShare';
import { FRAGMENTS_PER_CARD, VOUCHER_HOURS } from './worth';

const CHOICE_QUALITY = 4;
const PET_GOODS = ['petEgg', 'petExp', 'petLow3', 'petLow4', 'petLow5', 'petLow6', 'petLow7'];

type Goods = Pick<GoodsRow, 'type' | 'name' | 'description'> & Partial<GoodsRow>;

const IN_BAG = { displayGoods: 1 };
const PIECES = { ...IN_BAG, redType: FRAGMENTS_PER_CARD };
/** Points are added to a level at once. The player never owns any, so their count reads 0. */
const POINTS = { display: 0 };

/** Makes rows from goods keys and the numbers of their texts. */
const named = (numbers: Record<string, number>, kind: Partial<GoodsRow> = {}): Goods[] =>
  Object.entries(numbers).map(([type, n]) => ({
    type,
    name: `GOODS_NAME_${n}`,
    description: `GOODS_DESCRIBE_${n}`,
    ...kind,
  }));

const heroes = heroRows.toSorted((a, b) => b.quality - a.quality);

const vouchers = (kind: string, name: string, description: string): Goods[] =>
  VOUCHER_HOURS.toReversed().map((hours) => ({ type: `hang_${kind}_${hours}`, name, description, ...IN_BAG }));

const goods: Goods[] = [
  ...heroes.map(({ uuid, name }) => ({ type: `hero_${uuid}`, name, description: 'GOODS_DESCRIBE_4' })),
  ...named({ prop1: 7, box8: 49 }, { ...IN_BAG, redType: 1 }),
  ...named({ diamond: 1, diamondDui: 1, gold: 2, exp: 3 }),
  ...vouchers('gold', 'GOODS_WOPIN_11', 'GOODS_DESCRIBE_16'),
  ...vouchers('exp', 'GOODS_WOPIN_10', 'GOODS_DESCRIBE_20'),
  ...named({ legendScroll: 9, epicScroll: 8, jewel: 10, substitutionStone: 22 }, IN_BAG),
  ...heroes.map(({ uuid, name }) => ({ type: `fragment_${uuid}`, name, description: 'GOODS_DESCRIBE_5', ...PIECES })),
  ...named({ soulStone3: 6 }, PIECES),
  ...named({ super1: 14, super2: 15, super3: 17, super4: 18, yellow: 13, purple: 12, blue: 11 }, IN_BAG),
  ...named({ dust2: 21, dust1: 19, arenaTicket: 27 }, IN_BAG),
  { type: 'key1', name: 'HD_MJ10', description: 'GOODS_DESCRIBE_28', ...IN_BAG },
  ...named({ drug: 29 }, IN_BAG),
  ...named({ arenaCoin: 23, abyss: 24, legionCoin: 25, valdorCurrency: 26, energy: 30 }),
  ...PET_GOODS.map((type, i) => ({ type, name: `CH_DJ_${i + 1}`, description: `CH_MS_${Math.min(i + 1, 3)}` })),
  ...named({ bread: 31, silver: 32, cast: 33, refresh: 34, speedReel: 35 }),
  ...MATERIALS.map((_, i) => ({
    type: `material${i + 1}`,
    name: `TJP_WP_${i + 1}`,
    description: `TJP_WPMS_${i + 1}`,
  })),
  ...named({ crystal: 38, national1: 39, year_3: 40, year_5: 41, christmas_7: 42, christmas_4: 43 }),
  ...named({ drumstick: 44, drawing: 45, hoe: 46, bit: 47, bomb: 48 }),
  ...named({ season: 36, vipExp: 37 }, POINTS),
];

const goodTools: GoodsRow[] = goods.map((one, i) => ({ sort: i + 1, redType: 0, display: 1, displayGoods: 0, ...one }));

const choices = heroes
  .filter(({ quality, uuid }) => quality === CHOICE_QUALITY && !FIRST_BOUGHT.includes(uuid))
  .map(({ uuid }) => `hero_${uuid}`);
const goodProps: GoodsPropRow[] = [{ type: 'prop1', boxGoods: choices, basicsNum: choices.map(() => 1), heroId: 0 }];

export const tables: TableShare = { goodTools, goodProps };
