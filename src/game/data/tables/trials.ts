/** The four resource trials: their difficulties, and when and at what price each is open. */
import type { TablesOf } from '../declared';

export enum Trial {
  Gold = 1,
  Exp,
  Iron,
  Dust,
}

/** The field of the record `fam` that has a trial's progress. */
export const TRIAL_PROGRESS = {
  [Trial.Gold]: 'gold',
  [Trial.Exp]: 'exp',
  [Trial.Iron]: 'iron',
  [Trial.Dust]: 'dust',
} as const;

export const TRIALS = [Trial.Gold, Trial.Exp, Trial.Iron, Trial.Dust];

export interface TrialRow {
  /** The difficulty, from 1. */
  id: number;
  /** The goods that a win or a sweep gives. */
  type: string[];
  num: number[];
  /** The team level that it needs. */
  unlockGrade: number;
  mapName: number;
  /** The enemies. The first guards the prize, and is shown on the trial's tile. */
  heroId: number[];
}

export interface TrialSwitchRow {
  copyType: Trial;
  /** Free tries a day. */
  challengeFrequency: number;
  /** How many trial keys each further try costs. */
  key1: number;
  /** Weekdays, from 1 for Monday. */
  openTime: number[];
  /** The id of the stage after which it opens. */
  unlockCondition: number;
  /** 1: switched off. */
  hide: number;
}

const tables = {
  famGoldConfig: { famGold: [] as TrialRow[] },
  famExpConfig: { famExp: [] as TrialRow[] },
  famIronConfig: { famIron: [] as TrialRow[] },
  famDustConfig: { famDust: [] as TrialRow[] },
  famSwitchesConfig: { famSwitches: [] as TrialSwitchRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
