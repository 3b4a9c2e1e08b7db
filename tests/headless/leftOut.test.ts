import { expect, test } from 'vitest';
import { recordsDuring } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { isRecord } from '#game/data/shapes';
import { storedRecords } from '../checks/inStep';
import { isSpare } from '../checks/otherServers';
import { logIn } from './logIn';

const at = (value: unknown, path: string[]): unknown => path.reduce((part, name) => Object(part)[name], value);

/** The paths of all single values, such as numbers and texts. */
function leaves(value: unknown, path: string[] = []): string[][] {
  if (!Array.isArray(value) && !isRecord(value)) return [path];
  return Object.entries(value).flatMap(([name, part]) => leaves(part, [...path, name]));
}

/** Whether a server may leave out just this value, and not only everything around it. */
const mayBeMissing = (path: string[]) => {
  const [own, whole] = [path, path.slice(0, -1)].map((names) => isSpare('', names.join('.')));
  return own && !whole;
};

/** A copy of the record at `path`, with this value in place of the old one, or without any. */
function changed(records: object, path: string[], value?: unknown) {
  const copy = structuredClone(records);
  Reflect.set(Object(at(copy, path.slice(0, -1))), path[path.length - 1], value);
  return { [path[0]]: Reflect.get(copy, path[0]) };
}

test('a value that a server leaves out is empty on the client, whatever it was before', async () => {
  const { records } = await logIn({ preset: 'leader' });
  // One entry of each list is enough.
  const kinds = new Map(leaves(records).map((path) => [path.join('.').replace(/\.\d+\b/g, ''), path]));
  const spare = [...kinds.values()].filter((path) => path[0] in storedRecords(Data) && mayBeMissing(path));
  expect(spare.length).toBeGreaterThan(50);
  const kept = spare.filter((path) => {
    updateData(changed(records, path, typeof at(records, path) === 'string' ? 'x' : 1));
    const gaps = recordsDuring('RECORD_GAPS', () => updateData(changed(records, path)));
    return at(storedRecords(Data), path) || gaps.size > 0;
  });
  expect(kept.map((path) => path.join('.'))).toEqual([]);
});
