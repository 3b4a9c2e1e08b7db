/** Patrol rewards, the quick patrol and the preview of drops. */
import type { Texts } from '../wording';

export default {
  ONHOOK_RWD: { en: 'Patrol Rewards', zh: '巡逻奖励', tw: '巡邏獎勵', id: 'Hadiah Patroli' },
  ONHOOK_PROP_ADD: { en: 'Patrol Rewards', zh: '巡逻收益', tw: '巡邏收益', id: 'Hasil Patroli' },
  ONHOOK_QUICK: { en: 'Quick Patrol', zh: '快速巡逻', tw: '快速巡邏', id: 'Patroli Cepat' },
  ONHOOK_COLLECTION: { en: 'Collect', zh: '领取', tw: '領取', id: 'Ambil' },
  ONHOOK_QUICK_REWARD: { en: '%{1}/hour', zh: '%{1}/小时', tw: '%{1}/小時', id: '%{1}/jam' },
  ONHOOK_QUICK_DESC: {
    en: '<b>Grants <color=#4d7dc7>2 hours</c> Patrol rewards.</b>',
    zh: '<b>立即获得<color=#4d7dc7>2小时</c>巡逻奖励</b>',
    tw: '<b>立即獲得<color=#4d7dc7>2小時</c>巡邏獎勵</b>',
    id: '<b>Dapatkan hadiah Patroli <color=#4d7dc7>2 jam</c>.</b>',
  },
  ONHOOK_QUICK_COOL: { en: 'On Cooldown', zh: '冷却中', tw: '冷卻中', id: 'Masih jeda' },
  SX_CS_1: {
    en: '(Limit remaining today: %{1} )',
    zh: '（今日剩余次数：%{1}）',
    tw: '（今日剩餘次數：%{1}）',
    id: '(Sisa hari ini: %{1})',
  },
  SX_CS_3: { en: 'Cooldown: %{1}s', zh: '冷却：%{1}秒', tw: '冷卻：%{1}秒', id: 'Jeda: %{1} dtk' },
  VIP_PRIVILEGE: { en: 'VIP Privileges', zh: 'VIP特权', tw: 'VIP特權', id: 'Hak Istimewa VIP' },
  YIXZH_8: { en: 'Tips', zh: '提示', tw: '提示', id: 'Info' },
  GJ_JL_1: {
    en: 'Current chapter hanging available',
    zh: '本章巡逻可获得',
    tw: '本章巡邏可獲得',
    id: 'Hasil patroli bab ini',
  },
  GJ_JL_2: {
    en: 'Next chapter hanging available',
    zh: '下一章巡逻可获得',
    tw: '下一章巡邏可獲得',
    id: 'Hasil patroli bab berikutnya',
  },
} satisfies Texts;
