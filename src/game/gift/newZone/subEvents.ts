/** The six sub-events of a new zone, and their records. */
import { Data } from '#game/data/Data';
import type { NewZoneEventName } from '#game/data/tables';

/** The sub-events. `page` is the index of the page that shows them. */
export const SUB_EVENTS = {
  grandThrough: { info: 'throughInfo', page: 0, mark: 'flag', text: 'SD_HD_5' },
  grandPower: { info: 'powerInfo', page: 0, mark: 'fist', text: 'SD_HD_6' },
  grandThrone: { info: 'throneInfo', page: 0, mark: 'tower', text: 'SD_HD_7' },
  grandStrong: { info: 'strongInfo', page: 1, mark: 'star', text: 'SD_HD_8' },
  grandGift: { info: 'giftInfo', page: 2, mark: 'present', text: 'SD_HD_9' },
  grandRecharge: { info: 'rechargeInfo', page: 1, mark: 'gemPile', text: 'activity_national23' },
} as const satisfies Record<NewZoneEventName, object>;

export const isSubEvent = (name: unknown): name is NewZoneEventName =>
  typeof name === 'string' && Object.hasOwn(SUB_EVENTS, name);

/** A sub-event's record. Each answer replaces it, so call this again at each use. */
export const getToggleInfo = <Name extends NewZoneEventName>(name: Name) =>
  Data.NewZoneData[SUB_EVENTS[name].info as (typeof SUB_EVENTS)[Name]['info']];

export const ROW_INTERVAL = 0.02;

export const claimedLast = (a: { id: number; _got: boolean }, b: { id: number; _got: boolean }) =>
  Number(a._got) - Number(b._got) || a.id - b.id;
