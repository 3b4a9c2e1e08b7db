/** What the record of the elite stages must look like. */
import type { RecordsOf } from './declared';
import type { CounterpartRecord } from './records';
import { amount, each, listOf, mapOf, mark, recordWith } from './shapes';

export const counterpart = recordWith<CounterpartRecord>({
  ...each(['fightCoin', 'vRemainCnt', 'totalStar', 'usedStar'], amount),
  starRecord: mapOf(amount),
  conditionRecord: mapOf(listOf(amount)),
  boxOpen: mapOf(mark),
  boxDot: mark,
});

const records = {
  CounterpartData: { whole: { counterpart } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
