/** Goods, packs, offers and privileges. */

import { marked } from '../marked';
import { numberedTexts } from '../numberedTexts';
import type { Texts } from '../wording';

const THING = { en: 'A Useful Thing', zh: '有用的东西', tw: '有用的東西', id: 'Barang Berguna' };
const MINED = { en: 'From the Mine', zh: '矿里来的', tw: '礦裡來的', id: 'Dari Tambang' };
/** The festival's own packs are sold in Chinese only. */
const FESTIVE = { en: '', zh: '冰雪节礼包', tw: '聖誕慶典禮包', id: '' };
const GOLD = { en: 'Gold', zh: '金币', tw: '金幣', id: 'Emas' };
const LEGEND = { en: 'Legendary Hero', zh: '传说英雄', tw: '傳說英雄', id: 'Hero Legendaris' };
const VIP_BONUS = marked({ en: 'VIP bonus: %{1}', zh: 'VIP加成：%{1}', tw: 'VIP加成：%{1}', id: 'Bonus VIP: %{1}' });

export default {
  GOODS_NAME_4: THING,
  GOODS_NAME_5: THING,
  GOODS_NAME_16: THING,
  GOODS_NAME_20: THING,
  ...numberedTexts('GOODS_WOPIN_', 1, 18, THING),
  ...numberedTexts('WU_DJ_', 1, 6, {
    en: 'Random Shard or Cast Iron',
    zh: '随机碎片或铸铁',
    tw: '隨機碎片或鑄鐵',
    id: 'Pecahan atau Besi Tuang Acak',
  }),
  ...numberedTexts('mining_', 1, 14, MINED),

  ...numberedTexts('GIFT_TIPS', 6, 16, {
    en: 'We have prepared a value pack for you.',
    zh: '我们为你准备了超值礼包。',
    tw: '我們為你準備了超值禮包。',
    id: 'Kami menyiapkan paket hemat untukmu.',
  }),
  ...numberedTexts('XS_LB_', 1, 4, {
    en: 'Limited-Time Pack',
    zh: '限时礼包',
    tw: '限時禮包',
    id: 'Paket Waktu Terbatas',
  }),
  QY_BX_1: { en: 'Chest', zh: '宝箱', tw: '寶箱', id: 'Peti' },
  ZM_BX_1: { en: 'Summon Chest', zh: '召唤宝箱', tw: '召喚寶箱', id: 'Peti Panggilan' },
  GROW_GIFT5: { en: 'Ascension\nPack', zh: '登塔\n基金', tw: '登塔\n基金', id: 'Dana\nMenara' },
  SHIOP_DIAMOND_DOUBLE: { en: 'Double Gems', zh: '双倍钻石', tw: '雙倍鑽石', id: 'Permata Ganda' },
  SHOP_PACK: { en: '', zh: '礼包', tw: '禮包', id: 'Paket' },
  SHOP_COIN: GOLD,
  ...numberedTexts('SHOP_COIN_', 1, 3, GOLD),
  SHOP_LEGEND_HERO: LEGEND,
  SHOP_LEGEND_HERO1: LEGEND,
  ...numberedTexts('CJ_HD', 1, 92, { en: 'Island Exploration', zh: '海岛探险', tw: '海島探險', id: 'Jelajah Pulau' }),
  ...numberedTexts('activity_national', 1, 43, {
    en: 'Holiday Event',
    zh: '假期活动',
    tw: '假期活動',
    id: 'Event Liburan',
  }),
  ...numberedTexts('christma_', 1, 94, { en: 'Snow Festival', zh: '冰雪节', tw: '聖誕慶典', id: 'Festival Salju' }),
  christma_20: FESTIVE,
  christma_26: FESTIVE,
  ...numberedTexts('christma_', 33, 36, FESTIVE),
  christma_39: FESTIVE,
  christma_40: FESTIVE,
  christma_64: FESTIVE,
  christma_83: FESTIVE,

  VIP_DESC_4: VIP_BONUS,
  ...numberedTexts('VIP_DESC_', 7, 9, VIP_BONUS),
  VIP_DESC_11: VIP_BONUS,
} satisfies Texts;
