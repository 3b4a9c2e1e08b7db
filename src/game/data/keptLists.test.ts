import { expect, test } from 'vitest';
import { storage } from '#engine';
import { createStage } from '#engine/headless/stage';
import { loadList, saveList } from './savedLists';
import { recordWith, text } from './shapes';

const entry = recordWith({ url: text });

test.each([
  ['{"url":"a"', []],
  ['null', []],
  ['{}', []],
  ['[{"url":"a"},null,{},{"url":"b"}]', [{ url: 'a' }, { url: 'b' }]],
])('from the saved list %s the readable entries are kept', (saved, read) => {
  createStage();
  storage.set('list', saved);
  expect(loadList('list', entry)).toEqual(read);
  saveList('list', [...read, { url: 'c' }]);
  expect(loadList('list', entry)).toEqual([...read, { url: 'c' }]);
});
