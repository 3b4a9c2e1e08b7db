/** The boss board's record, what follows from it, and how it is fetched. */
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { Data } from '#game/data/Data';
import { getNYBossDrawingNeed, getNYPropUpgradeMax } from '#game/data/lookups/newYear';
import { updateData } from '#game/data/merge';
import { NEW_YEAR_FIELDS } from '#game/data/newYearBossShapes';
import type { BeastInfo, BossEvent } from '#game/data/records';
import { amount, each, fits, listOf, optional, recordWith, type Shape, text } from '#game/data/shapes';
import { PropSort } from '#game/data/tables';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

/** The board before the first fetch. */
const NO_BOARD: BeastInfo = {
  currentStep: 1,
  stepInfo: [],
  diceShow: [],
  beastLevel: 0,
  beastLife: 0,
  firePower: 0,
  firePotion: 0,
  drumstick: 0,
  drumstickRemainSecond: 0,
  drumstickBuyLimit: {},
  drawing: 0,
  updateTime: 0,
  bombLevel: 0,
  fireBombLevel: 0,
  timeBombLevel: 0,
  ActivityRemainSecond: 0,
};

const details = recordWith<NonNullable<BossEvent['extra']>>(each(['bet', 'damage', 'remain', 'add'], optional(amount)));
/** Many events need no details, and servers may put anything there. */
const extra: Shape<BossEvent['extra']> = (value) => (fits(details, value) ? value : undefined);

export const TURN_FIELDS = {
  beastInfo: NEW_YEAR_FIELDS.beastInfo,
  beastEvent: listOf(recordWith<BossEvent>({ eventType: text, extra })),
};

export const beastInfo = () => Data.NewYearBossData.beastInfo ?? NO_BOARD;

/** Whether the event was over when the board was fetched. */
export const hasEventEnded = () => (Data.NewYearBossData.ActivityRemainSecond ?? 0) < 0;

export const attackProps = () =>
  Data.beastPropsConfig.filter(({ randShow }) => randShow === PropSort.Attack).map(({ propType }) => propType);

export const isAtTopLevel = (kind: string) => getNYEventItemObj(kind).lvl >= getNYPropUpgradeMax(kind);

export function nextUpgrade() {
  const { updateTime, drawing } = beastInfo();
  const isAllMax = attackProps().every(isAtTopLevel);
  const price = isAllMax ? 0 : getNYBossDrawingNeed(updateTime + 1);
  return { isAllMax, price, isPossible: !isAllMax && price <= drawing };
}

/** Fetches the board, and replaces its whole record. */
export function fetchBoard(lock: RequestLock, onFetched: () => void, onFailed?: () => void) {
  const fields = { ...NEW_YEAR_FIELDS, ...TURN_FIELDS, ActivityRemainSecond: optional(amount) };
  const take = expecting(fields, (answer) => {
    const { beastInfo, beastEvent, beastSettlement, ActivityRemainSecond } = answer;
    Data.NewYearBossData = { beastInfo, beastEvent, beastSettlement, ActivityRemainSecond };
    updateData(answer);
    onFetched();
  });
  lock.getReq(ServerMsg.beast_show, '', take, onFailed);
}
