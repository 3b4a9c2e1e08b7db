/** The keys of the server's answers: what each must look like, grouped by where in the store it goes. */

import { abyss } from './abyssShapes';
import { arenaInfo } from './arenaShapes';
import { CORPS_FIELDS, corpsBoss } from './corpsShapes';
import { CYCLE_RECORDS } from './cycleShapes';
import { counterpart } from './eliteShapes';
import { snow } from './festivalShapes';
import { battlePass, MARKET_FIELDS } from './marketShapes';
import { miningInfo } from './miningShapes';
import { NEW_YEAR_FIELDS } from './newYearBossShapes';
import { PERKS_RECORDS } from './perksShapes';
import { petRecord } from './petShapes';
import { backpack, campaign, hero, petBonuses, team, trials } from './recordShapes';
import type { MergeKeys, PlayerAtLogin, PlayerMerged, WholeRecords } from './records';
import {
  allOptional,
  amount,
  anything,
  each,
  isRecord,
  listOf,
  mark,
  recordOrList,
  recordWith,
  type Shape,
  text,
  textOrNumber,
} from './shapes';
import { shop } from './shopShapes';
import { SMITHY_FIELDS } from './smithyShapes';
import { noviceGoals, signIn, statue } from './taskShapes';
import { TOWER_ENERGY_FIELDS, TOWER_FIELDS } from './towerShapes';
import { VIP_FIELDS } from './vipShapes';

type Shapes<Of> = Record<keyof Of, Shape>;

const records = listOf(isRecord);
const heroes = listOf(hero);

export const PLAYER_FIELDS = {
  ...each(['gold', 'diamond', 'abyssCoin', 'abyssDrug', 'energy', 'maxEnergy', 'energyRemainSecond'], amount),
  ...each(['videoRemainCnt', 'petsTrigger', 'bossTrigger'], amount),
  ...each(['shopDot', 'heroDot', 'equipDot', 'signDot', 'mailDot', 'taskDot', 'noticeDot', 'weeklyDot'], mark),
  ...each(['fastFightDot', 'rankFightDot', 'treasureDot', 'vipDot', 'illustrateDot', 'miningDot'], mark),
  ...each(['welfareDot', 'grandDot'], mark),
  pinnacleDot: isRecord,
  battlePass,
  reportList: listOf(anything),
} satisfies Shapes<PlayerMerged>;

export const PLAYER_LOGIN_FIELDS = {
  ...each(['token', 'name', 'openId', 'channel', 'ip', 'shareCode'], text),
  ...each(['uid', 'headImg', 'create'], textOrNumber),
  ...each(['zone', 'videoEnergy', 'hangup_time', 'hangLimitTime', 'grandCountdown'], amount),
  ...each(['clientData', 'inviteInfo'], isRecord),
  ...each(['setting', 'fastFight'], anything),
  shareConfigs: records,
  grandTip: mark,
} satisfies Shapes<PlayerAtLogin>;

export const HERO_FIELDS = {
  heroes,
  petAdd: petBonuses,
  ...each(['heroExp', 'blue', 'purple', 'yellow', 'super1', 'super2', 'super3', 'super4'], amount),
  ...each(['props', 'pet', 'petStatueLvl'], amount),
};

/** Answer key to the record of `Data` that it replaces, at login and later. */
export const LOGIN_RECORDS = {
  equip: 'EquipData',
  barrierInfo: 'barrierData',
  statueInfo: 'StatueData',
  teamInfo: 'TeamData',
  shop: 'ShopData',
  vip: 'VipData',
  abyss: 'AbyssData',
  sevenDayDotInfo: 'sevenDayDotInfo',
  arenaInfo: 'ArenaData',
  monthlyActivityInfo: 'MonthlyActivityData',
  weeklyActivityInfo: 'WeeklyActivityData',
  illustrate: 'HeroAtlasData',
  counterpart: 'CounterpartData',
  sign: 'SignData',
  practice: 'PracticeData',
  tower: 'TowerData',
  corpsHuntingInfo: 'CorpBossData',
  noviceGoalInfo: 'NoviceGoalData',
  paymentInfo: 'PaymentData',
  snow: 'DEggData',
  fam: 'FamData',
  petsSysInfo: 'PetData',
} as const satisfies Record<keyof WholeRecords, string>;

/** Records that only later answers bring. */
export const LATER_RECORDS = {
  corps: 'CorpsData',
  miningInfo: 'DEggMineData',
  welfareInfo: 'PerksData',
  grandInfo: 'NewZoneData',
} as const;

export const keysOf = <Of extends object>(record: Of) => Object.keys(record) as (keyof Of & string)[];

export const MERGE_SHAPES = {
  ...PLAYER_FIELDS,
  ...TOWER_ENERGY_FIELDS,
  ...HERO_FIELDS,
  ...CORPS_FIELDS,
  ...SMITHY_FIELDS,
  ...NEW_YEAR_FIELDS,
  ...each([...keysOf(LOGIN_RECORDS), ...keysOf(LATER_RECORDS)], isRecord),
  ...each(['valdorCurrency', 'legionCoin', 'fightCnt', 'shopDiamondCnt'], amount),
  ...CYCLE_RECORDS,
  ...PERKS_RECORDS,
  packageShow: mark,
  equip: recordOrList,
  illustrate: heroes,
  barrierInfo: campaign,
  teamInfo: team,
  statueInfo: statue,
  noviceGoalInfo: noviceGoals,
  sign: signIn,
  vip: recordWith({ ...VIP_FIELDS, ...MARKET_FIELDS }),
  shop,
  tower: recordWith(allOptional(TOWER_FIELDS)),
  backpack,
  corps: recordWith(allOptional(CORPS_FIELDS)),
  corpsHuntingInfo: corpsBoss,
  counterpart,
  fam: trials,
  arenaInfo,
  abyss,
  petsSysInfo: petRecord,
  miningInfo,
  snow,
} satisfies Shapes<MergeKeys>;
