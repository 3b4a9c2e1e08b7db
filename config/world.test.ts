/** Compares the tables in WORLD.md with the configuration, so that the page stays true. */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { DAY_MS, type EventName, runOf } from '#server/core/calendar';
import { FIRST_NOON } from '#server/testing/eventDates';
import { UNLOCKS, type Unlock } from './unlocks';
import { worth } from './worth';

const page = readFileSync(new URL('WORLD.md', import.meta.url), 'utf8');

/** The cells of each row under a heading. */
function rowsUnder(heading: string): string[][] {
  const [, section = ''] = page.split(`## ${heading}\n`);
  const lines = section.split('\n## ')[0].split('\n');
  return lines.filter((line) => /^\| .*`/.test(line)).map((line) => line.split('|').map((cell) => cell.trim()));
}

const namesIn = (cell: string) => [...cell.matchAll(/`(\w+)`/g)].map(([, name]) => name);

test('WORLD.md lists every unlock with the stage or level that opens it', () => {
  const written = rowsUnder('What opens when').flatMap(([, , after, opens]) =>
    namesIn(opens).map((name) => [name, after]),
  );
  const placeOf = (unlock: Unlock) => ('level' in unlock ? `level ${unlock.level}` : unlock.after.join('-'));
  expect(Object.fromEntries(written)).toEqual(
    Object.fromEntries(Object.entries(UNLOCKS).map(([name, unlock]) => [name, placeOf(unlock)])),
  );
});

test('goods are worth what WORLD.md says', () => {
  const rows = rowsUnder('What goods are for');
  expect(rows.length).toBeGreaterThan(20);
  for (const [, goods, worths] of rows) expect([goods, namesIn(goods).map(worth).join(', ')]).toEqual([goods, worths]);
});

test('events run on the days that WORLD.md lists', () => {
  const month = runOf('month', FIRST_NOON);
  const dayIn = (time: number) => (time - month.startsAt) / DAY_MS;
  for (const [, event, days] of rowsUnder('The calendar')) {
    const [name] = namesIn(event);
    const { startsAt, endsAt, closesAt } = runOf(name as EventName, month.endsAt - 1);
    const collecting = closesAt > endsAt ? `, collecting until ${dayIn(closesAt)}` : '';
    expect([name, `${dayIn(startsAt) + 1}-${dayIn(endsAt)}${collecting}`]).toEqual([name, days]);
  }
});
