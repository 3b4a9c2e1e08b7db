/** What a fight records: hits for the check log, the total of the enemy side, and each unit's statistics. */
import type { Source } from '../buff/source';
import { CAMP } from '../constants';
import { HIT_RECORD } from '../contract';
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';

/** In the log, a pet's id is multiplied by this. */
const PET_CODE = 1_000_000;

/** These heroes drain themselves as a price of their skill; that is no hit to be checked. */
const SELF_DRAINING = [209, 2090];

export interface PetSource {
  petId: number;
  attack: number;
}

/** Only enemy units have a log. `other` is the unit that hit `unit`, was hit by it, or stole life from it. */
export function recordHit(unit: BaseHero, type: HIT_RECORD, amount: number, other: BaseHero): void {
  unit.battleDataArr?.push({
    type,
    attack: attackValue(other.live),
    reduceHp: amount,
    rebound: other.live.rebound,
    sucking: other.live.sucking,
    heroId: other.heroId,
    enemyLv: unit.heroLv,
    pet: other.petId * PET_CODE,
  });
}

/** Damage that a shield took counts in full. */
export function bookLoss(loser: BaseHero, amount: number, source: BaseHero, type = HIT_RECORD.TAKEN): void {
  recordHit(loser, type, amount, source);
  count(loser, amount, source);
}

/** Records health that a buff took without a hit. */
export function bookLifeLoss(loser: BaseHero, amount: number, source: Source, how: 'once' | 'overTime'): void {
  if (source.isPet) bookPetLoss(loser, amount, source);
  else if (how === 'overTime' && SELF_DRAINING.includes(loser.heroId)) count(loser, amount, source);
  else bookLoss(loser, amount, source);
}

/** Damage by pets is in the log and in the total, but not in the statistics. */
export function bookPetLoss(loser: BaseHero, amount: number, { petId, attack }: PetSource): void {
  const pet = petId * PET_CODE;
  const type = HIT_RECORD.TAKEN;
  loser.battleDataArr?.push({ type, attack, reduceHp: amount, rebound: 0, sucking: 0, heroId: pet, enemyLv: 0, pet });
  addToTotal(loser, amount);
}

export function bookHealing({ resultData }: BaseHero, amount: number): void {
  if (resultData) resultData.recover += amount;
}

function count(loser: BaseHero, amount: number, source: BaseHero): void {
  addToTotal(loser, amount);
  if (loser.resultData) loser.resultData.reduceHp += amount;
  if (source.resultData) source.resultData.attack += amount;
}

function addToTotal(loser: BaseHero, amount: number): void {
  if (loser.camp === CAMP.OTHER) loser.battleController.totalDamage += amount;
}
