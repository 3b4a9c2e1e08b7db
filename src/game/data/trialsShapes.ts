/** The record of the resource trials: where it stands in answers and in `Data`, and what it must look like. */
import type { RecordsOf } from './declared';
import type { CountById } from './records';
import { amount, each, listOf, mapOf, recordWith } from './shapes';

interface FamRecord {
  /** The trials that are open today. */
  open: number[];
  /** Seconds until the free tries come back. */
  valid: number;
  /** The free tries used today, by trial. */
  free: CountById;
  key1: number;
  /** The highest difficulty won in each trial; 0 for none. */
  gold: number;
  exp: number;
  iron: number;
  dust: number;
}

const trials = recordWith<FamRecord>({
  open: listOf(amount),
  free: mapOf(amount),
  ...each(['valid', 'key1', 'gold', 'exp', 'iron', 'dust'], amount),
});

const records = {
  FamData: { whole: { fam: trials } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
