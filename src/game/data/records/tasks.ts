/** Quests, achievements and the statue, a new player's goals, and the sign-in. */
import type { Dot, Progress } from './common';

export interface Quest {
  id: number;
  /** A text key; its placeholder is `needCnt`. */
  des: string;
  needCnt: number;
  nowCnt: number;
  got: number;
  hide: number;
  score: number;
  jump: number;
}

export interface ScoreBox {
  id: number;
  needScore: number;
  /** The period's score, the same in every box. */
  nowScore: number;
  got: number;
}

/** The quests of a day or of a week. It is fetched by its screen and is not in the store. */
export interface QuestPeriod {
  task: Quest[];
  scoreReward: ScoreBox[];
  remainTime: number;
}

export interface Achievement {
  key: string;
  taskCond: number;
  des: string;
  conditionNum: [number, number];
  /** Points for the statue. */
  exp: number;
  progress: Progress;
  rewardType: string[];
  rewardNum: number[];
  jump: number;
  dot: Dot;
}

export interface StatueRecord {
  level: number;
  progress: Progress;
  tasks: Achievement[];
  /** What the statue adds to every hero. */
  life: number;
  physics: number;
  magic: number;
  finalLifeRecovery: number;
  full: number;
}

export interface NoviceGoalRecord {
  /** The chapter of goals. */
  display: number;
  /** The campaign track that the goals are about: 0 normal, 1 hard, 2 nightmare. */
  hard: number;
  dot: Dot;
  /** The goals whose reward was claimed, by `uuid`. The values mean nothing. */
  noviceGot: Record<string, unknown>;
  noviceFull: number;
}

export interface SignDay {
  day: number;
  /** Above 0 once claimed. */
  gotType: number;
  rewardType: string;
  rewardNum: number;
}

export interface SignRecord {
  list: SignDay[];
  todaySign: number;
  full: number;
}
