/** What the records of the recurring events must look like before they are used. */
import type { MonthlyActivityRecord, PaymentRecord, SevenDayDotInfo, WeeklyActivityRecord } from './records';
import { amount, anything, each, listOf, mapOf, mark, recordWith } from './shapes';

const claims = mapOf(anything);

export const CYCLE_RECORDS = {
  weeklyActivityInfo: recordWith<WeeklyActivityRecord>({
    activity: listOf(amount),
    ...each(['valid', 'crystal', 'hrRound', 'totalRound', 'hCnt', 'awRound', 'totalRoundWish', 'awCnt'], amount),
    ...each(['open', 'hDot', 'awDot', 'rShopDot', 'cShopDot'], mark),
    ...each(['hGot', 'awGot'], claims),
    ...each(['rRemainCnt', 'ccRemainCnt', 'csRemainCnt', 'bmRemainCnt', 'rmRemainCnt'], mapOf(amount)),
  }),
  monthlyActivityInfo: recordWith<MonthlyActivityRecord>({
    ...each(['valid', 'heroIntegral', 'arenaIntegral'], amount),
    ...each(['heroIntegralDot', 'arenaIntegralDot'], mark),
    ...each(['heroIntegralGot', 'arenaIntegralGot'], claims),
  }),
  paymentInfo: recordWith<PaymentRecord>({ payment: amount, countdown: amount, gotInfo: claims, PaymentDot: mark }),
  sevenDayDotInfo: recordWith<SevenDayDotInfo>({ sevenDot: mark, sevenShow: mark }),
};
