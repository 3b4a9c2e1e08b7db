/** What goes into a fight and what comes out of it. */
import type { CountById, PetBonuses, Side } from '#game/data/records';
import type { Camp, Direction } from './constants';
import type { HeroProp } from './unit/stats';

export interface Point {
  x: number;
  y: number;
}

export type PetBonus = Partial<NonNullable<PetBonuses[string]>>;

/** The player fields the heroes named in `troop`, the enemy all its `heroes`. */
export interface FightSide extends Side, SideTerms {
  /** The share that this side's statue cuts from all healing of the other side. */
  finalLifeRecovery?: number;
}

/** What a mode may say about a side. */
export interface SideTerms {
  /** Hero id to the health that it brings along: all of it without an entry; at 0 its place stays empty. */
  blood?: CountById;
  /** Hero id to the size of its figure. */
  scales?: CountById;
  /** Counts for the gap in levels in place of `teamLevel`. */
  gapLevel?: number;
  /** Takes the place of the sum of its heroes' power. */
  power?: number;
}

export interface FightSides {
  mine: FightSide;
  other: FightSide;
}

/** A bonus of the game mode (abyss, side tower) for those of the player's heroes that its target code names. */
export interface ModeBonus {
  target: string;
  attributes: readonly string[];
  nums: readonly number[];
}

/** What a unit is made from. */
export interface UnitData {
  heroId: number;
  camp: Camp;
  direction: Direction;
  prop: HeroProp;
  lvl: number;
  /** Its place; y names its row. */
  heroPos: Point;
  /** Where its entrance walk begins. */
  startPos?: Point;
  /** Equipment level by slot, 1 to 4. */
  equipData?: Readonly<Record<number, number>>;
  artifactSkillId?: number;
  battleIndex?: number;
  /** Receives the hit records of an enemy unit. */
  battleDataArr?: HitRecord[];
  creepDisappearTime?: number;
  rowNum?: number;
  scale?: number;
  /** A unit of the home screen's skirmish: no entrance, no skill, no accounts, and heroes lose no health. */
  isOnHook?: boolean;
  isVolumeDown?: boolean;
}

export enum HIT_RECORD {
  TAKEN = 1,
  REFLECTED,
  STOLEN,
}

/** One line of the check log. The server relies on the order of the fields. */
export interface HitRecord {
  type: HIT_RECORD;
  attack: number;
  reduceHp: number;
  rebound: number;
  sucking: number;
  heroId: number;
  enemyLv: number;
  pet: number;
}

/** The hit records of each enemy unit; posted as its JSON text. */
export type CheckLog = Record<number, HitRecord[]>;

/** A unit's statistics: damage dealt, damage taken, healing. */
export interface ResultRow {
  heroId: number;
  attack: number;
  reduceHp: number;
  recover: number;
}

export interface Outcome {
  win: boolean;
  /** 'goal' is whatever a mode's own rule waits for. */
  reason: 'wipeOut' | 'timeUp' | 'goal' | 'noContest';
  /** The time that all troops together have fought. */
  seconds: number;
}
