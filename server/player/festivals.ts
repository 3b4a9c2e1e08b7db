/** The two festivals, which run in turn on the record `snow`. Their hubs and their games share them. */
import type { FestivalTheme, Rewards } from '#game/data/records';
import { runOf } from '../core/calendar';
import { TimedEvent } from './events';

/** The goods of the island's boss board, which closes with the running days. */
const BOARD_GOODS = ['drumstick', 'drawing'];

/** Fights and games are open on the running days. On the days after them, rewards can still be collected. */
export const FESTIVALS: Record<FestivalTheme, TimedEvent> = {
  island: new TimedEvent({
    name: 'island',
    calendar: 'island',
    unlock: 'festival',
    daily: ['drumsticks', 'golems'],
    lapses: ['year_3', 'year_5', ...BOARD_GOODS],
  }),
  snow: new TimedEvent({
    name: 'snow',
    calendar: 'snow',
    unlock: 'festival',
    daily: ['golems'],
    lapses: ['christmas_7', 'christmas_4', 'hoe', 'bit', 'bomb'],
  }),
};

/** The festival that began last. */
export const themeAt = (now: number): FestivalTheme =>
  runOf('snow', now).startsAt > runOf('island', now).startsAt ? 'snow' : 'island';

/** Removes the boss board's goods, for mail that is sent after the board has closed. */
export const withoutBoardGoods = (goods: Rewards): Rewards =>
  Object.fromEntries(Object.entries(goods).filter(([key]) => !BOARD_GOODS.includes(key)));
