/** The skills of the monsters of the later lands. */
import {
  BUFF_TYPE as BUFF,
  DEBUFF_TYPE as DEBUFF,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import type { Figure } from '../figureIds';
import { amount, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

const MAGIC = 2;

export const LAND_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  slush: {
    talentType: 308,
    on: [ON.ATTACK],
    does: [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    triggerWeight: 0.5,
    debuffId: [DEBUFF.JIHAN_FENGBAO1, DEBUFF.BINGSHUANG_JUSHI2],
    numbers: ({ skill, debuff, debuffs }) => [
      amount(debuff),
      percent(skill.triggerWeight),
      amount(debuffs[1]),
      debuff.duration,
    ],
  },
  flurry: {
    talentType: 309,
    on: [ON.SECOND, 5],
    does: [[DO.BUFF, TO.OWNER]],
    buffId: [BUFF.TOU_XI],
    numbers: ({ skill, buff }) => [amount(buff), skill.triggerConditionNum, buff.duration],
  },
  booty: {
    talentType: 310,
    on: [ON.BEGIN_SECOND, 9],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_SYMETRIC],
    ],
    buffId: [BUFF.GE_DANG, BUFF.XIANG_MO],
    debuffId: [DEBUFF.FANGYU_ZITAI],
    numbers: ({ skill, buff, debuff }) => [amount(buff), skill.triggerConditionNum, buff.duration, amount(debuff)],
  },
  coral: {
    talentType: 311,
    on: [ON.ATTACK_TIME, 3],
    does: [[DO.DEBUFF, TO.ENEMY_HITED]],
    debuffId: [DEBUFF.JUEDI_CHUANCI1, DEBUFF.JUEDI_CHUANCI2, DEBUFF.JUEDI_CHUANCI3],
    debuffWeight: [2, 2, 1],
    numbers: ({ skill, debuff, debuffs }) => [
      amount(debuff),
      skill.triggerConditionNum,
      amount(debuffs[1]),
      debuffs[2].duration,
    ],
  },
  sludge: {
    talentType: 312,
    on: [ON.ATTACK],
    does: [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    triggerWeight: 0.4,
    debuffId: [DEBUFF.SHENYUAN_JUDU1, DEBUFF.SHENYUAN_JUDU2],
    numbers: ({ skill, debuff, debuffs }) => [
      amount(debuff),
      percent(skill.triggerWeight),
      amount(debuffs[1]),
      debuff.duration,
    ],
  },
  wisp: {
    talentType: 313,
    on: [ON.SECOND, 7],
    does: [
      [DO.BUFF, TO.FRIENDS],
      [DO.BUFF, TO.OWNER],
    ],
    buffId: [BUFF.YUAN_SU_DAN, BUFF.FASHU_BODONG],
    numbers: ({ skill, buff, buffs }) => [amount(buff), skill.triggerConditionNum, buff.duration, amount(buffs[1])],
  },
  ember: {
    talentType: 314,
    on: [ON.SECOND, 6],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DAMAGE, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    damageMultiple: [2],
    buffId: [BUFF.HUO_DUN],
    debuffId: [DEBUFF.HUOYAN_CHONGJI2],
    numbers: ({ skill, buff, debuff }) => [
      percent(buff.skillHurt),
      skill.triggerConditionNum,
      buff.duration,
      percent(skill.damageMultiple[0]),
      amount(debuff),
    ],
  },
  vault: {
    talentType: 315,
    on: [ON.BEGIN],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
    ],
    buffId: [BUFF.FANG_YU, BUFF.KANGXING_PIFU1],
    immunePre: 0.3,
    immuneType: MAGIC,
    numbers: ({ skill, buff, buffs }) => [percent(skill.immunePre), amount(buff), amount(buffs[1]), buff.duration],
  },
};
