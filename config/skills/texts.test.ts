/** Checks that skills do what their texts say. The English texts stand for all languages. */
import { expect, test } from 'vitest';
import { PET_SKILL_TARGET, PET_SKILL_TRIGGER, SKILL_TARGET } from '#game/data/tables';
import { atStart } from '#game/i18n/shipped';
import { configFile as file } from '../index';

/** The words in the texts for each target of a skill. */
const REACHED: Record<string, RegExp> = {
  // "and allies" and "which allies" name those whom an aura reaches, not the skill itself.
  FRIENDS: /(?<!and |which )allies|all heroes/i,
  FRIEND_HP_PER_LESS: /most wounded (ally|hero)/,
  FRIEND_FRONT: /front (ally|hero)|one in front/,
  FRIEND_SHORT: /melee heroes/i,
  FRIEND_LONG: /ranged heroes/i,
  FRIEND_ATTACK_HIGHEST1: /strongest hero\b/,
  FRIEND_ATTACK_HIGHEST2: /two strongest heroes/,
  ENEMY_ALL: /all enemies(?! near)/,
  ENEMY_HP_LOWEST: /weakest|least HP/,
  ENEMY_HP_HIGH: /healthiest/,
  ENEMY_HP_PER_LESS: /most wounded enemy/,
  ENEMY_ATTACK_HIGHEST: /strongest enemy/,
  ENEMY_SYMETRIC: /opposite/,
  ENEMY_FRONT: /front enemy/,
  ENEMY_FRONT2: /two front enemies/,
  ENEMY_SHORT: /melee enemies/,
  ENEMY_LONG: /ranged enemies/,
};

/** The words in the texts for the attributes that a skill changes. */
const CHANGED: [RegExp, ...string[]][] = [
  [/Crit Chance/, 'critical'],
  [/Life Steal/, 'sucking'],
  [/RES of both kinds/, 'physicsResist', 'magicResist'],
  [/less Physical RES/, 'physicsResist'],
  [/more ATK|gains? %{\d}% ATK|loses %{\d}% ATK/, 'damagePre'],
  [/is %{\d}% slower|slowed/, 'movingSpeedPre'],
  [/takes? aim/, 'attackSpeedPre'],
  [/less damage/, 'reduceHurt'],
  [/shield/, 'shield'],
  [/reflect/, 'rebound'],
  [/regain/, 'lifeRecovery'],
];

const english: Record<string, string | undefined> = atStart.en;
const textOf = (key: string) => english[key]?.replace(/<.*?>/g, '') ?? '';

const buffsOf = (ids: number[]) => file.heroBuffs.filter((row) => ids.includes(row.buffId));
const debuffsOf = (ids: number[]) => file.heroDebuffs.filter((row) => ids.includes(row.debuffId));

/** The attributes that these buffs and debuffs change, also through what their auras hand out. */
function attributesOf({ buffId, debuffId }: { buffId: number[]; debuffId: number[] }): string[] {
  const buffs = buffsOf(buffId).flatMap((row) => [row, ...buffsOf(row.subBuffId)]);
  const debuffs = debuffsOf(debuffId).flatMap((row) => [row, ...debuffsOf(row.subBuffId)]);
  return [...buffs.flatMap((row) => row.addAttributes), ...debuffs.flatMap((row) => row.reduceAttribute)];
}

test('a skill reaches those whom its text names, and changes what it names', () => {
  const skills = [
    ...file.heroSkills.map((row) => ({ ...row, reached: row.target.map((to) => SKILL_TARGET[to]) })),
    ...file.petSkills.map((row) => ({ ...row, reached: row.target.map((to) => PET_SKILL_TARGET[to]) })),
  ].filter(({ talentLevel, talentDec }) => talentLevel === 1 && talentDec);
  const faults = skills.flatMap(({ reached, ...row }) => {
    const text = textOf(row.talentDec);
    const attributes = attributesOf(row);
    const otherTargets = Object.keys(REACHED).filter((to) => REACHED[to].test(text) !== reached.includes(to));
    const named = CHANGED.flatMap(([words, ...keys]) => (words.test(text) ? keys : []));
    return [...otherTargets, ...named.filter((key) => !attributes.includes(key))].map((fault) => `${fault}: ${text}`);
  });
  expect(faults).toEqual([]);
});

test("a pet's passive skill that does not work all the time says when", () => {
  const { BEGIN, HERO_DIE, SECOND, SECOND_ONCE } = PET_SKILL_TRIGGER;
  const passive = file.petSkills.filter(({ talentLevel, talentDec }) => talentLevel === 1 && !talentDec);
  for (const { talentName, triggerCondition, triggerConditionNum, buffId } of passive) {
    const [{ layerNum, duration }] = buffsOf(buffId);
    const numbers: Record<number, number[]> = {
      [BEGIN]: [],
      [HERO_DIE]: [layerNum],
      [SECOND]: [triggerConditionNum, duration],
      [SECOND_ONCE]: [triggerConditionNum],
    };
    const stated = textOf(talentName).match(/\d+/g) ?? [];
    expect(stated.map(Number), talentName).toEqual(numbers[triggerCondition]);
  }
});
