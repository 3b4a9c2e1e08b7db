/** The skills of monsters and bosses. They have no upgrades: their stage makes them stronger. */
import {
  BUFF_TYPE as BUFF,
  DEBUFF_TYPE as DEBUFF,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import type { Figure } from '../figureIds';
import { GUARD_SKILLS } from './guardSkills';
import { LAND_SKILLS } from './landSkills';
import { amount, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

export const MONSTER_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  ...LAND_SKILLS,
  ...GUARD_SKILLS,
  gloop: {
    talentType: 300,
    on: [ON.ATTACK],
    does: [
      [DO.DAMAGE, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    triggerWeight: 0.3,
    damageMultiple: [1.5],
    debuffId: [DEBUFF.SPEED_LESS],
  },
  puffcap: {
    talentType: 301,
    on: [ON.DIE],
    does: [[DO.DEBUFF, TO.WORLD]],
    isTriggerTimes: 0,
    debuffId: [DEBUFF.SIWANG_BAOFU],
  },
  snatch: {
    talentType: 302,
    on: [ON.ATTACK_HP_HIGHER, 0.6],
    does: [[DO.DAMAGE, TO.ENEMY_HITED]],
    damageMultiple: [1.6, 2.2],
  },
  flapjack: {
    talentType: 303,
    on: [ON.ATTACK_HP_LOWER, 0.6],
    does: [[DO.DAMAGE, TO.ENEMY_HITED]],
    damageMultiple: [1],
    currentLifeHurt: 0.2,
    currentLifeHurt1: 1.2,
  },
  rattles: {
    talentType: 304,
    on: [ON.ATTACK_WARRIOR],
    does: [[DO.DEBUFF, TO.ENEMY_HITED]],
    triggerWeight: 0.6,
    debuffId: [DEBUFF.PO_RUO],
  },
  chomps: {
    talentType: 305,
    on: [ON.HP_HIGHER, 0.5],
    does: [[DO.BUFF, TO.OWNER]],
    isTriggerTimes: 0,
    buffId: [BUFF.FANGYU_ZHUANJING],
    parry: 0.35,
    parryHurt: 0.5,
  },
  wick: {
    talentType: 306,
    on: [ON.BEGIN],
    does: [[DO.DEBUFF, TO.ENEMY_SYMETRIC]],
    debuffId: [DEBUFF.ZUZHOU_ZHIJIAN],
  },
  spike: {
    talentType: 307,
    on: [ON.SECOND, 4],
    does: [[DO.BUFF, TO.FRIEND_RANDOM]],
    buffId: [BUFF.CHONG_FENG],
  },

  gulp: {
    talentType: 211,
    on: [ON.HP_LOWER, 0.5],
    does: [[DO.BUFF, TO.OWNER]],
    isTriggerTimes: 0,
    buffId: [BUFF.SHENGGUANG_BIHU],
    numbers: ({ skill, buff }) => [amount(buff), percent(skill.triggerConditionNum), buff.duration],
  },
  grumbo: {
    talentType: 212,
    on: [ON.ATTACK_TIME, 4],
    does: [
      [DO.DAMAGE, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_ALL],
    ],
    damageMultiple: [2],
    debuffId: [DEBUFF.DIZZY],
    numbers: ({ skill, debuff }) => [percent(skill.damageMultiple[0]), skill.triggerConditionNum, debuff.duration],
  },
  scorch: {
    talentType: 213,
    on: [ON.SECOND, 4],
    does: [[DO.DEBUFF, TO.WORLD_POS]],
    coordinate: [500],
    debuffId: [DEBUFF.RONGYAN_LINGYU1],
    numbers: ({ skill, debuff }) => [percent(debuff.continuedHurt), skill.triggerConditionNum, debuff.duration],
  },
};

/** Of the guild bosses and the snow bosses, by unit id. */
export const EVENT_BOSS_SKILLS: Record<number, SkillRecipe | undefined> = {
  6010: {
    talentType: 201,
    on: [ON.SECOND, 8],
    does: [[DO.BUFF, TO.OWNER]],
    buffId: [BUFF.YEMAN_CHONGZHUANG],
    numbers: ({ skill, buff }) => [amount(buff), skill.triggerConditionNum],
  },
  6011: {
    talentType: 202,
    on: [ON.BLOOD_LOSE, 0.001],
    does: [[DO.BUFF, TO.OWNER]],
    buffId: [BUFF.BUSI_ZHIWANG],
    numbers: ({ skill, buff }) => [amount(buff), percent(skill.triggerConditionNum), buff.layerNum],
  },
  6015: {
    talentType: 203,
    on: [ON.BEGIN_SECOND, 7],
    does: [
      [DO.DEBUFF, TO.ENEMY_HP_LOWEST],
      [DO.BUFF, TO.OWNER],
    ],
    debuffId: [DEBUFF.SNOW_BOSS_1],
    buffId: [BUFF.SNOW_BOSS_1],
    numbers: ({ skill, buff, debuff }) => [debuff.duration, skill.triggerConditionNum, amount(buff), buff.duration],
  },
  6016: {
    talentType: 204,
    on: [ON.BEGIN_SECOND, 7],
    does: [
      [DO.DEBUFF, TO.ENEMY_ALL],
      [DO.BUFF, TO.OWNER],
    ],
    debuffId: [DEBUFF.SNOW_BOSS_2],
    buffId: [BUFF.SNOW_BOSS_2],
    numbers: ({ skill, buff, debuff }) => [amount(debuff), skill.triggerConditionNum, amount(buff), buff.duration],
  },
  6017: {
    talentType: 205,
    on: [ON.BEGIN_SECOND, 7],
    does: [
      [DO.DEBUFF, TO.ENEMY_ATTACK_HIGHEST],
      [DO.BUFF, TO.OWNER],
    ],
    debuffId: [DEBUFF.SNOW_BOSS_3],
    buffId: [BUFF.SNOW_BOSS_3],
    numbers: ({ skill, buff, debuff }) => [debuff.duration, skill.triggerConditionNum, amount(buff), buff.duration],
  },
  6018: {
    talentType: 206,
    on: [ON.ATTACK_TIME, 3],
    does: [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.BUFF, TO.OWNER],
    ],
    debuffId: [DEBUFF.SNOW_BOSS_4],
    buffId: [BUFF.SNOW_BOSS_4],
    numbers: ({ skill, buff, debuff }) => [
      percent(debuff.continuedHurt),
      skill.triggerConditionNum,
      amount(buff),
      buff.duration,
    ],
  },
};
