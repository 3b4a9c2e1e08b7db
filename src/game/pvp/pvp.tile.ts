/** The pinnacle ladder's tile in the hub. */
import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { PINNACLE_RECORD } from '#game/data/pinnacleShapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

export default {
  uuid: ACTIVITY_UUID.PVP,

  hasDot() {
    const { pinnacleDot } = Data.PlayerData;
    return pinnacleDot?.recordDot || pinnacleDot?.rrd || Data.PvpMainData.gatherDot;
  },

  open(request) {
    const onShown = expecting(PINNACLE_RECORD, (answer) => {
      Data.PvpMainData = answer;
      updateData(answer);
      UIView._ins.showView(ViewType.PvpMainView, LayerType.uiLayer);
    });
    request.postReq(ServerMsg.pinnacle_show, '', onShown);
  },
} satisfies ModeTile;
