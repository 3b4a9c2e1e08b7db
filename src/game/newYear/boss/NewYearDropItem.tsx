/** The prop on a cell: it falls in, tells how many steps away it lies, and flies off when it is taken. */
import {
  Button,
  Component,
  easing,
  instantiate,
  type Label,
  type Node,
  type Point,
  partsOf,
  type Ref,
  type Sprite,
  tween,
} from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { At, color, Disc, Icon, Title } from '#game/common/widgets';
import { playClickSound } from '#game/module/clickSound';
import { type Done, popIn, popOut } from './motions';

const ICON_Y = 10;
const TIP_AT = { x: 28, y: 40 };
const FALL = 200;
const LIFT = 100;

export class NewYearDropItem extends Component {
  Image!: Sprite;
  TipStep!: Node;
  TipStepLabel!: Label;

  #type = '';

  /** Whether the cell shows no prop. */
  get isBare() {
    return !this.Image.node.active;
  }

  updateItem(kind: string) {
    this.#type = kind;
    this.node.active = true;
    this.Image.path = getNYEventItemObj(kind).icon;
  }

  dropItem(delay: number) {
    const icon = Object.assign(this.Image.node, { active: true, opacity: 0, y: ICON_Y + FALL });
    icon.stopTweens();
    tween(icon)
      .delay(delay)
      .parallel(
        (fade) => fade.to(0.2, { opacity: 255 }),
        (fall) => fall.to(0.3, { y: ICON_Y }, easing.elasticOut),
      )
      .start();
  }

  showTipStep(steps: number, overlay: Node) {
    this.TipStepLabel.string = String(steps);
    Object.assign(this.TipStep, { parent: overlay, position: overlay.toLocal(TIP_AT, this.node) });
    popIn(this.TipStep, 0.2).start();
  }

  hideTipStep() {
    if (this.TipStep.active) popOut(this.TipStep, 0.2).set({ parent: this.node }).start();
  }

  /** Lets the prop fly off in an arc to a point of the layer. */
  removeItem(layer: Node, target: Point, done: Done) {
    const copy = this.lift(layer);
    const bend = { x: (copy.x + target.x) / 2, y: target.y + 200 };
    tween(copy)
      .parallel(
        (flight) => flight.bezierTo(0.6, bend, bend, target),
        (size) => size.to(0.25, { scale: 1.5 }, easing.quadOut).to(0.35, { scale: 0.7 }, easing.quadIn),
      )
      .call(() => {
        copy.destroy();
        this.removeItemImmediately();
        done();
      })
      .start();
  }

  /** Lets the prop fly straight to `target`, which is in world coordinates. */
  removeMoveItem(layer: Node, target: Point, seconds: number, done: Done) {
    const copy = this.lift(layer);
    tween(copy)
      .by(0.1, { y: LIFT, scale: 0.4 }, easing.quadOut)
      .delay(0.1)
      .to(Math.max(seconds, 0.4) - 0.2, { ...layer.toLocal(target), scale: 0.3 }, easing.quadIn)
      .call(() => {
        copy.destroy();
        done();
      })
      .start();
  }

  removeItemImmediately() {
    this.Image.node.active = false;
    this.node.active = false;
  }

  onClickBtnShow() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.NY_SHOW_PROP_TIP, { type: this.#type, pos: this.node.toWorld() });
  }

  private lift(layer: Node) {
    const copy = layer.addChild(instantiate(this.Image.node));
    this.Image.node.active = false;
    return Object.assign(copy, { active: true, opacity: 255, position: layer.toLocal({ x: 0, y: LIFT }, this.node) });
  }
}

export function DropItem({ item }: { item: Ref<NewYearDropItem> }) {
  const parts = partsOf(NewYearDropItem);
  return (
    <At name="NewYearDropItem" width={92} height={84} active={false}>
      <NewYearDropItem ref={item} parts={parts} />
      <Button click={[NewYearDropItem, 'onClickBtnShow']} />
      <Icon name="prop" sprite={parts.Image} y={-ICON_Y} size={68} active={false} />
      <At name="stepNumber" ref={parts.TipStep} active={false}>
        <Disc r={23.5} paint={color.ink} />
        <Disc r={18.5} paint={color.yellow} />
        <Title label={parts.TipStepLabel} size={27} edge={0.24} />
      </At>
    </At>
  );
}
