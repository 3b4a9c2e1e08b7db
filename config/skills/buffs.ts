/** What each buff does. `buffRes` names its look, `grows` the value that upgrades raise. */

import { BLANK_BUFF } from '#game/data/blankRows';
import { BUFF_TYPE, type BuffRow, SUB_BUFF_EFF_TARGET } from '#game/data/tables';
import { aura, type BaseName, effectRows, type Recipe, WHOLE_FIGHT } from './effectRows';

const { IN_SCOPE_ALL_FRIEND: FRIENDS } = SUB_BUFF_EFF_TARGET;

function gives(buffRes: string, duration: number, attributes: Record<string, number> = {}): Recipe<BuffRow> {
  return { buffRes, duration, addAttributes: Object.keys(attributes), addAttributesNum: Object.values(attributes) };
}
const growing = (...given: Parameters<typeof gives>): Recipe<BuffRow> => ({
  ...gives(...given),
  grows: 'addAttributesNum',
});
const stacking = (layerNum: number, buffRes: string, attributes: Record<string, number>) => ({
  ...growing(buffRes, WHOLE_FIGHT, attributes),
  layerNum,
});
/** A new shield replaces the old one, and so is full again. */
const shield = (buffRes: string, duration: number, share: number) => ({
  ...growing(buffRes, duration, { shield: share }),
  isOverlying: 0,
});
const strength = (damagePre: number) => growing('', WHOLE_FIGHT, { damagePre });
const toughening = (reduceHurt: number) => growing('', WHOLE_FIGHT, { reduceHurt });
const cleansing = { cleanDebuff: 1, isOverlying: 0 };

const BUFFS: Record<BaseName<typeof BUFF_TYPE>, Recipe<BuffRow>> = {
  GE_DANG: gives('glint', 4, { physicsResist: 0.3 }),
  HEIAN_SHOUHU: growing('shield', 3, { reduceHurt: 0.25 }),
  XIANG_MO: gives('glint', 4, { magicResist: 0.3 }),
  CHONG_FENG: gives('haste', 3, { movingSpeedPre: 0.5, damagePre: 0.4 }),
  KUANG_BAO: gives('glint', 5, { damagePre: 0.3, additionalHurt: 0.1 }),
  YUEZHAN_YUEYONG: stacking(4, 'rage', { damagePre: 0.15 }),
  SU_SHE: gives('glint', 4, { attackSpeedPre: 0.5 }),
  JU_JI: gives('might', 6, { attackRangePre: 0.2, critical: 0.15 }),
  SHENGGUANG_BIHU: shield('holy', 10, 0.25),
  ZHU_FU: {
    ...gives('might', 3, { damagePre: 0.15 }),
    isOverlying: 0,
    cureEffect: 0.2,
    cureEffectInterval: 1,
    grows: 'cureEffect',
  },
  BU_QU: { ...gives('guard', 0.8, { reduceHurt: 1 }), retainLife: 1 },
  FEIXUE_ZHIREN: { ...gives('rage', 6, { sucking: 0.05 }), layerNum: 4 },
  FANGYU_ZHUANJING: gives('guard', 12, { physicsResist: 0.15 }),
  HUO_DUN: { ...gives('burn', 5), skillHurt: 0.3, buffEffectInterval: 1, buffEffectRange: 130 },
  ZHILIAO_GUANGHUAN: { ...gives('aura', WHOLE_FIGHT), ...aura(BUFF_TYPE.ZHI_LIAO, FRIENDS, 420) },
  /** This buff hits only once, also in its elite copy, which lasts longer. */
  ZHONG_JI: { ...gives('thunder', 1), skillHurt: 0.8, buffEffectInterval: 0.8, buffEffectRange: 150 },
  ZHANDOU_YIZHI: { ...gives('might', 5, { toughness: 0.5 }), bkb: 1 },
  YUAN_SU_DAN: gives('might', 5, { magicDamagePre: 0.25 }),
  CHUAN_XIN_JIAN: gives('might', 5, { physicsPenetration: 0.2 }),
  DOUBLE_SHOOT: gives('might', 3, { attackSpeedPre: 1 }),
  ZHI_LIAO: growing('', 1, { lifeRecovery: 0.012 }),
  JINGZHUN_BIAOJI: gives('might', 5, { critical: 0.25 }),
  JUJIAN_HUIWU: gives('might', 5, { repelEffectPre: 0.5 }),
  MO_FA_JIAN: gives('might', 5, { finalHurt: 0.15 }),
  ZHIMING_YIJI: gives('might', 5, { criticalHurt: 0.5 }),
  TOU_XI: gives('might', 3, { critical: 0.4, movingSpeedPre: 0.3 }),
  FASHU_BODONG: gives('might', 5, { magicPenetration: 0.2 }),
  XIEE_ZHILI: { ...stacking(5, 'rage', { damagePre: 0.05 }), grows: undefined },
  YAOGUANG_ZHUFU: gives('haste', 3, { attackSpeedPre: 0.25 }),
  FANGYU_ZITAI: { ...growing('shield', 4, { shield: 0.1, repelResist: 0.3 }), isOverlying: 0 },
  XULI_YIJI: gives('might', 2, { damagePre: 0.6 }),
  XUEZHI_QIYUE: { ...gives('might', 6, { damagePre: 0.4, lifeLoss: 0.01 }), lifeLossTime: 1, lifeLossLimit: 1 },
  JUEDUI_FANGYU: {
    ...growing('guard', 10, { reduceHurt: 0.3 }),
    isOverlying: 0,
    buffAttenuationTime: 2,
    buffAttenuationNum: 0.06,
  },
  GAOBAO_XIANDAN: gives('rage', 4, { physicsDamagePre: 0.2 }),
  KANGXING_PIFU1: gives('holy', 8, { physicsResist: 0.1, magicResist: 0.1 }),
  GONGJI_QIEQU: gives('rage', 5, { damagePre: 0.15 }),
  FUYOU_GUANGHUAN1: { ...gives('aura', 5), ...aura(BUFF_TYPE.FUYOU_GUANGHUAN3, FRIENDS, 220) },
  FUYOU_GUANGHUAN2: gives('might', 4, { damagePre: 0.15 }),
  FUYOU_GUANGHUAN3: growing('guard', 1, { reduceHurt: 0.2 }),

  YEMAN_CHONGZHUANG: { ...stacking(30, 'haste', { damagePre: 0.25, repelEffectPre: 0.1 }), animationTime: 2 },
  BUSI_ZHIWANG: { ...stacking(30, 'haste', { damagePre: 0.15 }), animationTime: 2 },
  WANGLING_HUWEI: gives('guard', 8, { reduceHurt: 0.3 }),
  WANGLING_SHESHOU: { ...gives('aura-bad', 4), skillHurt: 0.3, buffEffectInterval: 1, buffEffectRange: 200 },
  SNOW_BOSS_1: gives('rage', 3, { damagePre: 0.2 }),
  SNOW_BOSS_2: gives('haste', 3, { attackSpeedPre: 0.3 }),
  SNOW_BOSS_3: gives('rage', 3, { critical: 0.3 }),
  SNOW_BOSS_4: gives('guard', 3, { reduceHurt: 0.2 }),

  CHUJI_QIANGLI: strength(0.01),
  DIJI_QIANGLI: strength(0.02),
  ZHONGJI_QIANGLI: strength(0.03),
  GAOJI_QIANGLI: strength(0.04),
  CHUJI_FANGYU: toughening(0.01),
  DIJI_FANGYU: toughening(0.02),
  ZHONGJI_FANGYU: toughening(0.03),
  GAOJI_FANGYU: toughening(0.04),
  SHIXUE_KUANGRE: { ...stacking(5, 'might', { damagePre: 0.02 }), animationTime: 1 },
  FU_SU: growing('holy', 2, { lifeRecovery: 0.01 }),
  TUNSHI_NENGLIANG: { ...growing('might', 5, { damagePre: 0.25 }), ...cleansing },
  ZIRAN_ZHUFU1: growing('regen', 4, { lifeRecovery: 0.025 }),
  ZIRAN_ZHUFU2: gives('rage', 5, { heal: 0.3 }),
  HU_DUN1: shield('holy', 6, 0.15),
  HU_DUN2: gives('shield', 6, { hpMax: 0.1 }),
  JIAN_JIA1: gives('might', 5, { rebound: 0.1 }),
  JIAN_JIA2: growing('guard', 5, { rebound: 0.3 }),
  SHUXING_QIEQU: growing('rage', 5, { critical: 0.4 }),
  SHENSHENG_JINGHUA: { ...growing('holy', 3, { reduceHurt: 0.15 }), ...cleansing },
  ZIRAN_ZHUFU3: gives('holy', 5, { cureEffect: 0.3 }),
  CIYUAN_SHENGGUANG: { ...gives('holy', 3, { finalLifeRecovery: 0.3 }), ...cleansing },
  NENGLIANG_FUYU: growing('rage', 5, { attackSpeedPre: 0.5 }),
  LINGHUN_JIQU: gives('rage', 5, { sucking: 0.2 }),
  DIXUE_LINGYU1: gives('wound', 5, { sucking: 0.15 }),
  DIXUE_LINGYU2: growing('wound', 5, { sucking: 0.1, damagePre: 0.1 }),
  ZIRAN_ZHUFU4: gives('holy', 5, { criticalResist: 0.3 }),
  DIXUE_LINGYU3: gives('might', 5, { hurtResist: 0.3 }),
  QIANG_LI: { ...growing('might', WHOLE_FIGHT, { damagePre: 0.08 }), animationTime: 2 },
  FANG_YU: gives('holy', 8, { reduceHurt: 0.1 }),
  SHENSHENG_JINGHUA2: { ...gives('shield', 4), bkb: 1, ...cleansing },
  CIYUAN_SHENGGUANG2: { ...growing('holy', 4, { lifeRecovery: 0.025 }), ...cleansing },
};

export const heroBuffs = effectRows(BUFFS, {
  blank: BLANK_BUFF,
  ids: BUFF_TYPE,
  identify: (buffId, buffLevel) => ({ buffId, buffLevel }),
});
