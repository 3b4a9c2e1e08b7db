/** Tables that the configuration file brings and no feature reads. */
import type { TablesOf } from '../declared';

const tables = {
  heroUpgradeConfig: { heroUpgrade: [] as Record<string, unknown>[] },
  artifactAttrConfig: { artifactAttr: [] as Record<string, unknown>[] },
  boxConfig: { boxAnimationConfig: [] as Record<string, unknown>[] },
  shopBoxConfig: { shopBoxConfig: [] as Record<string, unknown>[] },
  rankRwdCfg: { rankRewardsConfig: [] as Record<string, unknown>[] },
  timeLimitConfig: { timeLimitPackages: [] as Record<string, unknown>[] },
  activityConfig: { activities: [] as Record<string, unknown>[] },
  equipActivationConfig: { equipActivation: [] as Record<string, unknown>[] },
  monthlyActivityOrdersConfig: { monthlyActivityOrders: [] as Record<string, unknown>[] },
  corpsPositionsConfig: { corpsPositions: [] as Record<string, unknown>[] },
  smithyToolUpgradesConfig: { smithyToolUpgrades: [] as Record<string, unknown>[] },
  miningLayerRewardsConfig: { miningLayerRewards: [] as Record<string, unknown>[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
