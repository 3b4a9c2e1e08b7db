import { expect, test } from 'vitest';
import { ELITE_STAGES, STAR_CONDITIONS } from '#config/elite';
import { FIGURE_IDS } from '#config/figureIds';
import { heroRows } from '#config/heroes';
import { metConditions, namesHero } from './eliteStars';

const { crumb, ribbit, twig, nap, ladle, stump, brr, meg } = FIGURE_IDS;
const ALL = STAR_CONDITIONS.map(({ id }) => id);

test.each([
  // Three fighters, a marksman and a mage, two of them epic.
  [
    [crumb, nap, stump, twig, ribbit],
    [ribbit],
    45,
    true,
    [1, 3, 4, 5, 6, 7, 10, 11, 13, 14, 15, 20, 23, 26, 28, 29, 31, 39, 43, 44, 45, 46],
  ],
  // Two supports and two marksmen, three of them epic.
  [
    [ladle, brr, twig, meg],
    [ladle, twig, meg],
    60.1,
    false,
    [1, 5, 6, 9, 17, 18, 23, 24, 35, 39, 40, 41, 42, 43, 45, 46],
  ],
  [[ribbit], [], 30, false, [1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 20, 27, 41, 42, 43, 44, 45, 46]],
])('heroes %j with %j fallen meet exactly their conditions', (ids, fallen, seconds, byFirstTroop, met) => {
  const heroes = heroRows.filter(({ uuid }) => ids.some((id) => id === uuid));
  expect(metConditions([...ALL, 0, 47], STAR_CONDITIONS, { heroes, fallen, seconds, byFirstTroop })).toEqual(met);
});

test('the sample stages use every condition, name heroes where the rules expect them, and field no enemy twice', () => {
  expect(new Set(ELITE_STAGES.flatMap(({ threeStarsCondition }) => threeStarsCondition))).toEqual(new Set(ALL));
  expect(ALL.filter(namesHero)).toEqual(STAR_CONDITIONS.filter(({ num }) => num > 100).map(({ id }) => id));
  expect(ELITE_STAGES.filter(({ heroId }) => new Set(heroId).size !== 5)).toEqual([]);
});
