/** The elite stages' tile in the hub. */

import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { counterpart } from '#game/data/eliteShapes';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

export default {
  uuid: ACTIVITY_UUID.ELITE,
  hasDot: () => Data.CounterpartData.boxDot,

  open(request) {
    const onShown = expecting({ counterpart }, (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.EliteView, LayerType.uiLayer);
    });
    request.getReq(ServerMsg.constructor_show, '', onShown);
  },
} satisfies ModeTile;
