/** The rewards for sharing the game each day, and for friends who have joined. */
import type { Rewards } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import type { TableShare } from './tableShare';

/** Diamonds for each share that counts towards the day's stages. */
export const DIAMONDS_PER_SHARE = 5;
/** Each day on which the player shares brings one computer player as a guest, up to this many. */
export const MOST_COMPUTER_GUESTS = 10;

/**
 * How many more shares each stage of a day needs, and its reward, of which the screen shows two kinds of goods. Five shares
 * are enough for all stages: a chat app names only five friends who don't play yet.
 */
const STAGES: [shares: number, rewards: Rewards][] = [
  [1, { diamond: 10, blue: 10 }],
  [2, { diamond: 15, hang_gold_2: 1 }],
  [2, { diamond: 20, hang_exp_2: 1 }],
];

/** The reward for each total of invited friends. */
const LADDER: Record<number, Rewards> = {
  1: { diamond: 50, hang_gold_2: 1 },
  3: { diamond: 100, epicScroll: 1, hang_gold_4: 1 },
  5: { diamond: 150, legendScroll: 1, key1: 2 },
  10: { diamond: 300, legendScroll: 3, soulStone3: 50 },
  20: { diamond: 500, legendScroll: 5, prop1: 1 },
};

export const shareRewards = STAGES.map(([invitationNum, rewards], index) => ({
  id: index + 1,
  invitationNum,
  ...rewardColumns(rewards),
}));

export const inviteNewConfig = Object.entries(LADDER).map(([friends, rewards], index) => ({
  id: index + 1,
  accInvitationNum: Number(friends),
  ...rewardColumns(rewards),
}));

export const tables: TableShare = { shareRewards, inviteNewConfig, constConfig: { shareOne: DIAMONDS_PER_SHARE } };
