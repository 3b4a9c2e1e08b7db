/** The buffs and debuffs of the guild bosses and the snow bosses. */
import { BUFF_TYPE as B, DEBUFF_TYPE as D } from '#game/data/tables';
import { BODY, type Catalogue, FOOT, HEAD, LINGERING, once } from '../BuffClass';

export const BOSS_BUFFS: Catalogue = {
  YemanCZBuff: { ids: [B.YEMAN_CHONGZHUANG], look: BODY, enragesBoss: true },
  BusiZWBuff: { ids: [B.BUSI_ZHIWANG], look: BODY, enragesBoss: true },
  WanglingHWBuff: { ids: [B.WANGLING_HUWEI], look: BODY },
  WangLingSSBuff: { ids: [B.WANGLING_SHESHOU], look: BODY, isWorld: true },
  Snow1Buff: { ids: [B.SNOW_BOSS_1], look: HEAD },
  Snow2Buff: { ids: [B.SNOW_BOSS_2], look: BODY },
  Snow3Buff: { ids: [B.SNOW_BOSS_3], look: HEAD },
  Snow4Buff: { ids: [B.SNOW_BOSS_4], look: BODY },
};

export const BOSS_DEBUFFS: Catalogue = {
  Snow1Debuff: { ids: [D.SNOW_BOSS_1], look: once(FOOT), stun: 'atOnce' },
  Snow2Debuff: { ids: [D.SNOW_BOSS_2], look: HEAD },
  Snow3Debuff: { ids: [D.SNOW_BOSS_3], look: once(HEAD), stun: 'atOnce' },
  Snow4Debuff: { ids: [D.SNOW_BOSS_4], look: LINGERING },
};
