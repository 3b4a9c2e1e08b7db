/** How far a test or the tour moves the clock to stand in an event. */
import { WEEKS } from '#config/cycle';
import { DAY_MS, dayOf, type EventName, HOUR_MS, runOf, startOfDay, weekdayOf, weekOf } from '../core/calendar';

/** Where the clock of a test's server starts: noon of a Monday by the server's calendar. */
export const FIRST_NOON = Date.UTC(2030, 0, 7, 4);

/** Seconds to the next noon that fits; 0 if today's fits and has passed. */
function secondsToNoon(now: number, fits: (noon: number) => boolean): number {
  let noon = startOfDay(dayOf(now)) + 12 * HOUR_MS;
  if (fits(noon) && noon < now) return 0;
  while (!fits(noon) || noon < now) noon += DAY_MS;
  return (noon - now) / 1000;
}

/** Seconds to that day of an event, counted from 0. */
export const secondsToEvent = (event: EventName, now: number, day = 0) =>
  secondsToNoon(now, (noon) => runOf(event, noon).day === day);

/** Seconds to the Tuesday of a week that has that page, or to the Monday that announces it. */
export const secondsToCyclePage = (page: number, now: number, weekday = 1) =>
  secondsToNoon(now, (noon) => weekdayOf(noon) === weekday && WEEKS[weekOf(noon) % WEEKS.length].includes(page));
