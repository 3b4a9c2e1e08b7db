/** The reward of one stage. */
import { type Label, partsOf, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type MarkedGoods, MarkedReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { BalancedText, type Candy, CandyButton, Cells, Icon, Row } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { PinnacleStageRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { STAGE_REWARDS } from '../shapes';
import { getGradeIconByStage } from '../stages';

export interface StageReward extends PinnacleStageRow {
  canGet: boolean;
  isClaimed: boolean;
}

export class PvpRewardBadgeItem extends BaseItem<StageReward> {
  RewardList!: BaseContent<MarkedGoods>;
  BadgeIcon!: Sprite;
  BadgeLab!: Label;
  GotBtn!: Candy;
  GotLab!: Label;

  override onData() {
    const { stage, des, rewardType, rewardNum, canGet, isClaimed } = this.data;
    this.node.name = `stage${stage}`;
    this.BadgeIcon.path = getGradeIconByStage(stage);
    i18nUtil.t(this.BadgeLab, des);
    this.RewardList.setData(
      rewardDataToList(rewardType, rewardNum).map((goods) => ({ ...goods, canGet, geted: isClaimed })),
    );
    this.GotBtn.paint = canGet ? 'green' : 'grey';
    i18nUtil.t(this.GotLab, isClaimed ? 'TASK_RECEIVED' : canGet ? 'COMMON_GET' : 'JC_FL_20');
  }

  /** Sends the claim even for a stage that is not reached or already claimed: the server's refusal says why. */
  onClickBtnGot() {
    playClickSound();
    const onClaimed = expecting({ rewards, rankGot: STAGE_REWARDS.rankGot }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
      EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_REWARD_VIEW, answer.rankGot);
    });
    Http._ins.postReq(ServerMsg.pinnacle_rank_reward_got, `stage=${this.data.stage}`, onClaimed);
  }
}

export function StageRewardRow() {
  const parts = partsOf(PvpRewardBadgeItem);
  return (
    <Row w={622} h={132}>
      <PvpRewardBadgeItem parts={parts} />
      <Icon sprite={parts.BadgeIcon} x={66} y={38} size={66} />
      <BalancedText label={parts.BadgeLab} x={66} y={97} w={112} h={52} size={21} strong />
      <Cells cells={parts.RewardList} item={<MarkedReward />} x={134} y={63} max={292} gap={12} anchor="start" />
      <CandyButton
        name="claim"
        candy={parts.GotBtn}
        label={parts.GotLab}
        x={438}
        y={26}
        size={[172, 72]}
        click={[PvpRewardBadgeItem, 'onClickBtnGot']}
      />
    </Row>
  );
}
