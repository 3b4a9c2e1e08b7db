/** Heroes as the server sends them: the player's own and the opponent's. */
import type { AttributeKey } from '../tables/attributes';
import type { Dot, Troop } from './common';

export interface HeroAttr {
  /** The attribute's number (`ATTRIBUTE_IDS`). */
  id: number;
  type: AttributeKey;
  num: number;
}

export interface HeroEquip {
  /** The `equipId` of its row. */
  uuid: number;
  /** The position at which it is worn, 1 to 4. */
  pos: number;
  level: number;
  /** -1 locked, 0 not yet activated, 1 worn. */
  status: number;
  full: number;
  power: number;
  attr: Record<string, number>;
  dot: Dot;
}

/** What a fight needs of a hero. */
export interface FightHero {
  /** The hero's id, also that of its row. */
  uuid: number;
  star: number;
  power: number;
  attrs: HeroAttr[];
  equip: HeroEquip[];
  /** The worn artifact instance, 0 for none. */
  artifact: number;
  artifactSkill: number;
}

/** A hero of the roster or of the collection. */
export interface Hero extends FightHero {
  /** The player's spare copies of the hero. */
  card: number;
  /** How many spare copies the next star costs. */
  needCard: number;
  /** 1 at the last star. */
  full: number;
  dot: Dot;
}

/** What each pet adds to the heroes, by pet id. */
export type PetBonuses = Record<string, { attack: number; life: number; ratio?: number } | undefined>;

export interface HeroRecord {
  heroes: Hero[];
  hasGot: Hero[];
  hasNotGot: Hero[];
  troop: Troop;
  /** Pet id of the main troop, 0 for none. */
  pet: number;
  petAdd: PetBonuses;
  petStatueLvl: number;
  heroExp: number;
  blue: number;
  purple: number;
  yellow: number;
  super1: number;
  super2: number;
  super3: number;
  super4: number;
  props: number;
  resetScroll: number;
}

export interface TeamRecord {
  /** The level of the team, and of every hero in it. */
  level: number;
  exp: number;
  /** 1 at the last level. */
  full: number;
}

/** One side of a fight. */
export interface Side {
  heroes: FightHero[];
  troop: Troop;
  teamLevel: number;
  pet: number;
  petAdd: PetBonuses;
  petStatueLvl: number;
}

/** The opponent, as the requests that open a fight answer it. */
export interface Enemy {
  enemyHeroes: Side;
  enemyPlayer: { name: string; headImg: number | string; statueAdd: { finalLifeRecovery?: number } };
}
