/** The seven days' button on the home screen. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { optional } from '#game/data/shapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { sevenDay } from './record';

const SEVEN_DAYS_UNLOCK = 7;

export default {
  name: 'sevenDaysNode',
  place: { area: 'left', id: LeftEntry.SevenDay },
  icon: 'seven',
  caption: { text: 'HERO_BUFF_208' },
  isShown: () => isFuncUnlock(SEVEN_DAYS_UNLOCK) && Data.sevenDayDotInfo?.sevenShow,
  hasDot: () => Data.sevenDayDotInfo?.sevenDot,
  open(request) {
    const onShown = expecting({ sevenDay: optional(sevenDay) }, (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.SevenDaysView, LayerType.uiLayer, answer);
    });
    request.getReq(ServerMsg.seven_show, '', onShown);
  },
} satisfies HomeEntry;
