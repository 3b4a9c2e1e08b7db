/** Words of screens. */
import type { Texts } from '../wording';

const GEAR = { en: '', zh: '装备', tw: '裝備', id: '' };
const NONE = { en: '', zh: '无', tw: '無', id: 'Tidak ada' };

export default {
  COMMON_CLICK_CLOSE_2: {
    en: 'Tap anywhere to continue',
    zh: '点击任意位置继续',
    tw: '點擊任意位置繼續',
    id: 'Ketuk di mana saja untuk lanjut',
  },
  CANCEL_ZX: { en: 'Log Out', zh: '退出登录', tw: '登出', id: 'Keluar' },
  COMMON_GAME_TIP: {
    en: 'Play a little, nap a little.',
    zh: '玩一会儿，也睡一会儿。',
    tw: '玩一會兒，也睡一會兒。',
    id: 'Main sebentar, tidur sebentar.',
  },
  EM_GK_4: { en: 'Nightmare mode', zh: '噩梦模式', tw: '噩夢模式', id: 'Mode mimpi buruk' },
  EQUIP_LV: { en: 'Gear Level', zh: '装备等级', tw: '裝備等級', id: 'Level Perlengkapan' },
  EQUIP_UP_NO: {
    en: 'Nothing to enhance',
    zh: '没有可强化的装备',
    tw: '沒有可強化的裝備',
    id: 'Tak ada yang bisa diperkuat',
  },
  EQUIP_UP_YJ: { en: 'Enhance All', zh: '一键强化', tw: '一鍵強化', id: 'Perkuat Semua' },
  GROW_GIFT1: { en: 'Growth\nPack', zh: '成长\n礼包', tw: '成長\n禮包', id: 'Paket\nPertumbuhan' },
  HERO_BUFF_119: {
    en: 'Customer Service QQ: %{1}',
    zh: '客服QQ：%{1}',
    tw: '客服QQ：%{1}',
    id: 'QQ Layanan Pelanggan: %{1}',
  },
  HERO_BUFF_60: { en: 'Normal', zh: '普通', tw: '普通', id: 'Normal' },
  HERO_BUFF_75: { en: 'Not enough Gold', zh: '金币不足', tw: '金幣不足', id: 'Emas tidak cukup' },
  HERO_KAZU_6: { en: 'Random Cards', zh: '随机卡牌', tw: '隨機卡牌', id: 'Kartu Acak' },
  KF_JDC_17: { en: '', zh: '名', tw: '名', id: '' },
  MAIL_EQUIP_1: GEAR,
  MAIL_EQUIP_2: GEAR,
  OFFICIAL_QQ: { en: '', zh: '官方QQ群：%{1}', tw: '官方QQ群：%{1}', id: '' },
  RES_GET_KEY: { en: 'Get Keys', zh: '获取钥匙', tw: '取得鑰匙', id: 'Dapatkan Kunci' },
  TEAM_UNLOCK_HERO: { en: 'Hero Unlocked', zh: '英雄已解锁', tw: '英雄已解鎖', id: 'Hero Terbuka' },
  UNLOCK_FUNCTION: { en: 'New Feature', zh: '新功能', tw: '新功能', id: 'Fitur Baru' },
  UNLOCK_RWD: { en: 'Unlock Rewards', zh: '解锁奖励', tw: '解鎖獎勵', id: 'Hadiah Pembukaan' },
  HERO_ZCZ_148_7: NONE,
  HERO_ZCZ_148_8: NONE,
  HERO_ZCZ_148_9: NONE,
  SQMS_1: { en: 'Gem x 20000', zh: '钻石 x 20000', tw: '鑽石 x 20000', id: 'Permata x 20000' },
  TASK_DESC_18: {
    en: 'Share the game ×%{1}',
    zh: '分享游戏%{1}次',
    tw: '分享遊戲%{1}次',
    id: 'Bagikan game %{1} kali',
  },
} satisfies Texts;
