import { expect, test } from 'vitest';
import { KNIGHT, Sandbox } from '../fixtures';
import { MonsterFactory } from './MonsterFactory';

function meeting() {
  const battle = new Sandbox();
  const knight = battle.stand(KNIGHT, 1, 0);
  const monster = MonsterFactory.createMonster({ monsterId: 1, monsterPos: { x: 120, y: 0 }, direction: -1 }, battle);
  return { battle, knight, monster };
}

test('a monster waits until told to search, then walks up to its target and staggers it, with a rest between blows', () => {
  const { battle, knight, monster } = meeting();
  const staggered = battle.timesOf('knockedBack');
  battle.run(1);
  expect(monster.location.x).toBe(120);

  monster.searchEnemy();
  battle.run(5);
  expect(staggered).toEqual([expect.closeTo(3.3, 1), expect.closeTo(5, 1)]);
  expect(knight.heroHp).toBe(knight.heroTotalHp);
});

test("a monster's defence reduces only physical damage, and without health it falls and is removed", () => {
  const { battle, monster } = meeting();
  const hit = { hitedType: 1, hitedNum: 100, extraHitedNum: 50 };
  expect([0, 1, 2].map((extraHitedType) => monster.getDamageHp({ ...hit, extraHitedType }))).toEqual([80, 120, 130]);

  monster.setMonsterHp(0);
  battle.run(0.5);
  expect([monster.figure.animation, battle.actors]).toEqual(['die', [monster]]);
  battle.run(0.5);
  expect(battle.actors).toEqual([]);
});
