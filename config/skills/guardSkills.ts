/** The skills of monsters that are met in one mode only: a tower, a trial, the abyss, the cave, beside a caged pet. */
import { BUFF_TYPE as BUFF, DEBUFF_TYPE as DEBUFF, SKILL_TRIGGER as ON, SKILL_TARGET as TO } from '#game/data/tables';
import type { Figure } from '../figureIds';
import { gives, heals, inflicts } from './effects';
import { amount, hit, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

const TOWER_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  clank: {
    talentType: 320,
    on: [ON.ATTACK_TIME, 3],
    does: [gives(TO.OWNER, BUFF.JUJIAN_HUIWU), inflicts(TO.ENEMY_HITED, DEBUFF.ZHAN_JI, DEBUFF.MAN_LI)],
    numbers: ({ often, buff, debuffs: [dent] }) => [amount(buff), often, amount(dent), dent.duration],
  },
  toot: {
    talentType: 321,
    on: [ON.BEGIN_SECOND, 9],
    does: [
      gives(TO.FRIENDS, BUFF.ZHANDOU_YIZHI),
      gives(TO.OWNER, BUFF.XULI_YIJI),
      inflicts(TO.ENEMY_SYMETRIC, DEBUFF.XULI_YIJI),
    ],
    numbers: ({ often, buffs: [ward, might], debuff }) => [ward.duration, often, amount(might), debuff.duration],
  },
  tome: {
    talentType: 322,
    on: [ON.SECOND, 8],
    does: [
      gives(TO.OWNER, BUFF.SHENSHENG_JINGHUA2, BUFF.MO_FA_JIAN),
      inflicts(TO.ENEMY_HITED, DEBUFF.SHENZHUI_MENGYAN1, DEBUFF.SHENZHUI_MENGYAN2),
    ],
    numbers: ({ often, buffs: [ward], debuffs: [sleep, nightmare] }) => [
      sleep.duration,
      often,
      hit(nightmare),
      ward.duration,
    ],
  },
  snare: {
    talentType: 323,
    on: [ON.ATTACK_TIME, 3],
    does: [
      gives(TO.OWNER, [BUFF.JINGZHUN_BIAOJI, BUFF.SU_SHE, BUFF.DOUBLE_SHOOT, BUFF.JU_JI, BUFF.CHUAN_XIN_JIAN]),
      inflicts(TO.ENEMY_HITED, DEBUFF.SHAOBING_YINJI2, DEBUFF.HUIXUAN_ZHIREN),
    ],
    poInvincible: 1,
    buffWeight: [1, 1, 1, 1, 1],
    numbers: ({ often, debuffs: [mark] }) => [percent(mark.additionalHurt), often, mark.duration],
  },
};

const TRIAL_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  penny: {
    talentType: 324,
    on: [ON.ATTACK],
    does: [gives(TO.OWNER, BUFF.GONGJI_QIEQU), inflicts(TO.ENEMY_HITED, DEBUFF.GONGJI_QIEQU)],
    triggerWeight: 0.3,
    numbers: ({ often, buff }) => [amount(buff), often, buff.duration],
  },
  quiz: {
    talentType: 325,
    on: [ON.SECOND, 7],
    does: [
      gives(TO.OWNER, BUFF.ZHIMING_YIJI),
      inflicts(TO.ENEMY_HITED, DEBUFF.BAO_NV),
      inflicts(TO.ENEMY_ALL, DEBUFF.SHUXING_QIEQU),
    ],
    numbers: ({ often, buff, debuffs: [stun, doubt] }) => [stun.duration, often, amount(doubt), amount(buff)],
  },
  rivet: {
    talentType: 326,
    on: [ON.ATTACK_TIME, 3],
    does: [gives(TO.WORLD, BUFF.ZHONG_JI), inflicts(TO.ENEMY_HITED, DEBUFF.ZHONG_JI, DEBUFF.TIAN_LEI1)],
    numbers: ({ often, buff, debuffs: [stun, spark] }) => [hit(buff), often, hit(spark), stun.duration],
  },
  bramble: {
    talentType: 327,
    on: [ON.SECOND, 6],
    does: [
      gives(TO.OWNER, BUFF.ZIRAN_ZHUFU3),
      gives(TO.FRIENDS, BUFF.ZIRAN_ZHUFU2, BUFF.ZIRAN_ZHUFU4),
      heals(TO.FRIENDS),
      inflicts(TO.ENEMY_HITED, DEBUFF.TENGWAN_CHANRAO),
    ],
    cureEffect: 0.25,
    numbers: ({ skill, often, buffs: [, , cover], debuff }) => [
      percent(skill.cureEffect),
      often,
      amount(cover),
      debuff.duration,
    ],
  },
};

const ABYSS_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  murk: {
    talentType: 328,
    on: [ON.ATTACK],
    does: [gives(TO.OWNER, BUFF.FEIXUE_ZHIREN, BUFF.DIXUE_LINGYU1), inflicts(TO.ENEMY_HITED, DEBUFF.FEIXUE_ZHIREN)],
    triggerWeight: 0.4,
    numbers: ({ often, buffs: [taste, thirst], debuff }) => [hit(debuff), often, amount(thirst), amount(taste)],
  },
  gloom: {
    talentType: 329,
    on: [ON.SECOND, 7],
    does: [
      gives(TO.WORLD_POS, BUFF.WANGLING_SHESHOU),
      gives(TO.FRIEND_FRONT, BUFF.WANGLING_HUWEI),
      gives(TO.FRIENDS, BUFF.FUYOU_GUANGHUAN2),
    ],
    coordinate: [420],
    numbers: ({ often, buffs: [dark, guard, might] }) => [
      hit(dark),
      often,
      dark.duration,
      amount(guard),
      amount(might),
    ],
  },
  dusk: {
    talentType: 330,
    on: [ON.BLOOD_LOSE, 0.25],
    does: [gives(TO.OWNER, BUFF.XUEZHI_QIYUE, BUFF.LINGHUN_JIQU), inflicts(TO.ENEMY_HITED, DEBUFF.XUEZHI_QIYUE)],
    numbers: ({ often, buffs: [rage, thirst], debuff }) => [amount(rage), often, amount(thirst), amount(debuff)],
  },
};

const CAVE_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  geode: {
    talentType: 331,
    on: [ON.ATTACK_TIME, 5],
    does: [
      gives(TO.OWNER, BUFF.GAOBAO_XIANDAN),
      inflicts(TO.ENEMY_HITED, DEBUFF.BAOLIE_RONGYAN, DEBUFF.GAOBAO_XIANDAN2),
    ],
    numbers: ({ often, buff, debuffs: [burst, core] }) => [hit(burst), often, hit(core), amount(buff)],
  },
  lode: {
    talentType: 332,
    on: [ON.BEGIN_SECOND, 10],
    does: [gives(TO.OWNER, BUFF.HU_DUN2), gives(TO.FRIENDS, BUFF.JIAN_JIA1)],
    numbers: ({ often, buffs: [life, thorns] }) => [amount(life), often, amount(thorns), thorns.duration],
  },
  nab: {
    talentType: 333,
    on: [ON.BLOOD_LOSE, 0.3],
    does: [gives(TO.OWNER, BUFF.KUANG_BAO, BUFF.DIXUE_LINGYU3, BUFF.CIYUAN_SHENGGUANG)],
    numbers: ({ often, buffs: [rage, hide] }) => [amount(rage), often, rage.duration, amount(hide)],
  },
};

export const GUARD_SKILLS = { ...TOWER_SKILLS, ...TRIAL_SKILLS, ...ABYSS_SKILLS, ...CAVE_SKILLS };
