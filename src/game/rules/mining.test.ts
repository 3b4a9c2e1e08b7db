import { expect, test } from 'vitest';
import { type Cell, dig, GirdType, type Grid, isDark, MineTool, obstacleAt } from './mining';

const { Hoe, Bit, Bomb } = MineTool;
const CODES: Record<string, GirdType> = {
  '.': GirdType.Space,
  e: GirdType.Clod,
  S: GirdType.Stone,
  s: GirdType.Stone_Broken,
};
const grid = (rows: string): Grid => rows.split(' ').map((row) => [...row].map((sign) => CODES[sign]));

const BOARD = grid('.eeeee .Seeee ..eeeS e.eee. e.eeee e..Sse eeeeee eeSeee eee.ee eeeeee');

test.each<[string, MineTool, Cell, string, number]>([
  ['a pickaxe cracks rock', Hoe, [1, 1], '.eeeee .seeee ..eeeS e.eee. e.eeee e..Sse eeeeee eeSeee eee.ee eeeeee', 0],
  ['cracked rock is emptied', Hoe, [5, 4], '.eeeee .Seeee ..eeeS e.eee. e.eeee e..S.e eeeeee eeSeee eee.ee eeeeee', 0],
  ['the last row scrolls', Hoe, [6, 1], '.eeeee .Seeee ..eeeS e.eee. e.eeee e..Sse e.eeee eeSeee eee.ee eeeeee', 1],
  ['a drill at the edge', Bit, [3, 5], '.eeee. .Seee. ..eee. e.eee. e.eee. e..Ss. eeee.. eeSeee eee.ee eeeeee', 1],
  ['a bomb in a corner', Bomb, [0, 0], '...eee ..eeee ..eeeS e.eee. e.eeee e..Sse eeeeee eeSeee eee.ee eeeeee', 0],
  ['a bomb down to a hollow', Bomb, [5, 2], '.eeeee .Seeee ..eeeS e..ee. e...ee .....e e...ee ee.eee eee.ee eeeeee', 3],
])('a dig changes the right cells: %s', (_, tool, cell, after, scroll) => {
  expect(dig(BOARD, tool, cell)).toMatchObject({ grid: grid(after), scroll });
});

test('an empty cell lights the one above it, but no longer from the depth row on', () => {
  const board = grid('eeeeee eeeeee eeeeee eeeeee eeeeee .eeeee eee.ee');
  expect([isDark(board, [4, 0]), isDark(board, [5, 3]), isDark(board, [6, 0])]).toEqual([false, true, false]);
});

test.each<[MineTool, Cell, string | undefined]>([
  [Hoe, [0, 3], 'dark'],
  [Bomb, [0, 3], 'dark'],
  [Hoe, [0, 0], 'nothingToStrike'],
  [Bit, [0, 1], 'noRoom'],
  [Hoe, [0, 1], undefined],
  [Bit, [0, 0], undefined],
])('the obstacle for tool %i at cell %j is %s', (tool, cell, obstacle) => {
  expect(obstacleAt(BOARD, tool, cell)).toBe(obstacle);
});
