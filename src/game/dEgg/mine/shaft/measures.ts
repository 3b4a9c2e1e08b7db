/** Where the cells of the board lie. Its frame has the origin at the upper middle, with y up. */
import type { Point } from '#engine';
import { type Cell, COLUMNS, isVisible, VISIBLE_ROWS } from '#game/rules/mining';

/** The size of a cell's picture, and the distance between cells. The pictures of neighbours overlap. */
export const CELL = { size: 112, pitch: 100 };
const span = (cells: number) => CELL.size + (cells - 1) * CELL.pitch;
export const WINDOW = { w: span(COLUMNS), h: span(VISIBLE_ROWS) };

/** The patches of the cave's wall, which repeat downwards. */
export const WALL = { w: 750, h: 800, paint: '#6f5a94' };
export const ROCK_PAINT = '#8c78b4';

export const picturePath = (name: string) => `images/dEgg/mine/${name}`;
/** The icons of the tools, by `MineTool`. */
export const TOOL_ICONS = ['pickaxe', 'drill', 'dynamite'];

export const getGirdPosition = ([row, column]: Cell): Point => ({
  x: (CELL.size - WINDOW.w) / 2 + column * CELL.pitch,
  y: -CELL.size / 2 - row * CELL.pitch,
});

export function getIndexByPosition({ x, y }: Point): Cell | undefined {
  const cell: Cell = [Math.floor(-y / CELL.pitch), Math.floor((x + WINDOW.w / 2) / CELL.pitch)];
  return isVisible(cell) ? cell : undefined;
}
