/** Texts that the sample game never shows. Another server's configuration file may name them. */
import type { Texts } from '../wording';

const NONE = { en: '', zh: '无', tw: '無', id: 'Tidak ada' };

export default {
  COMMON_CLICK_CLOSE_2: {
    en: 'Tap anywhere to continue',
    zh: '点击任意位置继续',
    tw: '點擊任意位置繼續',
    id: 'Ketuk di mana saja untuk lanjut',
  },
  COMMON_HERO_TIPS3: { en: 'Melee', zh: '近战', tw: '近', id: 'Jarak Dekat' },
  COMMON_HERO_TIPS4: { en: 'Ranged', zh: '远程', tw: '遠', id: 'Jarak Jauh' },
  GROW_GIFT1: { en: 'Growth\nPack', zh: '成长\n礼包', tw: '成長\n禮包', id: 'Paket\nPertumbuhan' },
  HERO_BUFF_119: {
    en: 'Customer Service QQ: %{1}',
    zh: '客服QQ：%{1}',
    tw: '客服QQ：%{1}',
    id: 'QQ Layanan Pelanggan: %{1}',
  },
  HERO_KAZU_6: { en: 'Random Cards', zh: '随机卡牌', tw: '隨機卡牌', id: 'Kartu Acak' },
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
