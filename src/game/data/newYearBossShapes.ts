/** What the boss board's records must look like before they are merged. */
import type { RecordsOf } from './declared';
import type { BeastInfo, LeagueSettlement, NewYearBossRecord, RouletteSegment } from './records';
import { amount, each, listOf, mapOf, needed, optional, recordWith, text } from './shapes';

export const NEW_YEAR_FIELDS = {
  beastInfo: recordWith<BeastInfo>({
    currentStep: needed(amount),
    ...each(['beastLevel', 'beastLife', 'firePower', 'firePotion', 'drumstick', 'drawing'], amount),
    ...each(['updateTime', 'bombLevel', 'fireBombLevel', 'timeBombLevel'], amount),
    ...each(['drumstickRemainSecond', 'ActivityRemainSecond'], amount),
    stepInfo: needed(listOf(text)),
    diceShow: needed(listOf(recordWith<RouletteSegment>({ num: listOf(amount), width: amount }))),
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
