/**
 * Before leaving: collects, spends the stamina on raids, and fills the free queues with the best caves that it wins.
 */
import { LOOT, treasureTypes } from '#config/cave';
import { tables } from '#config/index';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { Mine, MineCrew, MineEnemy, MineMessage, MineRecord, Side } from '#game/data/records';
import type { EndpointKey } from '#game/network/endpoints';
import { MineStatus, QueueStatus } from '#game/rules/cave';
import type { Fields } from '#server/testing/TestClient';
import type { Account } from '../Account';
import { pickTeams, pickTroop } from '../fighting';
import { watchVideo } from '../growing';
import { effort } from '../habits';
import type { Habit } from '.';

const SCOUTING = effort(5, 4);
const SENDING = effort(4, 2);

export const habit: Habit = {
  name: 'cave',
  beforeLeaving(account) {
    if (!account.hasUnlocked('cave')) return;
    const { queues, refreshGold } = account.call<MineRecord>('cave_show');
    const isAllBusy = queues.every(({ status }) => status === QueueStatus.Mining || status === QueueStatus.Locked);
    if (isAllBusy && account.count('energy') < LOOT.energy) return;
    for (const { id, status } of queues)
      if (status === QueueStatus.Finished) account.call('cave_queue_finish', { qId: id });
    const { mines } = account.call<MineRecord>(refreshGold === 0 ? 'cave_refresh' : 'cave_show');
    const best = mines.filter(({ type }) => type).sort((a, b) => qualityOf(b) - qualityOf(a));
    account.spend(SCOUTING);
    if (account.shown.videoRemainCnt) watchVideo(account, 'energy_add');
    takeRevenge(account);

    for (const { id, status } of best) {
      if (status !== MineStatus.Occupied || account.count('energy') < LOOT.energy) continue;
      const { enemyTeam } = account.call<MineEnemy>('cave_mine_show', { id });
      wins(account, 'cave_mine_plunder', { id }, pickTeams(account, 1)[0], enemyTeam[0]);
    }

    let free = queues.filter(({ status }) => status === QueueStatus.Empty || status === QueueStatus.Finished).length;
    for (const { id, status } of best) {
      const idle = account.shown.heroes.length - 5 * account.player.cave.digs.length;
      if (free === 0 || idle < 5 || status !== MineStatus.Guarded || !clears(account, id)) continue;
      const { canUse } = account.call<MineCrew>('cave_mine_show', { id });
      const hero = pickTroop(account.shown.heroes.filter(({ uuid }) => canUse.includes(uuid))).map(({ uuid }) => uuid);
      account.call('cave_mine_exploit', { id, hero });
      account.spend(SENDING);
      free--;
    }
  },
};

function takeRevenge(account: Account) {
  const { record } = account.call<{ record: MineMessage[] }>('cave_plunder_record');
  for (const { uid } of record.filter(({ canRevenge }) => canRevenge)) {
    if (account.count('energy') < LOOT.energy) return;
    const [looter] = account.call<MineEnemy>('cave_plunder_revenge', { op: uid }).enemyTeam;
    const [mine] = pickTeams(account, 1);
    account.call('fight_attr', { attr: Object.fromEntries(mine.troop.map((uuid) => [uuid, 1])) });
    fightOut(account, 'cave_plunder_revenge_res', { op: uid }, { mine, other: looter });
  }
}

const qualityOf = ({ type }: Mine) => treasureTypes.find(({ id }) => id === type)?.caveQuality ?? 0;

function clears(account: Account, id: number) {
  const { enemyTeam } = account.call<MineEnemy>('cave_mine_show', { id });
  const teams = pickTeams(account, enemyTeam.length);
  if (teams.some(({ heroes }) => heroes.length === 0)) return false;
  return enemyTeam.every((guards, idx) => wins(account, 'cave_mine_fight_end', { id, idx }, teams[idx], guards));
}

function wins(account: Account, report: EndpointKey, cave: { id: number; idx?: number }, mine: Side, other: Side) {
  account.call('cave_mine_check', { id: cave.id, hero: mine.troop, pt: { 1: mine.pet } });
  return fightOut(account, report, cave, { mine, other });
}

function fightOut(account: Account, report: EndpointKey, fields: Fields, sides: { mine: Side; other: Side }) {
  const { win, seconds, check } = simulateFight(sides, tables, account.age);
  account.sitThrough(seconds);
  if (account.call(report, { ...fields, win, check }).flag)
    throw new Error('The server doubted an honest win in the cave.');
  return win;
}
