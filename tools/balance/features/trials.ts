/** Spends each trial's free try and its keys: on the next difficulty if the troop wins it, else on a sweep. */
import { famSwitches, TRIAL_ROWS, unlockOfTrial } from '#config/trials';
import type { Enemy } from '#game/data/records';
import { TRIAL_PROGRESS, type Trial } from '#game/data/tables/trials';
import type { Account } from '../Account';
import { fightWithMainTroop } from '../fighting';
import { SECONDS } from '../habits';
import type { Habit } from '.';

const SWEEP_SECONDS = 6;

export const habit: Habit = {
  atLogin(account) {
    for (const { copyType: act, challengeFrequency, key1 } of famSwitches) {
      const { fam } = account.shown;
      if (!fam?.open.includes(act) || !account.hasUnlocked(unlockOfTrial(act))) continue;
      const hasTry = (fam.free[act] ?? 0) < challengeFrequency || fam.key1 >= key1;
      const id = fam[TRIAL_PROGRESS[act]];
      if (!hasTry || wins(account, act, id + 1) || id === 0) continue;
      account.call('fam_sweep', { act, id });
      account.spend(SWEEP_SECONDS);
    }
  },
};

function wins(account: Account, act: Trial, id: number) {
  const row = TRIAL_ROWS[act][id - 1];
  if (!row || row.unlockGrade > account.shown.teamInfo.level) return false;
  const { enemyHeroes } = account.call<Enemy>('fam_fight_show', { act, id });
  const { win, seconds, check } = fightWithMainTroop(account, enemyHeroes, account.age);
  account.spend(seconds / 2 + SECONDS.aroundFight);
  const { flag } = account.call('fam_fight_end', { win, act, id, check });
  if (flag) throw new Error(`The server doubted an honest win in trial ${act}.`);
  return win;
}
