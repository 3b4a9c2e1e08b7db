/** What the festivals' record must look like before it is merged. Any field may be absent. */
import type { RecordsOf } from './declared';
import type { FestivalRecord } from './records';
import { all, amount, anything, each, mapOf, mark, oneOf, optional, recordWith } from './shapes';

export const snow = recordWith<FestivalRecord>(
  // The server leaves out the fields of events that are closed. `optional` then removes their old values.
  all(optional, {
    theme: oneOf(['island', 'snow']),
    ...each(['valid', 'battleCountDown', 'signCountDown', 'id', 'drawCnt', 'big1', 'big2'], amount),
    ...each(['signCnt', 'rabbitScore'], amount),
    ...each(['on', 'full', 'rabbit', 'signDot', 'fightDot', 'saleDot', 'taskDot', 'bpDot', 'beastDot'], mark),
    ...each(['christmas', 'exchangeGot', 'saleGot', 'rabbitDCondition', 'rabbitTCondition'], mapOf(amount)),
    ...each(['signGot', 'bpGot', 'bpHighGot'], mapOf(mark)),
    ...each(['rabbitDGot', 'rabbitTGot'], mapOf(anything)),
  }),
);

const records = {
  DEggData: { whole: { snow } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
