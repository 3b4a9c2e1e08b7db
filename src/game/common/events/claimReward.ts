/** Claims or buys something of an event's page. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import type { Endpoint } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';

const refreshPage = () => EventCenter.dispatchEvent(EventConst.UPDATE_ACTIVE_PAGE);

/** `onClaimed` has the screen redrawn; by default, an event's page. */
export function claimReward<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>, onClaimed = refreshPage) {
  const take = expecting({ rewards }, (answer) => {
    updateData(answer);
    showRewardCommon(answer.rewards, true);
    onClaimed();
  });
  Http._ins.postReq(url, body, take, undefined, { once: true });
}
