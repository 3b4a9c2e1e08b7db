/** What the record of the mining game must look like before it is used. */
import type { MiningRecord, MiningRow } from './records';
import { amount, each, listOf, mapOf, mark, recordWith } from './shapes';

export const miningInfo = recordWith<MiningRecord>({
  map: listOf(recordWith<MiningRow>({ li: amount, ld: listOf(amount) })),
  ...each(['hoe', 'bit', 'bomb', 'hoeRemainSecond', 'miningCountDown'], amount),
  ...each(['grade', 'upgradeHoeCount', 'needHoeCount', 'circleHoeCount'], amount),
  ...each(['freeReward', 'specialReward'], mapOf(mark)),
  unlockSpecial: mark,
});
