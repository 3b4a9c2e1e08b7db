/** Takes what the holiday event gives for nothing, and hunts with every map. */
import { TREASURE_HUNT, TREASURE_MAP } from '#config/holiday';
import { configFile } from '#config/index';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'holiday',
  atLogin: celebrate,
  beforeLeaving: celebrate,
};

function celebrate(account: Account) {
  const shown = () => account.shown.practice;
  const send = (...request: Parameters<Account['call']>) => {
    account.call(...request);
    account.spend(EFFORT.goal);
  };
  const first = (rows: { id: number }[], got = {}) => ({ id: rows.find(({ id }) => !(id in got))?.id ?? 0 });
  if (!account.hasUnlocked('holiday') || !shown()?.valid) return;

  while (shown()?.timeDot) send('practice_time_got', first(configFile.practiceTimeRewards, shown()?.timeReward));
  if (shown()?.costDot) send('practice_cost_got', first(configFile.practiceCostRewards, shown()?.costReward));
  if (shown()?.packageDot) send('vip_free', { pid: configFile.practicePackages[0].buyID[0] });
  for (const [id, [done, goal]] of Object.entries(shown()?.taskProgress ?? {})) {
    if (done >= goal && !shown()?.taskGot[id]) send('practice_task_got', { id });
  }
  while (account.count(TREASURE_MAP) >= TREASURE_HUNT.cost)
    send('practice_draw', { b10: account.count(TREASURE_MAP) >= 10 * TREASURE_HUNT.cost });
  while (shown()?.scoreDot) send('practice_score_got', first(configFile.practiceScoreRewards, shown()?.scoreGot));
}
