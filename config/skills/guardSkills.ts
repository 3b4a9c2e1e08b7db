/** The skills of the monsters that are met in one mode alone: in a tower, a trial, the abyss, the cave, beside a caged pet. */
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

const TOWER_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  clank: {
    talentType: 320,
    on: [ON.ATTACK_TIME, 3],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    buffId: [BUFF.JUJIAN_HUIWU],
    debuffId: [DEBUFF.ZHAN_JI, DEBUFF.MAN_LI],
    numbers: ({ skill, buff, debuff }) => [amount(buff), skill.triggerConditionNum, amount(debuff), debuff.duration],
  },
  toot: {
    talentType: 321,
    on: [ON.BEGIN_SECOND, 9],
    does: [
      [DO.BUFF, TO.FRIENDS],
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_SYMETRIC],
    ],
    buffId: [BUFF.ZHANDOU_YIZHI, BUFF.XULI_YIJI],
    debuffId: [DEBUFF.XULI_YIJI],
    numbers: ({ skill, buff, buffs, debuff }) => [
      buff.duration,
      skill.triggerConditionNum,
      amount(buffs[1]),
      debuff.duration,
    ],
  },
  tome: {
    talentType: 322,
    on: [ON.SECOND, 8],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    buffId: [BUFF.SHENSHENG_JINGHUA2, BUFF.MO_FA_JIAN],
    debuffId: [DEBUFF.SHENZHUI_MENGYAN1, DEBUFF.SHENZHUI_MENGYAN2],
    numbers: ({ skill, buff, debuff, debuffs }) => [
      debuff.duration,
      skill.triggerConditionNum,
      percent(debuffs[1].continuedHurt),
      buff.duration,
    ],
  },
  snare: {
    talentType: 323,
    on: [ON.ATTACK_TIME, 3],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    poInvincible: 1,
    buffId: [BUFF.JINGZHUN_BIAOJI, BUFF.SU_SHE, BUFF.DOUBLE_SHOOT, BUFF.JU_JI, BUFF.CHUAN_XIN_JIAN],
    buffWeight: [1, 1, 1, 1, 1],
    debuffId: [DEBUFF.SHAOBING_YINJI2, DEBUFF.HUIXUAN_ZHIREN],
    numbers: ({ skill, debuff }) => [percent(debuff.additionalHurt), skill.triggerConditionNum, debuff.duration],
  },
};

const TRIAL_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  penny: {
    talentType: 324,
    on: [ON.ATTACK],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    triggerWeight: 0.3,
    buffId: [BUFF.GONGJI_QIEQU],
    debuffId: [DEBUFF.GONGJI_QIEQU],
    numbers: ({ skill, buff }) => [amount(buff), percent(skill.triggerWeight), buff.duration],
  },
  quiz: {
    talentType: 325,
    on: [ON.SECOND, 7],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_ALL],
    ],
    buffId: [BUFF.ZHIMING_YIJI],
    debuffId: [DEBUFF.BAO_NV, DEBUFF.SHUXING_QIEQU],
    numbers: ({ skill, debuff, debuffs, buff }) => [
      debuff.duration,
      skill.triggerConditionNum,
      amount(debuffs[1]),
      amount(buff),
    ],
  },
  rivet: {
    talentType: 326,
    on: [ON.ATTACK_TIME, 3],
    does: [
      [DO.BUFF, TO.WORLD],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    buffId: [BUFF.ZHONG_JI],
    debuffId: [DEBUFF.ZHONG_JI, DEBUFF.TIAN_LEI1],
    numbers: ({ skill, buff, debuff, debuffs }) => [
      percent(buff.skillHurt),
      skill.triggerConditionNum,
      percent(debuffs[1].continuedHurt),
      debuff.duration,
    ],
  },
  bramble: {
    talentType: 327,
    on: [ON.SECOND, 6],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.FRIENDS],
      [DO.BUFF, TO.FRIENDS],
      [DO.RECOVERY, TO.FRIENDS],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    cureEffect: 0.25,
    buffId: [BUFF.ZIRAN_ZHUFU3, BUFF.ZIRAN_ZHUFU2, BUFF.ZIRAN_ZHUFU4],
    debuffId: [DEBUFF.TENGWAN_CHANRAO],
    numbers: ({ skill, buffs, debuff }) => [
      percent(skill.cureEffect),
      skill.triggerConditionNum,
      amount(buffs[2]),
      debuff.duration,
    ],
  },
};

const ABYSS_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  murk: {
    talentType: 328,
    on: [ON.ATTACK],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    triggerWeight: 0.4,
    buffId: [BUFF.FEIXUE_ZHIREN, BUFF.DIXUE_LINGYU1],
    debuffId: [DEBUFF.FEIXUE_ZHIREN],
    numbers: ({ skill, buff, buffs, debuff }) => [
      percent(debuff.continuedHurt),
      percent(skill.triggerWeight),
      amount(buffs[1]),
      amount(buff),
    ],
  },
  gloom: {
    talentType: 329,
    on: [ON.SECOND, 7],
    does: [
      [DO.BUFF, TO.WORLD_POS],
      [DO.BUFF, TO.FRIEND_FRONT],
      [DO.BUFF, TO.FRIENDS],
    ],
    coordinate: [420],
    buffId: [BUFF.WANGLING_SHESHOU, BUFF.WANGLING_HUWEI, BUFF.FUYOU_GUANGHUAN2],
    numbers: ({ skill, buff, buffs }) => [
      percent(buff.skillHurt),
      skill.triggerConditionNum,
      buff.duration,
      amount(buffs[1]),
      amount(buffs[2]),
    ],
  },
  dusk: {
    talentType: 330,
    on: [ON.BLOOD_LOSE, 0.25],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    buffId: [BUFF.XUEZHI_QIYUE, BUFF.LINGHUN_JIQU],
    debuffId: [DEBUFF.XUEZHI_QIYUE],
    numbers: ({ skill, buff, buffs, debuff }) => [
      amount(buff),
      percent(skill.triggerConditionNum),
      amount(buffs[1]),
      amount(debuff),
    ],
  },
};

const CAVE_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  geode: {
    talentType: 331,
    on: [ON.ATTACK_TIME, 5],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.DEBUFF, TO.ENEMY_HITED],
    ],
    buffId: [BUFF.GAOBAO_XIANDAN],
    debuffId: [DEBUFF.BAOLIE_RONGYAN, DEBUFF.GAOBAO_XIANDAN2],
    numbers: ({ skill, buff, debuff, debuffs }) => [
      percent(debuff.continuedHurt),
      skill.triggerConditionNum,
      percent(debuffs[1].continuedHurt),
      amount(buff),
    ],
  },
  lode: {
    talentType: 332,
    on: [ON.BEGIN_SECOND, 10],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.FRIENDS],
    ],
    buffId: [BUFF.HU_DUN2, BUFF.JIAN_JIA1],
    numbers: ({ skill, buff, buffs }) => [amount(buff), skill.triggerConditionNum, amount(buffs[1]), buff.duration],
  },
  nab: {
    talentType: 333,
    on: [ON.BLOOD_LOSE, 0.3],
    does: [
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
      [DO.BUFF, TO.OWNER],
    ],
    buffId: [BUFF.KUANG_BAO, BUFF.DIXUE_LINGYU3, BUFF.CIYUAN_SHENGGUANG],
    numbers: ({ skill, buff, buffs }) => [
      amount(buff),
      percent(skill.triggerConditionNum),
      buff.duration,
      amount(buffs[1]),
    ],
  },
};

export const GUARD_SKILLS = { ...TOWER_SKILLS, ...TRIAL_SKILLS, ...ABYSS_SKILLS, ...CAVE_SKILLS };
