/** The debuffs of hero skills, each with an elite copy. */
import { DEBUFF_TYPE as D } from '#game/data/tables';
import { BODY, type Catalogue, FOOT, HEAD, LINGERING, ORIGIN, once, TRANSFORMING } from '../BuffClass';

export const HERO_DEBUFFS: Catalogue = {
  DizzyDebuff: { ids: [D.DIZZY, D.DIZZY_ELITE], look: HEAD, stun: 'atOnce' },
  SpeedLessDebuff: { ids: [D.SPEED_LESS, D.SPEED_LESS_ELITE], look: BODY },
  ChangeDebuff: { ids: [D.BIAN_YANG, D.BIAN_YANG_ELITE], look: TRANSFORMING },
  FearDebuff: { ids: [D.FEAR, D.FEAR_ELITE], look: HEAD },
  PoRuoDebuff: { ids: [D.PO_RUO, D.PO_RUO_ELITE], look: HEAD },
  ChanraoDebuff: { ids: [D.TENGWAN_CHANRAO, D.TENGWAN_CHANRAO_ELITE], look: once(FOOT), stun: 'atOnce' },
  ZhongChuangDebuff: { ids: [D.ZHONG_CHUANG, D.ZHONG_CHUANG_ELITE], look: BODY },
  ZhongjiDebuff: { ids: [D.ZHONG_JI, D.ZHONG_JI_ELITE], look: HEAD, stun: 'afterKnockback' },
  HuixuanDebuff: { ids: [D.HUIXUAN_ZHIREN, D.HUIXUAN_ZHIREN_ELITE], look: HEAD },
  BaofuDebuff: { ids: [D.SIWANG_BAOFU, D.SIWANG_BAOFU_ELITE], look: LINGERING, isWorld: true },
  ClownBlueDebuff: { ids: [D.XIAOCHOU_BLUE, D.XIAOCHOU_BLUE_ELITE], look: once(FOOT), stun: 'atOnce' },
  ClownYellowDebuff: { ids: [D.XIAOCHOU_YELLOW, D.XIAOCHOU_YELLOW_ELITE], look: BODY },
  ClownPurpleDebuff: { ids: [D.XIAOCHOU_PURPLE, D.XIAOCHOU_PURPLE_ELITE], look: BODY },
  FeixueDebuff: { ids: [D.FEIXUE_ZHIREN, D.FEIXUE_ZHIREN_ELITE], look: HEAD, oneVisual: true },
  FangyuZTDebuff: { ids: [D.FANGYU_ZITAI, D.FANGYU_ZITAI_ELITE], look: BODY },
  Mengyan1Debuff: {
    ids: [D.SHENZHUI_MENGYAN1, D.SHENZHUI_MENGYAN1_ELITE],
    look: { ...HEAD, mirroredBy: 'holder' },
    stun: 'atOnce',
  },
  Mengyan2Debuff: { ids: [D.SHENZHUI_MENGYAN2, D.SHENZHUI_MENGYAN2_ELITE], look: BODY },
  ZuzhouDebuff: { ids: [D.ZUZHOU_ZHIJIAN, D.ZUZHOU_ZHIJIAN_ELITE], look: HEAD },
  XuliYJDebuff: { ids: [D.XULI_YIJI, D.XULI_YIJI_ELITE], look: HEAD, stun: 'atOnce' },
  XuzhiQYDebuff: { ids: [D.XUEZHI_QIYUE, D.XUEZHI_QIYUE_ELITE], look: BODY },
  JuduMGDebuff: { ids: [D.JUDU_MOGU, D.JUDU_MOGU_ELITE], look: HEAD },
  GaobaoXD1Debuff: { ids: [D.GAOBAO_XIANDAN1, D.GAOBAO_XIANDAN1_ELITE], look: HEAD },
  GaobaoXD2Debuff: { ids: [D.GAOBAO_XIANDAN2, D.GAOBAO_XIANDAN2_ELITE], look: HEAD },
  Tianlei1Debuff: { ids: [D.TIAN_LEI1, D.TIAN_LEI1_ELITE], look: once(FOOT) },
  Tianlei2Debuff: { ids: [D.TIAN_LEI2, D.TIAN_LEI2_ELITE], look: once(FOOT), appliesOnce: ['lifePreLoss'] },
  GongjiQQDebuff: { ids: [D.GONGJI_QIEQU, D.GONGJI_QIEQU_ELITE], look: HEAD },
  FuyouGH1Debuff: { ids: [D.FUYOU_GUANGHUAN1, D.FUYOU_GUANGHUAN1_ELITE], look: ORIGIN, isWorld: true },
  FuyouGH2Debuff: { ids: [D.FUYOU_GUANGHUAN2, D.FUYOU_GUANGHUAN2_ELITE], look: HEAD },
  RongyanLY1Debuff: {
    ids: [D.RONGYAN_LINGYU1, D.RONGYAN_LINGYU1_ELITE],
    look: { ...LINGERING, span: 310 },
    isWorld: true,
  },
  RongyanLY2Debuff: { ids: [D.RONGYAN_LINGYU2, D.RONGYAN_LINGYU2_ELITE], look: BODY },
};
