/** One layer of a place: its picture, side by side as often as it takes, and the parts that move on it. */
import { Fill, MAX_HEIGHT, Node, Sprite, screen } from '#engine';
import type { Light } from './light';
import { contentsOf, Pose, wrap } from './pose';
import { type LayerData, type MoverData, PAGE } from './sceneryData';

/** Behind whatever a screen puts on the scenery's node. */
export const BEHIND = -1;
const OPAQUE = 255;

const pose = new Pose();

export class SceneryLayer {
  /** Its origin is the upper left corner of what the layer fills. */
  readonly node = new Node('sceneryLayer');
  private readonly tiles: Node[];
  private readonly parts: MoverCopy[];

  /** `repeat` is the width after which a land comes again; other places are one page wide. */
  constructor(
    private readonly data: LayerData,
    span: number,
    private readonly repeat = 0,
  ) {
    this.node.zIndex = BEHIND;
    this.node.x = -(repeat ? span : PAGE.width) / 2;
    /** Makes as many copies of something `width` wide as can be seen at the same time. */
    const copies = <T>(width: number, make: (offset: number) => T) =>
      Array.from({ length: repeat ? Math.ceil((span + width) / repeat) : 1 }, (_, i) => make(i * repeat));
    this.tiles = copies(repeat, () => addPicture(this.node, data.picture, [0, 1]));
    for (const tile of this.tiles) tile.y = -data.top;
    this.parts = data.movers.flatMap((mover) =>
      copies(2 * mover.reach, (offset) => new MoverCopy(this.node, mover, offset)),
    );
  }

  tint(color: string) {
    for (const { node } of this.node.getComponentsInChildren(Sprite)) node.color = color;
  }

  wash({ sky, wash }: Light, span: number) {
    const veil = this.node.addChild(new Node('light'));
    veil.setPosition(span / 2, -PAGE.height / 2);
    veil.setSize(span, MAX_HEIGHT);
    veil.addComponent(Fill, { color: sky, alpha: wash });
  }

  show(seconds: number, { walked, lift }: { walked: number; lift: number }) {
    const { data, repeat, tiles, parts } = this;
    this.node.y = PAGE.height / 2 + (data.grounded ? (PAGE.height - screen.height) / 2 : lift);
    const passed = repeat ? wrap(walked * data.depth, 0, repeat) : 0;
    for (let i = 0; i < tiles.length; i++) tiles[i].x = i * repeat - passed;
    for (let i = 0; i < parts.length; i++) parts[i].show(seconds, passed, repeat);
  }
}

/** A moving part on the screen. Each of its pictures has a sprite of its own, so that blinking builds nothing. */
export class MoverCopy {
  private readonly node = new Node('mover');
  private readonly paths: string[];
  private readonly frames: Node[];

  constructor(
    parent: Node,
    private readonly mover: MoverData,
    private readonly offset: number,
  ) {
    parent.addChild(this.node);
    this.paths = contentsOf(mover);
    this.frames = this.paths.map((path) => addPicture(this.node, path, mover.anchor));
  }

  show(seconds: number, passed: number, repeat: number) {
    const { node, mover, frames } = this;
    pose.set(mover, seconds);
    node.setPosition(repeat ? wrap(pose.x - passed, -mover.reach, repeat) + this.offset : pose.x, -pose.y);
    node.angle = -pose.turn;
    node.scale = pose.scale;
    for (let i = 0; i < frames.length; i++) frames[i].opacity = this.paths[i] === pose.content ? pose.seen * OPAQUE : 0;
  }
}

function addPicture(parent: Node, path: string, [anchorX, anchorY]: MoverData['anchor']) {
  const node = new Node(path.slice(path.lastIndexOf('/') + 1));
  node.setAnchor(anchorX, anchorY);
  node.addComponent(Sprite, { path });
  return parent.addChild(node);
}
