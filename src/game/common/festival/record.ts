/** What the festivals' screens read from their record. */
import { Data } from '#game/data/Data';
import { rowsOfTheme, type Themed } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';

/** A festival's two periods: the first for fights, games and the pass; the second, to the end, for taking rewards. */
export type FestivalWindow = 'battleCountDown' | 'signCountDown';

export const isWindowOpen = (window: FestivalWindow) => (Data.DEggData[window] ?? 0) > 0;

/** Whether that period still runs. If not, a toast tells the player. */
export function checkWindowOpen(window: FestivalWindow) {
  if (!isWindowOpen(window)) Toast.show(i18n.t('activity_national39'));
  return isWindowOpen(window);
}

/** The rows for the festival that is running. */
export const festivalRows = <Row extends Themed>(table: Row[]) => rowsOfTheme(table, Data.DEggData.theme);
