import { describe, expect, test, vi } from 'vitest';
import { BATTLE_TYPE } from '#game/data/Const';
import { BUFF_ASSORT, BUFF_TYPE } from '#game/data/tables';
import { plainSlot } from '#game/rules/equipment';
import { toSteps } from './constants';
import type { FightSide } from './contract';
import { Fight } from './Fight';
import { ARCHER, BOMBER, hero, KNIGHT, PIERCER, side, THORN, tables, VAMPIRE } from './fixtures';
import { healthLeft } from './healthLeft';
import { loseHealth } from './hits/health';
import { type Judge, lastSideStanding } from './judge';
import { simulateFight } from './simulateFight';
import { tablesWith } from './skillFixtures';

const options = { tables, seed: 1 };
const places = (fight: Fight) => fight.allPersonList.map(({ heroId, location }) => [heroId, location.x]);

function afterEntrance(fight: Fight) {
  fight.start();
  while (fight.now < toSteps(1.3)) fight.step();
  return fight;
}

test('editing the troop keeps the units that stay; once the fight starts, the longest reach stands at the back and edits do nothing', () => {
  const mine = side([KNIGHT, VAMPIRE, ARCHER]);
  const fight = new Fight(
    { mine: { ...mine, troop: [KNIGHT, VAMPIRE, 0, 0, 0] }, other: side([THORN, BOMBER], { power: 7 }) },
    options,
  );
  const [knight] = fight.allPersonList;
  fight.setMySide({ ...mine, troop: [0, 0, KNIGHT, ARCHER, 0] });
  fight.step();
  expect(places(fight)).toEqual([
    [KNIGHT, -245],
    [BOMBER, 325],
    [THORN, 285],
    [ARCHER, -205],
  ]);
  expect(fight.allPersonList[0]).toBe(knight);
  expect([fight.totalHp(1), fight.power(1), fight.power(2), fight.timeLeft]).toEqual([3700, 2000, 7, 90]);

  afterEntrance(fight).setMySide(side([VAMPIRE]));
  expect(places(fight)).toEqual([
    [KNIGHT, -285],
    [ARCHER, -325],
    [THORN, 285],
    [BOMBER, 325],
  ]);
  expect(JSON.stringify(fight.check)).toBe('{"10301":[],"40200":[]}');
});

test("a buff to maximum health adds the same amount to a side's health bar, even if the side began wounded", () => {
  const buff = { buffId: BUFF_TYPE.HU_DUN2, addAttributes: ['hpMax'], addAttributesNum: [0.5] };
  const wounded = side([KNIGHT], { blood: { [KNIGHT]: 600 } });
  const fight = afterEntrance(
    new Fight({ mine: wounded, other: side([THORN]) }, { ...options, tables: tablesWith({ buffs: [buff] }) }),
  );
  const [knight] = fight.campOf(1);
  loseHealth(knight, 300);
  expect([fight.currentHp(1), fight.totalHp(1)]).toEqual([300, 600]);
  knight.buffController.receive(knight, BUFF_ASSORT.BUFF, BUFF_TYPE.HU_DUN2);
  expect([fight.currentHp(1), fight.totalHp(1)]).toEqual([1500, 1800]);
});

test('after a buff to maximum health has ended, an unhurt side has a full health bar again', () => {
  const buff = { buffId: BUFF_TYPE.HU_DUN2, duration: 1, addAttributes: ['hpMax'], addAttributesNum: [0.5] };
  const fight = afterEntrance(
    new Fight({ mine: side([KNIGHT]), other: side([THORN]) }, { ...options, tables: tablesWith({ buffs: [buff] }) }),
  );
  const [knight] = fight.campOf(1);
  const full = fight.totalHp(1);
  knight.buffController.receive(knight, BUFF_ASSORT.BUFF, BUFF_TYPE.HU_DUN2);
  knight.buffController.removeAllBuff();
  expect([fight.currentHp(1), fight.totalHp(1)]).toEqual([full, full]);
});

test('with a buff to maximum health, the total of a side still includes its fallen units', () => {
  const buff = { buffId: BUFF_TYPE.HU_DUN2, addAttributes: ['hpMax'], addAttributesNum: [0.5] };
  const sides = { mine: side([KNIGHT, ARCHER]), other: side([THORN]) };
  const fight = afterEntrance(new Fight(sides, { ...options, tables: tablesWith({ buffs: [buff] }) }));
  const [knight, archer] = fight.campOf(1);
  const [full, gain] = [fight.totalHp(1), knight.heroTotalHp / 2];
  loseHealth(archer, archer.heroHp);
  knight.buffController.receive(knight, BUFF_ASSORT.BUFF, BUFF_TYPE.HU_DUN2);
  expect(fight.totalHp(1)).toBe(full + gain);
});

test('a troop carries its health out of a fight in points, and whoever fell has none', () => {
  const fight = afterEntrance(new Fight({ mine: side([KNIGHT, ARCHER]), other: side([THORN]) }, options));
  const [knight, archer] = fight.campOf(1);
  loseHealth(knight, 300);
  loseHealth(archer, 9999);
  expect(healthLeft(fight, 1)).toEqual({ [KNIGHT]: 2100, [ARCHER]: 0 });
});

test('a second troop starts with a full health bar, even if the first one has fallen', () => {
  const strong = side([hero(ARCHER, { life: 1e6 })]);
  const fight = new Fight({ mine: side([hero(KNIGHT, { life: 10 })]), other: strong }, options);
  fight.start();
  while (!fight.outcome) fight.step();
  fight.handOver(side([KNIGHT]));
  expect(fight.currentHp(1)).toBe(fight.totalHp(1));
});

test.each<[string, FightSide, FightSide, { winsUnopposed: boolean }?]>([
  ['no enemy', side([KNIGHT]), side([])],
  ['only an unknown enemy', side([KNIGHT]), side([999]), { winsUnopposed: true }],
  ['an unknown enemy beside a fallen one', side([KNIGHT]), side([999, THORN], { blood: { [THORN]: 0 } })],
  ['no troop', side([]), side([KNIGHT])],
])('with %s nothing starts and nothing is won', (_, mine, other, rules) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(simulateFight({ mine, other }, tables, 1, rules)).toMatchObject({ win: false, reason: 'noContest' });
});

test('enemies who had all fallen before, or as the time of the first troop ran out, are beaten at once', () => {
  const fallen = { mine: side([KNIGHT]), other: side([THORN], { blood: { [THORN]: 0 } }) };
  expect(simulateFight(fallen, tables, 1)).toMatchObject({ win: true, reason: 'wipeOut' });

  const judge: Judge = (fight) =>
    fight.resultGroups[1].length > 1 || fight.isStanding(2)
      ? lastSideStanding(fight)
      : { win: false, reason: 'timeUp' };
  const sides = { mine: side([KNIGHT]), other: side([hero(THORN, { life: 10 })]) };
  const fight = new Fight(sides, { ...options, judge });
  fight.start();
  while (!fight.outcome) fight.step();
  expect([fight.outcome.win, fight.handOver(side([ARCHER]))]).toEqual([false, true]);
  fight.step();
  expect(fight.outcome?.win).toBe(true);
});

test('when the time is up the fight is lost, and nothing happens any more', () => {
  const tough = side([hero(KNIGHT, { life: 1e6 }), hero(ARCHER, { life: 1e6 })]);
  const fight = new Fight({ mine: tough, other: tough }, options);
  fight.start();
  while (!fight.outcome) fight.step();
  const check = JSON.stringify(fight.check);
  for (let step = 0; step < 200; step++) fight.step();
  expect(fight.outcome).toEqual({ win: false, reason: 'timeUp', seconds: 90 });
  expect([JSON.stringify(fight.check), fight.timeLeft, fight.actors]).toEqual([check, 0, []]);
});

test('both sides falling at once is a win', () => {
  const frail = side([hero(KNIGHT, { life: 10 })]);
  expect(simulateFight({ mine: frail, other: frail }, tables, 1)).toMatchObject({
    win: true,
    healthLeft: { 1: 0, 2: 0 },
  });
});

test('constants that the rules divide by are replaced when they are 0', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const constConfig = { ...tables.constConfig, knockbackSpeed: 0, attackDecline: 0 };
  const report = simulateFight({ mine: side([ARCHER]), other: side([KNIGHT]) }, { ...tables, constConfig }, 1);
  expect(report.reason).toBe('wipeOut');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('knockbackSpeed'));
});

test.each([
  ['only the lower side has a level gap', {}, [0.9, 1]],
  ["a mode's own level takes the place of the team's", { gapLevel: 3 }, [1, 0.9]],
  ['against a guild boss nobody has a level gap', { battleType: BATTLE_TYPE.BOSS }, [1, 1]],
])('%s', (_, { battleType, gapLevel }: { battleType?: number; gapLevel?: number }, expected) => {
  const sides = { mine: side([KNIGHT], { teamLevel: 4 }), other: side([KNIGHT], { teamLevel: 5, gapLevel }) };
  const units = afterEntrance(new Fight(sides, { ...options, battleType })).allPersonList;
  expect(units.map(({ levelGap }) => levelGap.damageReducePre)).toEqual(expected);
});

test('a unit has the level of its own side, the equipment and the artifact of its hero, and the size that the mode gives', () => {
  const equipped = { ...hero(KNIGHT), equip: [plainSlot(3, 10)], artifact: 5, artifactSkill: 7 };
  const sides = {
    mine: side([equipped], { teamLevel: 4 }),
    other: side([KNIGHT], { teamLevel: 9, scales: { [KNIGHT]: 1.5 } }),
  };
  const units = new Fight(sides, options).allPersonList.map((unit) => [
    unit.HERO_SCALE,
    unit.heroLv,
    unit.heroEquipData,
    unit.artifactSkillId,
  ]);
  expect(units).toEqual([
    [1, 4, { 3: 10 }, 7],
    [1.5, 9, {}, 0],
  ]);
});

test('a statue cuts the healing of the other side', () => {
  const sides = { mine: side([KNIGHT], { finalLifeRecovery: 0.25 }), other: side([KNIGHT]) };
  const units = afterEntrance(new Fight(sides, options)).allPersonList;
  expect(units.map(({ live }) => live.RecoveryF)).toEqual([1, 0.75]);
});

describe('start bonuses', () => {
  function knightOf(mine: FightSide, modeBonuses: Fight['modeBonuses'] = []) {
    const fight = afterEntrance(new Fight({ mine, other: side([KNIGHT]) }, { ...options, modeBonuses }));
    const [enemy] = fight.campOf(2);
    expect(enemy.live.physicsDamage).toBe(100);
    return { fight, knight: fight.allPersonList[0] };
  }

  test('each pair of a faction gives its bond, each hero its own share, and the side bar follows', () => {
    const { fight, knight } = knightOf(side([KNIGHT, ARCHER, VAMPIRE, BOMBER, THORN]));
    expect(knight.live.physicsDamage).toBeCloseTo(120);
    expect(knight.live.critical).toBeCloseTo(0.14);
    expect(knight.heroHp).toBeCloseTo(2400 * 1.06);
    expect(fight.totalHp(1)).toBeCloseTo(9800 * 1.06);
  });

  test("the pet's bonus is added before the factors apply, and adds no kind of damage that the hero lacks", () => {
    const { knight } = knightOf(side([KNIGHT, PIERCER], { pet: 2, petAdd: { 2: { attack: 50, life: 500 } } }));
    expect([knight.live.physicsDamage, knight.live.magicDamage, knight.heroHp]).toEqual([165, 0, 2900]);
  });

  test('a heal at the start gives the wounded a share of their whole health', () => {
    const wounded = side([KNIGHT], { blood: { [KNIGHT]: 600 } });
    const { knight } = knightOf(wounded, [{ target: '10', attributes: ['hp'], nums: [0.1] }]);
    expect(knight.heroHp).toBe(840);
  });

  test('a bonus to attack speed shortens the wind-up', () => {
    const { knight } = knightOf(side([KNIGHT]), [{ target: '10', attributes: ['attackSpeedPre'], nums: [0.3] }]);
    expect(knight.live.ready).toBeCloseTo(1);
  });

  test.each([
    ['hero_101', 200],
    ['hero_102', 100],
    ['1', 200],
    ['3', 100],
    ['5', 200],
    ['6', 100],
    ['9', 100],
    ['10', 200],
  ])('the target code %s leaves a one-star warrior with %d damage', (target, damage) => {
    const { knight } = knightOf(side([KNIGHT]), [{ target, attributes: ['unknown', 'damagePre'], nums: [5, 1] }]);
    expect(knight.live.physicsDamage).toBe(damage);
  });
});
