/** What client and server share of the New Year's board game: the ring, the events of a turn, the league's bands. */
import type { DivisionRow } from '#game/data/tables';

export const RING_CELLS = 24;

export enum BossEventType {
  Bomb = 'bomb',
  FireBegin = 'fireBegin',
  FireRun = 'fireRun',
  TimeBegin = 'timeBegin',
  TimeRun = 'timeRun',
  TimeEnd = 'timeEnd',
  Drawing = 'drawing',
  AddFirePotion = 'addFirePotion',
  AddFirePower = 'addFirePower',
  AddDrumstick = 'addDrumstick',
  /** The full cannon fires by itself. */
  BaseBomb = 'baseBomb',
}

export enum Band {
  Promotion = 1,
  Stay,
  Demotion,
}

/** Cells count from 1. */
export const cellAfter = (cell: number, steps: number) => ((cell + steps - 1) % RING_CELLS) + 1;

/** To the same cell it is a full lap. */
export const stepsBetween = (from: number, to: number) => (to > from ? to - from : RING_CELLS - from + to);

export function bandOf(rank: number, { id, upgrade, downgrade }: DivisionRow, topDivision: number): Band {
  if (rank <= upgrade && id !== topDivision) return Band.Promotion;
  return rank >= downgrade && id !== 1 ? Band.Demotion : Band.Stay;
}
