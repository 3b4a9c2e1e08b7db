/** The festival that runs now, or else the last one, and its rows of the tables. */
import { rowsOfTheme, type Themed } from '#game/data/tables';
import { FESTIVALS, themeAt } from '../../player/festivals';

export const festivalAt = (now: number) => FESTIVALS[themeAt(now)];

export const rowsAt = <Row extends Themed>(rows: Row[], now: number) => rowsOfTheme(rows, themeAt(now));
