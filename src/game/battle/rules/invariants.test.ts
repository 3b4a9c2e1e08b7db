import { expect, test } from 'vitest';
import { EDGE, HERO_STATE, toSteps } from './constants';
import { Dice } from './Dice';
import { Fight } from './Fight';
import { randomSide, tables } from './fixtures';
import type { BaseHero } from './unit/BaseHero';

const FIGHTS = 3000;
/** No unit may stand still for longer. The longest usual pause is a swing that misses and then a wind-up. */
const LONGEST_WAIT = toSteps(4);

/** Plays one fight, and lists what happened in it that never should. */
function faultsOf(seed: number): string[] {
  const dice = new Dice(seed);
  const fight = new Fight({ mine: randomSide(dice), other: randomSide(dice) }, { tables, seed });
  const faults = new Set<string>();
  const lastActive = new Map<BaseHero, number>();
  fight.listen((event) => {
    if (!('unit' in event)) return;
    if (event.unit.isDead && event.type !== 'died' && event.type !== 'unitRemoved')
      faults.add(`${event.type} after death`);
    if (event.type === 'swung' || event.type === 'fired' || event.type === 'struck')
      lastActive.set(event.unit, fight.now);
  });
  fight.start();
  while (!fight.outcome) {
    fight.step();
    for (const unit of fight.allPersonList) {
      const { x } = unit.location;
      if (!(unit.heroHp <= unit.heroTotalHp)) faults.add('health above its maximum');
      if (unit.heroState !== HERO_STATE.ENTER && Math.abs(x) >= EDGE) faults.add('off the screen');
      if (unit.heroDirection !== (unit.camp === 1 ? 1 : -1)) faults.add('slipped past the enemy');
      if (x !== unit.previousX) lastActive.set(unit, fight.now);
      if (fight.now - (lastActive.get(unit) ?? 0) > LONGEST_WAIT) faults.add('stands idle');
    }
  }
  if (fight.outcome.reason !== 'wipeOut') faults.add('ran out of time');
  const dealt = fight.resultData[1].reduce((sum, row) => sum + row.attack, 0);
  const logged = Object.values(fight.check)
    .flat()
    .reduce((sum, { type, reduceHp }) => sum + (type === 3 ? 0 : reduceHp), 0);
  if (Math.abs(dealt - logged) + Math.abs(fight.totalDamage - logged) > 0.01) faults.add('statistics and log disagree');
  return [...faults].map((fault) => `seed ${seed}: ${fault}`);
}

test(`${FIGHTS} fights of random troops all end, with valid health, matching statistics and nobody idle`, () => {
  expect(
    Array.from({ length: FIGHTS }, (_, seed) => faultsOf(seed))
      .flat()
      .slice(0, 10),
  ).toEqual([]);
});
