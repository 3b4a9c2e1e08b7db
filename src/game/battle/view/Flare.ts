/** Rays behind whoever strikes, for as long as the eye needs to find him among his friends. */
import { easing, Node, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import { CAMP, type Camp } from '../rules/constants';
import type { UnitView } from './UnitView';

const PAINT = { [CAMP.MINE]: color.blue, [CAMP.OTHER]: color.red };
const SECONDS = 0.42;
/** Of the figure at its blow. */
const GROWTH = 0.12;
/** It stands out from the figure, `wide` and `tall` as shares of its size, with its middle at so much of its height. */
const SHAPE = { rays: 16, dent: 0.85, wide: 0.74, tall: 0.62, middle: 0.48, core: 0.87 };
const RADIUS = 100;
const OPACITY = 235;

const star = (radius: number) =>
  Array.from({ length: 2 * SHAPE.rays }, (_, i) => {
    const angle = (Math.PI * i) / SHAPE.rays;
    const reach = i % 2 === 0 ? radius : radius * SHAPE.dent;
    return { x: reach * Math.cos(angle), y: reach * Math.sin(angle) };
  });

export class Flare {
  readonly node = new Node('flare');
  private left = 0;

  constructor(camp: Camp, layer: Node) {
    this.node.addComponent(Polygons, { outlines: [star(RADIUS)], color: PAINT[camp] });
    const core = this.node.addChild(new Node('core'));
    core.addComponent(Polygons, { outlines: [star(RADIUS * SHAPE.core)], color: color.paper });
    this.node.active = false;
    layer.addChild(this.node);
  }

  /** The factor on the figure's size. */
  get growth(): number {
    return 1 + GROWTH * this.strength;
  }

  begin() {
    this.left = SECONDS;
  }

  advance(dt: number, { node, size }: UnitView) {
    this.left = Math.max(0, this.left - dt);
    this.node.active = this.left > 0;
    if (this.left === 0) return;
    this.node.zIndex = -Math.round(node.y) - 0.5;
    this.node.setPosition(node.x, node.y + size.height * SHAPE.middle);
    const swell = (0.85 + 0.15 * this.strength) / RADIUS;
    this.node.scaleX = (size.back + size.front) * SHAPE.wide * swell;
    this.node.scaleY = size.height * SHAPE.tall * swell;
    this.node.opacity = OPACITY * Math.min(1, 2 * this.strength);
  }

  /** 1 at the blow, and then less and less quickly nothing. */
  private get strength(): number {
    return easing.quadOut(this.left / SECONDS);
  }
}
