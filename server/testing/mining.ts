/** Where a tool of the mining game may go, for tests and the balance run. */
import type { MiningRow } from '#game/data/records';
import { type Cell, COLUMNS, type MineTool, obstacleAt, VISIBLE_ROWS } from '#game/rules/mining';

const VISIBLE = Array.from({ length: VISIBLE_ROWS * COLUMNS }, (_, i): Cell => [Math.floor(i / COLUMNS), i % COLUMNS]);

export const gridOf = (map: MiningRow[]) => map.map(({ ld }) => ld);

/** The visible cells on which the tool can be used, the deepest last. */
export function openCells(map: MiningRow[], tool: MineTool): Cell[] {
  const grid = gridOf(map);
  return VISIBLE.filter((cell) => !obstacleAt(grid, tool, cell));
}
