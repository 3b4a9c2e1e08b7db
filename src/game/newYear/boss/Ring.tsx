/** The ring of cells, clockwise from the middle of its lowest row. */
import { Component, easing, type Node, type Point, partsOf, type Ref, refs, type Sprite, tween } from '#engine';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { At, color, Flat, Icon } from '#game/common/widgets';
import { NYGridType } from '#game/data/tables';
import { cellAfter, RING_CELLS } from '#game/rules/bossBoard';
import { type Done, popIn } from './motions';
import { DropItem, type NewYearDropItem } from './NewYearDropItem';

const SIDE = RING_CELLS / 4;
const DROP_DELAY = 1;
const NUMBERED_CELLS = 6;

/** The place of a cell on the page. */
function placeOf(index: number): Point {
  const fromCorner = (index + SIDE / 2) % RING_CELLS;
  const along = fromCorner % SIDE;
  const sides = [
    [SIDE - along, SIDE],
    [0, SIDE - along],
    [along, 0],
    [SIDE, along],
  ];
  const [column, row] = sides[Math.floor(fromCorner / SIDE)];
  return { x: 375 + (column - SIDE / 2) * 99, y: 586 + row * 90 };
}

export class Cell extends Component {
  ground!: Sprite;
  step!: Node;
  black!: Node;
  item!: NewYearDropItem;

  /** The kind of prop that the cell shows. */
  kind?: string;

  show(kind: string) {
    const hasChanged = this.kind !== undefined && kind !== this.kind;
    const path = getNYEventItemObj(kind).gridImage;
    this.kind = kind;
    if (hasChanged) {
      tween(this.node)
        .delay(0.3)
        .to(0.15, { scale: 0.8 })
        .call(() => Object.assign(this.ground, { path }))
        .to(0.15, { scale: 1 }, easing.backOut)
        .start();
    } else this.ground.path = path;
    if (kind === NYGridType.Space) return this.item.removeItemImmediately();
    this.item.updateItem(kind);
    if (hasChanged || this.item.isBare) this.item.dropItem(DROP_DELAY);
  }

  /** Presses the cell down for a moment when the walker lands on it, after `seconds`. */
  pressDown(seconds: number) {
    tween(this.node)
      .delay(seconds - 0.1)
      .to(0.1, { scaleY: 0.8 }, easing.sineIn)
      .to(0.1, { scaleY: 1 }, easing.sineOut)
      .start();
    tween(this.step)
      .delay(seconds - 0.2)
      .to(0.2, { opacity: 0 }, easing.sineIn)
      .set({ opacity: 255, active: false })
      .start();
  }
}

export class Ring extends Component {
  cells!: Cell[];

  /** A cell by its number, from 1. */
  cell(number: number) {
    return this.cells[number - 1];
  }

  show(stepInfo: string[]) {
    for (const [index, kind] of stepInfo.slice(0, RING_CELLS).entries()) this.cells[index].show(kind);
  }

  /** Lets the cells appear one by one, from the first one both ways around the ring. */
  actGrids(done: Done) {
    for (const [index, { node }] of this.cells.entries()) {
      const pop = popIn(node, 0.3, 0.1 * Math.min(index, RING_CELLS - index));
      if (index === RING_CELLS / 2) pop.call(done);
      pop.start();
    }
  }

  showStepNumberTips(from: number, overlay: Node) {
    for (let steps = 1; steps <= NUMBERED_CELLS; steps++) {
      const { item } = this.cell(cellAfter(from, steps));
      if (item.node.active) item.showTipStep(steps, overlay);
    }
  }

  hideStepNumberTips() {
    for (const { item } of this.cells) item.hideTipStep();
  }

  /** Darkens all cells, and lights up those on the walker's way one by one. */
  showPath(from: number, steps: number) {
    for (const { black } of this.cells) black.active = true;
    for (let index = 0; index < steps; index++) {
      const { black, step } = this.cell(cellAfter(from, index + 1));
      tween(Object.assign(step, { active: true, scale: 0 }))
        .delay(0.1 * index)
        .call(() => Object.assign(black, { active: false }))
        .to(0.1, { scale: 1 })
        .start();
    }
  }

  hideCovers() {
    for (const { black } of this.cells) black.active = false;
  }
}

export function RingOfCells({ ring }: { ring: Ref<Ring> }) {
  const cells = refs(Cell, RING_CELLS);
  return (
    <At name="GridNode">
      <Ring ref={ring} cells={cells} />
      {cells.map((cell, index) => {
        const own = partsOf(Cell);
        const place = placeOf(index);
        return (
          <At name={`grid_${index + 1}`} {...place} zIndex={place.y}>
            <Cell ref={cell} parts={own} />
            <Icon sprite={own.ground} size={100} />
            <Icon name="step" ref={own.step} path="images/newYear/images/boss/step" size={100} active={false} />
            <DropItem item={own.item} />
            <Flat
              name="black"
              ref={own.black}
              x={-46}
              y={-37}
              w={92}
              h={84}
              paint={color.night}
              alpha={0.62}
              active={false}
            />
          </At>
        );
      })}
    </At>
  );
}
