import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { EventConst } from '#game/base/EventConst';
import { kept, missing, namesOf } from './idleNames';

const TABLES_OF_EVENTS = /base[\\/]Event(Const|Payloads)\.ts$/;
const files = readdirSync('src/game', { recursive: true, encoding: 'utf8' }).filter(
  (file) => /(?<!\.test)\.tsx?$/.test(file) && !TABLES_OF_EVENTS.test(file),
);
const used = new Set(files.flatMap((file) => readFileSync(`src/game/${file}`, 'utf8').match(/\w+/g) ?? []));

test('every event that nobody raises or hears is in the list of idle names', () => {
  const idle = Object.keys(EventConst).filter((name) => !used.has(name) && !namesOf(kept).includes(name));
  expect(idle).toEqual([]);
});

test('the list of idle names agrees with the code', () => {
  expect(namesOf(missing).filter((name) => used.has(name))).toEqual([]);
  expect(namesOf(kept).filter((name) => !used.has(name) && !(name in EventConst))).toEqual([]);
});
