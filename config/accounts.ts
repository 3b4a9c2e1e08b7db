/** Zones, redeem codes, and the reward for a shortcut on the desktop. Only that reward is sent to the client. */
import type { Rewards } from '#game/data/records';
import type { TableShare } from './tableShare';

export const NEWEST_ZONE = 24;

interface RedeemCode {
  /** In capitals; a player may type either case. */
  code: string;
  rewards: Rewards;
  /** Without it the code never expires. */
  until?: number;
}

export const REDEEM_CODES: RedeemCode[] = [
  { code: 'NAPTIME', rewards: { diamond: 200, legendScroll: 1, gold: 5000 } },
  // The present that the official account's screen shows.
  { code: 'FOLLOW', rewards: { diamondDui: 100, box8: 1, exp: 1500 } },
  { code: 'EARLYBIRD', rewards: { diamond: 100 }, until: Date.UTC(2025, 0, 1) },
];

export const desktopReward = { id: 1, rewardType: ['diamond', 'legendScroll', 'gold'], rewardNum: [200, 2, 10_000] };

export const tables: TableShare = { desktopRewards: [desktopReward] };
