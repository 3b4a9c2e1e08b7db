/** What the market's records must look like. */
import type { BattlePass, DealCounts, MarketFields, MonthCardRecord, PassLevel } from './records';
import { amount, each, type Fields, listOf, mapOf, mark, recordWith, text } from './shapes';

const counts = mapOf(amount);

/** Of the record `vip`. */
export const MARKET_FIELDS: Fields<MarketFields> = {
  ...each(['gr', 'gp', 'tr', 'tp', 'bp'], amount),
  ...each(['dailyValidTime', 'weeklyValidTime', 'monthlyValidTime', 'sCountDown'], amount),
  ...each(['smallCanGot', 'bigCanGot'], mark),
  ...each(['gg', 'tg', 'spo', 'vcn', 'd'], counts),
  ...each(['smc', 'bmc'], recordWith<MonthCardRecord>({ v: amount, cy: amount })),
  ...each(['nd1', 'dd', 'wd', 'md', 'hr'], recordWith<DealCounts>({ hb: counts })),
};

const level = recordWith<PassLevel>({
  ...each(['seasonId', 'unlocking'], amount),
  ...each(['ordinaryRewardType', 'highRewardType'], listOf(text)),
  ...each(['ordinaryRewardNum', 'highRewardNum'], listOf(amount)),
  ...each(['ordinaryGot', 'highGot'], mark),
});

export const battlePass = recordWith<BattlePass>({
  ...each(['seasonGrade', 'seasonNum', 'seasonScore', 'nextGrade', 'remainScore', 'fullScore', 'remainTime'], amount),
  battlePassDot: mark,
  items: listOf(level),
});
