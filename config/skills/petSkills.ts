/** The skills of pets. Active ones are used when the energy bar is full; passive ones give the whole troop a buff. */
import {
  BUFF_TYPE as BUFF,
  DEBUFF_TYPE as DEBUFF,
  PET_SKILL_EFFECT_TYPE as DO,
  PET_SKILL_TRIGGER as ON,
  PET_SKILL_TARGET as TO,
} from '#game/data/tables';
import { bulletOf } from '../bullets';
import { amount, percent } from './numbers';
import type { PetSkillRecipe } from './petSkillRows';

/** Each is named after the sign on its icon. */
export const ACTIVE_SKILLS = {
  scratch: {
    talentType: 1,
    does: [[DO.DAMAGE, TO.ENEMY_FRONT]],
    maxLifeHurt: 0.06,
    numbers: ({ skill }) => [percent(skill.maxLifeHurt)],
    grows: 'maxLifeHurt',
  },
  fangs: {
    talentType: 2,
    does: [[DO.DAMAGE, TO.ENEMY_HP_PER_LESS]],
    maxLifeHurt: 0.08,
    numbers: ({ skill }) => [percent(skill.maxLifeHurt)],
    grows: 'maxLifeHurt',
  },
  ram: {
    talentType: 3,
    does: [[DO.DAMAGE, TO.ENEMY_FRONT2]],
    currentLifeHurt: 0.07,
    additionalRepel: 140,
    numbers: ({ skill }) => [percent(skill.currentLifeHurt)],
    grows: 'currentLifeHurt',
  },
  snake: {
    talentType: 4,
    does: [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.BULLET, TO.ENEMY_HITED],
    ],
    debuffId: [DEBUFF.DUYE_QINXI],
    bulletId: [bulletOf('petSpit')],
    numbers: ({ debuff }) => [amount(debuff), debuff.duration],
  },
  leaf: {
    talentType: 5,
    does: [[DO.BUFF, TO.FRIEND_HP_PER_LESS]],
    buffId: [BUFF.ZIRAN_ZHUFU1],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  ghost: {
    talentType: 6,
    does: [
      [DO.DEBUFF, TO.ENEMY_ATTACK_HIGHEST],
      [DO.BUFF, TO.FRIEND_ATTACK_HIGHEST1],
    ],
    debuffId: [DEBUFF.TUNSHI_NENGLIANG],
    buffId: [BUFF.TUNSHI_NENGLIANG],
    numbers: ({ buff, debuff }) => [amount(debuff), debuff.duration, amount(buff)],
  },
  thunder: {
    talentType: 7,
    does: [[DO.DEBUFF, TO.ENEMY_LONG]],
    debuffId: [DEBUFF.SHAOBING_YINJI1],
    numbers: ({ debuff }) => [debuff.duration],
  },
  bubble: {
    talentType: 8,
    does: [[DO.BUFF, TO.FRIEND_FRONT]],
    buffId: [BUFF.HU_DUN1],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  iceBlock: {
    talentType: 9,
    does: [[DO.DEBUFF, TO.ENEMY_SHORT]],
    debuffId: [DEBUFF.BINGSHUANG_JUSHI1],
    numbers: ({ debuff }) => [debuff.duration],
  },
  meteor: {
    talentType: 10,
    does: [
      [DO.DEBUFF, TO.WORLD],
      [DO.BULLET, TO.ENEMY_HITED],
    ],
    maxLifeHurt: 0.06,
    debuffId: [DEBUFF.FUYOU_GUANGHUAN1],
    bulletId: [bulletOf('petComet')],
    numbers: ({ skill, debuff, inner }) => [
      percent(inner.debuff.additionalHurt),
      debuff.duration,
      percent(skill.maxLifeHurt),
    ],
  },
  purify: {
    talentType: 11,
    does: [[DO.BUFF, TO.FRIENDS]],
    buffId: [BUFF.SHENSHENG_JINGHUA],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  spikes: {
    talentType: 12,
    does: [[DO.BUFF, TO.FRIEND_SHORT]],
    buffId: [BUFF.JIAN_JIA2],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  battery: {
    talentType: 13,
    does: [[DO.BUFF, TO.FRIEND_LONG]],
    buffId: [BUFF.NENGLIANG_FUYU],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  owl: {
    talentType: 14,
    does: [[DO.BUFF, TO.FRIEND_ATTACK_HIGHEST2]],
    buffId: [BUFF.SHUXING_QIEQU],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  dragon: {
    talentType: 15,
    does: [
      [DO.DAMAGE, TO.ENEMY_ALL],
      [DO.DEBUFF, TO.ENEMY_ALL],
    ],
    maxLifeHurt: 0.04,
    additionalRepel: 40,
    debuffId: [DEBUFF.KUANGLONG_ZHINV],
    numbers: ({ skill, debuff }) => [percent(skill.maxLifeHurt), debuff.duration],
    grows: 'maxLifeHurt',
  },
  ray: {
    talentType: 16,
    does: [[DO.BUFF, TO.FRIENDS]],
    buffId: [BUFF.CIYUAN_SHENGGUANG2],
    numbers: ({ buff }) => [amount(buff), buff.duration],
  },
  sprout: {
    talentType: 17,
    does: [[DO.BUFF, TO.WORLD_POS]],
    coordinate: [220],
    buffId: [BUFF.FUYOU_GUANGHUAN1],
    numbers: ({ buff, inner }) => [amount(inner.buff), buff.duration],
  },
  maw: {
    talentType: 18,
    does: [[DO.BUFF, TO.FRIEND_ATTACK_HIGHEST2]],
    buffId: [BUFF.DIXUE_LINGYU2],
    numbers: ({ buff }) => [amount(buff), buff.duration, percent(buff.addAttributesNum[1])],
  },
  tornado: {
    talentType: 19,
    does: [[DO.DEBUFF, TO.ENEMY_ALL]],
    debuffId: [DEBUFF.JIHAN_FENGBAO1, DEBUFF.BINGSHUANG_JUSHI2],
    debuffWeight: [1, 1],
    numbers: ({ debuffs: [limp, numbness] }) => [amount(limp), limp.duration, amount(numbness)],
  },
} satisfies Record<string, PetSkillRecipe>;

const passive = (talentType: number, talentName: string, buffId: BUFF, on: PetSkillRecipe['on']): PetSkillRecipe => ({
  talentType,
  talentName,
  on,
  does: [[DO.BUFF, TO.FRIENDS]],
  buffId: [buffId],
});

export const PASSIVE_SKILLS = {
  power1: passive(21, 'CW_BD_1', BUFF.CHUJI_QIANGLI, [ON.BEGIN]),
  power2: passive(22, 'CW_BD_1', BUFF.DIJI_QIANGLI, [ON.BEGIN]),
  power3: passive(23, 'CW_BD_1', BUFF.ZHONGJI_QIANGLI, [ON.BEGIN]),
  power4: passive(24, 'CW_BD_1', BUFF.GAOJI_QIANGLI, [ON.BEGIN]),
  guard1: passive(25, 'CW_BD_2', BUFF.CHUJI_FANGYU, [ON.BEGIN]),
  guard2: passive(26, 'CW_BD_2', BUFF.DIJI_FANGYU, [ON.BEGIN]),
  guard3: passive(27, 'CW_BD_2', BUFF.ZHONGJI_FANGYU, [ON.BEGIN]),
  guard4: passive(28, 'CW_BD_2', BUFF.GAOJI_FANGYU, [ON.BEGIN]),
  bloodRain: passive(29, 'CW_BD_3', BUFF.SHIXUE_KUANGRE, [ON.HERO_DIE]),
  snowball: passive(30, 'CW_BD_4', BUFF.QIANG_LI, [ON.SECOND_ONCE, 10]),
  magnet: passive(31, 'CW_BD_5', BUFF.FU_SU, [ON.SECOND, 7]),
};
