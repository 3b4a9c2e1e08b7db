/** What the records of the perks hub and of a new zone must look like before they are used. */
import type { RecordsOf } from './declared';
import { rankedPlayer } from './playerShapes';
import type { NewZoneRecord, PerksRecord } from './records';
import { amount, anything, each, listOf, mapOf, mark, optional, recordWith } from './shapes';

const claims = mapOf(anything);
const page = each(['Dot', 'Hide'], mark);
const part = { countdown: amount, hide: mark, dot: mark, gotInfo: optional(claims), freeDot: optional(mark) };
const race = { ...part, list: optional(listOf(rankedPlayer)) };

const welfareInfo = recordWith<PerksRecord>({
  ...each(['drawInfo', 'signInfo'], recordWith({ ...page, Day: amount, TodayGot: mark })),
  levelInfo: recordWith({ ...page, LevelGot: claims }),
  purchaseInfo: recordWith({ ...page, PurchaseDay: amount, PurchaseGot: claims, FreeDot: mark }),
});

export const grandInfo = recordWith<NewZoneRecord>({
  zoneCreateDate: listOf(amount),
  ...each(['throughInfo', 'throneInfo'], recordWith(race)),
  powerInfo: recordWith({ ...race, power: amount }),
  strongInfo: recordWith({ ...part, progressList: listOf(recordWith({ currCnt: amount })) }),
  giftInfo: recordWith({ ...part, unlock: mark, day: amount }),
  rechargeInfo: recordWith({ ...part, payment: amount }),
});

const records = {
  PerksData: { whole: { welfareInfo }, isLater: true },
  NewZoneData: { whole: { grandInfo }, isLater: true },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
