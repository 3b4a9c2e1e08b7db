/** Which parts of the market are open, and what a row of it costs. */
import { getPriceById } from '#game/common/utils/prices';
import { isFunctionUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { type Gated, type ShopType, UnlockKind } from '#game/data/tables';

/** Whether a part of the market is open. One without a row is closed. */
export function isMarketFuncUnlock(type: ShopType) {
  const row = Data.payOpenConditionsConfig.find(({ shopType }) => shopType === type);
  return row !== undefined && isFunctionUnlock(row.unlockCondition, row.unlockNum);
}

export const isOffered = ({ unlockCondition, unlockNum }: Gated) =>
  unlockCondition === UnlockKind.Open || isFunctionUnlock(unlockCondition, unlockNum);

export const isFree = ({ buyID }: { buyID: string[] }) => getPriceById(buyID[0]) <= 0;
