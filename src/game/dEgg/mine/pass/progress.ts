/** Where the player stands on the mining pass. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isWaiting, type PassStep } from '#game/common/events';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';

export const isAtTop = () => Data.DEggMineData.grade >= (Data.miningPassRewardsConfig.at(-1)?.level ?? 0);

/** The pickaxes used towards the next level or, after the last, towards the next chest. */
export function passProgress() {
  const { upgradeHoeCount, needHoeCount, circleHoeCount } = Data.DEggMineData;
  return isAtTop()
    ? { used: circleHoeCount, goal: Data.miningConstsConfig.loopBox }
    : { used: upgradeHoeCount, goal: needHoeCount };
}

export function getRwdList(): PassStep[] {
  const { grade, freeReward, specialReward, unlockSpecial } = Data.DEggMineData;
  return Data.miningPassRewardsConfig.map(({ id, level, freeRewards, specialRewards }, index, rows) => ({
    id,
    level,
    free: rewardObjectToList(freeRewards)[0],
    paid: rewardObjectToList(specialRewards)[0],
    _isGotFree: Boolean(freeReward[id]),
    _isGotSp: Boolean(specialReward[id]),
    _level: grade,
    _isUnlock: Boolean(unlockSpecial),
    _isLast: index === rows.length - 1,
  }));
}

export function canClaim() {
  const { used, goal } = passProgress();
  return used >= goal || getRwdList().some(isWaiting);
}

export function announcePass() {
  EventCenter.dispatchEvent(EventConst.UPDATE_DEGG_MINE_BP_VIEW);
}
