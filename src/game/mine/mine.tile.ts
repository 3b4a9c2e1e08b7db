/** The treasure cave's tile in the hub. */
import type { ModeTile } from '#game/common/modeTile';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { CAVE } from './answers';

export default {
  uuid: ACTIVITY_UUID.MINE,
  hasDot: () => Data.caveDot,

  open(request) {
    tgaLog('treasureCave', { treasureCave_click: 1 });
    const onShown = expecting(CAVE, (answer) => {
      Data.MineData = answer;
      Data.sevenDayDotInfo = answer.sevenDayDotInfo ?? Data.sevenDayDotInfo;
      UIView._ins.showView(ViewType.MineView, LayerType.uiLayer, answer);
    });
    request.getReq(ServerMsg.cave_show, '', onShown);
  },
} satisfies ModeTile;
