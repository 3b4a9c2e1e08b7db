/**
 * Claims what the seven days and the weekly and monthly events have for a free player, and trades the crystals. One
 * claim takes all that is due on its list.
 */
import { configFile } from '#config/index';
import type { SevenDayRecord } from '#game/data/records';
import { CyclePageType as Page } from '#game/data/tables';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

/** The id of the free pack in both shops. */
const FREE_PACK = 1;

export const habit: Habit = {
  name: 'events',
  atLogin: claimAll,
  beforeLeaving: claimAll,
};

function claimAll(account: Account) {
  while (account.shown.sevenDayDotInfo?.sevenDot) claimSevenDays(account);
  if (!account.hasUnlocked('cycle')) return;
  const week = () => account.shown.weeklyActivityInfo;
  const month = () => account.shown.monthlyActivityInfo;
  const climb = (endpoint: 'weekly_got' | 'month_got', type: string | number, rows: { id: number }[], got?: object) =>
    claim(account, endpoint, { type, id: rows.find(({ id }) => !(got && id in got))?.id ?? 0 });

  while (week()?.hDot) climb('weekly_got', Page.HeroRecruit, configFile.weeklyHeroRecruits, week()?.hGot);
  while (week()?.awDot) climb('weekly_got', Page.Artifact, configFile.weeklyArtifactWishes, week()?.awGot);
  while (month()?.heroIntegralDot)
    climb('month_got', 'hero', configFile.monthlyHeroIntegrals, month()?.heroIntegralGot);
  while (month()?.arenaIntegralDot) {
    climb('month_got', 'arena', configFile.monthlyArenaIntegrals, month()?.arenaIntegralGot);
  }
  if (week()?.rShopDot) claim(account, 'weekly_got', { type: Page.RecruitShop, id: FREE_PACK });
  if (week()?.cShopDot) claim(account, 'weekly_got', { type: Page.CrystalShop, id: FREE_PACK });

  // The player saves up for the first trade that is left.
  const trade = configFile.weeklyCrystalCollects.find(({ id }) => week()?.ccRemainCnt[id]);
  if (trade && account.count('crystal') >= trade.price) {
    claim(account, 'weekly_got', { type: Page.CrystalCollect, id: trade.id });
  }
}

function claimSevenDays(account: Account) {
  const { days, taskScore, scoreRewardGot } = account.call<{ sevenDay: SevenDayRecord }>('seven_show').sevenDay;
  for (const [d, { tasks }] of Object.entries(days)) {
    const done = tasks.find(({ canGot }) => canGot);
    if (done) claim(account, 'seven_got', { type: 1, d, id: done.id });
  }
  const isDue = ({ id, score }: { id: number; score: number }) => score <= taskScore && !scoreRewardGot[id];
  const prize = configFile.sevenDayTaskScoreRewards.find(isDue);
  if (prize) claim(account, 'seven_got', { type: 2, id: prize.id });
}

function claim(account: Account, ...request: Parameters<Account['call']>) {
  account.call(...request);
  account.spend(EFFORT.goal);
}
