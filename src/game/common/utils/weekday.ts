/** Weekdays as the tables count them: 1 is Monday, 7 Sunday. */
import { clock } from '#engine';

/** By the device's calendar. */
export const weekdayToday = () => new Date(clock.now()).getDay() || 7;
