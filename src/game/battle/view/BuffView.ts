/** The effect of one buff: at its anchor on the holder, or on the ground. */
import { clamp, lerp, Node, type Point, Skeleton } from '#engine';
import { getBuffSpine } from '#game/common/utils/assetPaths';
import type { BaseBuff } from '../rules/buff/BaseBuff';
import { LINGER_SECONDS } from '../rules/unit/figureTimings';
import { forwardOf } from './Lanes';
import type { UnitLayers, UnitView } from './UnitView';
import { drawnPlaceOf, type Ring, ringAround } from './zones';

const ABOVE_HEAD = 50;
/** Effects on the body are drawn for a figure of this height (with its hat), and scaled within limits for others. */
const FIT = { height: 150, least: 0.8, most: 1.6 };
/** Effects that enclose a figure are see-through, so that they do not hide it. */
const ENCLOSING_OPACITY = 165;
const SECONDS = { pop: 0.15, grow: 0.3 };
/** For rings on the ground: the depth of the drawing, and how fast a ring follows the figures that stand in it. */
const RING = { depth: 96, pace: 8, opacity: 150 };

export class BuffView {
  readonly node = new Node('buff');

  private readonly skeleton: Skeleton;
  private age = 0;
  private endsAt = Number.POSITIVE_INFINITY;
  private ring?: Ring;

  constructor(
    public buff: BaseBuff,
    readonly holder: UnitView | undefined,
    layers: UnitLayers,
  ) {
    const { look, info } = buff;
    const path = getBuffSpine(info.buffRes);
    this.skeleton = this.node.addComponent(Skeleton, { path, timeScale: 0, ifMissing: 'nothing' });
    if (look.play === 'transform') this.skeleton.play('appear', { next: 'walk' });
    else this.skeleton.play(look.play === 'linger' ? 'animation1' : 'animation', { loop: look.play !== 'once' });
    const isOnGround = look.isBehind || look.span !== undefined || (!holder && look.play !== 'linger');
    const isAround = holder && !isOnGround && look.play !== 'transform' && !['head', 'bone'].includes(look.anchor);
    if (isAround) this.node.opacity = ENCLOSING_OPACITY;
    (isOnGround ? layers.ground : look.anchor === 'head' && holder ? layers.bars : layers.figures).addChild(this.node);
  }

  get isOverHead(): boolean {
    return this.buff.look.anchor === 'head';
  }

  /** Ends the effect, which shrinks during its last animation. */
  end() {
    this.endsAt = this.age + LINGER_SECONDS;
    this.skeleton.play('animation2');
  }

  /** `figures` are those of the living units. */
  draw(dt: number, figures: readonly UnitView[]) {
    const { node, holder, buff } = this;
    this.age += dt;
    this.skeleton.advance(dt);
    const left = Math.max(0, this.endsAt - this.age) / LINGER_SECONDS;
    const grown = Math.min(1, left, this.age / (buff.look.grows ? SECONDS.grow : SECONDS.pop));
    if (buff.look.span) return this.drawRing(dt, figures, buff.look.span, grown);
    if (holder) node.position = this.anchorOn(holder);
    else if (this.age === dt) node.position = drawnPlaceOf(buff.location.x, figures);
    node.zIndex = (holder?.node.zIndex ?? -node.y) + 0.5;
    node.scale = grown * (holder ? this.scaleOn(holder) : 1);
    node.scaleX *= this.direction;
  }

  private get direction(): number {
    const { look, source, holder } = this.buff;
    if (look.facesForward) return forwardOf(source.camp);
    return holder && !this.isOverHead ? holder.heroDirection : 1;
  }

  private anchorOn(holder: UnitView): Point {
    const { anchor, bone = 'body' } = this.buff.look;
    const { x, y } = holder.node;
    if (anchor === 'origin') return { x, y };
    if (anchor === 'head') return { x: holder.head.x, y: holder.head.y + ABOVE_HEAD * holder.scale };
    // The effect is placed by a bone, since a blow can throw the body back while the feet stay.
    return holder.bone(anchor === 'bone' ? bone : anchor);
  }

  private scaleOn({ size, scale }: UnitView): number {
    return this.isOverHead ? scale : scale * clamp(size.height / scale / FIT.height, FIT.least, FIT.most);
  }

  private drawRing(dt: number, figures: readonly UnitView[], span: number, grown: number) {
    const wanted = ringAround(this.buff.location.x, this.buff.info.subBuffRange, figures);
    const { middle, width, depth } = this.ring ?? wanted;
    const near = (from: number, to: number) => lerp(from, to, Math.min(1, dt * RING.pace));
    this.ring = {
      middle: { x: near(middle.x, wanted.middle.x), y: near(middle.y, wanted.middle.y) },
      width: near(width, wanted.width),
      depth: near(depth, wanted.depth),
    };
    this.node.position = this.ring.middle;
    this.node.opacity = RING.opacity;
    this.node.scaleX = (grown * this.ring.width) / span;
    this.node.scaleY = (grown * this.ring.depth) / RING.depth;
  }
}
