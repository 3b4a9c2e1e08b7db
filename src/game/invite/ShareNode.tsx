/** The page of the daily share: a box that fills by stages, over the player's friends. */
import { BlockInput, CanvasView, Label, Node, partsOf, type Ref, ref, refs, Sprite, tween, Widget } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { DESK_TOP } from '#game/common/Desk';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  CandyButton,
  color,
  Figure,
  HStack,
  Icon,
  Page,
  Plate,
  Row,
  rowPaint,
  Tappable,
  Text,
  Title,
  Top,
  Well,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getShareCfgById } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { DailyShare } from '#game/data/records';
import { amount, type Fields, isRecord, rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { showRewardFly } from '#game/module/services/mainMenu';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { sharesNeeded } from '#game/rules/dailyShare';
import { FriendList } from './FriendList';
import { FriendPicture } from './FriendPicture';

export const DAILY_SHARE: Fields<DailyShare> = { shares: amount, gotInfo: amount };

const SLOTS = 2;
const WOBBLE = { degrees: 2, seconds: 0.2 };
const FRIENDS = { top: DESK_TOP + 306, h: 500 };

export class ShareNode extends BaseItem<DailyShare> {
  task!: Label;
  progress!: Label;
  icons!: Sprite[];
  counts!: Label[];
  box!: Node;
  lit!: Node;
  sentMark!: Node;
  friends!: FriendList;

  readonly #request = new RequestLock();

  override onEnable() {
    EventCenter.onEvent(EventConst.WX_SHARE_FRIEND, this.onShared, this);
  }

  override onDisable() {
    EventCenter.offEvent(EventConst.WX_SHARE_FRIEND, this.onShared, this);
  }

  override onData() {
    const { shares, gotInfo } = this.data;
    const { next, need, isReady } = this.stage;
    const { rewardType, rewardNum } = next ?? getShareCfgById(gotInfo) ?? {};
    const goods = rewardDataToList(rewardType, rewardNum);
    for (const slot of this.icons.keys()) {
      this.icons[slot].path = goods[slot] ? getRwdPath(goods[slot].icon) : '';
      this.counts[slot].string = goods[slot] ? `x${goods[slot].num}` : '';
    }
    i18nUtil.t(this.task, next && !isReady ? 'INVITE_TASK' : 'INVITE_TASK_COMPLETE', { 1: need - shares });
    i18nUtil.t(this.progress, next ? 'INVITE_RWD_PROGRESS' : 'INVITE_RWD_GET', { 1: shares, 2: need });
    this.lit.active = isReady;
    this.box.stopTweens();
    this.box.angle = isReady ? -WOBBLE.degrees : 0;
    if (!isReady) return;
    const { degrees, seconds } = WOBBLE;
    tween(this.box).to(seconds, { angle: degrees }).to(seconds, { angle: -degrees }).repeatForever().start();
  }

  onClickBox() {
    playClickSound();
    if (!this.stage.isReady) return refuseTap(this.box);
    const onClaimed = expecting({ ...DAILY_SHARE, rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      if (this.isValid) this.data = answer;
    });
    this.#request.postReq(ServerMsg.share_got, `id=${this.data.gotInfo + 1}`, onClaimed);
  }

  onClickRefresh() {
    playClickSound();
    this.friends.refresh();
  }

  private get stage() {
    const { shares, gotInfo } = this.data;
    const next = getShareCfgById(gotInfo + 1);
    const need = sharesNeeded(Data.shareRewardsConfig, gotInfo + 1);
    return { next, need, isReady: Boolean(next) && shares >= need };
  }

  private onShared(result: unknown) {
    playClickSound();
    if (!isRecord(result) || !result.success) return;
    this.sentMark.stopTweens();
    tween(this.sentMark).to(0.5, { opacity: 255 }).delay(1).to(0.5, { opacity: 0 }).start();
    this.friends.markShared();
    const onCounted = expecting({ ...DAILY_SHARE, rewards }, (answer) => {
      if (this.isValid) this.data = answer;
      updateData(answer);
      showRewardFly(answer.rewards);
      if (this.isValid && this.node.active) this.onClickRefresh();
    });
    Http._ins.postReq(ServerMsg.share_share_one, 'share=1', onCounted);
  }
}

export function SharePage({ page }: { page: Ref<ShareNode> }) {
  const own = partsOf(ShareNode);
  const nobody = ref(Node);
  const [view, list] = [ref(CanvasView), ref(Node)];
  const [icons, counts] = [refs(Sprite, SLOTS), refs(Label, SLOTS)];
  const panel = { x: 24, y: 32, w: 702, h: 196 };
  return (
    <Page name="ShareNode" active={false}>
      <ShareNode ref={page} parts={own} icons={icons} counts={counts} />
      <Well name="friends" ref={list} x={24} y={FRIENDS.top} w={702} h={FRIENDS.h}>
        <Widget top={FRIENDS.top} bottom={1334 - FRIENDS.top - FRIENDS.h} />
        <BelowNotch />
        <AboveHomeBar />
        <BlockInput />
        <FriendList ref={own.friends} nobody={nobody} />
        <At name="nobody" ref={nobody} x={351} y={300} active={false}>
          <Figure who="cluck" scale={0.8} shadow={62} />
          <Text text="INVITE_NO_FRIEND" y={64} size={28} anchor="middle" max={640} paint={color.muted} strong />
        </At>
      </Well>
      <At name="friendPicture" x={375} y={667}>
        <CanvasView ref={view} />
        <FriendPicture view={view} list={list} />
      </At>
      <Top>
        <BelowNotch />
        <At y={DESK_TOP}>
          <Row {...panel} />
          <Row ref={own.lit} {...panel} paint={rowPaint.now} />
          <Tappable name="box" x={46} y={44} w={160} h={160} click={[ShareNode, 'onClickBox']}>
            <Icon ref={own.box} icon="chestGold" x={80} y={80} size={160} />
          </Tappable>
          <Text name="task" label={own.task} x={226} y={70} size={27} max={480} strong />
          {icons.map((sprite, slot) => (
            <Icon sprite={sprite} x={266 + slot * 170} y={136} size={80}>
              <Title name={`count${slot + 1}`} label={counts[slot]} x={48} size={32} anchor="start" />
            </Icon>
          ))}
          <Text
            name="progress"
            label={own.progress}
            x={704}
            y={194}
            size={25}
            anchor="end"
            max={250}
            paint={color.muted}
            strong
          />
          <Text text="INVITE_BOT_TIP" x={30} y={266} max={500} paint={color.muted} strong />
          <CandyButton
            name="refresh"
            x={544}
            y={238}
            size={[182, 58]}
            paint="blue"
            text="INVITE_CHANGE"
            click={[ShareNode, 'onClickRefresh']}
          />
          <Plate name="sent" ref={own.sentMark} x={375} y={256} h={80} padding={26} alpha={0.92} opacity={0}>
            <HStack gap={8}>
              <Icon icon="check" size={56} />
              <Title text="INVITE_SENDED" size={38} />
            </HStack>
          </Plate>
        </At>
      </Top>
    </Page>
  );
}
