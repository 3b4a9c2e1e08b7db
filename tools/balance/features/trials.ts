/** Spends each trial's free try and its keys: on the next difficulty if the troop wins it, else on a sweep. */
import { famSwitches, TRIAL_ROWS, unlockOfTrial } from '#config/trials';
import type { Enemy } from '#game/data/records';
import { TRIAL_PROGRESS, type Trial } from '#game/data/tables/trials';
import type { Account } from '../Account';
import { fightWithMainTroop, isOutmatched, pickTeams } from '../fighting';
import { effort } from '../habits';
import type { Habit } from '.';

/** The way from the hub to the trial, and the sweep. */
const SWEEP = effort(5, 2);

export const habit: Habit = {
  name: 'trials',
  atLogin(account) {
    for (const { copyType: act, challengeFrequency, key1 } of famSwitches) {
      const { fam } = account.shown;
      if (!fam?.open.includes(act) || !account.hasUnlocked(unlockOfTrial(act))) continue;
      const hasTry = (fam.free[act] ?? 0) < challengeFrequency || fam.key1 >= key1;
      const id = fam[TRIAL_PROGRESS[act]];
      if (!hasTry || wins(account, act, id + 1) || id === 0) continue;
      account.call('fam_sweep', { act, id });
      account.spend(SWEEP);
    }
  },
};

function wins(account: Account, act: Trial, id: number) {
  const row = TRIAL_ROWS[act][id - 1];
  if (!row || row.unlockGrade > account.shown.teamInfo.level) return false;
  const { enemyHeroes } = account.call<Enemy>('fam_fight_show', { act, id });
  if (isOutmatched(account, pickTeams(account, 1)[0], enemyHeroes)) return false;
  const { win, seconds, check } = fightWithMainTroop(account, enemyHeroes, account.age);
  account.sitThrough(seconds);
  const { flag } = account.call('fam_fight_end', { win, act, id, check });
  if (flag) throw new Error(`The server doubted an honest win in trial ${act}.`);
  return win;
}
