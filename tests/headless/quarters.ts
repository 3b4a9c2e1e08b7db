/** The longest tests stand in four files each, so that four processors can share them. */
export type Quarter = 1 | 2 | 3 | 4;

export const quarterOf = <Case>(cases: readonly Case[], quarter: Quarter) =>
  cases.filter((_, index) => index % 4 === quarter - 1);

/** The seeds of random players: the usual ones, or those that `MONKEY_SEEDS` names, such as "1-100". */
export function seedsOr(usual: string): number[] {
  const [first, last = first] = (process.env.MONKEY_SEEDS ?? usual).split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
