/** Whether the weekly and the monthly events have a red dot. */
import { Data } from '#game/data/Data';

export function hasWeeklyDot() {
  const { hDot, rShopDot, cShopDot, awDot } = Data.WeeklyActivityData;
  return [hDot, rShopDot, cShopDot, awDot].some((dot) => dot > 0);
}

export function hasMonthlyDot() {
  const { heroIntegralDot, arenaIntegralDot } = Data.MonthlyActivityData;
  return heroIntegralDot > 0 || arenaIntegralDot > 0;
}
