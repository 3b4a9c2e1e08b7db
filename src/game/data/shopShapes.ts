/** What the shop's record must look like. A server may leave out what belongs to a box that it does not offer. */
import type { RecordsOf } from './declared';
import type { ShopEntry, ShopRecord } from './records';
import { all, amount, each, lasting, listOf, mark, recordWith, spare, text } from './shapes';

const entry = recordWith<ShopEntry>({
  uuid: amount,
  ...all(lasting, {
    ...each(['num', 'price', 'buyType', 'remainCnt'], amount),
    ...each(['rewardGoldNum', 'rewardDiamondNum', 'rewardExpNum'], listOf(amount)),
    name: text,
    hasBuy: mark,
    firstFree: spare(amount),
  }),
});

export const shop = recordWith<ShopRecord>(
  all(lasting, {
    shopList: listOf(entry),
    ...each(['triggerBoxCnt', 'triggerNeed', 'triggerIdx', 'lCountdown', 'buyType10', 'price10'], amount),
    ...each(['eTriggerCnt', 'eTriggerNeed', 'eTriggerIdx', 'eCountdown'], amount),
    ...each(['aTriggerBoxCnt', 'aTriggerNeed', 'aTriggerIdx', 'aCountdown', 'aBuyType10', 'aPrice10'], amount),
    ...each(['luckyValue', 'luckyCeil', 'epicScroll', 'legendScroll'], amount),
    ...each(['refreshTime', 'refreshCnt', 'shopDiamondCnt'], amount),
  }),
);

const records = {
  ShopData: { whole: { shop }, fields: { shopDiamondCnt: spare(amount) } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
