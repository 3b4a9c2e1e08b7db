/** The skills of elite heroes: what the hero's own skill does, and more, with the elite copies of its buffs. */
import {
  BUFF_TYPE as BUFF,
  DEBUFF_TYPE as DEBUFF,
  HeroClass,
  SKILL_TRIGGER as ON,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import type { Figure } from '../figureIds';
import { gives, heals, healsInstead, inflicts, shoots, stealsLife, strikes } from './effects';
import { amount, hit, percent } from './numbers';
import type { SkillRecipe } from './skillRows';

const BELOW = 2;

/** Each is numbered 300 above the hero's own skill, whose name and sign it has. */
export const ELITE_SKILLS: Partial<Record<Figure, SkillRecipe>> = {
  pail: {
    talentType: 401,
    on: [ON.BEGIN_SECOND, 7],
    does: [gives(TO.OWNER, BUFF.FANGYU_ZITAI_ELITE, BUFF.GE_DANG_ELITE, BUFF.XIANG_MO_ELITE)],
    numbers: ({ often, buffs: [shield, resist] }) => [amount(shield), often, amount(resist), resist.duration],
  },
  crumb: {
    talentType: 412,
    on: [ON.ATTACK_TIME, 3],
    does: [gives(TO.OWNER, BUFF.KUANG_BAO_ELITE), strikes(), inflicts(TO.ENEMY_HITED, DEBUFF.XULI_YIJI_ELITE)],
    damageMultiple: [2.6],
    numbers: ({ skill, often, buff, debuff }) => [
      percent(skill.damageMultiple[0]),
      often,
      debuff.duration,
      amount(buff),
      buff.duration,
    ],
  },
  stump: {
    talentType: 419,
    on: [ON.DEADLY],
    does: [gives(TO.OWNER, BUFF.BU_QU_ELITE), heals(TO.OWNER), inflicts(TO.WORLD, DEBUFF.SIWANG_BAOFU_ELITE)],
    isTriggerTimes: 0,
    cureEffect: 2.5,
    numbers: ({ skill, buff, debuff }) => [percent(skill.cureEffect), buff.duration, hit(debuff)],
  },
  nap: {
    talentType: 402,
    on: [ON.BEGIN_SECOND_ONCE, 12],
    does: [
      gives(TO.OWNER, BUFF.JUEDUI_FANGYU_ELITE),
      inflicts(TO.ENEMY_ATTACK_HIGHEST, DEBUFF.SHENZHUI_MENGYAN1_ELITE, DEBUFF.SHENZHUI_MENGYAN2_ELITE),
    ],
    numbers: ({ often, buff, debuffs: [sleep, nightmare] }) => [amount(buff), often, sleep.duration, hit(nightmare)],
  },
  cluck: {
    talentType: 405,
    on: [ON.BLOOD_LOSE, 0.2],
    does: [gives(TO.OWNER, BUFF.YUEZHAN_YUEYONG_ELITE, BUFF.CHONG_FENG_ELITE, BUFF.ZHANDOU_YIZHI_ELITE)],
    numbers: ({ often, buffs: [rage, charge, ward] }) => [
      amount(rage),
      often,
      rage.layerNum,
      charge.duration,
      ward.duration,
    ],
  },
  marina: {
    talentType: 408,
    on: [ON.ATTACK],
    does: [strikes(), gives(TO.OWNER, BUFF.JUJIAN_HUIWU_ELITE), inflicts(TO.ENEMY_HITED, DEBUFF.ZHONG_JI_ELITE)],
    triggerWeight: 0.3,
    damageMultiple: [1.7],
    skillEffectRange: 150,
    numbers: ({ skill, often, debuff }) => [percent(skill.damageMultiple[0]), often, debuff.duration],
  },

  ladle: {
    talentType: 425,
    on: [ON.ATTACK_TIME, 3],
    does: [healsInstead(TO.FRIEND_HP_PER_LESS), gives(TO.FRIEND_HP_PER_LESS, BUFF.FANGYU_ZHUANJING_ELITE)],
    cureEffect: 2.4,
    numbers: ({ skill, often, buff }) => [percent(skill.cureEffect), often, amount(buff), buff.duration],
  },
  buzz: {
    talentType: 426,
    on: [ON.SECOND, 5],
    does: [gives(TO.WORLD, BUFF.FUYOU_GUANGHUAN1_ELITE), gives(TO.FRIEND_FRONT, BUFF.ZHU_FU_ELITE)],
    numbers: ({ often, inner, buffs: [, honey] }) => [
      percent(honey.cureEffect),
      often,
      honey.duration,
      amount(inner.buff),
    ],
  },
  brr: {
    talentType: 420,
    on: [ON.SECOND, 6],
    does: [
      gives(TO.FRIENDS, BUFF.HEIAN_SHOUHU_ELITE),
      gives(TO.OWNER, BUFF.SHENGGUANG_BIHU_ELITE),
      inflicts(TO.ENEMY_HITED, DEBUFF.PO_RUO_ELITE),
    ],
    numbers: ({ often, buffs: [guard, shield], debuff }) => [
      amount(guard),
      often,
      guard.duration,
      amount(shield),
      amount(debuff),
    ],
  },
  boo: {
    talentType: 421,
    on: [ON.BEGIN_SECOND, 5],
    does: [
      inflicts(TO.ENEMY_ATTACK_HIGHEST, DEBUFF.FEAR_ELITE),
      inflicts(TO.ENEMY_SYMETRIC, DEBUFF.ZUZHOU_ZHIJIAN_ELITE),
    ],
    // Its debuffs also reach enemies who are immune to debuffs.
    isImmunity: 0,
    numbers: ({ often, debuffs: [fear, curse] }) => [amount(fear), often, percent(curse.additionalHurt)],
  },
  morel: {
    talentType: 422,
    on: [ON.BEGIN],
    does: [gives(TO.OWNER, BUFF.ZHILIAO_GUANGHUAN_ELITE), gives(TO.FRIENDS, BUFF.KANGXING_PIFU1_ELITE)],
    isDisappear: 1,
    numbers: ({ inner, buffs: [, resist] }) => [amount(inner.buff), amount(resist), resist.duration],
  },
  bella: {
    talentType: 427,
    on: [ON.SECOND, 6],
    does: [
      heals(TO.FRIENDS),
      gives(TO.FRIENDS, BUFF.YAOGUANG_ZHUFU_ELITE, BUFF.FUYOU_GUANGHUAN2_ELITE),
      inflicts(TO.ENEMY_ALL, DEBUFF.FANGYU_ZITAI_ELITE),
    ],
    cureEffect: 0.5,
    numbers: ({ skill, often, buffs: [aim, might], debuff }) => [
      percent(skill.cureEffect),
      often,
      amount(aim),
      amount(might),
      amount(debuff),
    ],
  },

  twig: {
    talentType: 431,
    on: [ON.ATTACK_TIME, 3],
    does: [gives(TO.OWNER, BUFF.XULI_YIJI_ELITE, BUFF.JINGZHUN_BIAOJI_ELITE, BUFF.MO_FA_JIAN_ELITE), shoots('volley')],
    damageMultiple: [1],
    numbers: ({ skill, often, buffs: [might, eye] }) => [
      percent(skill.damageMultiple[0]),
      often,
      amount(might),
      amount(eye),
    ],
  },
  boom: {
    talentType: 440,
    on: [ON.ATTACK_TIME, 3],
    does: [
      gives(TO.OWNER, BUFF.GAOBAO_XIANDAN_ELITE),
      inflicts(TO.ENEMY_HITED, DEBUFF.GAOBAO_XIANDAN1_ELITE, DEBUFF.GAOBAO_XIANDAN2_ELITE),
    ],
    numbers: ({ often, buff, debuffs: [blast, charge] }) => [hit(blast), often, hit(charge), amount(buff)],
  },
  waddles: {
    talentType: 433,
    on: [ON.ATTACK],
    does: [gives(TO.OWNER, BUFF.CHUAN_XIN_JIAN_ELITE), strikes(), inflicts(TO.ENEMY_HITED, DEBUFF.SPEED_LESS_ELITE)],
    triggerWeight: 0.45,
    damageMultiple: [1],
    bonusDamageType: 2,
    bonusDamageNum: [2.8],
    bonusDamageTarget: [HeroClass.Fighter],
    numbers: ({ skill, often, buff, debuff }) => [
      percent(skill.bonusDamageNum[0]),
      often,
      debuff.duration,
      amount(buff),
    ],
  },
  meg: {
    talentType: 434,
    on: [ON.ATTACK_TIME, 3],
    does: [gives(TO.OWNER, BUFF.JU_JI_ELITE), inflicts(TO.ENEMY_HITED, DEBUFF.ZHONG_CHUANG_ELITE), shoots('harpoon')],
    damageMultiple: [1],
    numbers: ({ skill, often, buff, debuff }) => [
      percent(skill.damageMultiple[0]),
      often,
      amount(debuff),
      amount(buff),
    ],
  },
  jingles: {
    talentType: 432,
    on: [ON.ATTACK],
    does: [
      gives(TO.OWNER, [BUFF.SU_SHE_ELITE, BUFF.TOU_XI_ELITE, BUFF.ZHIMING_YIJI_ELITE]),
      inflicts(TO.ENEMY_HITED, [
        DEBUFF.XIAOCHOU_PURPLE_ELITE,
        DEBUFF.XIAOCHOU_YELLOW_ELITE,
        DEBUFF.XIAOCHOU_BLUE_ELITE,
      ]),
    ],
    triggerWeight: 0.8,
    openBuffWeight: 1,
    buffTotalWeight: [1, 1, 1, 2, 2, 2],
    numbers: ({ often, buffs: [aim, eye], debuffs: [poison, wound, ice] }) => [
      often,
      hit(poison),
      percent(wound.additionalHurt),
      ice.duration,
      amount(aim),
      amount(eye),
    ],
  },
  pepper: {
    talentType: 439,
    on: [ON.ATTACK_TIME, 3],
    does: [
      gives(TO.OWNER, BUFF.XUEZHI_QIYUE_ELITE, BUFF.DOUBLE_SHOOT_ELITE),
      inflicts(TO.ENEMY_HITED, DEBUFF.HUIXUAN_ZHIREN_ELITE),
    ],
    numbers: ({ often, buffs: [chili], debuff }) => [
      amount(chili),
      often,
      percent(chili.addAttributesNum[1]),
      amount(debuff),
    ],
  },

  spore: {
    talentType: 450,
    on: [ON.ATTACK],
    does: [inflicts(TO.ENEMY_HITED, [DEBUFF.JUDU_MOGU_ELITE, DEBUFF.XUEZHI_QIYUE_ELITE, DEBUFF.TENGWAN_CHANRAO_ELITE])],
    triggerWeight: 0.75,
    debuffWeight: [4, 2, 1],
    numbers: ({ often, debuffs: [mold, rot, vines] }) => [hit(mold), often, amount(rot), vines.duration],
  },
  hex: {
    talentType: 447,
    on: [ON.ATTACK],
    does: [
      gives(TO.OWNER, BUFF.FASHU_BODONG_ELITE),
      inflicts(TO.WORLD, DEBUFF.FUYOU_GUANGHUAN1_ELITE),
      inflicts(TO.ENEMY_HITED, DEBUFF.BIAN_YANG_ELITE),
    ],
    triggerWeight: 0.6,
    numbers: ({ often, inner, debuffs: [, sheep] }) => [
      sheep.duration,
      often,
      amount(sheep),
      percent(inner.debuff.additionalHurt),
    ],
  },
  cinder: {
    talentType: 452,
    on: [ON.ATTACK_TIME, 2],
    does: [
      gives(TO.OWNER, BUFF.HUO_DUN_ELITE, BUFF.YUAN_SU_DAN_ELITE),
      inflicts(TO.WORLD, DEBUFF.RONGYAN_LINGYU1_ELITE),
    ],
    numbers: ({ often, buffs: [fire, magic], debuff }) => [
      hit(debuff),
      often,
      debuff.duration,
      hit(fire),
      amount(magic),
    ],
  },
  bubbles: {
    talentType: 442,
    on: [ON.ATTACK_TIME, 3],
    does: [
      gives(TO.OWNER, BUFF.GONGJI_QIEQU_ELITE),
      inflicts(TO.ENEMY_HITED, DEBUFF.DIZZY_ELITE, DEBUFF.GONGJI_QIEQU_ELITE),
      shoots('splash'),
    ],
    damageMultiple: [1.2],
    numbers: ({ skill, often, buff, debuffs: [stun] }) => [
      percent(skill.damageMultiple[0]),
      often,
      stun.duration,
      amount(buff),
    ],
  },
  nibble: {
    talentType: 448,
    on: [ON.BEGIN_ATTACK],
    does: [
      stealsLife(),
      gives(TO.OWNER, BUFF.XIEE_ZHILI_ELITE, BUFF.FEIXUE_ZHIREN_ELITE),
      inflicts(TO.ENEMY_HP_LOWEST, DEBUFF.FEIXUE_ZHIREN_ELITE),
    ],
    triggerWeight: 0.3,
    suckingEffect: 0.4,
    suckingEffectCondition: BELOW,
    suckingEffectNum: 0.5,
    suckingEffectAdd: 0.4,
    numbers: ({ skill, often, buffs: [taste], debuff }) => [
      percent(skill.suckingEffect),
      often,
      percent(skill.suckingEffectNum),
      amount(taste),
      hit(debuff),
    ],
  },
  ribbit: {
    talentType: 451,
    on: [ON.BEGIN_SECOND, 8],
    does: [
      gives(TO.WORLD_POS, BUFF.ZHONG_JI_ELITE),
      inflicts(TO.ENEMY_HP_HIGH, DEBUFF.TIAN_LEI2_ELITE),
      inflicts(TO.ENEMY_HP_LOWEST, DEBUFF.TIAN_LEI1_ELITE),
    ],
    coordinate: [450],
    numbers: ({ often, buff, debuffs: [lightning, spark] }) => [amount(lightning), often, hit(spark), hit(buff)],
  },
};
