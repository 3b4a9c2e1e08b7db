/** What a cave yields, and the states that it and a queue can be in. */
import type { MinePowerRow, MineTypeRow } from '#game/data/tables';

/** `Contested` is only ever an answer: somebody else is looting it at this moment. */
export const MineStatus = { Guarded: 0, Minable: 1, Mining: 2, Finished: 3, Occupied: 4, Contested: 999 } as const;
export const QueueStatus = { Empty: 0, Mining: 2, Finished: 3, Locked: 4 } as const;

export const caveGoods = ({ resourcesType }: MineTypeRow) => (resourcesType === 1 ? 'gold' : 'diamond');

/** Goods a minute. Where the miners' power lies in two brackets, the later one counts. */
export function miningSpeed({ hourYield }: MineTypeRow, brackets: readonly MinePowerRow[], power: number): number {
  const bracket = brackets.findLast(({ ability: [lowest, highest] }) => power >= lowest && power <= highest);
  return hourYield * (1 + (bracket?.resourcesAddition ?? 0));
}
