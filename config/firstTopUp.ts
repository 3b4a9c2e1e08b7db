/** The first purchases, offered one after the other. Each brings a hero with some of its cards. */
import type { Rewards } from '#game/data/records';
import type { FirstRechargeRow } from '#game/data/tables';
import { commodity, privilegePoints, productKey } from './commodities';
import { FIGURE_IDS } from './figureIds';
import type { TableShare } from './tableShare';
import { WORTH_PER_YUAN } from './worth';

const FIRST_PRODUCT = 20200;
/** The hero, and one card for its next star. */
const COPIES = 2;

const STAGES: { price: number; hero: number; stars: number; extra: Rewards }[] = [
  { price: 6, hero: FIGURE_IDS.meg, stars: 2, extra: { hang_gold_2: 1 } },
  { price: 30, hero: FIGURE_IDS.boom, stars: 3, extra: { hang_exp_4: 1 } },
  { price: 68, hero: FIGURE_IDS.bella, stars: 4, extra: { legendScroll: 1 } },
];

/** Summons bring these heroes only to players who own them, so they are new to whoever has bought nothing. */
export const FIRST_BOUGHT = STAGES.map(({ hero }) => hero);

export const tables: TableShare = {
  commodities: STAGES.map(({ price }, index) => commodity(FIRST_PRODUCT + index, price, 'COMMON_FIRST')),
  firstReward: STAGES.map(({ price, hero, stars, extra }, index): FirstRechargeRow => {
    const diamond = price * WORTH_PER_YUAN.gems;
    const goods = { [`hero_${hero}`]: COPIES, diamond, ...extra, vipExp: privilegePoints(price) };
    return {
      id: index + 1,
      buyID: [productKey(FIRST_PRODUCT + index)],
      rewardType: Object.keys(goods),
      rewardNum: Object.values(goods),
      stars,
      describe1: 'SC_LB1',
    };
  }),
};
