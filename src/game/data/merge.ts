/** Keeps the store in step with the server's answers. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceChanges, type RecordKey } from './changes';
import { Data } from './Data';
import { initPetTroop } from './petTroop';
import { emptyClientState } from './playerState';
import type { Changes } from './records';
import { ANSWER_SHAPES, emptyRecords, RECORDS } from './recordTable';
import { BrokenAnswer, isEmptyList, isGiven, isRecord, keysOf } from './shapes';
import { SMITHY_FIELDS } from './smithyShapes';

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
export const ALL_RECORDS: readonly RecordKey[] = keysOf(ANSWER_SHAPES);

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
  for (const name of keysOf(RECORDS)) {
    const { whole, join, fields } = RECORDS[name];
    for (const [, given] of givenIn(answer, whole)) {
      Reflect.set(Data, name, join ? join(Data[name] as never, given as never) : given);
    }
    // After the record that the same answer may have brought.
    Object.assign(Data[name] ?? {}, Object.fromEntries(givenIn(answer, fields)));
  }
  if (answer.arenaInfo?.defendTroop) Data.ArenaSaveTroop = answer.arenaInfo.defendTroop;
  if (isGiven(answer.pet)) initPetTroop();
  return givenIn(answer, ANSWER_SHAPES).map(([key]) => key as RecordKey);
}

/** The blacksmith's share of `updateData`. */
export function updateSmithyData(answer: unknown): void {
  assertSound(answer);
  Object.assign(Data.SmithyData, Object.fromEntries(givenIn(answer, SMITHY_FIELDS)));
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
  const broken = keysOf(ANSWER_SHAPES).filter((key) => isGiven(answer[key]) && !ANSWER_SHAPES[key](answer[key]));
  if (broken.length > 0) throw new BrokenAnswer(broken);
}

/** The keys of `shapes` that the answer has, with their values. */
function givenIn(answer: object, shapes: object = {}): [string, unknown][] {
  return Object.entries(answer).filter(([key, value]) => key in shapes && isGiven(value));
}
