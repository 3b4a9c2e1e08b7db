import { expect, test } from 'vitest';
import { ViewType, viewName } from './ViewType';

test('every key names its own screen, and the screen exists', () => {
  const prefabs = Object.keys(import.meta.glob('/src/game/**/*.prefab.tsx'));
  const faulty = Object.entries(ViewType).filter(
    ([key, path]) => viewName(path) !== key || !prefabs.includes(`/src/game/${path}.prefab.tsx`),
  );
  expect(faulty).toEqual([]);
});
