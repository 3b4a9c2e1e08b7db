/** The prize boxes: their three looks, and the hint that shows what is in them. */
import type { Node } from '#engine';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { Claims } from '#game/data/records';
import type { DailyTopUpRow, ScoreGiftRow } from '#game/data/tables';

/** The look of a box in a list: the last is the finest, the one before it the second finest. */
export const boxLook = (position: number, count: number) => Math.max(1, position - (count - 4));

export const boxPath = (look: number) => `images/gift/nationalDay/images/national_box_${look}`;

export function showContents(tip: GoodsTipBox, box: Node, row: DailyTopUpRow | ScoreGiftRow, claimed: Claims) {
  const state = claimed[row.id] ? 'taken' : 'ahead';
  const goods = rewardDataToList(row.rewardType, row.rewardNum);
  tip.show(
    box.toWorld(),
    goods.map((one) => ({ ...one, state })),
  );
}
