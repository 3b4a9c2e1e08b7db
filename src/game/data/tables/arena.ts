/** The arena's rewards and its ticket pack. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export interface ArenaBadgeRow extends RewardColumns {
  /** The badge, from 1. */
  id: number;
  /** The text key of its name. */
  des: string;
  /** The points that it needs. */
  fraction: number;
}

/** `dayRanking` is a single rank, or the first and the last of several. */
export interface ArenaDayRow extends RewardColumns {
  dayRanking: number[];
}

export interface ArenaSeasonRow extends RewardColumns {
  weekRanking: number[];
}

export interface ArenaTicketRow extends RewardColumns {
  buyID: string[];
}

const tables = {
  arenaDayRewardsConfig: { arenaDayRewards: [] as ArenaDayRow[] },
  arenaWeekRewardsConfig: { arenaWeekRewards: [] as ArenaSeasonRow[] },
  arenaRankRewardsConfig: { arenaRankRewards: [] as ArenaBadgeRow[] },
  arenaBuyTicketConfig: { arenaBuyTicket: [] as ArenaTicketRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
