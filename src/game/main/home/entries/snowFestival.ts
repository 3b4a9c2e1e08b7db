/** The ways from the home screen into the snow festival. */
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

export function openSnowFestival(onEnded: () => void) {
  Http._ins.getReq(ServerMsg.snow_show, '', (answer) => {
    updateData(answer);
    if (Data.DEggData.on) return UIView._ins.showView(ViewType.DEggMainView, LayerType.uiLayer);
    Toast.show(i18n.t('activity_national39'));
    onEnded();
  });
}

export function openSnowMine() {
  Http._ins.getReq(ServerMsg.mining_show, '', (answer) => {
    updateData(answer);
    UIView._ins.showView(ViewType.DEggMineView, LayerType.uiLayer, Data.DEggMineData);
  });
}
