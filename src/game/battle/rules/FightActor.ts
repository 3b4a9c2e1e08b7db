/** Where pets, projectiles, world buffs and the actors of a mode plug into a fight. */
import type { Fight } from './Fight';
import type { BaseHero } from './unit/BaseHero';

/** Something that acts in a fight without standing on the field, such as a pet, a projectile or a world buff. */
export interface FightActor {
  step(): void;
  /** Called when it is taken out of the fight, at the latest when the fight ends. */
  stop?(): void;
  /** Called when a unit's entrance is over. */
  unitJoined?(unit: BaseHero): void;
  unitDied?(unit: BaseHero): void;
}

export type FightActorMaker = (fight: Fight) => FightActor | undefined;
