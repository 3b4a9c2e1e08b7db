import { describe, expect, test } from 'vitest';
import {
  BUFF_TYPE,
  DEBUFF_TYPE,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  PET_SKILL_EFFECT_TYPE as PET_DO,
  PET_SKILL_TRIGGER as PET_ON,
  PET_SKILL_TARGET as PET_TO,
  type SkillRow,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import { toSteps } from '../constants';
import type { UnitData } from '../contract';
import { Fight } from '../Fight';
import { ARCHER, BOMBER, hero, KNIGHT, Sandbox, side, THORN, tables, VAMPIRE } from '../fixtures';
import { loseHealth } from '../hits/health';
import { type Rows, tablesWith, WITH_PET } from '../skillFixtures';
import { HERO_TARGETS, PET_TARGETS } from './targets';

/** The hero joins after 0.65 s, beside a post that neither hurts nor gives way. */
function duel(heroId: number, skill: Partial<SkillRow>[], rows: Rows = {}, data: Partial<UnitData> = {}) {
  const battle = new Sandbox({ tables: tablesWith({ skills: { [heroId]: skill }, ...rows }) });
  const unit = battle.stand(heroId, 1, 0, { repel: 0 }, data);
  const post = battle.stand(VAMPIRE, 2, heroId === ARCHER ? 300 : 100, { life: 1e6, physicsDamage: 0, repel: 0 });
  post.isJoining = true;
  const casts = battle.timesOf('skillCast');
  unit.creepStart();
  const blows = () => post.battleDataArr?.filter(({ type }) => type === 1).map(({ reduceHp }) => reduceHp);
  return { battle, unit, post, casts, blows };
}

describe("a hero's skill", () => {
  test.each([
    [ON.BEGIN, [0]],
    [ON.SECOND, [3, 6]],
    [ON.BEGIN_SECOND, [0, 3, 6]],
    [ON.BEGIN_SECOND_ONCE, [0, 3]],
  ])('with trigger %i fires at the seconds %j', (triggerCondition, seconds) => {
    const { battle, casts } = duel(KNIGHT, [{ triggerCondition, triggerConditionNum: 3 }]);
    battle.run(8);
    expect(casts.map((time) => Math.round(time - 0.6))).toEqual(seconds);
  });

  test.each([
    [ON.ATTACK_HP_HIGHER, [true, false, true]],
    [ON.ATTACK_HP_LOWER, [false, true, false]],
    [ON.HP_HIGHER, [true, true, false]],
    [ON.HP_LOWER, [false, false, true]],
  ])('with trigger %i waits for the right health of its owner or of the enemy', (triggerCondition, expected) => {
    const fires = [
      { own: 0.9, enemy: 0.9 },
      { own: 0.9, enemy: 0.1 },
      { own: 0.1, enemy: 0.9 },
    ].map(({ own, enemy }) => {
      const { battle, unit, post, casts } = duel(KNIGHT, [{ triggerCondition, triggerConditionNum: 0.5 }]);
      unit.heroHp *= own;
      post.heroHp *= enemy;
      battle.run(2);
      return casts.length > 0;
    });
    expect(fires).toEqual(expected);
  });

  test.each([
    [KNIGHT, [100, 100, 200, 100, 200]],
    [ARCHER, [220, 440, 220, 440, 220]],
  ])('counts the attacks of hero %i and strengthens only every second one', (heroId, expected) => {
    const loaded = { effectType: [DO.DAMAGE], damageMultiple: [2] };
    const { battle, blows } = duel(heroId, [{ triggerCondition: ON.ATTACK_TIME, triggerConditionNum: 2, ...loaded }]);
    battle.run(12);
    expect(blows()?.slice(0, 5)).toEqual(expected);
  });

  test.each([
    [KNIGHT, [false, false, true, false]],
    [ARCHER, [false, true, false, true]],
  ])('marks the blows of hero %i that hit harder than its base attack', (heroId, expected) => {
    const marksWith = (factor: number) => {
      const loaded = { effectType: [DO.DAMAGE], damageMultiple: [factor] };
      const { battle, post } = duel(heroId, [{ triggerCondition: ON.ATTACK_TIME, triggerConditionNum: 2, ...loaded }]);
      const marks: boolean[] = [];
      battle.listen((event) => {
        if (event.type === 'number' && event.unit === post) marks.push(event.isSkill ?? false);
      });
      battle.run(8);
      return marks.slice(0, 4);
    };
    expect([marksWith(2), marksWith(0.5)]).toEqual([expected, [false, false, false, false]]);
  });

  test.each([
    ['heal', { effectType: [DO.RECOVERY], cureEffect: 3 }],
    ['life steal', { effectType: [DO.SUCKING], suckingEffect: 3 }],
  ])('counts its %s for a friend in the statistics of its owner', (_, heal) => {
    const { battle, unit } = duel(KNIGHT, [
      { triggerCondition: ON.ATTACK_TIME, isTriggerTimes: 0, target: [TO.FRIENDS], ...heal },
    ]);
    const friend = battle.stand(THORN, 1, -100);
    friend.isJoining = true;
    battle.run(3);
    expect([unit, friend].map(({ resultData }) => resultData?.recover)).toEqual([300, 0]);
  });

  test('heals a badly hurt friend by more', () => {
    const cure = { cureEffect: 1, cureTriggerCondition: 1, cureEffectNum: 0.4, cureAdd: [0.5] };
    const heal = { effectType: [DO.RECOVERY], target: [TO.FRIENDS], ...cure };
    const { battle } = duel(KNIGHT, [{ triggerCondition: ON.ATTACK_TIME, isTriggerTimes: 0, ...heal }]);
    const friends = [700, 1400].map((heroHp) =>
      Object.assign(battle.stand(VAMPIRE, 1, -100), { heroHp, isJoining: true }),
    );
    battle.run(3);
    expect(friends.map(({ heroHp }) => heroHp)).toEqual([850, 1500]);
  });

  test('sends no shot when its heal takes the place of an attack', () => {
    const heal = { effectType: [DO.RECOVERY_NO_ATTACK], target: [TO.OWNER], cureEffect: 1 };
    const { battle, casts } = duel(ARCHER, [{ triggerCondition: ON.ATTACK_TIME, triggerConditionNum: 2, ...heal }]);
    const [fired, launched] = [battle.timesOf('fired'), battle.timesOf('bulletLaunched')];
    battle.run(8);
    expect([fired, casts, launched].map(({ length }) => length)).toEqual([4, 2, 2]);
  });

  test('fires for each share of health lost, and keeps the rest for later', () => {
    const { unit, casts } = duel(KNIGHT, [{ triggerCondition: ON.BLOOD_LOSE, triggerConditionNum: 0.125 }]);
    loseHealth(unit, 900);
    expect(casts.length).toBe(2);
  });

  test.each([
    [1, 0],
    [2, 50],
  ])('with bonus damage of kind %i takes %i from an enemy immune to physics', (bonusDamageType, loss) => {
    const blow = { effectType: [DO.DAMAGE], damageMultiple: [1], bonusDamageType, bonusDamageNum: [0.5] };
    const { battle, post, blows } = duel(KNIGHT, [{ triggerCondition: ON.ATTACK, triggerWeight: 1, ...blow }]);
    post.live.physicsResist = 1;
    battle.run(1.5);
    expect(blows()?.[0]).toBe(loss);
  });

  test('reaches the friend who has lost the largest share of health, not the one with the least of it', () => {
    const battle = new Sandbox();
    const caster = battle.stand(KNIGHT, 1, 0);
    const [hurt, small] = [battle.stand(VAMPIRE, 1, -100, { life: 1000 }), battle.stand(THORN, 1, -200, { life: 100 })];
    hurt.heroHp = 500;
    expect(HERO_TARGETS[TO.FRIEND_HP_PER_LESS]?.(caster)).toEqual([hurt]);
    small.heroHp = 40;
    expect(HERO_TARGETS[TO.FRIEND_HP_PER_LESS]?.(caster)).toEqual([small]);
  });

  test('reaches the weakest, the healthiest or the strongest enemy', () => {
    const battle = new Sandbox();
    const caster = battle.stand(KNIGHT, 1, 0);
    const weak = battle.stand(VAMPIRE, 2, 100, { life: 100, physicsDamage: 9 });
    const healthy = battle.stand(VAMPIRE, 2, 200, { life: 300, physicsDamage: 1 });
    battle.stand(VAMPIRE, 2, 300, { life: 200, physicsDamage: 5 });
    const chosen = [TO.ENEMY_HP_LOWEST, TO.ENEMY_HP_HIGH, TO.ENEMY_ATTACK_HIGHEST].map((to) =>
      HERO_TARGETS[to]?.(caster),
    );
    expect(chosen).toEqual([[weak], [healthy], [weak]]);
  });

  test('lays its effect on the ground at a distance from the edge of its own side', () => {
    const debuffId = DEBUFF_TYPE.RONGYAN_LINGYU1;
    const lava = { effectType: [DO.DEBUFF], target: [TO.WORLD_POS], debuffId: [debuffId], coordinate: [500] };
    const skills = { [KNIGHT]: [{ triggerCondition: ON.BEGIN, ...lava }] };
    const battle = new Sandbox({ tables: tablesWith({ skills, debuffs: [{ debuffId }] }) });
    for (const camp of [1, 2] as const) battle.stand(KNIGHT, camp, 0).creepStart();
    battle.run(1);
    expect(battle.worldBuffs.map(({ location }) => location.x)).toEqual([125, -125]);
  });

  test('saves from death only once', () => {
    const heal = { effectType: [DO.RECOVERY], target: [TO.OWNER], cureEffect: 3 };
    const { battle, unit } = duel(KNIGHT, [{ triggerCondition: ON.DEADLY, isTriggerTimes: 0, ...heal }]);
    const healthAfterFall = () => {
      unit.heroHp = 0;
      battle.run(0.2);
      return unit.isDead ? 'dead' : unit.heroHp;
    };
    expect([healthAfterFall(), healthAfterFall()]).toEqual([300, 'dead']);
  });

  test.each([KNIGHT, ARCHER])('adds its debuff to the next hit of hero %i only', (heroId) => {
    const arming = { effectType: [DO.DEBUFF], target: [TO.ENEMY_HITED], debuffId: [DEBUFF_TYPE.FEAR] };
    const skill = { triggerCondition: ON.ATTACK, triggerWeight: 1, isTriggerTimes: 0, ...arming };
    const { battle } = duel(heroId, [skill], { debuffs: [{ debuffId: DEBUFF_TYPE.FEAR, layerNum: 9 }] });
    const [given, struck] = [battle.timesOf('buffAdded'), battle.timesOf('struck')];
    battle.run(6);
    expect(given).toEqual([struck[0]]);
  });

  test.each([
    [{}, 110],
    [{ lvl: 20 }, 120],
    [{ equipData: { 3: 10 }, artifactSkillId: 7 }, 130],
  ])('has a stronger buff with the upgrades that %j unlocks', (data, damage) => {
    const base = {
      triggerCondition: ON.BEGIN,
      effectType: [DO.BUFF],
      target: [TO.OWNER],
      buffId: [BUFF_TYPE.QIANG_LI],
    };
    const upgrades = [
      [5, 20],
      [3, 10],
      [6, 7],
    ].map(([unlockCondition, unlockNum]) => ({ unlockCondition, unlockNum, buffId1: 2 }));
    const buff = { buffId: BUFF_TYPE.QIANG_LI, addAttributes: ['damage'], addAttributesNum: [10] };
    const { battle, unit } = duel(KNIGHT, [base, ...upgrades], { buffs: [buff, { ...buff, buffLevel: 2 }] }, data);
    battle.run(1);
    expect(unit.live.physicsDamage).toBe(damage);
  });
});

test('a blow hits an enemy at any distance from which its swing can begin', () => {
  const battle = new Sandbox({
    tables: { ...tables, heroCfg: tables.heroCfg.map((row) => ({ ...row, nearAttackRange: 100 })) },
  });
  const [unit, enemy] = [battle.stand(KNIGHT, 1, 0), battle.stand(VAMPIRE, 2, 200)];
  unit.joinFight();
  battle.run(0.5);
  expect(enemy.heroHp).toBeLessThan(enemy.heroTotalHp);
});

describe('a pet', () => {
  const hits = { effectType: [PET_DO.DAMAGE], target: [PET_TO.ENEMY_ALL], currentLifeHurt: 0.5, currentLifeHurt1: 2 };

  const drain = {
    debuffId: DEBUFF_TYPE.DUYE_QINXI,
    reduceAttribute: ['lifeLoss'],
    reduceAttributeNum: [0.1],
    lifeLossTime: 1,
    lifeLossLimit: 0.5,
  };

  function watch(pet: Rows['pet'], seconds: number, mine: object = WITH_PET) {
    const still = (heroId: number) => hero(heroId, { movingSpeed: 0 });
    const sides = { mine: side([still(KNIGHT)], mine), other: side([still(KNIGHT), still(THORN)]) };
    const fight = new Fight(sides, { tables: tablesWith({ pet, debuffs: [drain] }), seed: 1 });
    const struck = new Set<number>();
    fight.listen(({ type }) => type === 'struck' && struck.add(Number(fight.seconds.toFixed(1))));
    fight.start();
    while (fight.now < toSteps(seconds)) fight.step();
    return { fight, struck: [...struck] };
  }

  test.each([
    ['with full energy, at the blow of its banner', { triggerCondition: PET_ON.ENERGY, animation: 1 }, [5.9, 9.9]],
    ['once after a time', { triggerCondition: PET_ON.SECOND_ONCE, triggerConditionNum: 2 }, [3.3]],
  ])('casts %s', (_, trigger, times) => {
    expect(watch([{ ...hits, ...trigger }], 10).struck).toEqual(times);
  });

  test('hits at the start up to its cap, which is logged but not in the statistics and interrupts no entrance', () => {
    const { fight } = watch([{ ...hits, triggerCondition: PET_ON.BEGIN, additionalRepel: 50 }], 2);
    expect(Object.values(fight.check).flat()).toMatchObject(Array(2).fill({ reduceHp: 200, heroId: 1e6 }));
    expect(fight.resultData[2].map(({ reduceHp }) => reduceHp)).toEqual([0, 0]);
    expect(fight.allPersonList.every((unit) => unit.isStartFight)).toBe(true);
  });

  test('reaches the melee units, the ranged ones or the front of either side', () => {
    const battle = new Sandbox();
    const caster = battle.stand(BOMBER, 1, -300);
    for (const [heroId, x] of [
      [VAMPIRE, -100],
      [ARCHER, -200],
    ])
      battle.stand(heroId, 1, x);
    for (const [heroId, x] of [
      [ARCHER, 300],
      [KNIGHT, 100],
      [THORN, 200],
    ])
      battle.stand(heroId, 2, x);
    const reached = (to: number) => PET_TARGETS[to]?.(caster).map(({ heroId }) => heroId);
    expect([PET_TO.FRIEND_SHORT, PET_TO.FRIEND_LONG, PET_TO.FRIEND_FRONT].map(reached)).toEqual([
      [VAMPIRE],
      [ARCHER],
      [VAMPIRE],
    ]);
    expect([PET_TO.ENEMY_SHORT, PET_TO.ENEMY_LONG, PET_TO.ENEMY_FRONT].map(reached)).toEqual([
      [KNIGHT, THORN],
      [ARCHER],
      [KNIGHT],
    ]);
  });

  test('drains health up to a share of its attack', () => {
    const drains = { effectType: [PET_DO.DEBUFF], target: [PET_TO.ENEMY_ALL], debuffId: [drain.debuffId] };
    const { fight } = watch([{ ...drains, triggerCondition: PET_ON.BEGIN }], 3);
    expect(Object.values(fight.check)[0].map(({ reduceHp }) => reduceHp)).toEqual([50]);
  });

  test('starts with more energy if its statue is high, and gains some for a fallen enemy', () => {
    const { fight } = watch([], 1.5, { ...WITH_PET, petStatueLvl: 5 });
    fight.campOf(2)[0].heroHp = 0;
    for (let step = 0; step < 10; step++) fight.step();
    expect(fight.pets[1]?.energy).toBe(0.5);
  });
});
