/** The roulette: a pointer sweeps over segments of steps until it is stopped. */
import { Component, easing, instantiate, type Label, Mask, type Node, partsOf, type Ref, random, tween } from '#engine';
import { At, Backing, Box, Cells, color, Flat, Icon, Layer, mix, Picture, Title } from '#game/common/widgets';
import type { RouletteSegment } from '#game/data/records';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { UIView } from '#game/module/UIView';
import type { Done } from './motions';

const TRACK = { w: 668, h: 78 };
const SEPARATOR = 5;
const WHOLE = 1000;
/** The seconds in which the pointer moves from one end to the other. One of them is picked at random. */
const SWEEPS = [1.2, 0.9, 0.6, 0.45];
const SLIDE = { seconds: 0.3, height: 720 };
/** The colours of the segments, by their highest number of steps. */
const PAINTS = ['#e3dcf5', '#fff0cb', '#bfe8ff', '#d5f2b0', '#ffd24a', '#ff8f6b'];

export class NewYearBroadItem extends BaseItem<RouletteSegment> {
  Cnt!: Label;
  face!: Node;
  lip!: Node;
  CheckNode!: Node;
  LightNode!: Node;

  override onData() {
    const { num, width } = this.data;
    const paint = PAINTS[Math.max(...num) - 1] ?? color.paper;
    this.Cnt.string = [...new Set(num)].join('/');
    this.node.width = (width / WHOLE) * TRACK.w;
    this.Cnt.maxWidth = 0.85 * this.node.width;
    this.face.color = paint;
    this.lip.color = mix(paint, '#a5502c', 0.22);
    this.CheckNode.active = false;
    this.LightNode.opacity = 0;
  }

  actCheck(done: Done) {
    this.CheckNode.active = true;
    tween(this.LightNode)
      .to(0.1, { opacity: 255 })
      .to(0.1, { opacity: 0 })
      .repeat(3)
      .to(0.1, { opacity: 255 })
      .call(done)
      .start();
  }
}

export class NewYearBroad extends Component {
  BroadLayout!: BaseContent<RouletteSegment>;
  /** The separators. The first child is their template. */
  LineLayout!: Node;
  Point!: Node;

  /** The end of each segment. */
  #ends: number[] = [];

  init(segments: RouletteSegment[]) {
    this.BroadLayout.setData(segments);
    let sum = 0;
    this.#ends = segments.map(({ width }) => {
      sum += width;
      return TRACK.w * (sum / WHOLE - 0.5);
    });
    const lines = this.LineLayout.children;
    while (lines.length < segments.length - 1) this.LineLayout.addChild(instantiate(lines[0]));
    for (const [index, line] of lines.entries()) {
      Object.assign(line, { active: index < segments.length - 1, x: this.#ends[index] ?? 0 });
    }
  }

  actShow(done: Done) {
    this.beginSlide();
    tween(Object.assign(this.node, { y: SLIDE.height }))
      .to(SLIDE.seconds, { y: 0 }, easing.backOut)
      .call(() => this.actPoint())
      .delay(SLIDE.seconds)
      .call(() => this.endSlide(done))
      .start();
    this.Point.x = 0;
  }

  actHide(done: Done) {
    this.beginSlide();
    tween(this.node)
      .to(SLIDE.seconds, { y: SLIDE.height }, easing.backIn)
      .call(() => {
        this.node.active = false;
        this.endSlide(done);
      })
      .start();
  }

  /** Stops the pointer. `chosen` is called with the segment's number, from 1. */
  stopPoint(chosen: (segment: number) => void) {
    this.Point.stopTweens();
    const isOnLine = this.#ends.slice(0, -1).some((end) => Math.abs(end - this.Point.x) < SEPARATOR / 2);
    const choose = () => {
      const index = Math.max(
        0,
        this.#ends.findIndex((end) => this.Point.x <= end),
      );
      const segment = this.BroadLayout._items[index];
      if (segment instanceof NewYearBroadItem) segment.actCheck(() => chosen(index + 1));
      else chosen(1);
    };
    if (isOnLine) tween(this.Point).by(0.1, { x: 10 }).call(choose).start();
    else choose();
  }

  private actPoint() {
    const sweep = random.pick(SWEEPS);
    tween(this.Point)
      .to(sweep / 2, { x: -TRACK.w / 2 })
      .to(sweep, { x: TRACK.w / 2 })
      .to(sweep / 2, { x: 0 })
      .repeatForever()
      .start();
  }

  private beginSlide() {
    this.node.stopTweens();
    this.Point.stopTweens();
    this.node.active = true;
    UIView._ins.clickBlock.raise(this);
  }

  private endSlide(done: Done) {
    UIView._ins.clickBlock.lower(this);
    done();
  }
}

function Segment() {
  const item = partsOf(NewYearBroadItem);
  const lip = <Backing path="images/kit/white" />;
  const face = <Backing path="images/kit/white" insets={[0, 0, 0, 14]} />;
  const LightNode = <Backing path="images/kit/white" tint="#fffbe8" />;
  const CheckNode = <Layer paint={color.red} radius={14} line={6} insets={[7, 7, 7, 7]} />;
  return (
    <At name="segment" width={100} height={TRACK.h}>
      <NewYearBroadItem parts={item} face={face} lip={lip} CheckNode={CheckNode} LightNode={LightNode} />
      {[lip, face, LightNode, CheckNode]}
      <Title label={item.Cnt} y={2} size={40} />
    </At>
  );
}

export function Roulette({ roulette }: { roulette: Ref<NewYearBroad> }) {
  const own = partsOf(NewYearBroad);
  const { w, h } = TRACK;
  return (
    <At name="roulette" active={false}>
      <NewYearBroad ref={roulette} parts={own} />
      <Picture path="images/newYear/images/boss/roulette" x={9} y={362} w={732} h={158} />
      <At x={375} y={443}>
        <Box x={-w / 2} y={-h / 2} w={w} h={h}>
          <Mask radius={22} />
          <Cells cells={own.BroadLayout} item={<Segment />} x={w / 2} y={h / 2} gap={0} />
        </Box>
        <At ref={own.LineLayout}>
          <Flat y={-h / 2} w={SEPARATOR} h={h} paint={color.ink} radius={0} />
        </At>
        <Flat x={-w / 2} y={-h / 2} w={w} h={h} radius={22} line={6} />
        <Icon name="pointer" ref={own.Point} path="images/newYear/images/boss/pointer" y={-53} size={64} />
      </At>
    </At>
  );
}
