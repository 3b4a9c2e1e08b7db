/** Claims a reward that is free, or that was paid for before. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward } from '#game/common/events/claimReward';
import type { Endpoint } from '#game/network/endpoints';

export function claim<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>) {
  claimReward(url, body, () => EventCenter.dispatchEvent(EventConst.UPDATE_MARKET));
}
