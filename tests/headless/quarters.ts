/** The longest tests stand in four files each, so that four processors can share them. */
export type Quarter = 1 | 2 | 3 | 4;

export const quarterOf = <Case>(cases: readonly Case[], quarter: Quarter) =>
  cases.filter((_, index) => index % 4 === quarter - 1);
