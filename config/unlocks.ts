/** When features open. One that has no screens yet waits beyond the last level, so that nothing announces it. */
import { type FunctionOrderRow, UnlockKind, type UnlockRow } from '#game/data/tables';
import { upTo } from './numbers';
import { LAST_LEVEL } from './teamLevels';

export const UNREACHED_LEVEL = LAST_LEVEL + 1;
const NOT_YET = { unlockingCondition: UnlockKind.TeamLevel, unlockingNum: UNREACHED_LEVEL };

const FEATURES = {
  challengeHub: { id: 1, ...NOT_YET },
  vip: { id: 2, ...NOT_YET },
  market: { id: 3, ...NOT_YET },
  firstTopUp: { id: 4, ...NOT_YET },
  invite: { id: 5, ...NOT_YET },
  sevenDays: { id: 7, ...NOT_YET },
  limitedEvents: { id: 8, ...NOT_YET },
  shop: { id: 9, ...NOT_YET },
  nationalEvent: { id: 10, ...NOT_YET },
  guild: { id: 11, ...NOT_YET },
  workshop: { id: 12, ...NOT_YET },
  topUpEvent: { id: 14, ...NOT_YET },
  islandEvent: { id: 15, ...NOT_YET },
  benefits: { id: 16, ...NOT_YET },
  newZone: { id: 17, ...NOT_YET },
  pets: { id: 18, ...NOT_YET },
  pvpHub: { id: 19, ...NOT_YET },
};

const HOME_ENTRIES = 10;

export const unlockingConfig: UnlockRow[] = Object.values(FEATURES);

export const functionOrders: FunctionOrderRow[] = upTo(HOME_ENTRIES).map((id) => ({
  id,
  functionSort: id,
  hide: 1,
}));
