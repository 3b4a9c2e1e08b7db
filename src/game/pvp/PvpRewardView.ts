/** One reward for each stage that the player has ever reached. */
import type { Label, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { CountById, StageRewards } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { StageReward } from './ladder/PvpRewardBadgeItem';
import { STAGE_REWARDS } from './shapes';
import { getGradeIconByStage, showRank, stageOf } from './stages';

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpRewardView: StageRewards;
  }
}

export class PvpRewardView extends ClosableView<StageRewards> {
  RankLab!: Label;
  GradeIcon!: Sprite;
  BaseList!: BaseList<StageReward>;

  onOpen() {
    const list = this.getList();
    this.BaseList.setDataProvider(list);
    this.BaseList.scrollToIndex(list.length - this.bestStage);
    showRank(this.RankLab, this.data.maxRank);
    this.GradeIcon.path = getGradeIconByStage(this.bestStage);
  }

  registerEvent() {
    const onFetched = expecting(STAGE_REWARDS, ({ rankGot }) => this.isOpen && this.updateList(rankGot));
    this.listen(EventConst.REFRESH_ARENA_REWARD_VIEW, this.updateList);
    // A claim whose answer was lost may have been paid.
    this.listen(EventConst.STATE_RESYNCED, () =>
      Http._ins.getReq(ServerMsg.pinnacle_rank_reward, '', onFetched, undefined, { quiet: true }),
    );
  }

  private get bestStage() {
    return stageOf(this.data.maxGrade, this.data.maxLevel);
  }

  private updateList(rankGot?: CountById) {
    if (rankGot) this.data.rankGot = rankGot;
    this.BaseList.refreshItems(this.getList());
  }

  private getList(): StageReward[] {
    return Data.pinnacleRankRewardsConfig
      .toSorted((a, b) => b.stage - a.stage)
      .map((row) => {
        const isClaimed = Boolean(this.data.rankGot[row.id]);
        return { ...row, isClaimed, canGet: !isClaimed && row.stage <= this.bestStage };
      });
  }
}
