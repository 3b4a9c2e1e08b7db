/** How grave a change of health is for a figure: its number, the trail of the blow and the recoil grow with it. */
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { isGiant } from './Lanes';

/** A blow that takes this share of the health, or more, has full weight. */
const GRAVE = { share: 0.16, ofGiant: 0.03 };

/** 0 to 1. */
export const weightOf = (amount: number, unit: BaseHero) =>
  Math.min(1, Math.abs(amount) / unit.heroTotalHp / (isGiant(unit) ? GRAVE.ofGiant : GRAVE.share));

/** Of all that the events take from the unit. */
export const weightOfBlow = (events: readonly FightEvent[], unit: BaseHero) =>
  weightOf(
    events.reduce((sum, event) => sum + (event.type === 'number' && event.unit === unit ? event.amount : 0), 0),
    unit,
  );
