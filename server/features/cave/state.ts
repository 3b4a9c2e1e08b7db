/** A player's map, mines and defence log, and what other accounts know of a running mine. */
import { treasureTypes } from '#config/cave';
import type { Rewards, Troop } from '#game/data/records';
import type { MineTypeRow } from '#game/data/tables';
import { caveGoods } from '#game/rules/cave';
import type { PaidStart, StartedFight } from '../../player/fights';

/** A cave on the player's map. Without `holder`, `isCleared` or a dig of its id, it is guarded. */
export interface Place {
  id: number;
  /** The cave's spot on the map, from 0. */
  slot: number;
  type: number;
  /** The progress in the campaign to which its guards are matched. */
  d: number;
  isCleared?: boolean;
  holder?: Holder;
}

/** The player who is fought in a raid, and the amount at stake. */
export interface Holder {
  uid: number;
  loot: number;
  /** A real player's mine, and who defends it. Without one, as in a revenge, the main troop is fought. */
  dig?: { id: number; troop: Troop; pet: number };
}

export interface Dig {
  /** The id of the mine's place on the map. */
  id: number;
  /** The mining queue that works here, from 1. */
  queue: number;
  type: number;
  since: number;
  /** How long the mine lasts, by the tables of the time when it began. */
  minutes: number;
  /** What it yields a minute. */
  speed: number;
  troop: Troop;
  pet: number;
  /** The part of the yield that raids have taken. */
  lost: number;
  /** When a computer player raids the mine. */
  raidAt?: number;
}

/** A raid on one of the player's mines. It has failed if it took nothing. */
export interface Visit {
  uid: number;
  at: number;
  type: number;
  taken: number;
  isAvenged?: boolean;
}

/** The id of a revenge, which has no place on the map. */
export const REVENGE = 0;

export type Loot = Holder & { id: number; type: number };

export interface PaidLoot {
  loot: Loot;
  fight: StartedFight;
}

export interface Assault {
  id: number;
  won: { heroes: number[]; pet: number }[];
  pet?: number;
}

export interface CaveState {
  /** Which of the maps is shown; 0 before the first search. */
  layout: number;
  places: Place[];
  lastId: number;
  searchesToday: number;
  digs: Dig[];
  /** The raids on the player's mines, the newest first. */
  log: Visit[];
  hasNews: boolean;
  /** The last day on which a computer player set out for a mine. */
  raidDay: number;
  /** The guards that are being fought: the teams that have won, and the pet of the one that fights. */
  assault?: Assault;
  /** The fight with guards before this one, if it was left unfinished: its report may still come. */
  leftAssault?: Assault;
  loot?: Loot;
  start: PaidStart;
  /** Earlier raids that are paid for, and that another device may still report. The newest first. */
  unreported?: PaidLoot[];
  /** The last raid that was won, to answer a report that is sent again. */
  booked?: { id: number; uid: number; rewards: Rewards };
}

export interface PublicMine {
  uid: number;
  dig: NonNullable<Holder['dig']>;
  type: number;
  endsAt: number;
  loot: number;
  looters: number[];
  heldBy?: { uid: number; until: number };
}

declare module '../../player/Player' {
  interface FeatureState {
    cave: CaveState;
  }
}

declare module '../../world/World' {
  interface Documents {
    mine: PublicMine;
  }
  interface Letters {
    caveVisit: Visit & { digId: number };
  }
}

export const mineKey = (uid: number, digId: number) => `${uid} ${digId}`;

export const isKnownType = ({ type }: { type: number }) => treasureTypes.some(({ id }) => id === type);

export function caveTypeOf({ type }: { type: number }): MineTypeRow {
  const row = treasureTypes.find(({ id }) => id === type);
  if (!row) throw new Error(`There is no cave of type ${type}.`);
  return row;
}

export const goodsOfType = (cave: { type: number }, count: number): Rewards => ({
  [caveGoods(caveTypeOf(cave))]: count,
});

/** A share of a yield, but at least 1. */
export const shareOf = (share: number, whole: number) => Math.max(1, Math.round(share * whole));
