/** What the store and the tables say about a trial. */
import { Data } from '#game/data/Data';
import { getBarrierCfgByMap } from '#game/data/lookups/campaign';
import { TRIAL_PROGRESS, TRIALS, Trial, type TrialRow, type TrialSwitchRow } from '#game/data/tables/trials';

const TABLES = {
  [Trial.Gold]: 'famGoldConfig',
  [Trial.Exp]: 'famExpConfig',
  [Trial.Iron]: 'famIronConfig',
  [Trial.Dust]: 'famDustConfig',
} as const;

const SWITCHED_OFF = { challengeFrequency: 0, key1: 0, openTime: [], unlockCondition: 0, hide: 1 };

export const difficultiesOf = (trial: Trial) => Data[TABLES[trial]];

/** The highest difficulty that the player has won; 0 for none. */
export const highestWon = (trial: Trial) => Data.FamData[TRIAL_PROGRESS[trial]] ?? 0;

export const getBarrierCfg = (trial: Trial, id: number) => difficultiesOf(trial).find((row) => row.id === id);

/** The highest difficulty that the player may choose. */
export const getCurBarrierCfg = (trial: Trial): TrialRow | undefined =>
  getBarrierCfg(trial, highestWon(trial) + 1) ?? difficultiesOf(trial).at(-1);

export const getActiveSwitchConfig = (trial: Trial): TrialSwitchRow =>
  Data.famSwitchesConfig.find(({ copyType }) => copyType === trial) ?? { copyType: trial, ...SWITCHED_OFF };

export const freeTriesLeft = (trial: Trial) =>
  Math.max(0, getActiveSwitchConfig(trial).challengeFrequency - (Data.FamData.free?.[trial] ?? 0));

export const isOpenToday = (trial: Trial) => Boolean(Data.FamData.open?.includes(trial));

export function getActiveIsUnlock(trial: Trial) {
  const { map, largeLevel, smallLevel, next } = Data.barrierData;
  const stage = getBarrierCfgByMap(map, largeLevel, smallLevel)?.id ?? 0;
  const { unlockCondition } = getActiveSwitchConfig(trial);
  return stage > unlockCondition || (stage === unlockCondition && next === 1);
}

export const isAvailable = (trial: Trial) =>
  getActiveSwitchConfig(trial).hide !== 1 && getActiveIsUnlock(trial) && isOpenToday(trial);

/** Only free tries light the red dot; keys do not. */
export const resBattleRed = () => TRIALS.some((trial) => isAvailable(trial) && freeTriesLeft(trial) > 0);
