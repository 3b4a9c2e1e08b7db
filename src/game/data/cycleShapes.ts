/** What the records of the recurring events must look like before they are used. */
import type {
  MonthlyActivityRecord,
  PaymentRecord,
  PracticeRecord,
  SevenDayDotInfo,
  WeeklyActivityRecord,
} from './records';
import { amount, anything, each, listOf, mapOf, mark, optional, pairOf, recordWith } from './shapes';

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
  practice: recordWith<PracticeRecord>({
    ...each(['valid', 'todayPay', 'practicePoint', 'luckyPoint', 'keepBottom', 'randIdx', 'score', 'round'], amount),
    ...each(['timeDot', 'costDot', 'scoreDot', 'taskDot', 'packageDot'], mark),
    ...each(['timeReward', 'costReward', 'taskGot', 'scoreGot', 'buyPackage', 'LegendGoods'], mapOf(mark)),
    timeValid: optional(amount),
    taskProgress: mapOf(pairOf(amount)),
  }),
  sevenDayDotInfo: recordWith<SevenDayDotInfo>({ sevenDot: mark, sevenShow: mark }),
};
