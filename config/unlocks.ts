/** When each feature opens. Of two that open at the same time only the first is announced, so most open alone. */
import { type FunctionOrderRow, Track, UnlockKind, type UnlockRow } from '#game/data/tables';
import { PLACES } from './places';
import type { TableShare } from './tableShare';

/** A feature opens after a section of the normal track, or at a team level. */
export type Unlock = { after: readonly [chapter: number, section: number] } | { level: number };

export const UNLOCKS = {
  sevenDays: { after: [1, 5] },
  benefits: { after: [1, 7] },
  equipment: { level: 8 },
  tower: { after: [1, 10] },
  shop: { after: [1, 12] },
  market: { after: [1, 14] },
  arena: { after: [2, 2] },
  firstTopUp: { after: [2, 3] },
  newZone: { after: [2, 4] },
  vip: { after: [2, 6] },
  pets: { level: 22 },
  trials: { after: [2, 8] },
  cycle: { after: [2, 10] },
  abyss: { after: [2, 12] },
  guild: { after: [2, 14] },
  workshop: { after: [3, 2] },
  cave: { after: [3, 4] },
  artifacts: { level: 35 },
  dustTrial: { after: [3, 8] },
  festival: { after: [3, 10] },
  holiday: { after: [3, 13] },
  topUp: { after: [3, 13] },
  invitations: { after: [3, 13] },
  elite: { after: [4, 3] },
  sideTowers: { after: [4, 7] },
  pinnacle: { after: [4, 11] },
  nightmareAbyss: { level: 60 },
  lastCaveQueue: { after: [5, 5] },
  lastSpecialSlot: { after: [5, 5] },
} as const satisfies Record<string, Unlock>;

export type UnlockName = keyof typeof UNLOCKS;

/** The team levels that open a hero's four pieces of equipment. */
export const EQUIPMENT_LEVELS = [UNLOCKS.equipment.level, 18, 32, 45];

/** The `uuid` of each mode's tile in the two hubs. */
export const MODE_IDS = { tower: 1, cave: 2, abyss: 3, arena: 4, elite: 5, trials: 6, pinnacle: 7 } as const;

/**
 * What opens under each of the client's ids. The hubs of the challenge modes (1) and of the contests (19) open with
 * their first mode, whose banner announces both. What is sold comes to the home screen one by one.
 */
const FUNCTIONS: Record<number, UnlockName> = {
  1: 'tower',
  2: 'vip',
  3: 'market',
  4: 'firstTopUp',
  5: 'invitations',
  7: 'sevenDays',
  8: 'cycle',
  9: 'shop',
  10: 'holiday',
  11: 'guild',
  12: 'workshop',
  14: 'topUp',
  15: 'festival',
  16: 'benefits',
  17: 'newZone',
  18: 'pets',
  19: 'arena',
};

/**
 * The home screen's left column by the client's ids, in the order of their unlocking: a new entry joins at the end, and
 * none moves under the player's finger. The gift pack, which comes and goes, is the last.
 */
const HOME_ENTRIES = [5, 7, 1, 2, 9, 3, 6, 10, 8, 4];

/** The id of a normal section's last stage. */
export function lastStageOf(chapter: number, section: number): number {
  const isInSection = ({ track, map, largeLevel }: (typeof PLACES)[number]) =>
    track === Track.Normal && map === chapter && largeLevel === section;
  return PLACES.findLastIndex(isInSection) + 1;
}

/** The columns of a table row that names the stage of its unlock by id. */
export function unlockColumns(name: UnlockName): Omit<UnlockRow, 'id'> {
  const unlock: Unlock = UNLOCKS[name];
  return 'level' in unlock
    ? { unlockingCondition: UnlockKind.TeamLevel, unlockingNum: unlock.level }
    : { unlockingCondition: UnlockKind.StagePassed, unlockingNum: lastStageOf(...unlock.after) };
}

/** The same columns for a hub's tile, which names the stage by chapter and section. */
export function hubUnlockColumns(name: UnlockName): { unlockingCondition: UnlockKind; unlockingNum: number[] } {
  const unlock: Unlock = UNLOCKS[name];
  return { ...unlockColumns(name), unlockingNum: 'level' in unlock ? [unlock.level] : [...unlock.after] };
}

const unlockingConfig = Object.entries(FUNCTIONS).map(([id, name]) => ({ id: Number(id), ...unlockColumns(name) }));
const functionOrders = HOME_ENTRIES.map((id, index): FunctionOrderRow => ({ id, functionSort: index + 1, hide: 1 }));

export const tables: TableShare = { unlockingConfig, functionOrders };
