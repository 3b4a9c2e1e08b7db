/** What a fight tells those who watch it. Listening never changes its course. */
import type { PetSkillRow } from '#game/data/tables';
import type { Bullet } from './Bullet';
import type { BaseBuff } from './buff/BaseBuff';
import type { Outcome } from './contract';
import type { Monster } from './monster/Monster';
import type { BasePet } from './pet/BasePet';
import type { PetBullet } from './pet/PetBullet';
import type { BaseHero } from './unit/BaseHero';

/** A change of health worth a floating number; `amount` is below 0 for a loss. */
export interface NumberEvent {
  type: 'number';
  unit: BaseHero;
  amount: number;
  isSkill?: boolean;
  /** The part of a blow that comes on top of its damage. */
  isExtra?: boolean;
  /** The number rises right over the unit, as for a heal by skill or buff, and not behind its back. */
  isCentred?: boolean;
}

export type UnitEventType =
  | 'unitAdded'
  /** It left the field: taken out of the troop, or its fall is over. */
  | 'unitRemoved'
  /** It began its entrance from off the screen. */
  | 'entering'
  /** It took its start bonuses: its side's total health may have changed. */
  | 'bonusesTaken'
  | 'entered'
  /** It was put at a new place, to meet the next troop. */
  | 'regrouped'
  | 'healthChanged'
  | 'maxHealthChanged'
  /** Its shield was filled or taken away. */
  | 'shieldSet'
  | 'skillCast'
  /** A transformation stands in for its figure, or no longer does. */
  | 'figureHidden'
  | 'figureShown'
  /** It is losing health without a blow, to what burns or poisons it. */
  | 'drained'
  | 'healed'
  | 'swung'
  | 'contact'
  | 'fired'
  | 'knockedBack'
  | 'died';

export type BuffEventType =
  | 'buffAdded'
  /** Its effect's time is over; the buff goes on. */
  | 'buffFaded'
  /** It has ended, and lingers for its end animation. */
  | 'buffEnding'
  | 'buffRemoved';

export type FightEvent =
  | { type: UnitEventType; unit: BaseHero }
  | NumberEvent
  | { type: 'struck'; unit: BaseHero; attacker?: BaseHero; effect: string; isCritical: boolean }
  | { type: 'bulletLaunched' | 'bulletEnded'; bullet: Bullet }
  | { type: BuffEventType; buff: BaseBuff }
  | { type: 'petBulletLaunched' | 'petBulletEnded'; bullet: PetBullet }
  | { type: 'monsterStruck'; monster: Monster; amount: number }
  | { type: 'petEnergy'; pet: BasePet }
  /** The banner of a cast begins; it runs by `PET_TIMINGS`. */
  | { type: 'petCast'; pet: BasePet; skill: PetSkillRow }
  | { type: 'ended'; outcome: Outcome };

export type FightListener = (event: FightEvent) => void;
