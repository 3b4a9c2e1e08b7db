/** Keeps the store in step with the server's answers. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceChanges, announceGaps, type RecordKey } from './changes';
import { Data } from './Data';
import { initPetTroop } from './petTroop';
import { emptyClientState } from './playerState';
import type { Changes } from './records';
import { emptyRecords, PLACES, type Place, valueBefore } from './recordTable';
import { asRecord, BrokenAnswer, isGiven, isRecord, Notes } from './shapes';

/** Raised after every answer, whatever it changed. On `UPDATE_MAIN_RED` the main menu recomputes its red dots. */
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
export const ALL_RECORDS: readonly RecordKey[] = PLACES.map(({ key }) => key as RecordKey);

/**
 * Copies every known key that is present and not null; records are replaced whole. What cannot be read is left out, and
 * then this throws, which fails the request and has the state fetched anew.
 */
export function updateData(answer: unknown): void {
  merge(answer, PLACES);
}

/** Like `updateData`, but takes only the records of the workshop and of the snow festival's mine. */
export function updateSmithyData(answer: unknown): void {
  merge(
    answer,
    PLACES.filter(({ name }) => name === 'SmithyData' || name === 'DEggMineData'),
  );
}

/**
 * Reads the records that an answer brings, in place. What cannot be used is taken out of it. Returns the keys in which
 * something was unreadable.
 */
export function readRecords(answer: Record<string, unknown>, places = PLACES): string[] {
  const gaps = new Set<string>();
  completeRecords(answer, places);
  const broken = places.filter((place) => {
    const { key, shape, name } = place;
    if (!isGiven(answer[key])) return false;
    const notes = new Notes();
    const record = shape(answer[key], valueBefore(place, Data[name]), notes);
    answer[key] = notes.isUnusable ? undefined : record;
    if (notes.hasGaps) gaps.add(key);
    return notes.hasFaults || notes.isUnusable;
  });
  announceGaps(gaps);
  return broken.map(({ key }) => key);
}

/** A field that stands beside its record, as `shopDiamondCnt` may beside `shop`, is not missing in the record. */
function completeRecords(answer: Record<string, unknown>, places: Place[]) {
  for (const { key, name, isField } of places) {
    if (!isField || !isGiven(answer[key])) continue;
    const whole = places.find((place) => place.name === name && !place.isField);
    const record = whole && answer[whole.key];
    if (isRecord(record)) record[key] ??= answer[key];
  }
}

/** The counts that must have risen, as `rewards` names them, but whose new values are missing in the answer. */
function unpaid(given: Record<string, unknown>, places: Place[]): string[] {
  const isPaid = (key: string) => Number(Object(given.rewards)[key]) > 0;
  const isCount = (place: Place) => typeof valueBefore(place, Data[place.name]) === 'number';
  return places
    .filter((place) => isPaid(place.key) && !isGiven(given[place.key]) && isCount(place))
    .map(({ key }) => key);
}

function merge(answer: unknown, places: Place[]) {
  const given: Changes & Record<string, unknown> = asRecord(answer);
  announceGaps(new Set(unpaid(given, places)));
  const broken = readRecords(given, places);
  const taken = places.filter(({ key }) => isGiven(given[key]));
  for (const { key, name, isField, join } of taken) {
    if (isField) Reflect.set(Object(Data[name]), key, given[key]);
    else Reflect.set(Data, name, join ? join(Data[name] as never, given[key] as never) : given[key]);
  }
  if (isGiven(given.pet)) initPetTroop();
  announceChanges(taken.map(({ key }) => key as RecordKey));
  updateDataRewardEvents(given);
  if (isGiven(given.rewards)) EventCenter.dispatchEvent(EventConst.GET_NEW_HERO);
  if (isGiven(given.petsSysInfo)) EventCenter.dispatchEvent(EventConst.UPDATE_PET_RED);
  if (broken.length > 0) throw new BrokenAnswer(broken);
}

/** Tells the screens to read currencies, level, power and red dots anew, also after a change without an answer. */
export function updateDataRewardEvents(answer?: unknown): void {
  for (const event of REWARD_EVENTS) EventCenter.dispatchEvent(event);
  if (isRecord(answer) && isGiven(answer.vip)) EventCenter.dispatchEvent(EventConst.UPDATE_PRIVILEGE);
}

/** Forgets the player. The tables stay until the next configuration file replaces them. */
export function clearData(): void {
  Object.assign(Data, emptyRecords(), emptyClientState());
}
