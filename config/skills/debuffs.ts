/** What each debuff does. `buffRes` names its look; hits are multiples of the source's attack. */

import { BLANK_DEBUFF } from '#game/data/blankRows';
import { DEBUFF_TYPE, type DebuffRow, SUB_BUFF_EFF_TARGET } from '#game/data/tables';
import { aura, type BaseName, effectRows, type Recipe } from './effectRows';

const { IN_SCOPE_ALL_ENEMY: ENEMIES } = SUB_BUFF_EFF_TARGET;
type Debuff = Recipe<DebuffRow>;

function takes(buffRes: string, duration: number, attributes: Record<string, number> = {}): Debuff {
  return { buffRes, duration, reduceAttribute: Object.keys(attributes), reduceAttributeNum: Object.values(attributes) };
}
const growing = (...given: Parameters<typeof takes>): Debuff => ({ ...takes(...given), grows: 'reduceAttributeNum' });
const stuns = (buffRes: string, duration: number): Debuff => ({
  buffRes,
  duration,
  controlSkillJudge: 1,
  isOverlying: 0,
  grows: 'duration',
});
const exposes = (buffRes: string, duration: number, additionalHurt: number): Debuff => ({
  buffRes,
  duration,
  additionalHurt,
});
/** A hit every second. A new application does not refresh the debuff, as that would delay the next hit. */
const burns = (buffRes: string, duration: number, continuedHurt: number, layerNum = 1): Debuff => ({
  buffRes,
  duration,
  continuedHurt,
  layerNum,
  skillTimeInterval: 1,
  sureRefresh: 0,
});
/** Takes a share of the maximum health every second: the only damage over time that a pet can do. */
const drains = (buffRes: string, duration: number, lifeLoss: number, lifeLossLimit: number): Debuff => ({
  ...growing(buffRes, duration, { lifeLoss }),
  lifeLossTime: 1,
  lifeLossLimit,
});
const bursts = (buffRes: string, duration: number, continuedHurt: number, skillRange: number): Debuff => ({
  buffRes,
  duration,
  continuedHurt,
  skillRange,
  skillDamageType: 1,
  layerNum: 3,
  sureRefresh: 0,
});

const DEBUFFS: Record<BaseName<typeof DEBUFF_TYPE>, Debuff> = {
  DIZZY: stuns('stun', 1),
  SPEED_LESS: takes('frost', 3, { movingSpeedPre: 0.4, attackSpeedPre: 0.25 }),
  BIAN_YANG: { ...takes('sheep', 3.5, { damagePre: 0.7 }), controlSkillJudge: 1, grows: 'duration' },
  FEAR: growing('fear', 4, { damagePre: 0.22 }),
  PO_RUO: takes('weak', 4, { damagePre: 0.35 }),
  TENGWAN_CHANRAO: { ...burns('vines', 2, 0.2), controlSkillJudge: 1 },
  ZHONG_CHUANG: takes('wound', 4, { heal: 0.5 }),
  ZHONG_JI: stuns('stun', 1),
  HUIXUAN_ZHIREN: takes('weak', 4, { physicsResist: 0.15 }),
  SIWANG_BAOFU: bursts('bomb', 0.8, 2, 180),
  XIAOCHOU_BLUE: stuns('ice', 1),
  XIAOCHOU_YELLOW: { ...exposes('wound', 4, 0.15), grows: 'additionalHurt' },
  XIAOCHOU_PURPLE: { ...burns('poison', 3, 0.25), grows: 'continuedHurt' },
  FEIXUE_ZHIREN: burns('curse', 4, 0.1, 4),
  FANGYU_ZITAI: takes('frost', 4, { movingSpeedPre: 0.6 }),
  SHENZHUI_MENGYAN1: stuns('sleep', 2),
  SHENZHUI_MENGYAN2: burns('poison', 3, 0.3),
  ZUZHOU_ZHIJIAN: exposes('curse', 20, 0.25),
  XULI_YIJI: stuns('stun', 1.5),
  XUEZHI_QIYUE: drains('wound', 4, 0.02, 1),
  JUDU_MOGU: { ...burns('toxic', 5, 0.17, 3), grows: 'continuedHurt' },
  GAOBAO_XIANDAN1: { ...bursts('bomb', 1.2, 1.5, 90), grows: 'continuedHurt' },
  GAOBAO_XIANDAN2: bursts('bomb', 2, 1.5, 0),
  TIAN_LEI1: bursts('thunder', 0.4, 1, 0),
  TIAN_LEI2: { ...growing('thunder', 0.6, { lifePreLoss: 0.06 }), lifePreLossLimit: 3, isOverlying: 0 },
  GONGJI_QIEQU: takes('weak', 5, { damagePre: 0.15 }),
  FUYOU_GUANGHUAN1: { ...takes('aura-bad', 5), ...aura(DEBUFF_TYPE.FUYOU_GUANGHUAN2, ENEMIES, 150) },
  FUYOU_GUANGHUAN2: { ...exposes('curse', 1, 0.2), grows: 'additionalHurt' },
  RONGYAN_LINGYU1: {
    ...burns('lava', 3, 0.15),
    ...aura(DEBUFF_TYPE.RONGYAN_LINGYU2, ENEMIES, 110),
    skillRange: 110,
    grows: 'continuedHurt',
  },
  RONGYAN_LINGYU2: takes('burn', 1, { movingSpeedPre: 0.3 }),

  SNOW_BOSS_1: stuns('ice', 1.5),
  SNOW_BOSS_2: takes('weak', 3, { attackSpeedPre: 0.3 }),
  SNOW_BOSS_3: stuns('sleep', 2),
  SNOW_BOSS_4: bursts('bomb', 1.5, 0.8, 130),

  ZHAN_JI: takes('wound', 4, { physicsResist: 0.1 }),
  DUYE_QINXI: drains('toxic', 4, 0.025, 8),
  TUNSHI_NENGLIANG: growing('weak', 5, { damagePre: 0.25 }),
  MAN_LI: { ...takes('vines', 3), extraRepel: 0.3 },
  BINGSHUANG_JUSHI1: stuns('ice', 1.5),
  BAOLIE_RONGYAN: bursts('bomb', 1, 1, 120),
  SHAOBING_YINJI1: stuns('stun', 1),
  SHAOBING_YINJI2: exposes('wound', 4, 0.1),
  SHENYUAN_JUDU1: drains('curse', 5, 0.015, 8),
  SHENYUAN_JUDU2: takes('curse', 5, { finalLifeRecovery: 0.5 }),
  JIHAN_FENGBAO1: growing('frost', 4, { movingSpeedPre: 0.5 }),
  JIHAN_FENGBAO2: stuns('ice', 0.6),
  SHUXING_QIEQU: takes('weak', 5, { critical: 0.15 }),
  KUANGLONG_ZHINV: { ...stuns('stun', 0.8), grows: undefined },
  HUOYAN_CHONGJI1: { ...burns('burn', 3, 0.35), grows: 'continuedHurt' },
  HUOYAN_CHONGJI2: takes('burn', 4, { magicResist: 0.15 }),
  BAO_NV: stuns('stun', 1.2),
  JUEDI_CHUANCI1: takes('vines', 3, { movingSpeedPre: 0.7 }),
  JUEDI_CHUANCI2: takes('weak', 3, { repelResist: 0.3 }),
  BINGSHUANG_JUSHI2: growing('frost', 4, { attackSpeedPre: 0.3 }),
  JUEDI_CHUANCI3: stuns('stun', 2),
};

export const heroDebuffs = effectRows(DEBUFFS, {
  blank: BLANK_DEBUFF,
  ids: DEBUFF_TYPE,
  identify: (debuffId, debuffLevel) => ({ debuffId, debuffLevel }),
});
