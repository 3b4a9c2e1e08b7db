/** Plays whichever festival runs: signs in, fights the golems, draws, claims the pass and trades. */

import { FESTIVAL_GOODS } from '#config/festival';
import { configFile } from '#config/index';
import { rowsOfTheme } from '#game/data/tables';
import { getDEggEnemyData } from '#game/rules/golems';
import type { Account } from '../Account';
import { fightWithMainTroop } from '../fighting';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'festival',
  beforeLeaving(account) {
    const snow = () => account.shown.snow ?? {};
    const { theme, signCnt = 0, signGot = {}, saleDot, battleCountDown } = snow();
    if (!theme || !signCnt) return;
    const { ticket, token } = FESTIVAL_GOODS[theme];

    const present = rowsOfTheme(configFile.snowSigns, theme).find(({ day }) => day <= signCnt && !signGot[day]);
    if (present) claim(account, 'snow_sign_got', { day: present.day });
    if (saleDot) claim(account, 'vip_free', { pid: rowsOfTheme(configFile.snowSales, theme)[0].buyID[0] });
    while (snow().fightDot && beatsGolem(account));
    while (account.count(ticket) > 0) claim(account, 'snow_draw', { b10: account.count(ticket) >= 10 });
    if (theme === 'island' && battleCountDown) climbPass(account);

    // The player saves up for the first trade that is left and takes no diamonds.
    const trades = rowsOfTheme(configFile.snowExchanges, theme).filter(({ useHat }) => useHat.length === 1);
    const trade = trades.find(({ id, limit }) => (snow().exchangeGot?.[id] ?? 0) < limit);
    if (trade && account.count(token) >= trade.exchange[0]) claim(account, 'snow_exchange', { id: trade.id });
  },
};

function beatsGolem(account: Account) {
  const { id = 1, theme } = account.shown.snow ?? {};
  const stage = rowsOfTheme(configFile.snowBarriers, theme)[id - 1];
  const { enemyHeroes } = getDEggEnemyData(stage, configFile.heroDetails, account.shown.teamInfo.level);
  const { win, seconds, check } = fightWithMainTroop(account, enemyHeroes, account.age);
  account.sitThrough(seconds);
  if (account.call('snow_fight_end', { win, id, check }).flag)
    throw new Error(`The server doubted a win over golem ${id}.`);
  return win;
}

function climbPass(account: Account) {
  const { rabbitDCondition, rabbitTCondition, rabbitDGot, rabbitTGot } = account.shown.snow ?? {};
  const books = [
    { type: 1, rows: configFile.snowDailyTasks, counts: rabbitDCondition, got: rabbitDGot },
    { type: 2, rows: configFile.snowTotalTasks, counts: rabbitTCondition, got: rabbitTGot },
  ];
  for (const { type, rows, counts, got } of books) {
    // One claim takes all tasks that are done, and the one below all levels that are reached.
    const done = rows.find(({ id, taskCond, taskNum }) => (counts?.[taskCond] ?? 0) >= taskNum[0] && !got?.[id]);
    if (done) claim(account, 'snow_rabbit_task', { id: done.id, type });
  }
  const { rabbitScore = 0, bpGot } = account.shown.snow ?? {};
  const isDue = ({ id, taskIntegral }: { id: number; taskIntegral: number }) =>
    taskIntegral <= rabbitScore && !bpGot?.[id];
  const level = configFile.snowBattlePasses.find(isDue);
  if (level) claim(account, 'snow_battle_pass', { id: level.id, type: 1 });
}

function claim(account: Account, ...request: Parameters<Account['call']>) {
  account.call(...request);
  account.spend(EFFORT.goal);
}
