/** What of an answer's own fields may be missing, and what has to be there. */
import { expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { recordsDuring } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ENEMY } from '#game/data/recordShapes';
import { amount, BrokenAnswer, mark, recordWith, rewards } from '#game/data/shapes';
import { fightHero } from '#game/rules/heroRecord';
import { expecting } from './expecting';

test('missing flags and fields of a value become empty; a missing or unreadable value is refused', () => {
  const use = vi.fn();
  const read = expecting({ offer: recordWith({ price: amount, goods: rewards }), got: mark }, use);
  read({ offer: { price: '5' } });
  expect(use).toHaveBeenCalledWith({ offer: { price: 5, goods: {} }, got: 0 });
  for (const answer of [{ got: 1 }, { offer: { price: 'x' } }, { offer: {}, got: {} }, 'success'])
    expect(() => read(answer)).toThrow(BrokenAnswer);
});

test('a record keeps what the answer lacks of it, and the gap is announced', () => {
  updateData({ teamInfo: { level: 3, exp: 5 } });
  const read = expecting({ teamInfo: recordWith({ level: amount, exp: amount }) }, updateData);
  const gaps = recordsDuring('RECORD_GAPS', () => read({ teamInfo: { level: 4 } }));
  expect([Data.TeamData, ...gaps]).toEqual([{ level: 4, exp: 5, full: 0 }, 'teamInfo']);
});

test('an enemy needs nothing but the ids and attributes of its heroes', () => {
  const use = vi.fn();
  const { uuid, attrs } = fightHero(configFile, { uuid: 101, star: 1 }, 1);
  const show = (heroes: object[]) => expecting(ENEMY, use)({ enemyPlayer: {}, enemyHeroes: { heroes } });
  show([{ uuid, attrs: attrs.map(({ type, num }) => ({ type, num })) }]);
  expect(use.mock.lastCall?.[0].enemyHeroes).toMatchObject({ heroes: [{ uuid, equip: [] }], troop: [], pet: 0 });
  for (const foe of [{ uuid }, { attrs }, { uuid, attrs: [{ type: 'life', num: 0 }] }])
    expect(() => show([foe])).toThrow(BrokenAnswer);
});
