import { expect, test } from 'vitest';
import { eventBossRows } from '#config/eventBosses';
import type { FestivalTheme } from '#game/data/records';
import { translate } from '#game/i18n/tables';
import { nameInFestival } from '#game/rules/golemSkin';
import { snowmen, sundaes } from './eventBosses';

test.each<[FestivalTheme, typeof snowmen]>([
  ['snow', snowmen],
  ['island', sundaes],
])('the names of the golems of the festival "%s" match their drawings', (theme, figures) => {
  const drawn = Object.entries(figures).map(([id, { name }]) => [Number(id), name]);
  const rows = eventBossRows.filter(({ uuid }) => uuid in figures);
  expect(rows.map((row) => [row.uuid, translate('en', nameInFestival(row, theme))])).toEqual(drawn);
});
