/** Claims a task or a prize of the seven days. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import type { FormOf } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { sevenDay } from './record';

let newest: object | undefined;

/**
 * Claims a task or a prize. `onClaimed` calls `redraw` when the screen may change; an answer that is out of date by
 * then is not shown.
 */
export function claimOfSevenDays(body: FormOf<typeof ServerMsg.seven_got>, onClaimed: (redraw: () => void) => void) {
  const take = expecting({ rewards, sevenDay }, (answer) => {
    newest = answer;
    updateData(answer);
    showRewardCommon(answer.rewards, true);
    onClaimed(() => {
      if (newest === answer) EventCenter.dispatchEvent(EventConst.SEVENDAYS_UPDATE, answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
    });
  });
  Http._ins.postReq(ServerMsg.seven_got, body, take, undefined, { once: true });
}
