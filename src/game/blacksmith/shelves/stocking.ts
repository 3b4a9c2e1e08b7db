/** Takes the ware from the anvil to a free place of its shelf. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { raise } from '../state';

export function stockWare(lock: RequestLock, uuid: number) {
  lock.postReq(ServerMsg.smithy_place_shelf, '', (answer) => {
    updateData(answer);
    UIView._ins.destroyView(ViewType.BlacksmithResultView);
    raise(EventConst.BLACKSMITH_VIEW_REFRESH);
    EventCenter.dispatchEvent(EventConst.BLACKSMITH_IN_EQUIP, uuid);
  });
}
