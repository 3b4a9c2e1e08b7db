/** The light around whoever strikes: for a moment he stands before a star, and in front of his friends. */
import { easing, Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import type { UnitView } from './UnitView';

const SECONDS = 0.4;
/** The star is drawn for a figure of this height. */
const HEIGHT = 100;
const STAR = { points: 11, outer: 76, inner: 59, core: 0.84 };
/** Where the middle of the light is, as a share of the figure's height. */
const MIDDLE = 0.45;
/** Added to the drawing order, to bring a figure in front of its friends: it is more than all lanes take up. */
const IN_FRONT = 1000;

const star = (size: number): Point[] =>
  Array.from({ length: 2 * STAR.points }, (_, i) => {
    const [angle, radius] = [(Math.PI * i) / STAR.points, (i % 2 === 0 ? STAR.outer : STAR.inner) * size];
    return { x: radius * Math.sin(angle), y: radius * Math.cos(angle) };
  });

export class Flare {
  readonly node = new Node('flare');
  private left = 0;

  constructor(layer: Node) {
    this.node.addComponent(Polygons, { outlines: [star(1)], color: color.yellow });
    this.node.addChild(new Node('core')).addComponent(Polygons, { outlines: [star(STAR.core)], color: color.paper });
    this.node.active = false;
    layer.addChild(this.node);
  }

  /** What to add to the figure's `zIndex`: the latest to strike is seen best. */
  get lead(): number {
    return this.left > 0 ? IN_FRONT * (1 + this.left / SECONDS) : 0;
  }

  begin() {
    this.left = SECONDS;
  }

  /** Call it after the figure has been placed. */
  advance(dt: number, { node: figure, size: { height } }: UnitView) {
    this.left = Math.max(0, this.left - dt);
    const [{ node }, share] = [this, this.left / SECONDS];
    node.active = share > 0;
    if (!node.active) return;
    node.setPosition(figure.x, figure.y + height * MIDDLE);
    node.scale = (height / HEIGHT) * easing.quadOut(share);
  }
}
