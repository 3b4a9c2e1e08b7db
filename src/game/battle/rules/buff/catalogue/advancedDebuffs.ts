/** More debuffs, most of them given by pets. */
import { DEBUFF_TYPE as D } from '#game/data/tables';
import { BODY, type Catalogue, FOOT, HEAD, ORIGIN, once } from '../BuffClass';

export const ADVANCED_DEBUFFS: Catalogue = {
  ZhanjiDebuff: { ids: [D.ZHAN_JI], look: BODY },
  DuyeQXDebuff: { ids: [D.DUYE_QINXI], look: HEAD },
  TunshiNLDebuff: { ids: [D.TUNSHI_NENGLIANG], look: HEAD },
  ManliDebuff: { ids: [D.MAN_LI], look: ORIGIN },
  BingSJS1Debuff: { ids: [D.BINGSHUANG_JUSHI1], look: once(FOOT), stun: 'atOnce' },
  BaolieRYDebuff: { ids: [D.BAOLIE_RONGYAN], look: HEAD },
  ShaobingYJ1Debuff: { ids: [D.SHAOBING_YINJI1], look: HEAD, stun: 'atOnce' },
  ShaobingYJ2Debuff: { ids: [D.SHAOBING_YINJI2], look: BODY },
  ShenyuanJD1Debuff: { ids: [D.SHENYUAN_JUDU1], look: HEAD },
  ShenyuanJD2Debuff: { ids: [D.SHENYUAN_JUDU2], look: HEAD },
  JihanFB1Debuff: { ids: [D.JIHAN_FENGBAO1], look: BODY },
  JihanFB2Debuff: { ids: [D.JIHAN_FENGBAO2], look: once(FOOT), stun: 'atOnce' },
  ShuxingQQDebuff: { ids: [D.SHUXING_QIEQU], look: HEAD },
  KuangLZNDebuff: { ids: [D.KUANGLONG_ZHINV], look: HEAD, stun: 'atOnce' },
  HuoyanCJ1Debuff: { ids: [D.HUOYAN_CHONGJI1], look: BODY },
  HuoyanCJ2Debuff: { ids: [D.HUOYAN_CHONGJI2], look: BODY },
  BaonvDebuff: { ids: [D.BAO_NV], look: once(HEAD), stun: 'atOnce' },
  JuediCC1Debuff: { ids: [D.JUEDI_CHUANCI1], look: FOOT },
  JuediCC2Debuff: { ids: [D.JUEDI_CHUANCI2], look: once(HEAD) },
  BingSJS2Debuff: { ids: [D.BINGSHUANG_JUSHI2], look: BODY },
  JuediCC3Debuff: { ids: [D.JUEDI_CHUANCI3], look: HEAD, stun: 'atOnce' },
};
