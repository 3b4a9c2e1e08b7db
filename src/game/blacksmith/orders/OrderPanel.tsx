/** One of the day's orders: what it asks for, how far it is, and what can be done with it. */

import { easing, type Label, type Node, partsOf, type Ref, type Sprite, tween } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import {
  Bar,
  type BarLook,
  type Candy,
  CandyButton,
  type Click,
  color,
  Flat,
  Icon,
  Paragraph,
  Picture,
  type Placed,
  RoundButton,
  Row,
  rowPaint,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { getSmithOrderById } from '#game/data/lookups/smithy';
import { expected } from '#game/data/missing';
import type { SmithyOrder } from '#game/data/records';
import { SmithyOrderKind } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { getEquipType, wareOf } from '../looks';

export const ORDER_PANEL = { w: 640, h: 232 };
/** The titles' colours, by the order's stars from 1. */
const TITLE_PAINTS = ['#ffffff', '#8dec74', '#72d2f8', '#c085ec', '#febd58'];

export class OrderPanel extends BaseItem<SmithyOrder> {
  seal!: Sprite;
  title!: Label;
  task!: Label;
  bar!: MaskProgress;
  barLook!: BarLook;
  progress!: Label;
  reward!: Label;
  ready!: Node;
  refresh!: Node;
  claim!: Candy;
  claimText!: Label;
  flash!: Node;

  get row() {
    return expected(getSmithOrderById(this.data.uuid), 'order row', this.data.uuid);
  }

  onData() {
    const { row } = this;
    this.node.active = row !== undefined;
    if (!row) return;
    const { count, got } = this.data;
    const isComplete = count >= row.typeNum;
    const wanted = () =>
      row.type === SmithyOrderKind.AnyOfKind ? getEquipType(row.equip) : i18n.t(wareOf({ uuid: row.equip }).name);
    this.seal.path = `images/blacksmith/grade_${row.star}`;
    i18nUtil.t(this.title, row.name);
    this.title.color = TITLE_PAINTS[row.star - 1] ?? color.white;
    i18nUtil.t(this.task, row.desc, { 1: row.typeNum, 2: wanted });
    this.bar.Progress = Math.min(1, count / row.typeNum);
    this.barLook.paint = isComplete ? 'green' : 'yellow';
    this.progress.string = `${count}/${row.typeNum}`;
    this.reward.string = String(row.rewardNum);
    this.refresh.active = !isComplete && !got;
    this.ready.active = isComplete && !got;
    this.claim.node.active = isComplete;
    this.claim.paint = got ? 'grey' : 'green';
    i18nUtil.t(this.claimText, got ? 'PIC_4' : 'COMMON_GET');
  }

  /** Presses the seal onto a new order. */
  playArrival() {
    for (const node of [this.flash, this.seal.node]) node.stopTweens();
    tween(this.flash).set({ opacity: 255 }).to(0.45, { opacity: 0 }).start();
    tween(this.seal.node).set({ scale: 2.2 }).to(0.25, { scale: 1 }, easing.backOut).start();
  }

  onClickReward() {
    playClickSound();
    showPreviewGoods({ icon: 'cast', num: this.row?.rewardNum ?? 0 });
  }
}

export function OrderPanelPart({
  panel,
  onRefresh,
  onClaim,
  ...at
}: Placed & { panel: Ref<OrderPanel>; onRefresh: Click; onClaim: Click }) {
  const own = partsOf(OrderPanel);
  const { w, h } = ORDER_PANEL;
  return (
    <Row {...at} w={w} h={h} radius={28}>
      <OrderPanel ref={panel} parts={own} />
      <Row ref={own.ready} w={w} h={h} radius={28} paint={rowPaint.now} />
      <Title label={own.title} x={144} y={40} size={32} anchor="start" max={396} />
      <Paragraph label={own.task} x={144} y={88} w={410} h={72} size={25} paint={color.muted} strong rich />
      <Bar x={24} y={h - 70} w={160} h={40} bar={own.bar} look={own.barLook} label={own.progress} />
      <Text text="COMMON_RWD_COLON" x={312} y={h - 50} size={25} anchor="end" max={116} strong />
      <Tappable name="reward" x={320} y={h - 78} w={116} h={54} click={[OrderPanel, 'onClickReward']}>
        <Flat w={116} h={54} radius={18} paint={color.paperDeep} line={3} ink={color.paperEdge} />
        <Icon path={getRwdPath('cast')} x={30} y={27} size={46} />
        <Title label={own.reward} x={58} y={26} size={27} anchor="start" max={52} />
      </Tappable>
      <RoundButton name="refresh" ref={own.refresh} mark="refresh" x={w - 86} y={18} size={68} click={onRefresh} />
      <CandyButton
        name="claim"
        candy={own.claim}
        label={own.claimText}
        x={w - 172}
        y={h - 86}
        size={[156, 70]}
        click={onClaim}
      />
      <Flat ref={own.flash} w={w} h={h} radius={28} paint={color.white} opacity={0} />
      <Picture sprite={own.seal} x={16} y={14} w={112} h={144} />
    </Row>
  );
}
