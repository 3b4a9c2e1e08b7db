/** The skills of monsters and bosses. They have no upgrades: their stage makes them stronger. */
import { BUFF_TYPE as BUFF, DEBUFF_TYPE as DEBUFF, SKILL_TRIGGER as ON, SKILL_TARGET as TO } from '#game/data/tables';
import type { Figure } from '../figureIds';
import { gives, inflicts, strikes } from './effects';
import { GUARD_SKILLS } from './guardSkills';
import { LAND_SKILLS } from './landSkills';
import { amount, hit, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

export const MONSTER_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  ...LAND_SKILLS,
  ...GUARD_SKILLS,
  gloop: {
    talentType: 300,
    on: [ON.ATTACK],
    does: [strikes(), inflicts(TO.ENEMY_HITED, DEBUFF.SPEED_LESS)],
    triggerWeight: 0.3,
    damageMultiple: [1.5],
  },
  puffcap: {
    talentType: 301,
    on: [ON.DIE],
    does: [inflicts(TO.WORLD, DEBUFF.SIWANG_BAOFU)],
    isTriggerTimes: 0,
  },
  snatch: {
    talentType: 302,
    on: [ON.ATTACK_HP_HIGHER, 0.6],
    does: [strikes()],
    damageMultiple: [1.6, 2.2],
  },
  flapjack: {
    talentType: 303,
    on: [ON.ATTACK_HP_LOWER, 0.6],
    does: [strikes()],
    damageMultiple: [1],
    currentLifeHurt: 0.2,
    currentLifeHurt1: 1.2,
  },
  rattles: {
    talentType: 304,
    on: [ON.ATTACK_WARRIOR],
    does: [inflicts(TO.ENEMY_HITED, DEBUFF.PO_RUO)],
    triggerWeight: 0.6,
  },
  chomps: {
    talentType: 305,
    on: [ON.HP_HIGHER, 0.5],
    does: [gives(TO.OWNER, BUFF.FANGYU_ZHUANJING)],
    isTriggerTimes: 0,
    parry: 0.35,
    parryHurt: 0.5,
  },
  wick: {
    talentType: 306,
    on: [ON.BEGIN],
    does: [inflicts(TO.ENEMY_SYMETRIC, DEBUFF.ZUZHOU_ZHIJIAN)],
  },
  spike: {
    talentType: 307,
    on: [ON.SECOND, 4],
    does: [gives(TO.FRIEND_RANDOM, BUFF.CHONG_FENG)],
  },

  gulp: {
    talentType: 211,
    on: [ON.HP_LOWER, 0.5],
    does: [gives(TO.OWNER, BUFF.SHENGGUANG_BIHU)],
    isTriggerTimes: 0,
    numbers: ({ often, buff }) => [amount(buff), often, buff.duration],
  },
  grumbo: {
    talentType: 212,
    on: [ON.ATTACK_TIME, 4],
    does: [strikes(), inflicts(TO.ENEMY_ALL, DEBUFF.DIZZY)],
    damageMultiple: [2],
    numbers: ({ skill, often, debuff }) => [percent(skill.damageMultiple[0]), often, debuff.duration],
  },
  scorch: {
    talentType: 213,
    on: [ON.SECOND, 4],
    does: [inflicts(TO.WORLD_POS, DEBUFF.RONGYAN_LINGYU1)],
    coordinate: [500],
    numbers: ({ often, debuff }) => [hit(debuff), often, debuff.duration],
  },
};

/** The skills of the guild bosses and the snow bosses, by unit id. */
export const EVENT_BOSS_SKILLS: Record<number, SkillRecipe | undefined> = {
  6010: {
    talentType: 201,
    on: [ON.SECOND, 8],
    does: [gives(TO.OWNER, BUFF.YEMAN_CHONGZHUANG)],
    numbers: ({ often, buff }) => [amount(buff), often],
  },
  6011: {
    talentType: 202,
    on: [ON.BLOOD_LOSE, 0.001],
    does: [gives(TO.OWNER, BUFF.BUSI_ZHIWANG)],
    numbers: ({ often, buff }) => [amount(buff), often, buff.layerNum],
  },
  6015: {
    talentType: 203,
    on: [ON.BEGIN_SECOND, 7],
    does: [inflicts(TO.ENEMY_HP_LOWEST, DEBUFF.SNOW_BOSS_1), gives(TO.OWNER, BUFF.SNOW_BOSS_1)],
    numbers: ({ often, buff, debuff }) => [debuff.duration, often, amount(buff), buff.duration],
  },
  6016: {
    talentType: 204,
    on: [ON.BEGIN_SECOND, 7],
    does: [inflicts(TO.ENEMY_ALL, DEBUFF.SNOW_BOSS_2), gives(TO.OWNER, BUFF.SNOW_BOSS_2)],
    numbers: ({ often, buff, debuff }) => [amount(debuff), often, amount(buff), buff.duration],
  },
  6017: {
    talentType: 205,
    on: [ON.BEGIN_SECOND, 7],
    does: [inflicts(TO.ENEMY_ATTACK_HIGHEST, DEBUFF.SNOW_BOSS_3), gives(TO.OWNER, BUFF.SNOW_BOSS_3)],
    numbers: ({ often, buff, debuff }) => [debuff.duration, often, amount(buff), buff.duration],
  },
  6018: {
    talentType: 206,
    on: [ON.ATTACK_TIME, 3],
    does: [inflicts(TO.ENEMY_HITED, DEBUFF.SNOW_BOSS_4), gives(TO.OWNER, BUFF.SNOW_BOSS_4)],
    numbers: ({ often, buff, debuff }) => [hit(debuff), often, amount(buff), buff.duration],
  },
};
