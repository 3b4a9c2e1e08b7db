/** The two festivals, which run in turn on the record `snow`. Their hubs and their games share them. */
import type { FestivalTheme } from '#game/data/records';
import { runOf } from '../core/calendar';
import { TimedEvent } from './events';

/** The running days are the window of fights and games; the days of collecting follow. */
export const FESTIVALS: Record<FestivalTheme, TimedEvent> = {
  island: new TimedEvent({
    name: 'island',
    calendar: 'island',
    unlock: 'festival',
    daily: ['drumsticks', 'golems'],
    lapses: ['year_3', 'year_5', 'drumstick', 'drawing'],
  }),
  snow: new TimedEvent({
    name: 'snow',
    calendar: 'snow',
    unlock: 'festival',
    daily: ['golems'],
    lapses: ['christmas_7', 'christmas_4', 'hoe', 'bit', 'bomb'],
  }),
};

/** The one that began last. */
export const themeAt = (now: number): FestivalTheme =>
  runOf('snow', now).startsAt > runOf('island', now).startsAt ? 'snow' : 'island';
