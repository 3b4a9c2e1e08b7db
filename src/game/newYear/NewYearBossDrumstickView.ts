/** More drumsticks, for a video, for diamonds or for money. */
import { Data } from '#game/data/Data';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';

export class NewYearBossDrumstickView extends ClosableView {
  BuyList!: BaseContent;

  onOpen() {
    this.BuyList.setData(Data.beastBuyDrumsticksConfig);
  }

  registerEvent() {
    this.follow(['beastInfo', 'diamond', 'vip'], this.onOpen);
  }
}
