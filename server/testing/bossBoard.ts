/** Sets up the New Year's boss board for a test or the tour. The festival's round must have begun. */
import { NYGridType } from '#game/data/tables';
import { diceOf } from '../core/dice';
import { type Board, newBoard } from '../features/island/state';
import type { Player } from '../player/Player';

export function withBoard(player: Player, changes: Partial<Board> = {}, goods = { drumstick: 6, drawing: 0 }) {
  const board = newBoard(diceOf('board'));
  player.island.board = { ...board, chest: { level: changes.beaten ?? 0, rewards: {} }, ...changes };
  Object.assign(player.goods, goods);
}

/** A board on which the player's figure lands on that prop, wherever the roulette is stopped. */
export function headingFor(kind: NYGridType, steps = 2): Partial<Board> {
  const { cells } = newBoard(diceOf('board'));
  return { cell: 1, cells: cells.with(steps, kind), roulette: [{ num: [steps], width: 1000 }] };
}

export const ONE_BOMB_FROM_THE_END = { ...headingFor(NYGridType.Bomb), life: 1 };
