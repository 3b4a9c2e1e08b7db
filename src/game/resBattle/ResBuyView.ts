/** The daily deal with keys for the trials. */
import { EventConst } from '#game/base/EventConst';
import { DailyDeal } from '#game/common/DailyDeal';

export class ResBuyView extends DailyDeal {
  registerEvent() {
    super.registerEvent();
    this.listen(EventConst.UPDATE_RES_BATTLE, this.initUI);
  }
}
