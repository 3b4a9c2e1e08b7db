/** The top-up event's button on the home screen. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';

const TOP_UP_UNLOCK = 14;

export default {
  name: 'btnAccrued',
  place: { area: 'left', id: LeftEntry.Accrued },
  icon: 'trophy',
  caption: { text: 'ACTIVITIE_PURCHASE_1' },
  isShown: () => isFuncUnlock(TOP_UP_UNLOCK) && Data.PaymentData.countdown > 0,
  hasDot: () => Data.PaymentData.PaymentDot,
  open(request) {
    request.getReq(ServerMsg.payment_show, '', (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.AccruedView, LayerType.uiLayer);
    });
  },
} satisfies HomeEntry;
