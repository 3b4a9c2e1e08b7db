/** Which festival runs, and for how long. */
import { secondsToNextDay, secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { FESTIVALS, themeAt } from '../../player/festivals';
import { records } from '../../player/records';

export const keeper: Keeper = {
  events: Object.values(FESTIVALS),
  opens: ['festival'],
  records(player, now) {
    const theme = themeAt(now);
    const { phase, endsAt, closesAt } = FESTIVALS[theme].run(player, now);
    if (phase === 'over') return {};
    const [battleCountDown, signCountDown] = [secondsUntil(endsAt, now), secondsUntil(closesAt, now)];
    return { snow: { theme, on: 1, valid: secondsToNextDay(now), battleCountDown, signCountDown } };
  },
};

export const handlers: Feature = {
  snow_show: ({ player, now, world }) => ({ snow: records(player, now, world).snow }),
};
