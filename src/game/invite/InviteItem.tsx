/** One row of the ladder: it invites until enough friends have come, and then pays. */
import { easing, Label, Node, ref, refs, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { GoodsCell } from '#game/common/cells';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { At, Bar, Box, Candy, CandyButton, Cells, Icon, Row, rowPaint, Text } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { InviteRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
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

  readonly #request = new RequestLock();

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
    this.#request.postReq(ServerMsg.invite_got, `bid=${id}`, onClaimed);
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
  const [description, count, caption] = refs(Label, 3);
  const [spent, claimedMark, ahead] = refs(Node, 3);
  const [goods, bar, button] = [ref(BaseContent<GoodsEntry>), ref(MaskProgress), ref(Candy)];
  return (
    <Box {...SIZE}>
      <InviteItem {...{ description, count, caption, spent, claimedMark, ahead, goods, bar, button }} />
      <Row {...SIZE} />
      <Row ref={spent} {...SIZE} paint={rowPaint.over} />
      <Text label={description} x={22} y={30} size={27} max={440} rich />
      <Cells cells={goods} item={<GoodsCell size={74} />} x={22} y={93} gap={14} anchor="start" />
      <Icon name="claimed" ref={claimedMark} icon="check" x={SIZE.w - 121} y={68} size={84} />
      <At ref={ahead} x={482} y={14}>
        <Bar name="progress" bar={bar} label={count} w={198} h={32} paint="yellow" />
        <CandyButton
          name="go"
          candy={button}
          label={caption}
          y={42}
          size={[198, 76]}
          click={[InviteItem, 'onClickButton']}
        />
      </At>
    </Box>
  );
}
