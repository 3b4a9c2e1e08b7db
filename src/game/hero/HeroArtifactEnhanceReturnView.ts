/** Shows the dust that comes back for what was fed to an artifact beyond its highest level. */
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
