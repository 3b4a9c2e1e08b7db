/** The battle pass: thirty levels a season. The quests' boxes pay its points, and its first level needs none. */
import type { Rewards } from '#game/data/records';
import type { PassRow } from '#game/data/tables';
import { commodity } from './commodities';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';

const LEVELS = 30;
const POINTS_PER_LEVEL = 120;
/** Fixed by the client: its purchase page promises 680 privilege points, ten for each ¥. */
const PRICE = 68;
/** The hero in each set of rewards. The seasons use the sets in turn. */
const HEROES = [408, 404];
export const PASS_CYCLES = HEROES.length;

/** The rewards of the free and the paid track. Both lists repeat every five levels. */
const FREE_DIAMONDS = [20, 20, 20, 20, 60];
const paidRewards = (hero: number): Rewards[] => [
  { hang_gold_4: 1, diamond: 60 },
  { epicScroll: 1, diamond: 60 },
  { [`fragment_${hero}`]: 5, diamond: 60 },
  { hang_exp_4: 1, diamond: 60 },
  { legendScroll: 1, diamond: 60 },
];
const lastReward = (hero: number): Rewards => ({ [`hero_${hero}`]: 1, diamond: 200 });

const battlePass: PassRow[] = HEROES.flatMap((hero, cycle) =>
  upTo(LEVELS).map((seasonId) => {
    const turn = (seasonId - 1) % FREE_DIAMONDS.length;
    const paid = seasonId === LEVELS ? lastReward(hero) : paidRewards(hero)[turn];
    return {
      rewardCycle: cycle + 1,
      seasonId,
      unlocking: (seasonId - 1) * POINTS_PER_LEVEL,
      ordinaryRewardType: ['diamond'],
      ordinaryRewardNum: [FREE_DIAMONDS[turn]],
      highRewardType: Object.keys(paid),
      highRewardNum: Object.values(paid),
    };
  }),
);

export const tables: TableShare = { battlePass, commodities: [commodity(2003, PRICE, 'SHOP_FUFEI32')] };
