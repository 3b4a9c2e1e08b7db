/** One day's round of the abyss, and who guards its floors. */
import { ABYSS_MODES, FOLLOWERS } from '#config/abyss';
import { enemiesWith } from '#config/enemies';
import { par, parLevel } from '#config/par';
import type { CountById, Side } from '#game/data/records';
import { ABYSS_FLOORS, AbyssMode } from '#game/data/tables';
import { sideOf } from '#game/rules/enemySide';
import { diceOf, shuffled } from '../../core/dice';
import { refuse } from '../../core/Refusal';
import type { StartedFight } from '../../player/fights';
import type { Player } from '../../player/Player';

export interface Round {
  mode: AbyssMode;
  /**
   * Both are set when the mode is chosen: the player's progress in the campaign, and the seed from which the guards are
   * drawn.
   */
  distance: number;
  seed: number;
  cleared: number;
  isBoxOpen: boolean;
  /** The health of the wounded: the player's heroes, and the guards of the current floor. */
  blood: CountById;
  guardBlood: CountById;
  /** The fights for the current floor that no report has ended, the newest first. Other devices may have begun some. */
  begun: StartedFight[];
  /** In older saves: when the last unreported fight began. */
  fightSince?: number;
  buffs: number[];
  /** Buffs to choose from: after the last fight, and by floor in the boxes that a sweep has left. */
  offer: number[];
  sweepOffers: Record<number, number[] | undefined>;
  /** The floor of the box that was opened last. */
  openSweep: number;
  /** The round before, if it ended in the middle of a fight. */
  overrun?: Round;
}

declare module '../../player/Player' {
  interface FeatureState {
    abyss: Round;
  }
}

const ROUND_OVER = {
  en: 'This round has ended. Enter the abyss again to begin the next.',
  zh: '本轮深渊已结束，请重新进入',
  tw: '本輪深淵已結束，請重新進入',
  id: 'Babak ini sudah berakhir. Masuki jurang lagi untuk memulai yang baru.',
};

export const freshRound = (): Round => ({
  mode: AbyssMode.None,
  distance: 0,
  seed: 0,
  cleared: 0,
  isBoxOpen: false,
  blood: {},
  guardBlood: {},
  begun: [],
  buffs: [],
  offer: [],
  sweepOffers: {},
  openSweep: 0,
});

/**
 * The rules of the round's mode. Without a mode, the request comes from a screen that is still open from the day
 * before.
 */
export const requireMode = ({ abyss: { mode } }: Player) =>
  mode === AbyssMode.None ? refuse(ROUND_OVER) : ABYSS_MODES[mode];

export const currentFloor = ({ cleared }: Round) => Math.min(cleared + 1, ABYSS_FLOORS);
export const isFull = ({ cleared }: Round) => cleared >= ABYSS_FLOORS;

export function guardsOf(player: Player): Side {
  const { floors, shareOfPar } = requireMode(player);
  const { seed, distance } = player.abyss;
  const floor = currentFloor(player.abyss);
  const dice = diceOf('abyss', seed, floor);
  const followers = Object.values(FOLLOWERS).flatMap((kind) => shuffled(dice, kind).slice(0, 2));
  const guards = enemiesWith([floors[floor - 1].guard, ...followers], shareOfPar(floor) * par(distance), distance);
  // Guards are never above the player's level: it would help them in each fight, and so add up over fifteen floors.
  return sideOf(guards, Math.min(parLevel(distance), player.level));
}
