/** Rows of skills, buffs and pets for tests, laid over the plain fixtures. */

import { BLANK_BUFF, BLANK_DEBUFF, BLANK_PET_ROW, BLANK_ROW } from '#game/data/blankRows';
import {
  BUFF_TYPE,
  type BuffRow,
  DEBUFF_TYPE,
  type DebuffRow,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  PET_SKILL_EFFECT_TYPE,
  PET_SKILL_TARGET,
  PET_SKILL_TRIGGER,
  type PetSkillRow,
  type SkillRow,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import type { FightSides } from './contract';
import { ARCHER, BOMBER, fiveAgainstFive, KNIGHT, tables } from './fixtures';
import type { FightTables } from './tables';

export interface Rows {
  /** By hero id: the base row, then the upgrades. */
  skills?: Record<number, Partial<SkillRow>[]>;
  buffs?: Partial<BuffRow>[];
  debuffs?: Partial<DebuffRow>[];
  /** The skills of the one pet; the first is its energy skill. */
  pet?: Partial<PetSkillRow>[];
}

const ACTING = { triggerConditionNum: 1, isTriggerTimes: 1, isImmunity: 1 };
const LASTING = { isOverlying: 1, onceLaye: 1, layerNum: 1, duration: 2, animationTime: 99, buffRes: 'stun' };
const PET_NAMES = { skillType: 1, talentName: '', talentDec: '', talentLevel: 1, statueLevel: 0 };

export const WITH_PET = { pet: 1, petAdd: { 1: { attack: 100, life: 0, ratio: 0 } } };

export function tablesWith({ skills = {}, buffs = [], debuffs = [], pet = [] }: Rows): FightTables {
  const [energyAbility = 0, ...touchAbility] = pet.map((_, index) => index + 1);
  const energy = { initialEnergy: 0, energyConsume: 100, energyReply: 25, killEnergy: 30 };
  const looks = { name: '', petRank: 1, petCartoon: 'nugget', petEffect: 'hit' };
  return {
    ...tables,
    heroCfg: tables.heroCfg.map((row) => ({ ...row, talentType: skills[row.uuid] ? row.uuid : 0 })),
    skillCfg: Object.entries(skills).flatMap(([uuid, rows]) =>
      rows.map((row, index) => ({
        ...BLANK_ROW,
        ...(!index && ACTING),
        talentType: Number(uuid),
        talentLevel: index + 1,
        ...row,
      })),
    ),
    buffCfg: buffs.map((row) => ({ ...BLANK_BUFF, ...(!row.buffLevel && LASTING), ...row })),
    debuffCfg: debuffs.map((row) => ({ ...BLANK_DEBUFF, ...LASTING, ...row })),
    petConfig: [{ uuid: 1, damage: 0, life: 0, energyAbility, touchAbility, ...energy, ...looks }],
    petSkillsConfig: pet.map((row, index) => ({
      ...BLANK_PET_ROW,
      ...PET_NAMES,
      ...ACTING,
      talentType: index + 1,
      ...row,
    })),
  };
}

export const skilledTables = tablesWith({
  skills: {
    [KNIGHT]: [{ triggerCondition: ON.BEGIN, effectType: [DO.BUFF], target: [TO.OWNER], buffId: [BUFF_TYPE.HU_DUN1] }],
    [ARCHER]: [
      {
        triggerCondition: ON.ATTACK,
        triggerWeight: 0.5,
        effectType: [DO.DEBUFF],
        target: [TO.ENEMY_HITED],
        debuffId: [DEBUFF_TYPE.DIZZY],
      },
    ],
    [BOMBER]: [
      {
        triggerCondition: ON.ATTACK_TIME,
        effectType: [DO.DEBUFF],
        target: [TO.WORLD],
        debuffId: [DEBUFF_TYPE.RONGYAN_LINGYU1],
      },
    ],
  },
  buffs: [{ buffId: BUFF_TYPE.HU_DUN1, duration: 9, addAttributes: ['shield'], addAttributesNum: [0.2] }],
  debuffs: [
    { debuffId: DEBUFF_TYPE.DIZZY },
    { debuffId: DEBUFF_TYPE.RONGYAN_LINGYU1, skillTimeInterval: 1, skillRange: 100, continuedHurt: 0.2 },
  ],
  pet: [
    {
      triggerCondition: PET_SKILL_TRIGGER.ENERGY,
      animation: 1,
      effectType: [PET_SKILL_EFFECT_TYPE.DAMAGE],
      target: [PET_SKILL_TARGET.ENEMY_FRONT],
      maxLifeHurt: 0.05,
      maxLifeHurt1: 5,
    },
  ],
});

export function skilledSides(): FightSides {
  const { mine, other } = fiveAgainstFive();
  return { mine: { ...mine, ...WITH_PET }, other: { ...other, ...WITH_PET } };
}
