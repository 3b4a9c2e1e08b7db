/** What the arena's record must look like before it is used. */
import type { RecordsOf } from './declared';
import { troop } from './recordShapes';
import type { ArenaRecord } from './records';
import { amount, each, mapOf, mark, optional, recordWith } from './shapes';

export const arenaInfo = recordWith<ArenaRecord>({
  ...each(['type', 'seasonGrade', 'countdown', 'dayCountDown', 'score', 'arenaGrade', 'grade'], amount),
  ...each(['arenaTickets', 'arenaCoin', 'videoTickCnt', 'diamondTickCnt', 'buyTicketCnt'], amount),
  ...each(['diamondBuyCnt', 'diamondBuyPrice'], amount),
  ...each(['arenaDot', 'recordDot'], mark),
  rankRewardGot: mapOf(mark),
  defendTroop: optional(troop),
  defendPet: optional(mapOf(amount)),
});

const records = {
  ArenaData: { whole: { arenaInfo } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
