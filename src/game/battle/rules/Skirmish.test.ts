import { expect, test } from 'vitest';
import { EDGE, STEP_SECONDS, toSteps } from './constants';
import { ARCHER, BOMBER, KNIGHT, THORN, tables, VAMPIRE } from './fixtures';
import { Skirmish } from './Skirmish';

const MINUTES = 5;

test.each([
  { troop: [KNIGHT, ARCHER, VAMPIRE, BOMBER, THORN], rows: [1, 2] },
  { troop: [0, 0, 0, KNIGHT, 0], rows: [2] },
  { troop: [0, BOMBER, 0, 0, 0], rows: [1] },
  { troop: [0, 0, 0, 0, 0], rows: [] },
])('the troop $troop fights on, unhurt, in the rows $rows', ({ troop, rows }) => {
  const skirmish = new Skirmish(troop, { tables, seed: 3 });
  expect(skirmish.units.map(({ heroId }) => heroId)).toEqual(troop.filter(Boolean));
  const lateKills = new Set<number>();
  skirmish.listen((event) => {
    if (event.type === 'died' && skirmish.seconds > (MINUTES - 1) * 60) lateKills.add(event.unit.rowNum);
  });
  const faults = new Set<string>();
  while (skirmish.now < toSteps(MINUTES * 60)) {
    skirmish.step();
    const monsters = skirmish.allPersonList.filter(({ camp }) => camp === 2);
    if (monsters.length > 2 * rows.length) faults.add('too many monsters');
    for (const { camp, location, previousX, live, healthShare } of skirmish.units) {
      if (Math.abs(location.x - previousX) > live.moveSpeed * STEP_SECONDS * 1.5) faults.add('a jump');
      if (camp === 1 && healthShare < 1) faults.add('a hero hurt');
      if (camp === 1 && Math.abs(location.x) > EDGE - 125) faults.add('a hero at the edge');
    }
  }
  expect([...faults]).toEqual([]);
  expect([...lateKills].sort()).toEqual(rows);
});
