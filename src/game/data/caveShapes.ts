/** The treasure cave's records. Its screens fill them. */
import type { RecordsOf } from './declared';
import type { MineRecord } from './records';
import { mark } from './shapes';

const records = { MineData: { empty: {} as MineRecord }, caveDot: { wholeAtLogin: { caveDot: mark }, empty: 0 } };
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
