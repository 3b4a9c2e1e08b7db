/** Fills the store from the login answer, the one whole picture of the player. */
import { Data } from './Data';
import { warnMissing } from './missing';
import { emptyTroop } from './playerState';
import { HERO_FIELDS, petBonuses, troop } from './recordShapes';
import type { LoginAnswer, VideoWaits } from './records';
import { ANSWER_SHAPES, emptyRecords, RECORDS } from './recordTable';
import { amount, each, isRecord, keysOf, mapOf, mark, misfits, optional, recordWith, type Shape } from './shapes';
import { TOWER_ENERGY_FIELDS } from './towerShapes';

const SHAPES: Record<string, Shape> = {
  ...ANSWER_SHAPES,
  ...RECORDS.PlayerData.atLogin,
  ...each(['envConf', 'actOpens'], isRecord),
  ...each(['caveDot', 'smithyPackageDot'], mark),
  bread: amount,
  videoWaits: recordWith<VideoWaits>({ ADCDList: mapOf(amount), RefreshCDList: mapOf(amount) }),
  newHero: recordWith({
    heroes: HERO_FIELDS.heroes,
    troop,
    petAdd: petBonuses,
    ...each(['hasGot', 'hasNotGot'], optional(HERO_FIELDS.heroes)),
  }),
};

/** Without these the game cannot be played; any other key may be absent. */
const REQUIRED = [
  'token',
  'uid',
  'gold',
  'diamond',
  'clientData',
  'newHero',
  'teamInfo',
  'barrierInfo',
  'backpack',
  'tower',
  'arenaInfo',
];

const LOGIN_SHAPES = Object.fromEntries(
  Object.entries(SHAPES).map(([key, shape]) => [key, REQUIRED.includes(key) ? shape : optional(shape)]),
);

/** Stores a sound answer and says true; a broken one changes nothing. Raises no event. */
export function storeLoginAnswer(answer: unknown): answer is LoginAnswer {
  if (!isLoginAnswer(answer)) return false;
  const empty = emptyRecords();
  for (const name of keysOf(RECORDS)) {
    const [key] = RECORDS[name].isLater ? [] : Object.keys(RECORDS[name].whole ?? {});
    if (key) Reflect.set(Data, name, Reflect.get(answer, key) ?? empty[name]);
  }
  const { fields, atLogin } = RECORDS.PlayerData;
  Object.assign(
    Data.PlayerData,
    Object.fromEntries(Object.keys({ ...fields, ...atLogin }).map((key) => [key, Reflect.get(answer, key)])),
    Object.fromEntries(keysOf(TOWER_ENERGY_FIELDS).map((key) => [key, answer.tower[key]])),
    { rankData: answer.rankInfo },
  );
  Data.rankCfg = answer.rankConfig;
  Data.envConf = answer.envConf ?? {};
  Data.HeroData = answer.newHero;
  Data.FuncOpenCD = answer.actOpens ?? {};
  Data.ArenaSaveTroop = answer.arenaInfo.defendTroop ?? emptyTroop();
  Data.caveDot = answer.caveDot ?? 0;
  Data.SmithyBreadNum = answer.bread ?? 0;
  Data.SmithyData.spDot = answer.smithyPackageDot;
  Data.ShopData.shopDiamondCnt = answer.shopDiamondCnt;
  Object.assign(Data.ADCDList, answer.videoWaits?.ADCDList);
  Object.assign(Data.RefreshCDList, answer.videoWaits?.RefreshCDList);
  return true;
}

function isLoginAnswer(answer: unknown): answer is LoginAnswer {
  const broken = isRecord(answer) ? misfits(answer, LOGIN_SHAPES) : ['data'];
  for (const key of broken) warnMissing('readable value in the login answer', key);
  return broken.length === 0;
}
