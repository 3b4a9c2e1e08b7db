/** The board of the mining game: what is dark, where a tool may go, what it empties and how far the board moves on. */

export enum GirdType {
  Space = 0,
  Clod = 1,
  Stone = 2,
  Prop_Hoe = 3,
  Prop_Drill = 4,
  Prop_Explosives = 5,
  Mine_Glod = 6,
  Mine_Diamond = 7,
  Gift_Star = 8,
  Gift_Hat = 9,
  Random_Prop = 10,
  Random_Mine = 11,
  Random_Gift = 12,
  Stone_Broken = 13,
  Gift_Box = 14,
  Gift_Star2 = 15,
  Gift_Star3 = 16,
  Box_Coin_1 = 17,
  Box_Coin_2 = 18,
  Mine_Glod_Mid = 19,
  Mine_Glod_Big = 20,
  Deer_Grass = 21,
  /** Only drawn, never sent. */
  Black = 100,
}

export enum GirdDir {
  Top,
  Right,
  Bottom,
  Left,
}

export enum MineTool {
  Hoe,
  Bit,
  Bomb,
}

/** By `MineTool`: its goods key, which is also its name in a request and in the record. */
export const TOOL_GOODS = ['hoe', 'bit', 'bomb'] as const;

export const COLUMNS = 6;
export const VISIBLE_ROWS = 7;
/** The board scrolls so that the digging stays in this row. Its floor is the player's depth. */
export const DEPTH_ROW = VISIBLE_ROWS - 2;
const BOMB_REACH = 2;

export type Cell = [row: number, column: number];
/** The top row first. */
export type Grid = GirdType[][];

const { Space, Clod, Stone, Stone_Broken } = GirdType;

export const isGirdStone = (code: GirdType) => code === Stone || code === Stone_Broken;
export const holdsFind = (code: GirdType) => code !== Space && code !== Clod && !isGirdStone(code);
export const holdsTool = (code: GirdType) => code >= GirdType.Prop_Hoe && code <= GirdType.Prop_Explosives;

export const codeAt = (grid: Grid, [row, column]: Cell): GirdType | undefined => grid[row]?.[column];
export const isVisible = ([row, column]: Cell) => row >= 0 && row < VISIBLE_ROWS && column >= 0 && column < COLUMNS;

/** The cell's neighbours by `GirdDir`; some may lie outside the board. */
export const neighboursOf = ([row, column]: Cell): Cell[] => [
  [row - 1, column],
  [row, column + 1],
  [row + 1, column],
  [row, column - 1],
];

/** Light comes from empty neighbours; from the depth row on, not from the one below. */
export function isDark(grid: Grid, cell: Cell): boolean {
  const lights = (next: Cell, side: GirdDir) =>
    codeAt(grid, next) === Space && (side !== GirdDir.Bottom || cell[0] < DEPTH_ROW);
  return codeAt(grid, cell) !== Space && !neighboursOf(cell).some(lights);
}

export type Obstacle = 'dark' | 'nothingToStrike' | 'noRoom';

/** The pickaxe strikes a lit solid cell; drill and bomb are put into an empty one. */
export function obstacleAt(grid: Grid, tool: MineTool, cell: Cell): Obstacle | undefined {
  if (isDark(grid, cell)) return 'dark';
  const isEmpty = codeAt(grid, cell) === Space;
  if (tool === MineTool.Hoe) return isEmpty ? 'nothingToStrike' : undefined;
  return isEmpty ? undefined : 'noRoom';
}

/** The cells that a tool covers, some of which may lie outside the board. */
export function reachOf(tool: MineTool, [row, column]: Cell): Cell[] {
  if (tool === MineTool.Hoe) return [[row, column]];
  if (tool === MineTool.Bit) {
    const shaft = Array.from({ length: VISIBLE_ROWS }, (_, down): Cell => [down, column]);
    return [...shaft, [VISIBLE_ROWS - 1, column - 1], [VISIBLE_ROWS - 1, column + 1]];
  }
  const steps = Array.from({ length: 2 * BOMB_REACH + 1 }, (_, index) => index - BOMB_REACH);
  return steps.flatMap((down) =>
    steps
      .filter((aside) => Math.abs(down) + Math.abs(aside) <= BOMB_REACH)
      .map((aside): Cell => [row + down, column + aside]),
  );
}

export interface Hit {
  cell: Cell;
  was: GirdType;
  becomes: GirdType;
}

export interface Dig {
  /** The solid cells that were struck. */
  hits: Hit[];
  /** The board after the dig, but before it scrolls. */
  grid: Grid;
  /** The number of rows that leave at the top. */
  scroll: number;
}

export function dig(before: Grid, tool: MineTool, target: Cell): Dig {
  const hits = reachOf(tool, target).flatMap((cell): Hit[] => {
    const was = codeAt(before, cell);
    if (was === undefined || was === Space) return [];
    return [{ cell, was, becomes: tool === MineTool.Hoe && was === Stone ? Stone_Broken : Space }];
  });
  const grid = before.map((row) => [...row]);
  for (const { cell, becomes } of hits) grid[cell[0]][cell[1]] = becomes;
  const firstSolid = grid.findIndex((row, index) => index > 0 && !row.includes(Space));
  const deepest = (firstSolid < 0 ? grid.length : firstSolid) - 1;
  return { hits, grid, scroll: Math.max(0, deepest - DEPTH_ROW) };
}
