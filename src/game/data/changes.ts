/** Tells the screens that show a record that an answer, a new day or a re-sync has changed it. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { MergeKeys } from './declared';

/** A key of an answer: `shop`, `vip`, `gold` … */
export type RecordKey = keyof MergeKeys;

export function announceChanges(records: Iterable<RecordKey>): void {
  const changed: ReadonlySet<RecordKey> = new Set(records);
  if (changed.size > 0) EventCenter.dispatchEvent(EventConst.RECORDS_CHANGED, changed);
}

/** Announces records of which an answer lacked parts. The values used instead may differ from the server's. */
export const announceGaps = (records: ReadonlySet<string>) =>
  EventCenter.dispatchEvent(EventConst.RECORD_GAPS, records);

/** The records that are announced while `act` runs. */
export function recordsDuring(event: 'RECORDS_CHANGED' | 'RECORD_GAPS', act: () => void): ReadonlySet<string> {
  const all = new Set<string>();
  const note = (records: ReadonlySet<string>) => {
    for (const record of records) all.add(record);
  };
  EventCenter.onEvent(event, note, all);
  act();
  EventCenter.offOwner(all);
  return all;
}

/**
 * Calls a method of `owner` whenever one of the records has changed, until the returned function is called or
 * `EventCenter` removes the owner's listeners. Screens use their own `follow` instead, which ends when they close.
 */
export function followRecords(records: readonly RecordKey[], redraw: () => void, owner: object): () => void {
  const onChange = (changed: ReadonlySet<string>) => {
    if (records.some((record) => changed.has(record))) redraw.call(owner);
  };
  EventCenter.onEvent(EventConst.RECORDS_CHANGED, onChange, owner);
  return () => EventCenter.offEvent(EventConst.RECORDS_CHANGED, onChange, owner);
}
