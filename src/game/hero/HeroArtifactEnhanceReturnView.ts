/** Shows the dust that comes back when an artifact was fed more than its highest level needs. */
import { type GoodsEntry, rewardObjectToList } from '#game/common/utils/rewardLists';
import type { Rewards } from '#game/data/records';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroArtifactEnhanceReturnView: Rewards;
  }
}

export class HeroArtifactEnhanceReturnView extends ClosableView<Rewards> {
  cells!: BaseContent<GoodsEntry>;

  onOpen() {
    this.cells.setData(rewardObjectToList(this.data));
  }
}
