/** Keeps the store in step with the server's answers. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { HERO_FIELDS, keysOf, LATER_RECORDS, LOGIN_RECORDS, MERGE_SHAPES, PLAYER_FIELDS } from './answerKeys';
import { announceChanges, type RecordKey } from './changes';
import { CORPS_FIELDS } from './corpsShapes';
import { Data } from './Data';
import { NEW_YEAR_FIELDS } from './newYearBossShapes';
import { initPetTroop } from './petTroop';
import { emptyClientState, emptyRecords } from './playerState';
import type { Changes } from './records';
import { BrokenAnswer, isEmptyList, isGiven, isRecord } from './shapes';
import { SMITHY_FIELDS } from './smithyShapes';
import { TOWER_ENERGY_FIELDS } from './towerShapes';

/** The main menu recomputes its red dots on `UPDATE_MAIN_RED`. */
const REWARD_EVENTS = [
  EventConst.UPDATE_COIN,
  EventConst.UPDATE_DIAMOND,
  EventConst.UPDATE_ENERGY,
  EventConst.UPDATE_TEAMLV,
  EventConst.UPDATE_POWER,
  EventConst.UPDATE_MAIN_RED,
  EventConst.UPDATE_EQUIP_COIN,
] as const;

/** Every key that an answer may bring. */
export const ALL_RECORDS: readonly RecordKey[] = keysOf(MERGE_SHAPES);

/**
 * Copies every known key that is present and not null; records are replaced whole.
 * An answer with a broken value changes nothing and throws, which fails its request and has the state fetched anew.
 */
export function updateData(answer: unknown): void {
  announceChanges(merge(answer));
}

/** Like `updateData`, for whoever announces the change himself. Returns the keys that were merged. */
export function merge(answer: unknown): RecordKey[] {
  assertSound(answer);
  // Records first: single fields of the same answer go into the new record.
  for (const [key, record] of Object.entries({ ...LOGIN_RECORDS, ...LATER_RECORDS })) {
    const value = answer[key as keyof Changes];
    if (isGiven(value)) Object.assign(Data, { [record]: value });
  }
  copy(answer, [...keysOf(PLAYER_FIELDS), ...keysOf(TOWER_ENERGY_FIELDS), 'valdorCurrency'], Data.PlayerData);
  copy(answer, keysOf(HERO_FIELDS), Data.HeroData);
  copy(answer, keysOf(CORPS_FIELDS), Data.CorpsData);
  copy(answer, keysOf(SMITHY_FIELDS), Data.SmithyData);
  copy(answer, keysOf(NEW_YEAR_FIELDS), Data.NewYearBossData);
  copy(answer, ['legionCoin'], Data.CorpBossData);
  copy(answer, ['fightCnt'], Data.PvpMainData);
  copy(answer, ['shopDiamondCnt'], Data.ShopData);
  copy(answer.backpack ?? {}, keysOf(Data.BackpackData), Data.BackpackData);
  if (answer.arenaInfo?.defendTroop) Data.ArenaSaveTroop = answer.arenaInfo.defendTroop;
  if (answer.packageShow === 1) Data.IsShowGiftView = true;
  if (isGiven(answer.pet)) initPetTroop();
  return keysOf(MERGE_SHAPES).filter((key) => isGiven(answer[key]));
}

/** The blacksmith's share of `updateData`. */
export function updateSmithyData(answer: unknown): void {
  assertSound(answer);
  copy(answer, keysOf(SMITHY_FIELDS), Data.SmithyData);
  if (answer.miningInfo) Data.DEggMineData = answer.miningInfo;
  announceChanges([...keysOf(SMITHY_FIELDS), 'miningInfo' as const].filter((key) => isGiven(answer[key])));
}

/** Tells the screens to read currencies, level, power and red dots anew. */
export function updateDataRewardEvents(answer?: unknown): void {
  for (const event of REWARD_EVENTS) EventCenter.dispatchEvent(event);
  if (isRecord(answer) && isGiven(answer.vip)) EventCenter.dispatchEvent(EventConst.UPDATE_PRIVILEGE);
}

/** Forgets the player. The tables stay until the next configuration file replaces them. */
export function clearData(): void {
  Object.assign(Data, emptyRecords(), emptyClientState());
}

function assertSound(answer: unknown): asserts answer is Changes {
  if (isEmptyList(answer)) return;
  if (!isRecord(answer)) throw new BrokenAnswer(['data']);
  const broken = keysOf(MERGE_SHAPES).filter((key) => isGiven(answer[key]) && !MERGE_SHAPES[key](answer[key]));
  if (broken.length > 0) throw new BrokenAnswer(broken);
}

function copy<From extends object>(from: From, keys: (keyof From)[], into: object): void {
  for (const key of keys) if (isGiven(from[key])) Object.assign(into, { [key]: from[key] });
}
