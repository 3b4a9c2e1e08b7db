/** The new zone's button on the home screen, with its hint on the last day. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { grandInfo } from '#game/data/perksShapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

const NEW_ZONE_UNLOCK = 17;

export default {
  name: 'BtnNewZone',
  place: { area: 'left', id: LeftEntry.NewZone },
  icon: 'balloons',
  caption: { text: 'SD_HD_10' },
  isShown: () => isFuncUnlock(NEW_ZONE_UNLOCK) && Data.PlayerData.grandCountdown > 0,
  hasDot: () => Data.PlayerData.grandDot,
  open(request) {
    const onShown = expecting({ grandInfo }, (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.NewZoneView, LayerType.uiLayer);
      Data.PlayerData.grandTip = 0;
      EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    });
    request.getReq(ServerMsg.grand_show, '', onShown);
  },
  extras: () => <Tag name="NewZoneTip" text="SD_HD_11" x={-5} y={50} size={20} max={116} anchor="start" />,
  onRedraw(node) {
    const tip = node.find('NewZoneTip');
    if (tip) tip.active = Boolean(Data.PlayerData.grandTip);
  },
} satisfies HomeEntry;
