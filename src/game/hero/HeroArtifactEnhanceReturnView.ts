/** What was fed beyond the highest level has come back. */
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
