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
  /** The extra damage of a blow, which is shown as a number of its own. */
  isExtra?: boolean;
  /** The number rises right over the unit, as for a heal by skill or buff, and not behind its back. */
  isCentred?: boolean;
}

export type UnitEventType =
  | 'unitAdded'
  /** The unit left the field: it was taken out of the troop, or its death animation is over. */
  | 'unitRemoved'
  /** The unit began its entrance from off the screen. */
  | 'entering'
  /** The unit took its start bonuses, which may have changed its side's total health. */
  | 'bonusesTaken'
  | 'entered'
  /** The unit was put at a new place, to meet the next troop. */
  | 'regrouped'
  | 'healthChanged'
  | 'maxHealthChanged'
  /** The unit's shield was filled or taken away. */
  | 'shieldSet'
  | 'skillCast'
  /** A buff shows another figure in place of the unit's, or no longer does. */
  | 'figureHidden'
  | 'figureShown'
  /** The unit loses health without a blow, for example to poison. */
  | 'drained'
  | 'healed'
  | 'swung'
  | 'contact'
  | 'fired'
  | 'knockedBack'
  | 'died';

export type BuffEventType =
  | 'buffAdded'
  /** The time of the buff's effect is over; the buff goes on. */
  | 'buffFaded'
  /** The buff has ended, and only its end animation still plays. */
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
  /** A pet casts: the banner with the skill's name comes, timed by `PET_TIMINGS`. */
  | { type: 'petCast'; pet: BasePet; skill: PetSkillRow }
  | { type: 'ended'; outcome: Outcome };

export type FightListener = (event: FightEvent) => void;
