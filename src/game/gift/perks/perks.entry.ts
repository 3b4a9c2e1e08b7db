/** The perks hub's button on the home screen. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { anyRecord } from '#game/data/shapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

const PERKS_UNLOCK = 16;

export default {
  name: 'btnPerks',
  place: { area: 'left', id: LeftEntry.Perks },
  icon: 'piggy',
  caption: { text: 'JC_FL_18' },
  isShown: () => isFuncUnlock(PERKS_UNLOCK),
  hasDot: () => Data.PlayerData.welfareDot || Data.VipData.valdorDot,
  open(request) {
    // The answer is the record itself, without its name.
    const onShown = expecting(anyRecord, (answer) => {
      updateData({ welfareInfo: answer, welfareDot: answer.welfareDot });
      UIView._ins.showView(ViewType.PerksView, LayerType.uiLayer);
    });
    request.getReq(ServerMsg.welfare_show, '', onShown);
  },
} satisfies HomeEntry;
