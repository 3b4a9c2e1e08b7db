/** The rewards of the league's divisions, the highest first. */
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { GradedDivision } from './boss/NewYearBossRanksRwdItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    /** The highest division that the player has reached. */
    NewYearBossRanksRwdView: { level: number };
  }
}

export class NewYearBossRanksRwdView extends ClosableView<{ level: number }> {
  list!: BaseList<GradedDivision>;

  onOpen() {
    this.list.setDataProvider(this.getList());
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_NY_BOSS_RANK_RWD, () => this.list.refreshItems(this.getList()));
  }

  private getList() {
    return Data.beastMatchRewardsConfig.map((row) => ({ ...row, _grade: this.data.level })).sort((a, b) => b.id - a.id);
  }
}
