/** The towers' tile in the hub. */
import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { updateData } from '#game/data/merge';
import { TOWER_FIELDS } from '#game/data/towerShapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

export default {
  uuid: ACTIVITY_UUID.TOWER,

  open(request) {
    tgaLog('thronePagoda', { thronePagoda_click: 1 });
    const onShown = expecting(TOWER_FIELDS, (answer) => {
      // The answer is also merged as a whole, since the energy belongs to the player's record and was not counted while
      // the screen was closed.
      updateData({ ...answer, tower: answer });
      UIView._ins.showView(ViewType.TowerView, LayerType.uiLayer);
    });
    request.getReq(ServerMsg.tower_show, '', onShown);
  },
} satisfies ModeTile;
