/** What the boss board's records must look like before they are merged. */
import type { RecordsOf } from './declared';
import type { BeastInfo, LeagueSettlement, NewYearBossRecord, RouletteSegment } from './records';
import { amount, each, listOf, mapOf, optional, recordWith, text } from './shapes';

export const NEW_YEAR_FIELDS = {
  beastInfo: recordWith<BeastInfo>({
    ...each(['currentStep', 'beastLevel', 'beastLife', 'firePower', 'firePotion', 'drumstick', 'drawing'], amount),
    ...each(['updateTime', 'bombLevel', 'fireBombLevel', 'timeBombLevel'], amount),
    ...each(['drumstickRemainSecond', 'ActivityRemainSecond'], amount),
    stepInfo: listOf(text),
    diceShow: listOf(recordWith<RouletteSegment>({ num: listOf(amount), width: amount })),
    drumstickBuyLimit: mapOf(amount),
  }),
  beastSettlement: recordWith<LeagueSettlement>(each(['lastLevel', 'nextLevel', 'lastRank'], optional(amount))),
};

const records = {
  NewYearBossData: { fields: NEW_YEAR_FIELDS, empty: {} as NewYearBossRecord, isLater: true },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
