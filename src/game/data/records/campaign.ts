/** The player's way through the campaign. */
import type { CountById, Progress, Troop } from './common';

export interface BarrierRecord {
  /** Row id of the current normal stage. */
  id: number;
  /** The chapter. */
  map: number;
  /** The section of the chapter. */
  largeLevel: number;
  /** The stage of the section. */
  smallLevel: number;
  /** 1: the chapter is cleared and the next one waits. */
  next: number;
  /** 1: the whole normal track is cleared. */
  full: number;
  taskId: number;
  progress: Progress;
  /** Above 0: the task's reward can be claimed. */
  enable: number;
  /** The hard and nightmare chapters stay 0 until their track is entered. */
  hardMap: number;
  hardLevel: number;
  hardFull: number;
  nightMap: number;
  nightLevel: number;
  nightFull: number;
  /** The teams that have won their fight of the current hard or nightmare stage: their numbers are the keys. */
  hardProgress: CountById;
  /** The troops for these stages by team number. */
  hardTroop: Record<string, Troop>;
  hardPets: Record<string, number>;
}

/** The hourly idle income before and after a move to the next chapter, by goods key. */
export type HangUpgrade = Record<string, [before: number, after: number]>;
