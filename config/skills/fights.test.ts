/** The real skills, buffs and pets in real fights. */
import { describe, expect, test } from 'vitest';
import { ATTRIBUTES } from '#game/battle/rules/buff/attributes';
import { BuffManager } from '#game/battle/rules/buff/BuffManager';
import { buffKey, CLASS_BY_KEY } from '#game/battle/rules/buff/catalogue';
import { HERO_STATE, toSteps } from '#game/battle/rules/constants';
import { Dice } from '#game/battle/rules/Dice';
import { Fight } from '#game/battle/rules/Fight';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { BaseHero } from '#game/battle/rules/unit/BaseHero';
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import { loadTables } from '#game/data/configuration';
import { Data } from '#game/data/Data';
import * as kinds from '#game/data/tables';
import { sideOf } from '#game/rules/enemySide';
import { fightHero } from '#game/rules/heroRecord';
import { cutTables } from '#tests/checks/otherServers';
import { heroRows } from '../heroes';
import { configFile as file, tables } from '../index';

const FIGHTS = 2000;
const BARE_FIGHTS = 150;
/** No unit may do nothing for longer than this, which is more than a stun followed by a wind-up. */
const LONGEST_WAIT = toSteps(5);

/** Health may exceed the maximum: when a buff that raised it ends, the health stays until it next changes. */
const FULLEST = 1.11;

/** The guild's bosses are made for the strongest players; here they are cut down to be hurt by anybody. */
const MOST_LIFE = 500_000;

const troop = (rows: kinds.HeroRow[], level = 1) =>
  sideOf(
    rows.map(({ uuid, life }) => fightHero(file, { uuid, star: 1 }, level, Math.min(1, MOST_LIFE / life))),
    level,
  );

function draw<T>(dice: Dice, from: readonly T[], count: number): T[] {
  const left = [...from];
  return Array.from({ length: count }, () => left.splice(dice.between(0, left.length - 1), 1)[0]);
}

function randomSide(dice: Dice, rows: kinds.HeroRow[], level: number) {
  const pet = dice.pick(file.pets).uuid;
  const petAdd = { [pet]: { attack: dice.between(0, 40), life: 100, ratio: 0 } };
  return { ...troop(draw(dice, rows, dice.between(1, 5)), level), pet, petAdd, petStatueLvl: dice.between(0, 12) };
}

function randomSides(seed: number) {
  const dice = new Dice(seed);
  const level = dice.pick([1, 20, 50]);
  return { mine: randomSide(dice, heroRows, level), other: randomSide(dice, file.heroDetails, level) };
}

/** Plays one fight and names what must never happen in it. */
function faultsOf(seed: number, cast: Set<number>): string[] {
  const fight = new Fight(randomSides(seed), {
    tables,
    seed,
    battleType: seed % 10 ? BATTLE_TYPE.BARRIER : BATTLE_TYPE.BOSS,
  });
  const faults = new Set<string>();
  const lastActive = new Map<BaseHero, number>();
  const buffs = new Set<object>();
  fight.listen((event) => {
    if (event.type === 'buffAdded') buffs.add(event.buff);
    if (event.type === 'buffAdded' && !event.buff.holder && !BuffManager.isWorldBuff(event.buff.key))
      faults.add('misplaced buff');
    if (event.type === 'buffRemoved' && !buffs.delete(event.buff)) faults.add('a buff went twice');
    if (event.type === 'skillCast') cast.add(event.unit.heroInfo.talentType);
    if (event.type === 'swung' || event.type === 'fired' || event.type === 'struck')
      lastActive.set(event.unit, fight.now);
  });
  fight.start();
  while (!fight.outcome) {
    fight.step();
    for (const unit of fight.allPersonList) {
      if (!(unit.heroHp <= FULLEST * unit.heroTotalHp)) faults.add('health out of bounds');
      if (unit.location.x !== unit.previousX || unit.isStunned) lastActive.set(unit, fight.now);
      // One boss never swings, and a unit that was saved from death stands still until it is hit.
      const mayWait = unit.heroId === SPECIEL_BOSS.BOSS1 || unit.heroState === HERO_STATE.INIT;
      if (!mayWait && fight.now - (lastActive.get(unit) ?? 0) > LONGEST_WAIT) faults.add(`${unit.heroId} stands about`);
    }
  }
  if (buffs.size > 0) faults.add('a buff outlasts the fight');
  for (const { live, base, fightsByHand } of fight.allPersonList) {
    if (!fightsByHand && JSON.stringify(live) !== JSON.stringify(base)) faults.add('stats stay changed');
  }
  const losses = Object.values(fight.check)
    .flat()
    .filter(({ type }) => type !== 3);
  const sum = (rows: { reduceHp: number }[]) => rows.reduce((total, { reduceHp }) => total + reduceHp, 0);
  const byUnits = sum(losses.filter(({ enemyLv }) => enemyLv > 0));
  const gap = Math.abs(byUnits - sum(fight.resultData[2])) + Math.abs(fight.totalDamage - sum(losses));
  if (!(gap < 0.01)) faults.add('the books disagree');
  return [...faults].map((fault) => `seed ${seed}: ${fault}`);
}

test(`${FIGHTS} fights of random troops and pets stay sound, and every skill fires`, () => {
  const cast = new Set<number>();
  expect(
    Array.from({ length: FIGHTS }, (_, seed) => faultsOf(seed, cast))
      .flat()
      .slice(0, 10),
  ).toEqual([]);
  expect(file.heroSkills.filter(({ talentType }) => !cast.has(talentType))).toEqual([]);
});

test('fights end the same on tables with only the documented columns, and without cells that are 0 or empty', () => {
  const isFilled = ([, cell]: [string, unknown]) => cell !== 0 && String(cell) !== '';
  const bare = Object.entries(cutTables()).map(([key, table]) => {
    const isList = Array.isArray(table);
    return [key, isList ? table.map((row) => Object.fromEntries(Object.entries(row).filter(isFilled))) : table];
  });
  expect(loadTables(Object.fromEntries(bare))).toBe(true);
  for (let seed = 0; seed < BARE_FIGHTS; seed++) {
    const [whole, other] = [tables, Data].map((of) => simulateFight(randomSides(seed), of, seed));
    expect(other, `seed ${seed}`).toEqual(whole);
  }
});

test('every buff and debuff comes, lasts and ends in a fight', () => {
  const rows = [
    ...file.heroBuffs
      .filter((row) => row.buffLevel === 1)
      .map((row) => [kinds.BUFF_ASSORT.BUFF, row.buffId, row] as const),
    ...file.heroDebuffs
      .filter((row) => row.debuffLevel === 1)
      .map((row) => [kinds.BUFF_ASSORT.DEBUFF, row.debuffId, row] as const),
  ];
  expect(rows.map(([kind, id]) => buffKey(kind, id)).sort()).toEqual([...CLASS_BY_KEY.keys()].sort());
  for (const [kind, id, { duration }] of rows) {
    const fight = new Fight(
      { mine: troop(heroRows.slice(0, 1)), other: troop(heroRows.slice(1, 2)) },
      { tables, seed: id },
    );
    fight.start();
    while (fight.seconds < 2) fight.step();
    const [source, holder] = fight.allPersonList;
    const isHeld = () => holder.buffController.buffList.some(({ key }) => key === buffKey(kind, id));
    holder.buffController.receive(source, kind, id);
    fight.step();
    expect(isHeld(), `${kind} ${id}`).toBe(true);
    while (!fight.outcome && fight.seconds < 3 + duration) fight.step();
    expect([isHeld(), Number.isFinite(holder.heroHp)], `${kind} ${id}`).toEqual([false, true]);
  }
});

test('no hero wins or loses more than two thirds of its fights against equals', () => {
  const shareOf = (hero: kinds.HeroRow, fights: number) => {
    const dice = new Dice(hero.uuid);
    const peers = heroRows.filter((row) => row.quality === hero.quality && row !== hero);
    const wins = Array.from({ length: fights }, (_, seed) => {
      const rival = dice.pick(peers);
      const mates = draw(
        dice,
        heroRows.filter((row) => row !== hero && row !== rival),
        4,
      );
      const [mine, other] = (seed % 2 ? [hero, rival] : [rival, hero]).map((row) => troop([row, ...mates]));
      return simulateFight({ mine, other }, tables, seed).win === Boolean(seed % 2);
    });
    return wins.filter(Boolean).length / fights;
  };
  const isUneven = (share: number) => share < 1 / 3 || share > 2 / 3;
  // The share in a few hundred fights can be wrong by some percent, so a hero who stands out plays more of them.
  const uneven = heroRows
    .filter((hero) => isUneven(shareOf(hero, 300)))
    .map((hero) => ({ hero: hero.animation, share: shareOf(hero, 1500) }));
  expect(uneven.filter(({ share }) => isUneven(share))).toEqual([]);
});

describe('the rows', () => {
  test.each([
    ['heroSkills', 'triggerCondition', kinds.SKILL_TRIGGER],
    ['heroSkills', 'target', kinds.SKILL_TARGET],
    ['heroSkills', 'effectType', kinds.SKILL_EFFECT_TYPE],
    ['petSkills', 'triggerCondition', kinds.PET_SKILL_TRIGGER],
    ['petSkills', 'target', kinds.PET_SKILL_TARGET],
    ['petSkills', 'effectType', kinds.PET_SKILL_EFFECT_TYPE],
  ] as const)('of %s use every kind of %s', (table, field, all) => {
    const used = file[table].flatMap((row) => row[field]);
    expect(Object.values(all).filter((kind) => Number(kind) > 0 && !used.includes(kind))).toEqual([]);
  });

  test('name only attributes that do something', () => {
    expect(file.heroBuffs.flatMap((row) => row.addAttributes).filter((key) => !ATTRIBUTES[key]?.raise)).toEqual([]);
    expect(file.heroDebuffs.flatMap((row) => row.reduceAttribute).filter((key) => !ATTRIBUTES[key]?.lower)).toEqual([]);
  });

  test('of level gaps leave the lower side ever weaker', () => {
    for (const field of ['damageReducePre', 'resistReducePre', 'repelReducePre'] as const) {
      const kept = file.levelSupresses.map((row) => row[field]);
      expect(kept).toEqual([...new Set(kept)].sort((a, b) => b - a));
      expect([kept[0], Math.min(...kept) > 0]).toEqual([1, true]);
    }
  });

  test('of skills give chances, shares and limits of health from 0 to 1', () => {
    const shares = [
      'triggerWeight',
      'cureEffectNum',
      'suckingEffectNum',
      'currentLifeHurt',
      'parry',
      'immunePre',
    ] as const;
    const isNoShare = (share: number) => !(share >= 0 && share <= 1);
    expect(file.heroSkills.filter((row) => shares.some((field) => isNoShare(row[field])))).toEqual([]);
  });

  test('of every skill upgrade raise the first number in its description', () => {
    const upgrades = [...file.heroSkills, ...file.petSkills].filter((row) => row.talentUpgradeDec);
    expect(upgrades.filter(({ talentNum }) => !(talentNum[0] > 0))).toEqual([]);
  });
});
