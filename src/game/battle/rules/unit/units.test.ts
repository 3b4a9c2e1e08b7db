import { describe, expect, test } from 'vitest';
import { HERO_STATE } from '../constants';
import { ARCHER, BOMBER, GUNNER, KNIGHT, PIERCER, Sandbox, THORN } from '../fixtures';
import { emptyHit } from '../hits/hitValues';
import { takeHit, takePetHit } from '../hits/takeHit';
import type { BaseHero } from './BaseHero';
import { nearestTarget } from './targeting';

const lost = (unit: BaseHero) => unit.heroTotalHp - unit.heroHp;
const shove = (unit: BaseHero, repel: number) => takePetHit(unit, { petId: 1, attack: 1, hit: 1, repel });
/** An enemy that only stands there: it does not fight, and no hit moves it. */
const post = (battle: Sandbox, x: number, y = 0) =>
  battle.stand(KNIGHT, 2, x, { repelResist: 1, movingSpeed: 0, life: 9000 }, { heroPos: { x, y } });

test('the target is the nearest enemy on the row and on the screen; of two equally near ones, the first', () => {
  const battle = new Sandbox();
  const unit = battle.stand(KNIGHT, 1, 300);
  post(battle, 375);
  post(battle, 310, 60);
  const [first] = [post(battle, 100), post(battle, 100)];
  expect(nearestTarget(unit)).toBe(first);
});

describe('a melee unit', () => {
  test('walks at its speed', () => {
    const battle = new Sandbox();
    const unit = battle.stand(KNIGHT, 1, -300);
    post(battle, 300);
    unit.joinFight();
    battle.run(2);
    expect(unit.location.x).toBeCloseTo(-60);
  });

  test('exchanges hits with everybody on its row whom its swing touches, and is pushed only once', () => {
    const battle = new Sandbox();
    const unit = battle.stand(KNIGHT, 1, 0);
    const enemies = [post(battle, 100), post(battle, 140), post(battle, 145), post(battle, 100, 60)];
    unit.joinFight();
    battle.run(0.6);
    expect([unit, ...enemies].map(lost)).toEqual([200, 100, 100, 0, 0]);
    expect(unit.location.x).toBe(-60);
  });

  test('also hits an enemy beyond its reach whose weapon swings towards it', () => {
    const battle = new Sandbox();
    const [unit, far] = [battle.stand(KNIGHT, 1, 0), post(battle, 175)];
    post(battle, 100);
    unit.joinFight();
    far.figure.play('attack', { hit: () => {} });
    battle.run(0.4);
    expect(lost(far)).toBe(100);
  });

  test('is pushed no further than half a body from the edge', () => {
    const battle = new Sandbox();
    const unit = battle.stand(KNIGHT, 1, -300);
    shove(unit, 200);
    battle.run(1);
    expect(unit.location.x).toBe(-325);
  });
});

describe('a ranged unit', () => {
  test.each([
    { attackSpeed: 2.5, shots: [2.33, 4.83] },
    { attackSpeed: 1, shots: [1.23, 2.63, 4.03] },
  ])('with an attack speed of $attackSpeed fires at $shots', ({ attackSpeed, shots }) => {
    const battle = new Sandbox();
    const fired = battle.timesOf('fired');
    post(battle, 300);
    battle.stand(ARCHER, 1, 0, { attackSpeed }).joinFight();
    battle.run(5);
    expect(fired).toEqual(shots);
  });

  test('starts its wind-up again after a hit', () => {
    const battle = new Sandbox();
    const fired = battle.timesOf('fired');
    post(battle, 300);
    const unit = battle.stand(ARCHER, 1, 0, { attackSpeed: 1 });
    unit.joinFight();
    battle.run(1);
    shove(unit, 0);
    battle.run(1.5);
    expect(fired).toEqual([2.35]);
  });

  test('fights by hand at half its damage while an enemy is near, whatever its buffs do, then shoots again', () => {
    const battle = new Sandbox();
    const [near, far] = [post(battle, 100), post(battle, 300)];
    const unit = battle.stand(ARCHER, 1, 0, { repelResist: 1 });
    unit.joinFight();
    battle.run(0.25);
    unit.buffController.updateBuffList();
    battle.run(0.5);
    expect(lost(near)).toBe(110);
    battle.removeUnit(near);
    battle.run(2.2);
    expect(lost(far)).toBe(220);
  });

  test.each([
    ['an arrow hits the first enemy', ARCHER, [220, 0, 0, 0]],
    ['a volley hits with each shot', GUNNER, [220, 0, 0, 0]],
    ['a piercing shot stops at the second enemy', PIERCER, [170, 170, 0, 0]],
    ['a splash reaches other rows', BOMBER, [170, 170, 0, 170]],
  ])('%s', (_, shooter, losses) => {
    const battle = new Sandbox();
    const enemies = [post(battle, 250), post(battle, 270), post(battle, 340), post(battle, 200, 60)];
    battle.stand(shooter, 1, 0).joinFight();
    battle.run(2.6);
    expect(enemies.map(lost)).toEqual(losses);
  });
});

test('health comes back once a second, and only in the fight', () => {
  const battle = new Sandbox();
  const unit = battle.stand(THORN, 1, 0, { life: 1000, lifeRecovery: 0.01, cureEffect: 1, heal: 0.5 });
  unit.heroHp = 100;
  battle.run(2);
  unit.joinFight();
  battle.run(2);
  unit.endFight();
  battle.run(2);
  expect(unit.heroHp).toBeCloseTo(160);
});

test('a creep drops in where it stands, even if it is hit, and dies when its time is up', () => {
  const battle = new Sandbox();
  const deaths = battle.timesOf('died');
  const creep = battle.stand(KNIGHT, 2, 300, {}, { creepDisappearTime: 3 });
  creep.creepStart();
  shove(creep, 50);
  takeHit(creep, { attacker: battle.stand(KNIGHT, 1, -400), hitedProp: emptyHit() });
  battle.run(1);
  expect([creep.heroState, creep.location.x]).toEqual([HERO_STATE.IDLE, 300]);
  battle.run(3);
  expect(deaths).toEqual([3]);
});
