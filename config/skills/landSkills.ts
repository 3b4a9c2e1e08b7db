/** The skills of the monsters of the later lands. */
import { BUFF_TYPE as BUFF, DEBUFF_TYPE as DEBUFF, SKILL_TRIGGER as ON, SKILL_TARGET as TO } from '#game/data/tables';
import type { Figure } from '../figureIds';
import { gives, inflicts, strikes } from './effects';
import { amount, hit, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

const MAGIC = 2;

export const LAND_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  slush: {
    talentType: 308,
    on: [ON.ATTACK],
    does: [inflicts(TO.ENEMY_HITED, DEBUFF.JIHAN_FENGBAO1, DEBUFF.BINGSHUANG_JUSHI2)],
    triggerWeight: 0.5,
    numbers: ({ often, debuffs: [chill, numbness] }) => [amount(chill), often, amount(numbness), chill.duration],
  },
  flurry: {
    talentType: 309,
    on: [ON.SECOND, 5],
    does: [gives(TO.OWNER, BUFF.TOU_XI)],
    numbers: ({ often, buff }) => [amount(buff), often, buff.duration],
  },
  booty: {
    talentType: 310,
    on: [ON.BEGIN_SECOND, 9],
    does: [gives(TO.OWNER, BUFF.GE_DANG, BUFF.XIANG_MO), inflicts(TO.ENEMY_SYMETRIC, DEBUFF.FANGYU_ZITAI)],
    numbers: ({ often, buffs: [resist], debuff }) => [amount(resist), often, resist.duration, amount(debuff)],
  },
  coral: {
    talentType: 311,
    on: [ON.ATTACK_TIME, 3],
    does: [inflicts(TO.ENEMY_HITED, [DEBUFF.JUEDI_CHUANCI1, DEBUFF.JUEDI_CHUANCI2, DEBUFF.JUEDI_CHUANCI3])],
    debuffWeight: [2, 2, 1],
    numbers: ({ often, debuffs: [limp, push, stun] }) => [amount(limp), often, amount(push), stun.duration],
  },
  sludge: {
    talentType: 312,
    on: [ON.ATTACK],
    does: [inflicts(TO.ENEMY_HITED, DEBUFF.SHENYUAN_JUDU1, DEBUFF.SHENYUAN_JUDU2)],
    triggerWeight: 0.4,
    numbers: ({ often, debuffs: [sickness, weakness] }) => [
      amount(sickness),
      often,
      amount(weakness),
      sickness.duration,
    ],
  },
  wisp: {
    talentType: 313,
    on: [ON.SECOND, 7],
    does: [gives(TO.FRIENDS, BUFF.YUAN_SU_DAN), gives(TO.OWNER, BUFF.FASHU_BODONG)],
    numbers: ({ often, buffs: [magic, pierce] }) => [amount(magic), often, magic.duration, amount(pierce)],
  },
  ember: {
    talentType: 314,
    on: [ON.SECOND, 6],
    does: [gives(TO.OWNER, BUFF.HUO_DUN), strikes(), inflicts(TO.ENEMY_HITED, DEBUFF.HUOYAN_CHONGJI2)],
    damageMultiple: [2],
    numbers: ({ skill, often, buff, debuff }) => [
      hit(buff),
      often,
      buff.duration,
      percent(skill.damageMultiple[0]),
      amount(debuff),
    ],
  },
  vault: {
    talentType: 315,
    on: [ON.BEGIN],
    does: [gives(TO.OWNER, BUFF.FANG_YU, BUFF.KANGXING_PIFU1)],
    immunePre: 0.3,
    immuneType: MAGIC,
    numbers: ({ skill, buffs: [guard, resist] }) => [
      percent(skill.immunePre),
      amount(guard),
      amount(resist),
      guard.duration,
    ],
  },
};
