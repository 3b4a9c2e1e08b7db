/** A player's mine in the running round, and what its pass owes. */
import { configFile } from '#config/index';
import { MINING } from '#config/mining';
import type { MiningRow, Rewards } from '#game/data/records';
import type { MiningPassRow } from '#game/data/tables';
import { diceOf, pick, type Random, shuffled } from '../../core/dice';
import { TimedEvent } from '../../player/events';
import { FESTIVALS } from '../../player/festivals';
import { sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { newBoard } from './ground';

interface Mining {
  map: MiningRow[];
  /** The round's first tools have been given. */
  isEquipped: boolean;
  /** When the next pickaxe comes; 0 while none is under way. */
  hoeAt: number;
  grade: number;
  /** Pickaxes used since the last level; at the top, those not yet traded for a chest. */
  hoesUsed: number;
  hasLuxury: boolean;
}

declare module '../../player/Player' {
  interface FeatureState {
    mining: Mining;
  }
}

export const newMining = (): Mining => ({
  map: [],
  isEquipped: false,
  hoeAt: 0,
  grade: 0,
  hoesUsed: 0,
  hasLuxury: false,
});

export const MINING_EVENT: TimedEvent = new TimedEvent({
  name: 'mining',
  calendar: 'snow',
  unlock: 'festival',
  onBegin: (player) => Object.assign(player.mining, newMining(), { map: newBoard(seedOf(player)) }),
  // The pass pays its rewards when the mine closes, and again at the festival's end, in case the luxury track was paid
  // for since.
  leftAtEnd: payOut,
  owed: payOut,
});

/** Returns what the pass still owes, and notes it as claimed. Free tools lapse, paid ones are refunded. */
function payOut(player: Player, at: number): Rewards {
  const dice = diceOf(seedOf(player), 'chests');
  const chests = Array.from({ length: chestsDue(player) }, () => ({ goods: drawChest(dice), isPaid: true }));
  const waiting = unclaimedRewards(player, at);
  for (const { track, id } of waiting) MINING_EVENT.note(player, track, id, at);
  player.mining.hoesUsed -= chests.length * configFile.miningConsts.loopBox;
  return sumOf(...[...waiting, ...chests].map(({ goods, isPaid }) => FESTIVALS.snow.afterClose(goods, { isPaid })));
}

export const seedOf = ({ uid, rounds }: Player) => `mining ${uid} ${rounds.mining?.number}`;

export const isRunning = (player: Player, now: number) =>
  MINING_EVENT.isOpen(player, now) && MINING_EVENT.run(player, now).phase === 'running';

export const isAtTop = ({ mining }: Player) => mining.grade >= configFile.miningPassRewards.length;

/** The pass's two tracks by a request's `type`, which also names the list of its claims. */
export const PASS_TRACKS = {
  free: (row: MiningPassRow) => row.freeRewards,
  special: (row: MiningPassRow) => row.specialRewards,
};

export function unclaimedRewards(player: Player, at: number) {
  const reached = configFile.miningPassRewards.slice(0, player.mining.grade);
  const waitingOn = (track: keyof typeof PASS_TRACKS) => {
    const taken = MINING_EVENT.taken(player, track, at);
    return reached
      .filter(({ id }) => !taken[id])
      .map((row) => ({ track, id: row.id, goods: PASS_TRACKS[track](row), isPaid: track === 'special' }));
  };
  return [...waitingOn('free'), ...(player.mining.hasLuxury ? waitingOn('special') : [])];
}

export const chestsDue = (player: Player) =>
  isAtTop(player) && player.mining.hasLuxury ? Math.floor(player.mining.hoesUsed / configFile.miningConsts.loopBox) : 0;

export function drawChest(random: Random): Rewards {
  const rows = shuffled(random, configFile.miningCircleBoxs).slice(0, MINING.chestDraws);
  const countIn = (ranges: string[]) => {
    const [low, high] = pick(random, ranges).split(':').map(Number);
    return low + Math.floor(random() * (high - low + 1));
  };
  return Object.fromEntries(rows.map(({ rewardType, rewardNumRange }) => [rewardType, countIn(rewardNumRange)]));
}
