/** Which festival runs, and for how long. */
import { FESTIVAL_GOODS } from '#config/festival';
import { secondsToNextDay, secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { FESTIVALS, themeAt } from '../../player/festivals';
import { grant } from '../../player/goods';
import { lightRecords } from '../../player/records';

export const keeper: Keeper = {
  events: Object.values(FESTIVALS),
  opens: ['festival'],

  /** Gives a preset the goods of one day of the festival. */
  seed(player, _d, { now }) {
    const { ticket, token } = FESTIVAL_GOODS[themeAt(now)];
    if (FESTIVALS[themeAt(now)].isOpen(player, now)) grant(player, { [ticket]: 1, [token]: 20 });
  },

  records(player, now) {
    const theme = themeAt(now);
    const { phase, endsAt, closesAt } = FESTIVALS[theme].run(player, now);
    if (phase === 'over') return { snow: { theme, on: 0, valid: 0, battleCountDown: 0, signCountDown: 0 } };
    const [battleCountDown, signCountDown] = [secondsUntil(endsAt, now), secondsUntil(closesAt, now)];
    return { snow: { theme, on: 1, valid: secondsToNextDay(now), battleCountDown, signCountDown } };
  },
};

export const handlers: Feature = {
  snow_show: ({ player, now, world }) => ({ snow: lightRecords(player, now, world).snow }),
};
