/** What the records of the statue, the goals and the sign-in must look like. */
import type { RecordsOf } from './declared';
import type { Achievement, NoviceGoalRecord, SignDay, SignRecord, StatueRecord } from './records';
import { amount, anything, each, listOf, mapOf, mark, pairOf, recordWith, spare, text } from './shapes';

const achievement = recordWith<Achievement>({
  ...each(['key', 'des'], text),
  ...each(['taskCond', 'exp', 'jump'], amount),
  ...each(['conditionNum', 'progress'], pairOf(amount)),
  rewardType: listOf(text),
  rewardNum: listOf(amount),
  dot: mark,
});

export const statue = recordWith<StatueRecord>({
  ...each(['level', 'life', 'physics', 'magic'], amount),
  finalLifeRecovery: spare(amount),
  progress: pairOf(amount),
  tasks: listOf(achievement),
  full: mark,
});

export const noviceGoals = recordWith<NoviceGoalRecord>({
  ...each(['display', 'hard'], amount),
  ...each(['dot', 'noviceFull'], mark),
  noviceGot: mapOf(anything),
});

export const signIn = recordWith<SignRecord>({
  list: listOf(recordWith<SignDay>({ ...each(['day', 'gotType', 'rewardNum'], amount), rewardType: text })),
  ...each(['todaySign', 'full'], mark),
});

const records = {
  StatueData: { whole: { statueInfo: statue } },
  NoviceGoalData: { whole: { noviceGoalInfo: noviceGoals } },
  SignData: { whole: { sign: signIn } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
