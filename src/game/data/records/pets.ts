/** The pets: their board, their shrine and their collection. */
import type { CountById, Dot, Progress } from './common';
import type { Claims } from './events';
import type { PetBonuses } from './hero';

/** How the next merge of a grade will end: `s` above 0 for a success, and the pet that comes of it. */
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
  /** By grade letter. */
  nextMerge: Record<string, MergeOutcome | undefined> | undefined;
  /** Fragments by grade, and the score for hatching. */
  pieces: CountById;
  fraction: number;
  /** Its keys are the pets whose present for the first meeting is taken. */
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
  /** What it gives each hero, and the shrine's share of that. */
  attack: [number, number];
  life: [number, number];
}
