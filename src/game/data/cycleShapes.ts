/** What the records of the recurring events must look like before they are used. */
import type { RecordsOf } from './declared';
import type {
  MonthlyActivityRecord,
  PaymentRecord,
  PracticeRecord,
  SevenDayDotInfo,
  WeeklyActivityRecord,
} from './records';
import { amount, anything, each, listOf, mapOf, mark, optional, pairOf, recordWith } from './shapes';

const claims = mapOf(anything);

const weeklyActivityInfo = recordWith<WeeklyActivityRecord>({
  activity: listOf(amount),
  ...each(['valid', 'crystal', 'hrRound', 'totalRound', 'hCnt', 'awRound', 'totalRoundWish', 'awCnt'], amount),
  ...each(['open', 'hDot', 'awDot', 'rShopDot', 'cShopDot'], mark),
  ...each(['hGot', 'awGot'], claims),
  ...each(['rRemainCnt', 'ccRemainCnt', 'csRemainCnt', 'bmRemainCnt', 'rmRemainCnt'], mapOf(amount)),
});

const monthlyActivityInfo = recordWith<MonthlyActivityRecord>({
  ...each(['valid', 'heroIntegral', 'arenaIntegral'], amount),
  ...each(['heroIntegralDot', 'arenaIntegralDot'], mark),
  ...each(['heroIntegralGot', 'arenaIntegralGot'], claims),
});

const paymentInfo = recordWith<PaymentRecord>({
  payment: amount,
  countdown: amount,
  gotInfo: claims,
  PaymentDot: mark,
});

const practice = recordWith<PracticeRecord>({
  ...each(['valid', 'todayPay', 'practicePoint', 'luckyPoint', 'keepBottom', 'randIdx', 'score', 'round'], amount),
  ...each(['timeDot', 'costDot', 'scoreDot', 'taskDot', 'packageDot'], mark),
  ...each(['timeReward', 'costReward', 'taskGot', 'scoreGot'], claims),
  ...each(['buyPackage', 'LegendGoods'], mapOf(mark)),
  timeValid: optional(amount),
  taskProgress: mapOf(pairOf(amount)),
});

const sevenDayDotInfo = recordWith<SevenDayDotInfo>({ sevenDot: mark, sevenShow: mark });

const records = {
  WeeklyActivityData: { whole: { weeklyActivityInfo } },
  MonthlyActivityData: { whole: { monthlyActivityInfo } },
  PaymentData: { whole: { paymentInfo } },
  PracticeData: { whole: { practice } },
  sevenDayDotInfo: { whole: { sevenDayDotInfo }, empty: null as SevenDayDotInfo | null },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
