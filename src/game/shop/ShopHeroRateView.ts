/** How likely each kind of hero is. */
import type { Label } from '#engine';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';

interface RateData {
  /** The row of `recruitWeightsConfig`: 0 the legend recruit, 1 the epic one. */
  t: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ShopHeroRateView: RateData;
  }
}

export class ShopHeroRateView extends ClosableView<RateData> {
  weightLabArr: Label[] = [];

  onOpen() {
    const weights = Data.recruitWeightsConfig.at(this.data.t)?.weight ?? [];
    for (const [i, label] of this.weightLabArr.entries()) label.string = weights[i] ?? '';
  }
}
