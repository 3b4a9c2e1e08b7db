/** The summoning shop: its daily gifts, the odds and guarantees of its draws, and what their progress bars pay. */
import { BuyType, ShopBox, type ShopBoxRow } from '#game/data/tables';
import { artifactKind, artifacts } from './artifacts';
import { FIGURE_IDS } from './figureIds';
import type { TableShare } from './tableShare';
import { UNLOCKS } from './unlocks';
import { worth } from './worth';

/** What one claim gives. Gold and experience are hours of idle income. */
export const BOX_GIFTS = { goldHours: 2.5, expHours: 2, diamonds: 30, freeGoldHours: 0.5 };

export interface DrawRules {
  /** The draw at which a legendary comes at the latest, counted from the last one. */
  certainIn: number;
  /** Draws that fill the progress bar, and what it pays in turn. */
  barPoints: number;
  bonuses: [goods: string, count: number][];
}

export interface RecruitRules extends DrawRules {
  /** The chances of a common, rare, epic and legendary hero, in percent. */
  odds: number[];
}

export const BASIC_RULES: RecruitRules = {
  odds: [55, 33, 11, 1],
  certainIn: 60,
  barPoints: 10,
  bonuses: [
    ['diamond', 60],
    ['soulStone3', 25],
    ['legendScroll', 1],
  ],
};

export const HEROIC_RULES: RecruitRules = {
  odds: [0, 66, 28, 6],
  certainIn: 20,
  barPoints: 20,
  bonuses: [
    ['soulStone3', 50],
    ['legendScroll', 2],
    ['soulStone3', 50],
    ['prop1', 1],
  ],
};

/** The share of legendary draws that bring a hero of the fifth quality. */
export const MYTHIC_SHARE = 1 / 4;
/** The tutorial needs a first summoned hero who stands first in the list of heroes. */
export const FIRST_RECRUIT = FIGURE_IDS.nap;

export const WISH_RULES: DrawRules = {
  certainIn: 20,
  barPoints: 10,
  bonuses: [
    ['dust1', 50],
    ['dust2', 15],
    ['jewel', 1],
  ],
};

/** Each point of luck raises the chance of a mythic artifact. At the `ceiling`, which texts name, it is certain. */
export const WISH_LUCK = { ceiling: 90, percentPerPoint: 0.01 };

export type WishPrize = { percent: number } & ({ quality: number } | { goods: string; count: number; text: string });

/** What luck adds to the chance of a mythic artifact is taken from that of the last prize. */
export const WISH_PRIZES: WishPrize[] = [
  { quality: 4, percent: 1 },
  { quality: 3, percent: 5 },
  { quality: 2, percent: 20 },
  { quality: 1, percent: 34 },
  { goods: 'dust2', count: 10, text: 'SQMS_7', percent: 15 },
  { goods: 'dust1', count: 30, text: 'SQMS_6', percent: 25 },
];

const percent = (share: number) => `${share.toFixed(2)}%`;
/** The chances of the five qualities: a share of the legendary draws is mythic. */
const ratesOf = ([common, rare, epic, legendary]: number[]) => [
  ...[common, rare, epic],
  ...[1 - MYTHIC_SHARE, MYTHIC_SHARE].map((share) => share * legendary),
];

function boxRow(uuid: ShopBox, prices: [BuyType, number][], { bonuses = [] }: Partial<DrawRules> = {}): ShopBoxRow {
  return {
    uuid,
    buyType: prices.map(([buyType]) => buyType),
    price: prices.map(([, price]) => price),
    additionalType: bonuses.map(([goods]) => goods),
    additionalNum: bonuses.map(([, count]) => count),
  };
}

const FOR_A_VIDEO: [BuyType, number][] = [[BuyType.Video, 0]];

function rateRow(prize: WishPrize) {
  const weight = percent(prize.percent);
  if ('goods' in prize) return { icon: prize.goods, describe: prize.text, weight };
  const sample = artifacts.find(({ quality }) => quality === prize.quality);
  return { icon: `special${sample?.artifactId}`, describe: artifactKind(prize.quality), weight };
}

export const tables: TableShare = {
  // The client finds the three draws by their positions.
  shop: [
    boxRow(ShopBox.Gold, FOR_A_VIDEO),
    boxRow(ShopBox.Diamond, FOR_A_VIDEO),
    boxRow(
      ShopBox.LegendRecruit,
      [
        [BuyType.Scroll, 1],
        [BuyType.Diamond, worth('legendScroll')],
      ],
      HEROIC_RULES,
    ),
    boxRow(ShopBox.Exp, FOR_A_VIDEO),
    boxRow(ShopBox.EpicRecruit, FOR_A_VIDEO, BASIC_RULES),
    boxRow(
      ShopBox.Wish,
      [
        [BuyType.Orb, 1],
        [BuyType.Diamond, worth('jewel')],
      ],
      WISH_RULES,
    ),
  ],
  recruitWeights: [HEROIC_RULES, BASIC_RULES].map(({ odds }) => ({ weight: ratesOf(odds).map(percent) })),
  artifactBoxes: WISH_PRIZES.map(rateRow),
  constConfig: { artifactBox: UNLOCKS.artifacts.level, recruitDiamond: 20 },
};
