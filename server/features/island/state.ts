/** A player's board. It is laid out at the first visit of each festival. */

import { configFile } from '#config/index';
import { BOARD, FIRST_CELLS, ROULETTES } from '#config/island';
import type { BossEvent, Rewards, RouletteSegment } from '#game/data/records';
import { NYGridType } from '#game/data/tables';
import { pick, type Random, shuffled } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { FESTIVALS } from '../../player/festivals';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { refill } from '../../player/refill';

export const ATTACKS = [NYGridType.Bomb, NYGridType.FireBomb, NYGridType.TimeBomb] as const;
export type Attack = (typeof ATTACKS)[number];

/** A fire, or a bomb that ticks. */
export interface Lasting {
  turns: number;
  damage: number;
}

export interface Board {
  /** The cell on which the player's figure stands, from 1. */
  cell: number;
  cells: NYGridType[];
  roulette: RouletteSegment[];
  beaten: number;
  life: number;
  energy: number;
  potions: number;
  levels: Record<Attack, number>;
  fire?: Lasting;
  fuse?: Lasting;
  /** The events of the last turn. */
  events: BossEvent[];
  /** The last level whose chest is paid, and what came out of it. */
  chest: { level: number; rewards: Rewards };
  /** When the next drumstick comes; 0 while none is on its way. */
  nextDrumstickAt: number;
}

declare module '../../player/Player' {
  interface FeatureState {
    island: { board?: Board };
  }
}

export const FESTIVAL = FESTIVALS.island;

const DRUMSTICKS = {
  goods: 'drumstick',
  limit: BOARD.drumsticks.most,
  periodMs: BOARD.drumsticks.refillSeconds * 1000,
};

export const bossOf = (level: number) => configFile.beastLevels.find(({ id }) => id === level);

export const newRoulette = (random: Random): RouletteSegment[] =>
  shuffled(random, pick(random, ROULETTES)).map(([steps, width]) => ({ num: [...steps], width }));

export const newBoard = (random: Random): Board => ({
  cell: 1,
  cells: [...FIRST_CELLS],
  roulette: newRoulette(random),
  beaten: 0,
  life: bossOf(1)?.beastLife ?? 0,
  energy: 0,
  potions: 0,
  levels: { bomb: 1, fireBomb: 1, timeBomb: 1 },
  events: [],
  chest: { level: 0, rewards: {} },
  nextDrumstickAt: 0,
});

export function layOut(player: Player, random: Random): Board {
  grant(player, { drumstick: BOARD.drumsticks.most });
  player.island.board = newBoard(random);
  return player.island.board;
}

export const boardOf = ({ player }: Call) => player.island.board ?? refuse('The board has not been visited.');

/** The board, for requests that are refused once the festival is only open for collecting. */
export function runningBoard(call: Call): Board {
  FESTIVAL.requireRunning(call);
  return boardOf(call);
}

export function refillDrumsticks(player: Player, now: number) {
  const { board } = player.island;
  if (!board) return;
  const isRunning = FESTIVAL.run(player, now).phase === 'running';
  board.nextDrumstickAt = isRunning ? refill(player, DRUMSTICKS, board.nextDrumstickAt, now) : 0;
}
