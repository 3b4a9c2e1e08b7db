/** A whole fight in one call, without drawing: for tests and the balance run. */
import { CAMP, type Camp } from './constants';
import type { CheckLog, FightSides, Outcome, ResultRow } from './contract';
import { Fight, type FightOptions } from './Fight';
import type { FightTables } from './tables';

export interface FightReport extends Outcome {
  check: CheckLog;
  resultData: Record<Camp, ResultRow[]>;
  /** The share of its health that each side has left, 0 to 1. */
  healthLeft: Record<Camp, number>;
  /** All damage that the enemies have taken. */
  damage: number;
}

export function simulateFight(
  sides: FightSides,
  tables: FightTables,
  seed: number,
  mode: Omit<FightOptions, 'tables' | 'seed'> = {},
): FightReport {
  const fight = new Fight(sides, { ...mode, tables, seed });
  fight.start();
  while (fight.phase === 'running') fight.step();
  const left = (camp: Camp) => fight.currentHp(camp) / fight.totalHp(camp) || 0;
  return {
    ...(fight.outcome ?? { win: false, reason: 'noContest', seconds: 0 }),
    check: fight.check,
    resultData: fight.resultData,
    healthLeft: { 1: left(CAMP.MINE), 2: left(CAMP.OTHER) },
    damage: fight.getTotalDamage(),
  };
}
