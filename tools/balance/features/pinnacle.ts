/** Empties the pinnacle's chest, and spends the free challenges on the weakest opponent until a match is lost. */
import { tables } from '#config/index';
import { PINNACLE, stageRows } from '#config/pinnacle';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { LadderMatches, PinnacleChallenge, PinnacleRecord, StageRewards } from '#game/data/records';
import type { Account } from '../Account';
import { isOutmatched, pickTeams } from '../fighting';
import { effort } from '../habits';
import type { Habit } from '.';

const VISIT = effort(4, 2);
/** Which heroes were left standing. Only the match records show that, so this player reports nobody. */
const NOBODY = new Array(15).fill(0);

export const habit: Habit = {
  name: 'pinnacle',
  beforeLeaving(account) {
    if (!account.hasUnlocked('pinnacle')) return;
    const { store, fightCnt } = account.call<PinnacleRecord>('pinnacle_show');
    // The player comes once a day, while free challenges are left: the chest holds a whole day's coins.
    if (!fightCnt) return;
    if (store > 0) account.call('pinnacle_gather');
    account.spend(VISIT);
    for (let left = fightCnt; left > 0; left--) if (!winsMatch(account)) break;
    claimStages(account);
  },
};

function winsMatch(account: Account): boolean {
  const teams = pickTeams(account, PINNACLE.teams);
  const { matches } = account.call<LadderMatches>('pinnacle_match');
  const [weakest] = matches.toSorted((a, b) => a.power - b.power);
  if (!weakest || teams.some(({ heroes }) => heroes.length === 0)) return false;
  const idx = matches.indexOf(weakest);
  const { enemyTeam } = account.call<PinnacleChallenge>('pinnacle_fight_show', { idx });
  if (teams.filter((mine, round) => isOutmatched(account, mine, enemyTeam[round])).length > PINNACLE.teams / 2)
    return false;
  const pt = Object.fromEntries(teams.map(({ pet }, team) => [team + 1, pet]));
  account.call('pinnacle_fight_start', { idx, troop: teams.flatMap(({ troop }) => troop), pt });

  const rounds = teams.map((mine, round) => simulateFight({ mine, other: enemyTeam[round] }, tables, account.age));
  account.sitThrough(rounds.reduce((sum, { seconds }) => sum + seconds, 0));
  const record = rounds.map((round) => Number(round.win));
  const win = record.filter(Boolean).length > PINNACLE.teams / 2;
  const check = Object.assign({}, ...rounds.map((round) => round.check));
  const report = { win, idx, u: weakest.uid, record, alive: NOBODY, eAlive: NOBODY, check };
  if (account.call('pinnacle_fight_end', report).flag) throw new Error('The server doubted an honest pinnacle win.');
  return win;
}

function claimStages(account: Account) {
  const { maxGrade, rankGot } = account.call<StageRewards>('pinnacle_rank_reward');
  for (const { id, stage, receiveCondition } of stageRows) {
    if (receiveCondition[0] <= maxGrade && !rankGot[id]) account.call('pinnacle_rank_reward_got', { stage });
  }
}
