/** Where the player stands on the mining pass. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';

export const isAtTop = () => Data.DEggMineData.grade >= (Data.miningPassRewardsConfig.at(-1)?.level ?? 0);

/** The pickaxes used towards the next level or, after the last, towards the next chest. */
export function passProgress() {
  const { upgradeHoeCount, needHoeCount, circleHoeCount } = Data.DEggMineData;
  return isAtTop()
    ? { used: circleHoeCount, goal: Data.miningConstsConfig.loopBox }
    : { used: upgradeHoeCount, goal: needHoeCount };
}

export function canClaim() {
  const { grade, freeReward, specialReward, unlockSpecial } = Data.DEggMineData;
  const { used, goal } = passProgress();
  const waits = (level: number) => !freeReward[level] || (unlockSpecial && !specialReward[level]);
  return used >= goal || Data.miningPassRewardsConfig.some(({ level }) => level <= grade && waits(level));
}

export function announcePass() {
  EventCenter.dispatchEvent(EventConst.UPDATE_DEGG_MINE_BP_VIEW);
}
