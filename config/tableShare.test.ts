import { expect, test } from 'vitest';
import { joinShares } from './tableShare';

test('rows and constants of several files are joined, and no constant is set twice', () => {
  const first = { constConfig: { eggLimit: 5 }, heroInitialStars: [{ id: 1, star: 1 }] };
  const second = { constConfig: { artifact: 35 }, heroInitialStars: [{ id: 2, star: 1 }] };
  expect(joinShares([first, second])).toMatchObject({
    constConfig: { eggLimit: 5, artifact: 35 },
    heroInitialStars: [{ id: 1 }, { id: 2 }],
  });
  expect(() => joinShares([first, first])).toThrow('constConfig.eggLimit');
});
