/** The board in its window. It holds the grid that the player sees, and shows a dig before the server has answered. */
import {
  Component,
  easing,
  type Label,
  Mask,
  type Node,
  Particles,
  type Point,
  partsOf,
  type Ref,
  refs,
  Sprite,
  tween,
} from '#engine';
import { At, color, Disc, Flat, Icon, Picture, type Placed, Slab, Title } from '#game/common/widgets';
import type { MiningRow } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { shakeEffect } from '#game/module/effects/motions';
import { type Cell, DEPTH_ROW, dig, type Grid, holdsFind, isVisible, MineTool, reachOf } from '#game/rules/mining';
import { type Ground, GroundLayers } from './Ground';
import { CELL, getGirdPosition, getIndexByPosition, picturePath, WALL, WINDOW } from './measures';
import { secondsToReach, type ToolWork, ToolWorkLayer, WORK_SECONDS } from './ToolWork';

const SECONDS = { strike: 0.1, forFinds: 0.6, scrollARow: 0.4 };
/** The most cells that a tool can hit at once, which are those of a bomb. */
const MOST_AIMED = reachOf(MineTool.Bomb, [0, 0]).length;

export class Shaft extends Component {
  /** The node that takes the touches, and the one in which the cells are placed. */
  window!: Node;
  frame!: Node;
  /** The part that moves up while the board scrolls. */
  slide!: Node;
  wall!: Node;
  ground!: Ground;
  work!: ToolWork;
  lights: Sprite[] = [];
  sign!: Node;
  LiLab!: Label;
  trickle!: Particles;

  #grid: Grid = [];
  #floor = 0;

  /** The board as the last dig leaves it, also while that dig is still being played. */
  get grid() {
    return this.#grid;
  }

  /** The number on the depth sign. It changes when the board has moved. */
  get floor() {
    return this.#floor;
  }

  show(map: MiningRow[]) {
    this.draw(
      map.map(({ ld }) => ld),
      map[DEPTH_ROW]?.li ?? 0,
    );
  }

  cellAt(worldPoint: Point) {
    return getIndexByPosition(this.window.toLocal(worldPoint));
  }

  aim(tool: MineTool, target: Cell, look: 'can' | 'cannot') {
    const isMarked = (cell: Cell) => isVisible(cell) && (tool !== MineTool.Bit || cell[1] === target[1]);
    this.hideAim();
    for (const [index, cell] of reachOf(tool, target).filter(isMarked).entries()) {
      this.lights[index].path = picturePath(`gird_light_${look === 'can' ? 1 : 2}`);
      Object.assign(this.lights[index].node, getGirdPosition(cell), { active: true });
    }
  }

  hideAim() {
    for (const { node } of this.lights) node.active = false;
  }

  /** Plays a dig. Returns the seconds until the board may scroll. */
  play(tool: MineTool, target: Cell, onDone: () => void): number {
    const { hits, grid, scroll } = dig(this.#grid, tool, target);
    this.#grid = grid;
    this.work.begin(tool, target);
    for (const hit of hits) {
      const strike = () => {
        this.ground.strike(hit);
        this.work.scatter(hit);
      };
      if (tool === MineTool.Hoe) strike();
      else this.scheduleOnce(strike, secondsToReach(tool, target, hit.cell));
    }
    const pause = WORK_SECONDS[tool] + (hits.some(({ was }) => holdsFind(was)) ? SECONDS.forFinds : 0);
    if (scroll > 0) this.scroll(scroll, pause, onDone);
    else this.scheduleOnce(() => onDone(), tool === MineTool.Hoe ? SECONDS.strike : pause);
    return pause;
  }

  private scroll(rows: number, delay: number, onDone: () => void) {
    tween(this.slide)
      .delay(delay)
      .call(() => this.rumble(rows))
      .to(rows * SECONDS.scrollARow, { y: rows * CELL.pitch }, easing.sineInOut)
      .call(() => {
        this.trickle.stop();
        // The rows that have scrolled out are shown again below, until the server sends the new ones.
        this.draw([...this.#grid.slice(rows), ...this.#grid.slice(0, rows)], this.#floor + rows);
        tween(this.sign).set({ scale: 1.2 }).to(0.25, { scale: 1 }, easing.backOut).start();
        onDone();
      })
      .start();
  }

  private rumble(rows: number) {
    const quarter = SECONDS.scrollARow / 4;
    shakeEffect(this.frame, 2 * rows);
    this.trickle.node.active = true;
    this.trickle.restart();
    tween(this.sign)
      .to(quarter, { angle: 4 })
      .to(2 * quarter, { angle: -4 })
      .to(quarter, { angle: 0 })
      .repeat(rows)
      .start();
  }

  private draw(grid: Grid, floor: number) {
    this.#grid = grid;
    this.#floor = floor;
    this.slide.y = 0;
    this.wall.y = (floor * CELL.pitch) % WALL.h;
    this.ground.show(grid);
    i18nUtil.t(this.LiLab, 'christma_58', { 1: floor });
  }
}

/** The cave's wall, repeated `times` times from its upper left corner down. */
export const WallPatches = ({ times, ...at }: Placed & { times: number }) => (
  <At {...at}>
    {Array.from({ length: times }, (_, index) => (
      <Picture path={picturePath('wall')} y={index * WALL.h} w={WALL.w} h={WALL.h} />
    ))}
  </At>
);

/** x, y is the upper middle of the window. */
export function ShaftWindow({ shaft, ...at }: Placed & { shaft: Ref<Shaft> }) {
  const own = partsOf(Shaft);
  const lights = refs(Sprite, MOST_AIMED);
  const { w, h } = WINDOW;
  const beam = (out: number, radius: number, paint: string) => (
    <Flat x={-w / 2 - out} y={-out} w={w + 2 * out} h={h + 2 * out} radius={radius} paint={paint} />
  );
  return (
    <At {...at}>
      <Shaft ref={shaft} parts={own} lights={lights} />
      <At ref={own.frame}>
        {[beam(18, 42, color.ink), beam(13, 38, '#b9794d'), beam(3, 28, color.ink)]}
        <At name="board" ref={own.window} width={w} height={h} anchorY={1}>
          <Mask radius={24} />
          <Flat x={-w / 2} w={w} h={h} radius={0} paint={WALL.paint} />
          <At ref={own.slide}>
            <WallPatches ref={own.wall} x={-WALL.w / 2} times={3} />
            <GroundLayers ground={own.ground} />
          </At>
          <At width={w} y={-20} active={false}>
            <Particles
              ref={own.trickle}
              path={picturePath('chip')}
              colors={[WALL.paint, '#c08a68']}
              rate={26}
              gravity={1900}
              endScale={0.8}
              size={[12, 26]}
              spin={[-300, 300]}
              lifetime={[0.6, 0.9]}
            />
          </At>
          {lights.map((light) => (
            <Icon name="aim" sprite={light} size={CELL.pitch} active={false} />
          ))}
        </At>
        {[-7, h + 7].flatMap((y) =>
          [-w / 2 - 7, w / 2 + 7].map((x) => (
            <Disc x={x} y={y} r={17} paint={color.ink}>
              <Disc r={12.5} paint={color.yellow} />
            </Disc>
          )),
        )}
        <At ref={own.sign} y={-30}>
          {[-77, 65].map((x) => (
            <Slab x={x} y={-52} w={12} h={40} radius={6} paint="#c9a06c" width={4} />
          ))}
          <Slab x={-112} y={-26} w={224} h={54} radius={18} paint="#c98a58" cutY={7} rim={4} width={5.5} />
          <Title name="depth" label={own.LiLab} y={-2} size={31} max={196} />
        </At>
        <ToolWorkLayer work={own.work} frame={own.frame} />
      </At>
    </At>
  );
}
