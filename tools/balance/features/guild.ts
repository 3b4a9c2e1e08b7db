/** Joins a guild; then turns the wheel, asks for help and gives it, and fights the boss once a day. */
import { corpsHuntingCreeps, corpsHuntingCycles } from '#config/guild';
import { configFile } from '#config/index';
import { creepWaves } from '#game/corps/fight/creepWaves';
import { BATTLE_TYPE, CorpStatus } from '#game/data/Const';
import { inRange } from '#game/data/lookups/rows';
import type { CorpsRecord } from '#game/data/records';
import { heroRow } from '#game/rules/heroRecord';
import { getBossAttr } from '#game/rules/rowFighter';
import type { Account } from '../Account';
import { fightWithMainTroop } from '../fighting';
import { EFFORT, effort } from '../habits';
import type { Habit } from '.';

const [JOINING, WHEEL] = [effort(4, 12), effort(2, 4)];

export const habit: Habit = {
  name: 'guild',
  beforeLeaving(account) {
    if (!account.hasUnlocked('guild')) return;
    const guild = guildOf(account);
    if (!guild.corpsBasic) return;
    const tap = (...request: Parameters<Account['call']>) => {
      account.call(...request);
      account.spend(EFFORT.level);
    };
    if (guild.corpsSignDot) {
      account.call('corps_sign');
      account.spend(WHEEL);
    }
    if (guild.corpsAskFullDot) tap('corps_ask_got');
    const others = guild.corpsAskList?.slice(guild.corpsAskExist) ?? [];
    for (const { uid } of others) tap('corps_help', { fid: uid });
    if (!guild.corpsAskExist && !guild.corpsAskCoolDown) tap('corps_ask');
    if (account.shown.corpsHuntingInfo?.dot) hunt(account);
  },
};

function guildOf(account: Account): CorpsRecord {
  const { corps } = account.call<{ corps: CorpsRecord }>('corps_show');
  const open = corps.corpsRecommendList?.filter(({ status }) => status === CorpStatus.CanJoin) ?? [];
  const [best] = open.sort((a, b) => b.corpsBasic.grade - a.corpsBasic.grade);
  if (!best) return corps;
  account.spend(JOINING);
  return account.call<{ corps: CorpsRecord }>('corps_join', { cid: best.corpsBasic.id }).corps;
}

function hunt(account: Account) {
  const cycle = corpsHuntingCycles.find(({ id }) => id === account.shown.corpsHuntingInfo?.id);
  if (!cycle) return;
  const heroOf = (uuid: number) => heroRow(configFile, uuid);
  const waveOf = (craze: number) => corpsHuntingCreeps.find(({ crazeLevel }) => inRange(crazeLevel, craze));
  const boss = getBossAttr(heroOf(cycle.heroId[0]), account.shown.teamInfo.level).enemyHeroes;
  const rules = { battleType: BATTLE_TYPE.BOSS, actors: [creepWaves(cycle.id, { heroOf, waveOf })] };
  const { seconds, check, damage } = fightWithMainTroop(account, boss, account.age, rules);
  account.sitThrough(seconds);
  account.call('corps_hunting_hurt', { h: damage, check });
}
