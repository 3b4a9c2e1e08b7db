/** The pets: their board, their shrine and their collection. */
import type { CountById, Dot, Progress } from './common';
import type { Claims } from './events';
import type { PetBonuses } from './hero';

/** How the next merge of a grade will end: `s` is above 0 for a success, and `pid` is the new pet. */
export interface MergeOutcome {
  s: number;
  pid: number;
}

export interface PetRecord {
  /** Pet ids by place on the board; 0 for none. */
  pets: number[];
  lock: number[];
  petsAdd: PetBonuses;
  /** The shrine's level, which is that of every pet. */
  sLevel: number;
  sProgress: Progress;
  sFull: number;
  egg: number;
  countDown: number;
  /** The outcomes of the next merges by grade letter. */
  nextMerge: Record<string, MergeOutcome | undefined> | undefined;
  /** The player's fragments by grade. */
  pieces: CountById;
  /** The score for hatching. */
  fraction: number;
  /** The pets whose gift for the first meeting has been claimed: their ids are the keys. */
  click: Claims;
  picDot: Dot;
}

/** One pet in the collection. */
export interface PetAtlasEntry {
  got: number;
  level: number;
  full: number;
  progress: Progress;
}

export interface PetDetail extends Omit<PetAtlasEntry, 'got'> {
  sLevel: number;
  /** What the pet adds to each hero's attack or life, and how much of that comes from the shrine. */
  attack: [number, number];
  life: [number, number];
}
