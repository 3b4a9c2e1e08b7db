/** Spends the day's tickets on the stages that are not yet won, then on missing stars, and opens the boxes. */
import { ELITE_STAGES, STAR_BOXES, STAR_CONDITIONS } from '#config/elite';
import { heroRows } from '#config/heroes';
import { tables } from '#config/index';
import { CAMP } from '#game/battle/rules/constants';
import { Fight } from '#game/battle/rules/Fight';
import type { Enemy, Side } from '#game/data/records';
import type { EliteStageRow } from '#game/data/tables';
import { isEliteOpen, metConditions, withThresholds } from '#game/rules/eliteStars';
import type { Account } from '../Account';
import { isOutmatched, pickTeams } from '../fighting';
import { watchVideo } from '../growing';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'elite',
  beforeLeaving(account) {
    if (!account.hasUnlocked('elite')) return;
    const { elite, barrier } = account.player;
    if (account.shown.counterpart?.vRemainCnt) watchVideo(account, 'counterpart_add_coin');
    const starsOf = ({ id }: EliteStageRow) => elite.met[id]?.length ?? 0;
    const open = ELITE_STAGES.filter((stage) => isEliteOpen(stage, barrier));
    let tickets = elite.tickets;
    for (const stage of open.filter((one) => starsOf(one) === 0)) if (tickets-- <= 0 || !wins(account, stage)) break;
    // It brings the same troops every time, so a second try can only add the star for strength.
    const weakest = open.filter((one) => starsOf(one) > 0 && !elite.met[one.id].includes(one.threeStarsCondition[1]));
    for (const stage of weakest.slice(0, Math.max(0, tickets))) wins(account, stage);
    openBoxes(account);
  },
};

function wins(account: Account, { id, threeStarsCondition }: EliteStageRow) {
  const other = account.call<Enemy>('counterpart_fight_show', { id }).enemyHeroes;
  const teams = pickTeams(account, 2);
  if (isOutmatched(account, teams[0], other)) return false;
  const byNumber = <T>(of: (team: Side) => T) => Object.fromEntries(teams.map((team, i) => [i + 1, of(team)]));
  account.call('counterpart_fight_start', { troop: byNumber(({ troop }) => troop), pt: byNumber(({ pet }) => pet) });

  const fight = new Fight({ mine: teams[0], other }, { tables, seed: Math.round(account.age) + id });
  const fallen: number[] = [];
  function fightOut({ heroes }: Side) {
    while (fight.phase === 'running') fight.step();
    const survivors = fight.campOf(CAMP.MINE).map(({ heroId }) => heroId);
    fallen.push(...heroes.map(({ uuid }) => uuid).filter((uuid) => !survivors.includes(uuid)));
  }
  fight.start();
  fightOut(teams[0]);
  const byFirstTroop = !fight.handOver(teams[1]);
  if (!byFirstTroop) fightOut(teams[1]);

  const { win = false, seconds = 0 } = fight.outcome ?? {};
  const heroes = heroRows.filter(({ uuid }) => teams.some(({ troop }) => troop.includes(uuid)));
  const con = metConditions(threeStarsCondition, STAR_CONDITIONS, { heroes, fallen, seconds, byFirstTroop });
  account.sitThrough(seconds);
  const { flag } = account.call('counterpart_fight_end', { win, id, con, check: fight.check });
  if (flag) throw new Error(`The server doubted an honest win at elite stage ${id}.`);
  return win;
}

function openBoxes(account: Account) {
  const { totalStar = 0, boxOpen = {} } = account.shown.counterpart ?? {};
  for (const { id, _baseStar } of withThresholds(STAR_BOXES)) {
    if (boxOpen[id] || _baseStar > totalStar) continue;
    account.call('counterpart_open_box', { bid: id });
    account.spend(EFFORT.goal);
  }
}
