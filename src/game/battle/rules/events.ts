/** What a fight tells those who watch it. Listening never changes its course. */
import type { Bullet } from './Bullet';
import type { Outcome } from './contract';
import type { BaseHero } from './unit/BaseHero';

/** A change of health worth a floating number; `amount` is below 0 for a loss. */
export interface NumberEvent {
  type: 'number';
  unit: BaseHero;
  amount: number;
  isSkill?: boolean;
  isCritical?: boolean;
  /** The part of a blow that comes on top of its damage. */
  isExtra?: boolean;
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
  | 'healthChanged'
  | 'healed'
  | 'swung'
  | 'contact'
  | 'fired'
  | 'knockedBack'
  | 'died';

export type FightEvent =
  | { type: UnitEventType; unit: BaseHero }
  | NumberEvent
  | { type: 'struck'; unit: BaseHero; effect: string; isCritical: boolean; attacker?: BaseHero }
  | { type: 'bulletLaunched' | 'bulletEnded'; bullet: Bullet }
  | { type: 'ended'; outcome: Outcome };

export type FightListener = (event: FightEvent) => void;
