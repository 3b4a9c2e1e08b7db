/** What the client is told where no feature says more: nothing to claim, nothing counting down. */
import { MODE_IDS } from '#config/unlocks';
import type { LoginAnswer } from '#game/data/records';
import type { Shares } from '../core/Keeper';

const zeros = <const Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, 0])) as Record<Key, number>;

/** The keepers' `records` and `atLogin` are laid over this, field by field. */
export const closedFeatures = {
  ...zeros('maxEnergy', 'energyRemainSecond', 'videoEnergy', 'videoRemainCnt', 'shopDiamondCnt'),
  ...zeros('shopDot', 'equipDot', 'fastFightDot'),
  ...zeros('rankFightDot', 'treasureDot', 'caveDot'),
  ...zeros('smithyPackageDot', 'petsTrigger', 'bossTrigger'),
  setting: {},
  rankInfo: {},
  rankConfig: [],
  fastFight: {},
  equip: {},
  shareConfigs: [],
  /** No mode waits for a date. */
  actOpens: Object.fromEntries(Object.values(MODE_IDS).map((id) => [id, 0])),
  snow: zeros('on', 'valid', 'signCountDown', 'battleCountDown'),
} satisfies Shares<LoginAnswer>;
