/** The server's days, weeks and events. Nothing runs on a timer: a request first settles what has fallen due. */

/** The day changes at midnight of this time zone, in hours east of UTC. */
const UTC_OFFSET_HOURS = 8;
export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;
/** The first Monday, as a number of `dayOf`. */
const FIRST_MONDAY = 4;
const CYCLE_DAYS = 28;

/** A number that grows by one each day. */
export const dayOf = (now: number) => Math.floor((now + UTC_OFFSET_HOURS * HOUR_MS) / DAY_MS);
export const startOfDay = (day: number) => day * DAY_MS - UTC_OFFSET_HOURS * HOUR_MS;
/** A number that grows by one each Monday. */
export const weekOf = (now: number) => Math.floor((dayOf(now) - FIRST_MONDAY) / 7);
/** The day of the week, from 0 for Monday. */
export const weekdayOf = (now: number) => dayOf(now) - FIRST_MONDAY - 7 * weekOf(now);

/** The seconds of a count-down. They are rounded up, since the client takes 0 for the end. */
export const secondsUntil = (time: number, now: number) => Math.max(0, Math.ceil((time - now) / 1000));
/** How many seconds the client's countdowns may be ahead of the server. */
export const LEEWAY_SECONDS = 2;
export const secondsToNextDay = (now: number) => secondsUntil(startOfDay(dayOf(now) + 1), now);
export const secondsToNextWeek = (now: number) => secondsUntil(startOfDay(dayOf(now) + 7 - weekdayOf(now)), now);

/** The day of the account's life: 1 on the day on which it was made. */
export const accountDay = ({ createdAt }: { createdAt: number }, now: number) =>
  Math.max(1, dayOf(now) - dayOf(createdAt) + 1);

/** An event begins every `every` days from day `first` on, runs for `days`, and pays for `collecting` more days. */
interface Schedule {
  first: number;
  every: number;
  days: number;
  collecting?: number;
}

const inCycle = (from: number, days: number, collecting = 0): Schedule => ({
  first: FIRST_MONDAY + from,
  every: CYCLE_DAYS,
  days,
  collecting,
});

export const EVENTS = {
  /** The month of the battle pass and of the monthly events and deals. */
  month: inCycle(0, CYCLE_DAYS),
  arenaSeason: { first: 0, every: 10, days: 10 },
  /**
   * The weekly events, which are announced on Monday. In even weeks the pages 1, 2, 7 and 8 take place, in odd weeks
   * the others.
   */
  cyclePages: { first: FIRST_MONDAY + 1, every: 7, days: 6 },
  island: inCycle(0, 10, 2),
  holiday: inCycle(7, 7),
  snow: inCycle(14, 10, 2),
  topUp: inCycle(21, 7),
} satisfies Record<string, Schedule>;

export type EventName = keyof typeof EVENTS;

/** An event's latest run. Times are those of the server's clock. */
export interface Run {
  /** Grows by one with each run: state that carries another number is left from an earlier one. */
  number: number;
  phase: 'running' | 'collecting' | 'over';
  /** The day of the run, from 0. */
  day: number;
  startsAt: number;
  endsAt: number;
  /** When rewards can no longer be collected. */
  closesAt: number;
  nextAt: number;
}

export function runOf(event: EventName, now: number): Run {
  const { first, every, days, collecting = 0 }: Schedule = EVENTS[event];
  const number = Math.floor((dayOf(now) - first) / every);
  const start = first + number * every;
  const day = dayOf(now) - start;
  const afterwards = day < days + collecting ? 'collecting' : 'over';
  return {
    number,
    phase: day < days ? 'running' : afterwards,
    day,
    startsAt: startOfDay(start),
    endsAt: startOfDay(start + days),
    closesAt: startOfDay(start + days + collecting),
    nextAt: startOfDay(start + every),
  };
}

/** The one run of an event that lasts for an account's first days. */
export function accountRun({ createdAt }: { createdAt: number }, days: number, now: number): Run {
  const day = accountDay({ createdAt }, now) - 1;
  const [startsAt, endsAt] = [startOfDay(dayOf(createdAt)), startOfDay(dayOf(createdAt) + days)];
  const phase = day < days ? 'running' : 'over';
  return { number: 0, phase, day, startsAt, endsAt, closesAt: endsAt, nextAt: Number.POSITIVE_INFINITY };
}
