/** The player's way through the campaign. */
import type { CountById, Progress, Troop } from './common';

export interface BarrierRecord {
  /** Row id of the current normal stage. */
  id: number;
  /** Chapter, section and stage. */
  map: number;
  largeLevel: number;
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
  /** By team number; shared by the hard and the nightmare track. */
  hardProgress: CountById;
  hardTroop: Record<string, Troop>;
  hardPets: Record<string, number>;
}

/** Goods key to idle income an hour before and after a move to the next chapter. */
export type HangUpgrade = Record<string, [before: number, after: number]>;
