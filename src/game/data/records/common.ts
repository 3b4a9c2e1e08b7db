/** Shapes that many records share. */

/** A red-dot mark: shown while it is not 0. */
export type Dot = number;

/** Goods key to count. */
export type Rewards = Record<string, number>;

/** Five hero ids by slot, 0 for an empty slot. */
export type Troop = number[];

/** Team number (1 to 5) to pet code: the pet's id plus 1000 times its index among the player's pets; 0 for none. */
export type PetTroop = Record<number, number>;

/** Done and needed. */
export type Progress = [done: number, needed: number];

/** Id to a count or a mark; an id without an entry counts as 0. */
export type CountById = Record<string, number | undefined>;
