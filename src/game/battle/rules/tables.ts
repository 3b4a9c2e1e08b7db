/** The configuration that a fight reads. `Data` fits `FightTables` as it is, and so do the server's `tables`. */
import type { LevelSuppressRow, Tables } from '#game/data/tables';

export type FightConstants = Pick<
  Tables['constConfig'],
  'countDown' | 'knockbackSpeed' | 'attackDecline' | 'remoteAttack' | 'petEnergyUnlock' | 'petEnergyAddition'
>;

type RowTable =
  | 'heroCfg'
  | 'skillCfg'
  | 'buffCfg'
  | 'debuffCfg'
  | 'petConfig'
  | 'petSkillsConfig'
  | 'bulletCfg'
  | 'levelSupressesConfig'
  | 'campAddsConfig'
  | 'campBondagesConfig';

export interface FightTables extends Pick<Tables, RowTable> {
  constConfig: FightConstants;
}

export const NO_LEVEL_GAP: LevelSuppressRow = {
  gradeValue: 0,
  damageReducePre: 1,
  resistReducePre: 1,
  repelReducePre: 1,
};

/** The last row serves every gap that has none of its own. */
export function levelGapRow({ levelSupressesConfig: rows }: FightTables, gap: number): LevelSuppressRow {
  return rows.find((row) => row.gradeValue === gap) ?? rows.at(-1) ?? NO_LEVEL_GAP;
}

/** Used where the table has no positive value, since the rules divide by these constants. */
const FALLBACKS = { countDown: 90, knockbackSpeed: 300, attackDecline: 1 };

export function checkedConstants({ constConfig }: FightTables): FightConstants {
  const positive = (name: keyof typeof FALLBACKS) => {
    if (constConfig[name] > 0) return constConfig[name];
    console.warn(`constConfig.${name} must be above 0; fights use ${FALLBACKS[name]}`);
    return FALLBACKS[name];
  };
  return {
    countDown: positive('countDown'),
    knockbackSpeed: positive('knockbackSpeed'),
    attackDecline: positive('attackDecline'),
    remoteAttack: constConfig.remoteAttack,
    petEnergyUnlock: constConfig.petEnergyUnlock,
    petEnergyAddition: constConfig.petEnergyAddition,
  };
}
