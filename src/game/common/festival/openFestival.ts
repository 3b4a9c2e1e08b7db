/** The ways into the festivals. Each fetches its record first. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { miningInfo } from '#game/data/miningShapes';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

type Hub = typeof ViewType.DEggMainView | typeof ViewType.NewYearMainView;

export const isSnowFestival = () => Data.DEggData.theme === 'snow';

/** Without a `hub`, the one of the running festival opens. */
export function openFestival(request: RequestLock, hub?: Hub) {
  request.getReq(ServerMsg.snow_show, '', (answer) => {
    updateData(answer);
    const running = isSnowFestival() ? ViewType.DEggMainView : ViewType.NewYearMainView;
    if (Data.DEggData.on) return UIView._ins.showView(hub ?? running, LayerType.uiLayer);
    Toast.show(i18n.t('activity_national39'));
    EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
  });
}

export function openSnowMine(request: RequestLock) {
  const take = expecting({ miningInfo }, (answer) => {
    updateData(answer);
    UIView._ins.showView(ViewType.DEggMineView, LayerType.uiLayer, Data.DEggMineData);
  });
  request.getReq(ServerMsg.mining_show, '', take);
}
