/** The spot in its side's colour on which a fighter stands, so that friend and enemy can be told apart in a crowd. */
import { Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import { CAMP, type Camp } from '../rules/constants';
import type { FigureSize } from './figure';

export const SIDE_PAINT = { [CAMP.MINE]: color.blue, [CAMP.OTHER]: color.red };
/** The disc is drawn once at this radius and then stretched. */
const RADIUS = 50;
const CORNERS = 28;
/** `reach` is a share of the figure's width, `depth` and `rim` are shares of the disc's own size. */
const SHAPE = { reach: 0.56, depth: 0.36, rim: 0.8 };
const OPACITY = { rim: 255, fill: 120 };

const circle = (radius: number): Point[] =>
  Array.from({ length: CORNERS }, (_, i) => {
    const angle = (2 * Math.PI * i) / CORNERS;
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

export class TeamDisc {
  readonly node = new Node('teamDisc');

  constructor(camp: Camp, layer: Node) {
    const paint = (radius: number, opacity: number) => {
      const part = this.node.addChild(new Node('part'));
      part.addComponent(Polygons, { outlines: [circle(radius)], color: SIDE_PAINT[camp] });
      part.opacity = opacity;
    };
    paint(RADIUS, OPACITY.fill);
    paint(RADIUS * SHAPE.rim, OPACITY.rim);
    layer.addChild(this.node);
  }

  lieUnder(feet: Point, { back, front }: FigureSize, isFallen: boolean) {
    this.node.active = !isFallen;
    this.node.position = feet;
    this.node.scaleX = ((back + front) * SHAPE.reach) / RADIUS;
    this.node.scaleY = this.node.scaleX * SHAPE.depth;
  }
}
