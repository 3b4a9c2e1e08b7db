import { describe, expect, test } from 'vitest';
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import {
  BUFF_TYPE,
  DEBUFF_TYPE,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  PET_SKILL_EFFECT_TYPE as PET_DO,
  PET_SKILL_TRIGGER as PET_ON,
  PET_SKILL_TARGET as PET_TO,
  type PetSkillRow,
  type SkillRow,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import { HERO_OCCUPATION, toSteps } from '../constants';
import type { UnitData } from '../contract';
import { Fight } from '../Fight';
import { ARCHER, BOMBER, hero, KNIGHT, Sandbox, side, THORN, tables, VAMPIRE } from '../fixtures';
import { loseHealth } from '../hits/health';
import { emptyHit } from '../hits/hitValues';
import { takeHit } from '../hits/takeHit';
import { type Rows, tablesWith, WITH_PET } from '../skillFixtures';
import { HERO_TARGETS, PET_TARGETS } from './targets';

const MAGIC_BONUS = { bonusDamageType: 2, bonusDamageNum: [0.5] };

/** Sets a hero against an enemy who deals no damage and cannot be pushed. The hero joins the fight after 0.65 s. */
function duel(
  heroId: number,
  skill: Partial<SkillRow>[],
  rows: Rows = {},
  data: Partial<UnitData> = {},
  postId = VAMPIRE,
) {
  const battle = new Sandbox({ tables: tablesWith({ skills: { [heroId]: skill }, ...rows }) });
  const unit = battle.stand(heroId, 1, 0, { repel: 0 }, data);
  const post = battle.stand(postId, 2, heroId === ARCHER ? 300 : 100, { life: 1e6, physicsDamage: 0, repel: 0 });
  post.isJoining = true;
  const casts = battle.timesOf('skillCast');
  unit.creepStart();
  const blows = () => post.battleDataArr?.filter(({ type }) => type === 1).map(({ reduceHp }) => reduceHp);
  return { battle, unit, post, casts, blows };
}

describe("a hero's skill", () => {
  test.each([
    ['BEGIN', [0]],
    ['SECOND', [3, 6]],
    ['BEGIN_SECOND', [0, 3, 6]],
    ['BEGIN_SECOND_ONCE', [0, 3]],
  ] as const)('with the trigger %s fires at the seconds %j', (trigger, seconds) => {
    const { battle, casts } = duel(KNIGHT, [{ triggerCondition: ON[trigger], triggerConditionNum: 3 }]);
    battle.run(8);
    expect(casts.map((time) => Math.round(time - 0.6))).toEqual(seconds);
  });

  test.each([
    ['ATTACK_HP_HIGHER', [true, false, true]],
    ['ATTACK_HP_LOWER', [false, true, false]],
    ['HP_HIGHER', [true, true, false]],
    ['HP_LOWER', [false, false, true]],
  ] as const)('with the trigger %s waits for the right health of its owner or of the enemy', (trigger, expected) => {
    const fires = [
      { own: 0.9, enemy: 0.9 },
      { own: 0.9, enemy: 0.1 },
      { own: 0.1, enemy: 0.9 },
    ].map(({ own, enemy }) => {
      const { battle, unit, post, casts } = duel(KNIGHT, [{ triggerCondition: ON[trigger], triggerConditionNum: 0.5 }]);
      unit.heroHp *= own;
      post.heroHp *= enemy;
      battle.run(2);
      return casts.length > 0;
    });
    expect(fires).toEqual(expected);
  });

  test('against warriors fires at nobody else', () => {
    const firesAt = (enemyId: number) => {
      const skill = { triggerCondition: ON.ATTACK_WARRIOR, triggerWeight: 1 };
      const { battle, casts } = duel(KNIGHT, [skill], {}, {}, enemyId);
      battle.run(1.5);
      return casts.length > 0;
    };
    expect([VAMPIRE, ARCHER].map(firesAt)).toEqual([true, false]);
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

  test('steals more life while its owner is badly hurt', () => {
    const steal = { suckingEffect: 1, suckingEffectCondition: 2, suckingEffectNum: 0.5, suckingEffectAdd: 0.5 };
    const skill = { triggerCondition: ON.ATTACK_TIME, effectType: [DO.SUCKING], target: [TO.OWNER], ...steal };
    const stolenAt = (heroHp: number) => {
      const { battle, unit } = duel(KNIGHT, [{ ...skill, isTriggerTimes: 0 }]);
      unit.heroHp = heroHp;
      battle.run(3);
      return unit.heroHp - heroHp;
    };
    expect([1000, 2000].map(stolenAt)).toEqual([150, 100]);
  });

  test('with one draw for all its effects gives only the one that was drawn', () => {
    const { SPEED_LESS, FEAR } = DEBUFF_TYPE;
    const effects = {
      effectType: [DO.BUFF, DO.DEBUFF],
      target: [TO.OWNER, TO.ENEMY_HITED],
      buffId: [BUFF_TYPE.QIANG_LI],
      debuffId: [FEAR, SPEED_LESS],
      openBuffWeight: 1,
      buffTotalWeight: [0, 0, 1],
    };
    const rows = { buffs: [{ buffId: BUFF_TYPE.QIANG_LI }], debuffs: [{ debuffId: FEAR }, { debuffId: SPEED_LESS }] };
    const { battle, unit, post } = duel(KNIGHT, [{ triggerCondition: ON.ATTACK, triggerWeight: 1, ...effects }], rows);
    battle.run(1.5);
    expect([unit, post].map(({ buffController }) => buffController.buffList.map(({ buffId }) => buffId))).toEqual([
      [],
      [SPEED_LESS],
    ]);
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

  test('of the second guild boss adds to its rage for all that its side has lost, each blow once', () => {
    const buffId = BUFF_TYPE.YEMAN_CHONGZHUANG;
    const rage = { effectType: [DO.BUFF], target: [TO.OWNER], buffId: [buffId] };
    const skill = { triggerCondition: ON.BLOOD_LOSE, triggerConditionNum: 0.125, ...rage };
    const rows = tablesWith({ skills: { [KNIGHT]: [skill] }, buffs: [{ buffId, layerNum: 99 }] });
    const heroCfg = rows.heroCfg.map((row) => (row.uuid === KNIGHT ? { ...row, uuid: SPECIEL_BOSS.BOSS2 } : row));
    const battle = new Sandbox({ tables: { ...rows, heroCfg }, battleType: BATTLE_TYPE.BOSS });
    const attacker = battle.stand(VAMPIRE, 1, -300);
    const [boss, creep] = [SPECIEL_BOSS.BOSS2, THORN].map((id) => battle.stand(id, 2, 300, { life: 800 }));
    boss.creepStart();
    for (const victim of [boss, creep]) {
      takeHit(victim, { attacker, hitedProp: { ...emptyHit(), hitedPhysics: 120 } });
      battle.run(0.5);
    }
    expect(battle.bossKBLayer).toBe(2);
  });

  test.each([
    ['no bonus damage of the same kind', { bonusDamageType: 1, bonusDamageNum: [0.5] }, 0],
    ['magic bonus damage', MAGIC_BONUS, 50],
    ['bonus damage against warriors', { ...MAGIC_BONUS, bonusDamageTarget: [HERO_OCCUPATION.WARRIOR] }, 50],
    ['no bonus damage against mages', { ...MAGIC_BONUS, bonusDamageTarget: [HERO_OCCUPATION.MAGE] }, 0],
    ['a share of his health, up to a cap', { currentLifeHurt: 0.1, currentLifeHurt1: 2 }, 200],
    ['a blow that pierces', { poInvincible: 1 }, 100],
  ])('hits a warrior who is immune to physics with %s', (_, bonus, loss) => {
    const blow = { effectType: [DO.DAMAGE], damageMultiple: [1], ...bonus };
    const { battle, post, blows } = duel(KNIGHT, [{ triggerCondition: ON.ATTACK, triggerWeight: 1, ...blow }]);
    post.live.physicsResist = 1;
    battle.run(1.5);
    expect(blows()?.[0]).toBe(loss);
  });

  test('lets its owner parry a part of each blow', () => {
    const { battle, unit, post } = duel(KNIGHT, [{ triggerCondition: ON.BEGIN, parry: 1, parryHurt: 0.4 }]);
    battle.run(0.7);
    takeHit(unit, { attacker: post, hitedProp: { ...emptyHit(), hitedPhysics: 100 } });
    expect(unit.heroTotalHp - unit.heroHp).toBe(60);
  });

  test('fires at the start again for the next troop that its owner meets', () => {
    const { battle, unit, casts } = duel(KNIGHT, [{ triggerCondition: ON.BEGIN }]);
    battle.run(1);
    unit.endFight();
    unit.resetFight();
    expect(casts).toHaveLength(2);
  });

  const [cloud, halo] = [DEBUFF_TYPE.SIWANG_BAOFU, BUFF_TYPE.FUYOU_GUANGHUAN1];
  test.each([
    ['an aura', { triggerCondition: ON.BEGIN, effectType: [DO.BUFF], buffId: [halo] }],
    ['its revenge', { triggerCondition: ON.DIE, effectType: [DO.DEBUFF], debuffId: [cloud] }],
  ])('leaves %s on the ground where its owner stood', (_, skill) => {
    const rows = { buffs: [{ buffId: halo }], debuffs: [{ debuffId: cloud }] };
    const { battle, unit } = duel(KNIGHT, [{ ...skill, target: [TO.WORLD] }], rows);
    battle.run(0.7);
    unit.heroHp = 0;
    battle.run(0.2);
    expect(battle.worldBuffs.map(({ location }) => location.x)).toEqual([unit.location.x]);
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

  test('reaches the weakest, the healthiest or the strongest enemy, or the one at the same place', () => {
    const battle = new Sandbox();
    const caster = battle.stand(KNIGHT, 1, 0);
    const weak = battle.stand(VAMPIRE, 2, 100, { life: 100, physicsDamage: 9 });
    const healthy = battle.stand(VAMPIRE, 2, 200, { life: 300, physicsDamage: 1 });
    const facing = battle.stand(VAMPIRE, 2, 300, { life: 200, physicsDamage: 5 }, { battleIndex: 3 });
    caster.battleIndex = 3;
    const chosen = [TO.ENEMY_HP_LOWEST, TO.ENEMY_HP_HIGH, TO.ENEMY_ATTACK_HIGHEST, TO.ENEMY_SYMETRIC].map((to) =>
      HERO_TARGETS[to]?.(caster),
    );
    expect(chosen).toEqual([[weak], [healthy], [weak], [facing]]);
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

  test('casts its further skills again and again, or when a hero falls', () => {
    const idle = { triggerCondition: PET_ON.ENERGY };
    const third = (trigger: Partial<PetSkillRow>) => [idle, idle, { ...hits, ...trigger }];
    expect(watch(third({ triggerCondition: PET_ON.SECOND, triggerConditionNum: 3 }), 10).struck).toEqual([4.3, 7.3]);

    const { fight } = watch(third({ triggerCondition: PET_ON.HERO_DIE }), 1.5);
    const [fallen, other] = fight.campOf(2);
    fallen.heroHp = 0;
    for (let step = 0; step < 10; step++) fight.step();
    expect(other.heroTotalHp - other.heroHp).toBe(200);
  });

  test.each([
    ['both in full', 9, 9, 220],
    ['of the first up to its cap', 0.5, 9, 170],
    ['of the second up to its cap', 9, 0.3, 130],
  ])('takes a share of the health that is left and one of the maximum, %s', (_, capOfLeft, capOfMaximum, loss) => {
    const shares = { currentLifeHurt: 0.1, currentLifeHurt1: capOfLeft, maxLifeHurt: 0.05, maxLifeHurt1: capOfMaximum };
    const { fight } = watch([{ ...hits, ...shares, triggerCondition: PET_ON.HERO_DIE }], 1.5);
    const [fallen, other] = fight.campOf(2);
    fallen.heroHp = 0;
    other.heroHp = 1000;
    for (let step = 0; step < 10; step++) fight.step();
    expect(other.heroHp).toBe(1000 - loss);
  });

  test('hits at the start up to its cap, which is logged but not in the statistics and interrupts no entrance', () => {
    const { fight } = watch([{ ...hits, triggerCondition: PET_ON.BEGIN, additionalRepel: 50 }], 2);
    expect(Object.values(fight.check).flat()).toMatchObject(Array(2).fill({ reduceHp: 200, heroId: 1e6 }));
    expect(fight.resultData[2].map(({ reduceHp }) => reduceHp)).toEqual([0, 0]);
    expect(fight.allPersonList.every((unit) => unit.isStartFight)).toBe(true);
  });

  test('reaches those whom its skill names, on the right side', () => {
    const battle = new Sandbox();
    const caster = battle.stand(BOMBER, 1, -300);
    const stand = (heroId: number, camp: 1 | 2, x: number, share = 1) => {
      const unit = battle.stand(heroId, camp, x);
      unit.heroHp *= share;
    };
    stand(VAMPIRE, 1, -100, 0.6);
    stand(ARCHER, 1, -200);
    stand(ARCHER, 2, 300);
    stand(KNIGHT, 2, 100);
    stand(THORN, 2, 200, 0.5);
    const reached = (to: PET_TO) => PET_TARGETS[to]?.(caster).map(({ heroId }) => heroId);
    const expected: [PET_TO, number[]][] = [
      [PET_TO.FRIENDS, [VAMPIRE, ARCHER]],
      [PET_TO.FRIEND_SHORT, [VAMPIRE]],
      [PET_TO.FRIEND_LONG, [ARCHER]],
      [PET_TO.FRIEND_FRONT, [VAMPIRE]],
      [PET_TO.FRIEND_HP_PER_LESS, [VAMPIRE]],
      [PET_TO.FRIEND_ATTACK_HIGHEST1, [ARCHER]],
      [PET_TO.FRIEND_ATTACK_HIGHEST2, [VAMPIRE, ARCHER]],
      [PET_TO.ENEMY_ALL, [ARCHER, KNIGHT, THORN]],
      [PET_TO.ENEMY_SHORT, [KNIGHT, THORN]],
      [PET_TO.ENEMY_LONG, [ARCHER]],
      [PET_TO.ENEMY_FRONT, [KNIGHT]],
      [PET_TO.ENEMY_FRONT2, [KNIGHT, THORN]],
      [PET_TO.ENEMY_HP_PER_LESS, [THORN]],
      [PET_TO.ENEMY_ATTACK_HIGHEST, [ARCHER]],
    ];
    expect(expected.map(([to]) => [to, reached(to)])).toEqual(expected);
  });

  test('lays its effect on the ground at a distance from the edge of its own side', () => {
    const garden = { effectType: [PET_DO.DEBUFF], target: [PET_TO.WORLD_POS], coordinate: [220] };
    const { fight } = watch([{ ...garden, debuffId: [drain.debuffId], triggerCondition: PET_ON.BEGIN }], 1.5);
    expect(fight.worldBuffs.map(({ location }) => location.x)).toEqual([-155]);
  });

  test('sends its projectile from behind its own side', () => {
    const shoots = { effectType: [PET_DO.BULLET], target: [PET_TO.ENEMY_HITED], bulletId: [1] };
    const rows = tablesWith({ pet: [{ ...shoots, triggerCondition: PET_ON.BEGIN }] });
    const fight = new Fight(
      { mine: side([KNIGHT], WITH_PET), other: side([KNIGHT], WITH_PET) },
      { tables: rows, seed: 1 },
    );
    const flights: [number, number][] = [];
    fight.listen((event) => {
      if (event.type === 'petBulletLaunched') flights.push([Math.sign(event.bullet.x), event.bullet.direction]);
    });
    fight.start();
    while (fight.now < toSteps(2)) fight.step();
    expect(flights).toEqual([
      [-1, 1],
      [1, -1],
    ]);
  });

  test('drains health up to a share of its attack', () => {
    const drains = { effectType: [PET_DO.DEBUFF], target: [PET_TO.ENEMY_ALL], debuffId: [drain.debuffId] };
    const { fight } = watch([{ ...drains, triggerCondition: PET_ON.BEGIN }], 3);
    expect(Object.values(fight.check)[0].map(({ reduceHp }) => reduceHp)).toEqual([50]);
  });

  test('keeps the energy that it has beyond the cost of a cast', () => {
    const { fight } = watch([{ ...hits, triggerCondition: PET_ON.ENERGY }], 1.5);
    const pet = fight.pets[1];
    if (pet) pet.curEnergy = 130;
    fight.step();
    expect(pet?.curEnergy).toBe(30);
  });

  test('starts with more energy if its statue is high, and gains some for a fallen enemy', () => {
    const { fight } = watch([], 1.5, { ...WITH_PET, petStatueLvl: 5 });
    fight.campOf(2)[0].heroHp = 0;
    for (let step = 0; step < 10; step++) fight.step();
    expect(fight.pets[1]?.energy).toBe(0.5);
  });
});
