import type { TablesOf } from '../declared';

/** The numbers of the bat's fight. A `…Grow` is added for each team level, a `…Deadly` is a chance from 0 to 1. */
export interface BatFightTable extends Record<`heroNumber${1 | 2 | 3 | 4 | 5}`, number> {
  bossLife: number;
  bossLifeGrow: number;
  heroAttackGrow: number;
  shooterAttack: number;
  shooterDeadly: number;
  /** Seconds of rest between two attacks. */
  shooterInterval: number;
  warriorAttack: number;
  warriorDeadly: number;
  warriorInterval: number;
}

const tables = {
  petsConstConfig: { petsConst: {} as BatFightTable },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
