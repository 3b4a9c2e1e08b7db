/** Takes what costs nothing, or has been paid for before. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { rewards } from '#game/data/shapes';
import { takeRewards } from '#game/data/takeRewards';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';

export function claim(lock: RequestLock, url: string, body: string) {
  const onClaimed = expecting({ rewards }, (answer) => {
    showRewardCommon(answer.rewards, true);
    takeRewards(answer);
    EventCenter.dispatchEvent(EventConst.UPDATE_MARKET);
  });
  lock.postReq(url, body, onClaimed);
}
