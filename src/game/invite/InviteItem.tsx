/** A reward for invited friends, as a row. Its button sends invitations until enough have come, and then claims it. */
import { easing, type Label, type Node, partsOf, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { GoodsCell } from '#game/common/cells';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { At, Bar, Box, type Candy, CandyButton, Cells, Icon, Row, rowPaint, Text } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { InviteRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { sendInvitation } from './invitation';
import { inviteInfo, storeInviteInfo } from './inviteInfo';

const SIZE = { w: 702, h: 144 };

export type Rung = InviteRow & { _nowCnt: number; _got: boolean };

export class InviteItem extends BaseItem<Rung> {
  description!: Label;
  goods!: BaseContent<GoodsEntry>;
  spent!: Node;
  claimedMark!: Node;
  ahead!: Node;
  bar!: MaskProgress;
  count!: Label;
  button!: Candy;
  caption!: Label;

  override onData() {
    const { id, accInvitationNum, rewardType, rewardNum, _nowCnt, _got } = this.data;
    this.node.name = `rung${id}`;
    i18nUtil.t(this.description, 'ACCINVITE_2', { 1: accInvitationNum });
    this.goods.setData(rewardDataToList(rewardType, rewardNum));
    this.spent.active = this.claimedMark.active = _got;
    this.ahead.active = !_got;
    this.bar.Progress = Math.min(1, _nowCnt / accInvitationNum);
    this.count.string = `${_nowCnt}/${accInvitationNum}`;
    i18nUtil.t(this.caption, this.isReached ? 'COMMON_GET' : 'ACCINVITE_3');
    this.button.paint = this.isReached ? 'green' : 'blue';
  }

  onClickButton() {
    playClickSound();
    if (!this.isReached) return sendInvitation();
    const { id } = this.data;
    const onClaimed = expecting({ inviteInfo, rewards }, (answer) => {
      storeInviteInfo(answer.inviteInfo);
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.REFRESH_SHARE_INVITE_VIEW, answer);
      if (this.isValid && this.data.id === id) this.stamp();
    });
    Http._ins.postReq(ServerMsg.invite_got, `bid=${id}`, onClaimed, undefined, { once: true });
  }

  private get isReached() {
    return this.data._nowCnt >= this.data.accInvitationNum;
  }

  private stamp() {
    Object.assign(this.claimedMark, { scale: 2, opacity: 0 });
    tween(this.claimedMark).to(0.5, { scale: 1, opacity: 255 }, easing.backOut).start();
  }
}

export function LadderRow() {
  const parts = partsOf(InviteItem);
  return (
    <Box {...SIZE}>
      <InviteItem parts={parts} />
      <Row {...SIZE} />
      <Row ref={parts.spent} {...SIZE} paint={rowPaint.over} />
      <Text label={parts.description} x={22} y={30} size={27} max={440} rich />
      <Cells cells={parts.goods} item={<GoodsCell size={74} />} x={22} y={93} gap={14} anchor="start" max={446} />
      <Icon name="claimed" ref={parts.claimedMark} icon="check" x={SIZE.w - 121} y={68} size={84} />
      <At ref={parts.ahead} x={482} y={14}>
        <Bar name="progress" bar={parts.bar} label={parts.count} w={198} h={32} paint="yellow" />
        <CandyButton
          name="go"
          candy={parts.button}
          label={parts.caption}
          y={42}
          size={[198, 76]}
          click={[InviteItem, 'onClickButton']}
        />
      </At>
    </Box>
  );
}
