/** Signs in, and claims goals, quests, boxes and achievements; raises the statue. */
import type { QuestPeriod, StatueRecord } from '#game/data/records';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'tasks',
  atLogin(account) {
    if (account.shown.signDot) claim(account, 'sign_got');
  },
  afterWin(account) {
    while (account.shown.noviceGoalInfo?.dot) claim(account, 'novice_got');
  },
  grow(account) {
    const before = account.played;
    const { shown } = account;
    if (shown.taskDot) claimQuests(account, 'task');
    if (shown.weeklyDot) claimQuests(account, 'week');
    while (shown.statueInfo?.tasks[0]?.dot) claim(account, 'statue_got', { key: shown.statueInfo.tasks[0].key });
    while (shown.statueInfo && canRise(shown.statueInfo)) claim(account, 'statue_upgrade');
    return account.played > before;
  },
};

const canRise = ({ full, progress }: StatueRecord) => !full && progress[0] >= progress[1];

function claimQuests(account: Account, period: 'task' | 'week') {
  const { task } = account.call<QuestPeriod>(`${period}_show`);
  // One claim takes all others that are done, too.
  const done = task.find(({ got, hide, nowCnt, needCnt }) => !got && !hide && nowCnt >= needCnt);
  if (done) {
    account.call(`${period}_got`, { id: done.id, type: 'task' });
    account.spend(EFFORT.level);
  }
  const { scoreReward } = account.call<QuestPeriod>(`${period}_show`);
  if (scoreReward.some((box) => !box.got && box.nowScore >= box.needScore)) claim(account, `${period}_got_all`);
}

function claim(account: Account, ...request: Parameters<Account['call']>) {
  account.call(...request);
  account.spend(EFFORT.goal);
}
