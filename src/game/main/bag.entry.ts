/** The bag's button on the home screen. */
import type { HomeEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';

export default {
  name: 'btnBag',
  place: { area: 'folding', turn: 2 },
  icon: 'backpack',
  caption: { text: 'HERO_BUFF_388' },
  isGuarded: true,
  hasDot: () => Data.BackpackData.toolDot,
  open(request) {
    request.getReq(ServerMsg.backpack_show, '', (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.BagView, LayerType.uiLayer);
    });
  },
} satisfies HomeEntry;
