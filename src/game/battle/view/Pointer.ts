/** The tail of a floating number, as a speech bubble has one: however high the number stands, it points at its figure. */
import { Node, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';

/** It is drawn once at this length and then stretched. */
const LENGTH = 100;
const HALF_WIDTH = { ink: 8, fill: 4.5 };
/** The share of the length at which the fill begins, so that the ink closes around the tip. */
const FILL_FROM = 0.1;

function wedge(halfWidth: number, tip: number, paint: string) {
  const node = new Node('wedge');
  const outline = [
    { x: 0, y: tip },
    { x: halfWidth, y: LENGTH },
    { x: -halfWidth, y: LENGTH },
  ];
  node.addComponent(Polygons, { outlines: [outline], color: paint });
  return node;
}

export class Pointer {
  readonly node = new Node('pointer');

  constructor(paint: string) {
    this.node.addChild(wedge(HALF_WIDTH.ink, 0, color.ink));
    this.node.addChild(wedge(HALF_WIDTH.fill, LENGTH * FILL_FROM, paint));
  }

  /** From the tip straight up to `top`. */
  stretch(x: number, tip: number, top: number) {
    this.node.setPosition(x, tip);
    this.node.scaleY = Math.max(0, top - tip) / LENGTH;
  }
}
