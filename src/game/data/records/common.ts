/** Shapes that many records share. */

/** A red-dot mark: shown while it is not 0. */
export type Dot = number;

/** Counts by goods key. */
export type Rewards = Record<string, number>;

/** Five hero ids by slot, 0 for an empty slot. */
export type Troop = number[];

/** Pet codes by team number (1 to 5). A code is the pet's id plus 1000 times its place on the board; 0 is no pet. */
export type PetTroop = Record<number, number>;

/** Done and needed. */
export type Progress = [done: number, needed: number];

/** Counts or marks by id. An id without an entry counts as 0. */
export type CountById = Record<string, number | undefined>;
