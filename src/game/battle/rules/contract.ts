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

/** What a mode may change about a side. */
export interface SideTerms {
  /** Hero id → the health that the hero starts with: full without an entry; at 0 the hero does not take part. */
  blood?: CountById;
  /** Hero id → the scale of the hero's figure. */
  scales?: CountById;
  /** Used in place of `teamLevel` when the levels of both sides are compared. */
  gapLevel?: number;
  /** The side's power, in place of the sum of its heroes' power. */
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
  /** Where the unit stands; y is that of its row. */
  heroPos: Point;
  /** Where its entrance walk begins. */
  startPos?: Point;
  /** Equipment level by slot, 1 to 4. */
  equipData?: Readonly<Record<number, number>>;
  artifactSkillId?: number;
  battleIndex?: number;
  /** The list that collects the hits on an enemy unit. */
  battleDataArr?: HitRecord[];
  creepDisappearTime?: number;
  rowNum?: number;
  scale?: number;
  /** A unit of the home screen's skirmish: no entrance, no skill, no statistics, and heroes lose no health. */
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

/** The hit records of each enemy unit, with which the server checks a won fight. They are sent as JSON. */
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
