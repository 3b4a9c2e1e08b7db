/** The leaderboard of the players with the most stars. */
import type { EliteRanks, RankedPlayer } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { EliteRankItem } from './EliteRankItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    EliteRankView: EliteRanks;
  }
}

export class EliteRankView extends ClosableView<EliteRanks> {
  list!: BaseList<RankedPlayer>;
  myRank!: EliteRankItem;

  onOpen() {
    this.myRank.data = this.data.myRank;
    this.list.setDataProviderDelay(this.data.list);
  }
}
