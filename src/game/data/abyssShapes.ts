/** What the abyss's record must look like before it is used. */
import type { RecordsOf } from './declared';
import type { AbyssRecord } from './records';
import { amount, each, listOf, mapOf, mark, optional, recordWith } from './shapes';

export const blood = mapOf(amount);

export const abyss = recordWith<AbyssRecord>({
  ...each(['abyssId', 'hard', 'valid', 'remainCnt'], amount),
  ...each(['full', 'boxOpen'], mark),
  ...each(['chooseBuff', 'gotBuff', 'sweepBuff'], listOf(amount)),
  sweep: optional(mapOf(amount)),
  blood,
});

const records = {
  AbyssData: { whole: { abyss } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
