/** Where skills, buffs and pets plug into a fight. The units call these hooks and know nothing else of them. */
import type { Bullet } from './Bullet';
import type { Fight } from './Fight';
import type { UnitBlow } from './hits/takeHit';
import type { BaseHero } from './unit/BaseHero';

/** Something a unit carries through a fight, such as its skill or its buffs. Every hook is optional. */
export interface UnitPart {
  /** The unit joins the fight: its entrance or appearance is over, it fights on after `resetFight`, or it is given the part. */
  start?(): void;
  step?(): void;
  /** The unit died, the fight is over, or the part was taken away. */
  stop?(): void;
  /** The live stats were just rebuilt from the base: add what this part changes. */
  applyStats?(): void;
  /** While true the unit starts no swing and ends its knockbacks in DIZZY. */
  stuns?(): boolean;
  /** A swing at `target` begins, or (no target) a shot leaves. May set `skillHitProp` and `bulletId`. */
  attacking?(target?: BaseHero): void;
  /** The unit's hit landed, by contact or through `bullet`: the moment to hand over debuffs. */
  hitDealt?(victim: BaseHero, bullet?: Bullet): void;
  /** The unit is about to take a hit. */
  hitComing?(blow: UnitBlow): void;
  /** A contact was exchanged or a volley is complete: the moment to clear `skillHitProp`. */
  blowSpent?(by: 'contact' | 'volley'): void;
  /** `share` of the maximum health was lost; what a shield took counts. */
  healthLost?(share: number): void;
  /** The unit is about to die. Raising its health above 0 saves it. */
  dying?(): void;
}

/** Something that acts in a fight without standing on the field, such as a pet, a projectile or a world buff. */
export interface FightActor {
  step(): void;
  /** It was taken out of the fight, at the end at the latest. */
  stop?(): void;
}

export type UnitPartMaker = (unit: BaseHero) => UnitPart | undefined;
export type FightActorMaker = (fight: Fight) => FightActor | undefined;

/** Asked in this order for every unit that is not on hook. */
export const UNIT_PARTS: readonly UnitPartMaker[] = [];

/** Asked in this order when a fight starts. */
export const FIGHT_ACTORS: readonly FightActorMaker[] = [];
