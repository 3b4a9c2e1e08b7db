/** A skill and two buffs, written as later ones will be: one maker in the list of parts, and no line in a unit. */
import { expect, test } from 'vitest';
import { CAMP, HERO_STATE, stepsOf } from './constants';
import { Fight } from './Fight';
import { ARCHER, hero, KNIGHT, side, THORN, tables } from './fixtures';
import { reduceHpOnly } from './hits/health';
import { emptyHit } from './hits/hitValues';
import type { UnitPart, UnitPartMaker } from './openings';
import type { BaseHero } from './unit/BaseHero';

function giveFor(seconds: number, holder: BaseHero, effect: UnitPart) {
  const end = holder.battleController.now + stepsOf(seconds);
  const buff: UnitPart = {
    ...effect,
    step: () => (holder.battleController.now < end ? effect.step?.() : holder.removePart(buff)),
  };
  holder.addPart(buff);
}

const frost = (holder: BaseHero, source: BaseHero): UnitPart => ({
  stuns: () => true,
  step() {
    if (holder.battleController.now % stepsOf(1) === 0) reduceHpOnly(holder, { ...emptyHit(), hitedMagic: 7 }, source);
  },
});

const vigour = (holder: BaseHero): UnitPart => ({
  applyStats() {
    holder.live.physicsDamage *= 2;
    holder.live.heroTotalHp *= 2;
  },
  start() {
    holder.heroHp = holder.heroTotalHp;
  },
});

/** As the fight opens, the archer freezes every enemy for two seconds and is invigorated for one. */
const winterCry: UnitPartMaker = (unit) =>
  unit.heroId !== ARCHER
    ? undefined
    : {
        start() {
          for (const other of unit.battleController.allPersonList) {
            if (other.camp !== unit.camp) giveFor(2, other, frost(other, unit));
          }
          giveFor(1, unit, vigour(unit));
        },
      };

test('a skill hands out buffs, which act, are booked and leave no trace', () => {
  const sides = { mine: side([hero(ARCHER, { attackRange: 101, movingSpeed: 1 })]), other: side([KNIGHT, THORN]) };
  const fight = new Fight(sides, { tables, seed: 1, unitParts: [winterCry] });
  const runTo = (seconds: number) => {
    while (fight.now < stepsOf(seconds)) fight.step();
  };
  fight.start();
  const [[archer], [knight]] = [fight.campOf(CAMP.MINE), fight.campOf(CAMP.OTHER)];

  runTo(1.5);
  const frozenAt = knight.location.x;
  expect([archer.live.physicsDamage, archer.heroHp]).toEqual([440, archer.base.heroTotalHp * 2]);
  runTo(3.2);
  expect([knight.heroState, knight.location.x]).toEqual([HERO_STATE.DIZZY, frozenAt]);
  expect([archer.live, archer.heroHp]).toEqual([archer.base, archer.base.heroTotalHp]);
  runTo(4.2);
  expect(knight.location.x).toBeLessThan(frozenAt);
  expect(knight.battleDataArr?.map(({ reduceHp, heroId }) => [heroId, reduceHp])).toEqual([
    [ARCHER, 7],
    [ARCHER, 7],
  ]);
});
