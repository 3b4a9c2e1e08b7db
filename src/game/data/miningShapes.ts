/** What the record of the mining game must look like before it is used. */
import type { RecordsOf } from './declared';
import type { MiningRecord, MiningRow } from './records';
import { amount, each, listOf, mapOf, mark, needed, recordWith } from './shapes';

export const miningInfo = recordWith<MiningRecord>({
  map: needed(listOf(recordWith<MiningRow>({ li: amount, ld: listOf(amount) }))),
  miningCountDown: needed(amount),
  ...each(['hoe', 'bit', 'bomb', 'hoeRemainSecond'], amount),
  ...each(['grade', 'upgradeHoeCount', 'needHoeCount', 'circleHoeCount'], amount),
  ...each(['freeReward', 'specialReward'], mapOf(mark)),
  unlockSpecial: mark,
});

const records = {
  DEggMineData: { whole: { miningInfo }, isLater: true },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
