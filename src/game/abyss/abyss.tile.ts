/** The abyss's tile in the hub. */
import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { anyRecord } from '#game/data/shapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

export default {
  uuid: ACTIVITY_UUID.ABYSS,
  marksVisitItself: true,

  open(request) {
    const onShown = expecting({ abyss: anyRecord }, (answer) => {
      updateData(answer);
      if (Data.AbyssData.hard) UIView._ins.showView(ViewType.AbyssView, LayerType.uiLayer);
      else if (Data.TeamData.level >= Data.constConfig.nightmare)
        UIView._ins.showView(ViewType.AbyssDiffSelView, LayerType.uiLayer);
      else request.postReq(ServerMsg.abyss_mode, 'mode=1', onChosen);
    });
    const onChosen = expecting({ abyss: anyRecord }, (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.AbyssView, LayerType.uiLayer);
    });
    request.getReq(ServerMsg.abyss_show, '', onShown);
  },
} satisfies ModeTile;
