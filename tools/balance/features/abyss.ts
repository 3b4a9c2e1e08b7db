/** Climbs the abyss once a day, with the troop that is left, until it loses twice on one floor. */
import { abyssBuffs } from '#config/abyss';
import { configFile, tables } from '#config/index';
import { CAMP } from '#game/battle/rules/constants';
import { Fight } from '#game/battle/rules/Fight';
import { healthLeft } from '#game/battle/rules/healthLeft';
import { BATTLE_TYPE } from '#game/data/Const';
import type { CountById, Enemy } from '#game/data/records';
import { AbyssMode } from '#game/data/tables';
import { bonusesOf, hasFallen } from '#game/rules/abyss';
import { privilegeLevel } from '#server/player/privileges';
import type { Account } from '../Account';
import { pickTeams } from '../fighting';
import { effort, PATIENCE } from '../habits';
import type { Habit } from '.';

const CHOICE = effort(2);

export const habit: Habit = {
  name: 'abyss',
  beforeLeaving(account) {
    if (!account.hasUnlocked('abyss') || account.player.abyss.mode !== AbyssMode.None) return;
    // Without a sweep's head start, most nightmares end half way up and pay less than the whole normal climb.
    const canSweep = privilegeLevel(account.player) >= configFile.constConfig.fastUnlock;
    const isNightmare = canSweep && account.hasUnlocked('nightmareAbyss');
    account.call('abyss_mode', { mode: isNightmare ? AbyssMode.Nightmare : AbyssMode.Normal });
    if (canSweep) sweep(account);

    const round = account.player.abyss;
    for (let losses = 0; losses < PATIENCE; losses = wins(account) ? 0 : losses + 1) {
      if (round.offer.length > 0) account.call('abyss_choose_buff', { bid: bestOf(round.offer) });
      if (round.cleared === tables.normalAbyssesConfig.length) return void account.call('abyss_open_box');
    }
  },
};

function sweep(account: Account) {
  account.call('abyss_sweep');
  for (const [id, offer = []] of Object.entries(account.player.abyss.sweepOffers)) {
    account.call('abyss_got_sweep_buff', { id, bid: bestOf(offer) });
    account.spend(CHOICE);
  }
}

function bestOf(offer: number[]) {
  const rows = abyssBuffs.filter(({ id }) => offer.includes(id));
  return rows.reduce((best, row) => (row.attributeQuality > best.attributeQuality ? row : best)).id;
}

function wins(account: Account) {
  const { cleared, blood, buffs } = account.player.abyss;
  for (const hid of account.player.troop) {
    if (hasFallen(hid, blood) && account.count('drug') > 0) account.call('abyss_revival', { hid });
  }
  const living = account.shown.heroes.filter(({ uuid }) => !hasFallen(uuid, blood));
  if (living.length === 0) return false;

  const id = cleared + 1;
  const { enemyHeroes, enemyBlood } = account.call<Enemy & { enemyBlood: CountById }>('abyss_fight_show', { id });
  const [mine] = pickTeams(account, 1, living);
  account.call('fight_update_attr', { troop: mine.troop, pt: { 1: mine.pet } });
  const fight = new Fight(
    { mine: { ...mine, blood }, other: { ...enemyHeroes, blood: enemyBlood } },
    { tables, seed: account.age, battleType: BATTLE_TYPE.ABYSS, modeBonuses: bonusesOf(buffs, abyssBuffs) },
  );
  fight.start();
  while (fight.phase === 'running') fight.step();

  const { win = false, seconds = 0 } = fight.outcome ?? {};
  account.sitThrough(seconds);
  account.spend(CHOICE);
  const health = { bld: healthLeft(fight, CAMP.MINE), ebd: healthLeft(fight, CAMP.OTHER) };
  if (account.call('abyss_fight_end', { win, id, ...health }).flag) {
    throw new Error(`The server doubted an honest win on floor ${id} of the abyss.`);
  }
  return win;
}
