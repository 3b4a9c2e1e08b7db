/** The day's orders at the workshop's edge; they can be pushed out of sight. */

import { Component, easing, type Label, type Node, partsOf, type Ref, refs, type Sprite, tween } from '#engine';
import {
  At,
  CandyButton,
  type Click,
  color,
  Flat,
  Icon,
  type Placed,
  Pulse,
  RoundButton,
  rowPaint,
  Slab,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { getSmithOrderById } from '#game/data/lookups/smithy';
import type { SmithyOrder } from '#game/data/records';
import { SmithyOrderKind } from '#game/data/tables';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { getEquipIcon, getEquipType } from '../looks';
import { smithy } from '../state';

const [WIDTH, ROW, ROWS] = [262, 62, 3];
/** The x at which a panel and its button are out of sight, to the left of the screen. */
const AWAY = -(WIDTH + 60);
const SLIDE_SECONDS = 0.3;
const PAPER = { paint: color.paper, radius: 30, cutY: 10, deep: '#e2b36c', width: 6 };

class TrackerRow extends BaseItem<SmithyOrder> {
  kind!: Label;
  icon!: Sprite;
  count!: Label;
  claimed!: Node;
  ready!: Node;

  onData() {
    const { uuid, count, got } = this.data;
    const { type, equip = 0, typeNum = 1 } = getSmithOrderById(uuid) ?? {};
    write(this.kind, () => (type === SmithyOrderKind.AnyOfKind ? getEquipType(equip) : ''));
    this.icon.path = type === SmithyOrderKind.OneWare ? getEquipIcon(equip) : '';
    this.count.string = got ? '' : `${count}/${typeNum}`;
    this.count.color = count >= typeNum ? color.gain : color.white;
    this.claimed.active = got > 0;
    this.ready.active = count >= typeNum && !got;
  }
}

export class BlacksmithOrderNode extends Component {
  ShowNode!: Node;
  HideNode!: Node;
  rows!: TrackerRow[];

  redraw() {
    const { order } = smithy().smithyOrderInfo;
    this.rows.forEach((row, i) => {
      row.node.active = i < order.length;
      if (order[i]) row.data = order[i];
    });
  }

  /** Hides the orders, and slides them in once the workshop's name has passed. */
  enter() {
    for (const node of [this.ShowNode, this.HideNode]) {
      node.stopTweens();
      node.x = AWAY;
    }
    tween(this.ShowNode).delay(1).to(0.2, { x: 0 }, easing.backOut).start();
  }

  onClickBtnOrderAct(_event: unknown, act?: string) {
    playClickSound();
    this.actOrder(act === 'show');
  }

  actOrder(show = true) {
    for (const node of [this.ShowNode, this.HideNode]) {
      node.stopTweens();
      tween(node)
        .to(SLIDE_SECONDS, { x: (node === this.ShowNode) === show ? 0 : AWAY })
        .start();
    }
  }
}

function TrackerRowPart({ row, index }: { row: Ref<TrackerRow>; index: number }) {
  const own = partsOf(TrackerRow);
  const size = { w: WIDTH - 24, h: ROW - 8, radius: 18 };
  return (
    <At name={`tracked${index + 1}`} x={12} y={52 + index * ROW}>
      <TrackerRow ref={row} parts={own} />
      <Flat {...size} paint={rowPaint.open} line={3} ink={color.paperEdge} />
      <Flat ref={own.ready} {...size} paint="#fff0a8" line={5} ink="#e8791c">
        <Pulse fadeTo={120} seconds={1} />
      </Flat>
      <Text label={own.kind} x={16} y={27} size={25} max={118} strong />
      <Icon sprite={own.icon} x={38} y={27} size={46} />
      <Title name="count" label={own.count} x={WIDTH - 40} y={27} size={27} anchor="end" />
      <Icon ref={own.claimed} icon="check" x={WIDTH - 54} y={26} size={44} />
    </At>
  );
}

export function OrderTracker({
  tracker,
  details,
  ...at
}: Placed & { tracker: Ref<BlacksmithOrderNode>; details: Click }) {
  const own = partsOf(BlacksmithOrderNode);
  const rows = refs(TrackerRow, ROWS);
  const act = (way: string): Click => [BlacksmithOrderNode, 'onClickBtnOrderAct', way];
  return (
    <At name="tracker" {...at}>
      <BlacksmithOrderNode ref={tracker} parts={own} rows={rows} />
      <At ref={own.ShowNode}>
        <Slab x={-70} w={WIDTH + 70} h={120 + ROWS * ROW} {...PAPER} />
        <Title text="TJP_70" x={WIDTH / 2 - 4} y={28} size={25} paint={color.ink} edge={0} drop={0} max={WIDTH - 40} />
        {rows.map((row, index) => (
          <TrackerRowPart row={row} index={index} />
        ))}
        <CandyButton
          name="orders"
          text="TJP_16"
          paint="blue"
          x={10}
          y={54 + ROWS * ROW}
          size={[WIDTH - 22, 56]}
          click={details}
        />
        <RoundButton name="hideOrders" mark="arrowLeft" x={WIDTH - 8} y={84} size={56} click={act('hide')} />
      </At>
      <At ref={own.HideNode} x={AWAY}>
        <Tappable name="showOrders" x={-30} w={168} h={92} click={act('show')}>
          <Slab w={144} h={92} {...PAPER} />
          <Icon icon="orders" x={76} y={32} size={52} />
          <Text text="TJP_15" x={74} y={68} size={22} anchor="middle" max={80} strong />
          <RoundButton mark="arrowRight" x={116} y={16} size={52} />
        </Tappable>
      </At>
    </At>
  );
}
