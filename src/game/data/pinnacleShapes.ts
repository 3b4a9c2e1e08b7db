/** What the pinnacle's main record must look like before it is used. */
import type { RecordsOf } from './declared';
import type { LadderLeader, LadderPlace, PinnacleRecord } from './records';
import { amount, each, type Fields, listOf, mark, optional, recordWith, text, textOrNumber } from './shapes';

export const LADDER_PLACE: Fields<LadderPlace> = each(['grade', 'level', 'rank'], amount);
export const LADDER_LEADER: Fields<LadderLeader> = { uid: textOrNumber, name: text, hero: amount };

export const PINNACLE_RECORD: Fields<PinnacleRecord> = {
  ...LADDER_PLACE,
  ...each(['speed', 'ceil', 'store', 'fightCnt', 'canBuyCnt', 'valdorCurrency'], amount),
  leaders: listOf(optional(listOf(recordWith(LADDER_LEADER)))),
  gatherDot: mark,
};

const records = {
  PvpMainData: { fields: { fightCnt: amount }, empty: {} as Partial<PinnacleRecord>, isLater: true },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
