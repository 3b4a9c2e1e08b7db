/**
 * Cuts a fighter out of the crowd like a paper figure: a rim in his side's colour always says whose he is, and for a
 * moment after his blow he stands before white paper, in front of his friends.
 */
import { easing, lerp, Node, type Point, Polygons, type Skeleton } from '#engine';
import { color } from '#game/common/widgets/palette';
import { CAMP, type Camp } from '../rules/constants';
import type { UnitView } from './UnitView';

const PAINT = { [CAMP.MINE]: color.blue, [CAMP.OTHER]: color.red };
const SECONDS = 0.45;
/** Of the figure at its blow. */
const GROWTH = 0.12;
const DIRECTIONS = 44;
/** How far the rim reaches beyond a figure at rest and at its blow, and how much of that is paper then. */
const RIM = { rest: 1, blow: 15, paper: 8 };
/** Of the figure's height: the point around which its outline is measured. */
const MIDDLE = 0.45;
/**
 * An outline serves for so long in these movements, once they have run for a moment: until then a weapon is still swung
 * back, and would leave its outline behind.
 */
const CALM = { movements: ['idle', 'prepare', 'walk'], after: 0.3, seconds: 0.08 };
/** Further than all lanes are apart. */
const IN_FRONT = 1000;

/** A little further out than the figure in each direction, and smooth: without its notches and hairs. */
function contour({ x, y }: Point, reach: readonly number[], beyond: number): Point[] {
  const around = (list: readonly number[], i: number) =>
    [-1, 0, 1].map((step) => list.at((i + step) % list.length) ?? 0);
  const wide = reach.map((_, i) => Math.max(...around(reach, i)));
  return wide.map((_, i) => {
    const radius = around(wide, i).reduce((sum, one) => sum + one) / 3 + beyond;
    const angle = (2 * Math.PI * i) / reach.length;
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
  });
}

export class Flare {
  readonly node = new Node('rim');
  private readonly rim: Polygons;
  private readonly paper: Polygons;
  private left = 0;
  private sinceMeasured = 0;
  private calmFor = 0;

  constructor(camp: Camp, layer: Node) {
    this.rim = this.node.addComponent(Polygons, { color: PAINT[camp] });
    this.paper = this.node.addChild(new Node('flare')).addComponent(Polygons, { color: color.paper });
    this.paper.node.active = false;
    layer.addChild(this.node);
  }

  /** The factor on the figure's size. */
  get growth(): number {
    return 1 + GROWTH * this.strength;
  }

  /** On the order in which figures are drawn: the latest to strike is seen best. */
  get lead(): number {
    return this.left > 0 ? IN_FRONT * (1 + this.left / SECONDS) : 0;
  }

  begin() {
    this.left = SECONDS;
  }

  /** After the figure has been placed. */
  advance(dt: number, view: UnitView, skeleton: Skeleton) {
    this.left = Math.max(0, this.left - dt);
    const { node, strength } = this;
    this.sinceMeasured += dt;
    node.active = view.node.opacity > 0 && !view.unit.isDead;
    node.position = view.node.position;
    node.scaleX = view.node.scaleX;
    node.scaleY = view.node.scaleY;
    node.angle = view.node.angle;
    node.zIndex = view.node.zIndex - 0.5;
    this.calmFor = strength === 0 && CALM.movements.includes(skeleton.current) ? this.calmFor + dt : 0;
    const isDue = this.calmFor < CALM.after || this.sinceMeasured >= CALM.seconds;
    if (node.active && isDue) this.cutOut(view, skeleton);
  }

  private cutOut({ size, scale }: UnitView, skeleton: Skeleton) {
    const { strength, rim, paper } = this;
    this.sinceMeasured = 0;
    const middle = { x: 0, y: (size.height / scale) * MIDDLE };
    const reach = skeleton.reachAround(middle, DIRECTIONS);
    rim.outlines = reach ? [contour(middle, reach, lerp(RIM.rest, RIM.blow, strength) / scale)] : [];
    paper.node.active = this.left > 0;
    if (reach && this.left > 0) paper.outlines = [contour(middle, reach, (RIM.paper * strength) / scale)];
  }

  /** 1 at the blow, and then less and less quickly nothing. */
  private get strength(): number {
    return easing.quadOut(this.left / SECONDS);
  }
}
