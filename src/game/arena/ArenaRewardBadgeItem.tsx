/** A badge's reward: the points that it needs, its button, or its stamp. */
import { easing, type Label, type Node, partsOf, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { GoodsCell } from '#game/common/cells';
import { PRIZE_ROW } from '#game/common/players';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { At, CandyButton, Cells, Icon, Row, rowPaint, Stamp, Text, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { ArenaBadgeRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { getBadgeIcon } from './badges';

export class ArenaRewardBadgeItem extends BaseItem<ArenaBadgeRow> {
  RewardList!: BaseContent;
  BadgeIcon!: Sprite;
  BadgeLab!: Label;
  GotBtn!: Node;
  GotTip!: Node;
  needed!: Node;
  ScoreLab!: Label;
  claimedPaper!: Node;

  override onData() {
    const { id, des, fraction, rewardType, rewardNum } = this.data;
    const isClaimed = Boolean(Data.ArenaData.rankRewardGot[id]);
    const isReached = Data.ArenaData.grade >= id;
    this.node.name = `badge${id}`;
    this.GotBtn.active = isReached && !isClaimed;
    this.needed.active = !isReached && !isClaimed;
    this.claimedPaper.active = isClaimed;
    this.GotTip.stopTweens();
    Object.assign(this.GotTip, { active: isClaimed, scale: 1, opacity: 255 });
    this.ScoreLab.string = String(fraction);
    this.BadgeIcon.path = getBadgeIcon(id);
    i18nUtil.t(this.BadgeLab, des);
    this.RewardList.setData(rewardDataToList(rewardType, rewardNum) ?? []);
  }

  onClickBtnGot() {
    playClickSound();
    const { id } = this.data;
    const onClaimed = expecting({ rewards }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
      // The row may have been scrolled on to another badge meanwhile.
      if (this.isValid && this.data.id === id) this.actGot();
      else redrawRows();
      EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, false);
    });
    Http._ins.postReq(ServerMsg.arena_rank_reward, `id=${id}`, onClaimed, undefined, { once: true });
  }

  private actGot() {
    this.GotBtn.active = false;
    Object.assign(this.GotTip, { active: true, scale: 2.5, opacity: 0 });
    tween(this.GotTip).to(0.5, { scale: 1, opacity: 255 }, easing.backOut).call(redrawRows).start();
  }
}

const redrawRows = () => EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_REWARD_VIEW, undefined);

export function BadgePrizeRow() {
  const { w, h } = PRIZE_ROW;
  const parts = partsOf(ArenaRewardBadgeItem);
  return (
    <Row w={w} h={h}>
      <ArenaRewardBadgeItem parts={parts} />
      <Row ref={parts.claimedPaper} w={w} h={h} paint={rowPaint.over} />
      <Icon sprite={parts.BadgeIcon} x={62} y={46} size={76} />
      <Title label={parts.BadgeLab} x={62} y={102} size={22} max={108} />
      <Cells
        name="goods"
        cells={parts.RewardList}
        item={<GoodsCell size={92} />}
        x={128}
        y={61}
        gap={12}
        anchor="start"
        max={w - 312}
      />
      <Stamp ref={parts.GotTip} text="PIC_4" x={w - 92} y={60} />
      <At ref={parts.needed} x={w - 124} y={61}>
        <Icon icon="trophy" size={44} />
        <Text name="points" label={parts.ScoreLab} x={28} y={1} size={28} strong />
      </At>
      <CandyButton
        name="claim"
        ref={parts.GotBtn}
        x={w - 172}
        y={24}
        size={[158, 76]}
        paint="green"
        text="COMMON_GET"
        click={[ArenaRewardBadgeItem, 'onClickBtnGot']}
      />
    </Row>
  );
}
