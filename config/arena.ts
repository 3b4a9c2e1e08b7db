/** The arena: its points, badges, tickets and rewards. */
import type { Rewards } from '#game/data/records';
import type { ArenaBadgeRow, ArenaDayRow, ArenaSeasonRow } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { commodity, productKey } from './commodities';
import { roundOff } from './numbers';
import type { TableShare } from './tableShare';
import { countWorth, firstClearWorth, RETRY_PRICES, WORTH_PER_YUAN } from './worth';

export const ARENA = {
  freeFights: 3,
  /** Free changes of opponents a day. Each further one costs the gold of `changeHours` idle hours. */
  freeChanges: 2,
  changeHours: 0.1,
  win: { arenaCoin: 56, purple: 4 } satisfies Rewards,
};

export const ARENA_SCORE = {
  start: 1000,
  /** The points for a win against an equal, and one more for each `gapPerPoint` that the loser was ahead. */
  even: 20,
  gapPerPoint: 25,
  least: 10,
  most: 30,
  /** A loser loses this share of the winner's gain. A defender's gains and losses count only by `defenceShare`. */
  lossShare: 0.6,
  defenceShare: 0.5,
};

const PACK = { id: 21300, price: 6 };
export const ARENA_TICKETS = {
  perVideo: 1,
  videosPerDay: 1,
  perExchange: 2,
  exchangePrices: RETRY_PRICES,
  packKey: productKey(PACK.id),
  packsPerDay: 2,
  pack: { arenaTicket: countWorth('arenaTicket', PACK.price * WORTH_PER_YUAN.deal) },
};

const BADGE_POINTS = [ARENA_SCORE.start, 1030, 1080, 1150, 1240, 1360, 1500, 1700, 1950, 2250];
const FIRST_BADGE_NAME = 298;

/** The rewards of the ranks, as shares of what the middle rank gets. */
const RANKS: [ranks: number[], share: number][] = [
  [[1], 2],
  [[2], 1.8],
  [[3], 1.7],
  [[4, 10], 1.5],
  [[11, 50], 1.3],
  [[51, 100], 1.15],
  [[101, 200], 1],
  [[201, 300], 0.75],
  [[301, 9999], 0.5],
];
const MIDDLE_RANK = { day: { diamond: 30, arenaCoin: 30 }, season: { diamond: 150, arenaCoin: 150 } };

const shareOf = (goods: Rewards, share: number) =>
  rewardColumns(Object.fromEntries(Object.entries(goods).map(([key, count]) => [key, roundOff(count * share)])));

function badgeReward(id: number): Rewards {
  if (id === 1) return {};
  const arenaCoin = 10 * id;
  return id % 5 === 0 ? { legendScroll: 1, arenaCoin } : { diamond: firstClearWorth(id), arenaCoin };
}

export const arenaRankRewards = BADGE_POINTS.map(
  (fraction, index): ArenaBadgeRow => ({
    id: index + 1,
    des: `HERO_BUFF_${FIRST_BADGE_NAME + index}`,
    fraction,
    ...rewardColumns(badgeReward(index + 1)),
  }),
);

export const arenaDayRewards = RANKS.map(
  ([dayRanking, share]): ArenaDayRow => ({ dayRanking, ...shareOf(MIDDLE_RANK.day, share) }),
);

export const arenaWeekRewards = RANKS.map(
  ([weekRanking, share]): ArenaSeasonRow => ({ weekRanking, ...shareOf(MIDDLE_RANK.season, share) }),
);

export const tables: TableShare = {
  arenaRankRewards,
  arenaDayRewards,
  arenaWeekRewards,
  arenaBuyTicket: [{ buyID: [ARENA_TICKETS.packKey], ...rewardColumns(ARENA_TICKETS.pack) }],
  commodities: [commodity(PACK.id, PACK.price, 'HERO_BUFF_278')],
  constConfig: { videoTicketNum: ARENA_TICKETS.perVideo },
};
