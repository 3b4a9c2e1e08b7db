/** The trials' tile in the hub. */
import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { resBattleRed } from './trials';

export default {
  uuid: ACTIVITY_UUID.RESBAT,
  hasDot: resBattleRed,

  open(request) {
    request.getReq(ServerMsg.fam_show, '', (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.ResBattleView, LayerType.uiLayer);
    });
  },
} satisfies ModeTile;
