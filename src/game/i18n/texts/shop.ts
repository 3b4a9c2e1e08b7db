/** The general shop and its dialogs. */
import type { Texts } from '../wording';

export default {
  SHOP_SALE: { en: 'Specials', zh: '特惠', tw: '特惠', id: 'Spesial' },
  HERO_BUFF_255: { en: 'Arena', zh: '竞技场', tw: '競技場', id: 'Arena' },
  HERO_BUFF_284: { en: 'Abyss', zh: '深渊', tw: '深淵', id: 'Jurang' },
  KF_JDC_22: { en: 'Temple of War', zh: '战神殿', tw: '戰神殿', id: 'Kuil Perang' },
  SHOP_GETED: { en: 'Sold out', zh: '已售罄', tw: '已售完', id: 'Habis' },
  SHOP_REFRESH: { en: 'Restock', zh: '补货', tw: '補貨', id: 'Restok' },
  QUICK_REFRESH: { en: 'Refresh', zh: '刷新', tw: '刷新', id: 'Perbarui' },
  SHOP_RESTOCK_ASK: {
    en: 'Watch a video to restock the shop?',
    zh: '是否观看视频，刷新商店物品？',
    tw: '是否觀看影片，刷新商店物品？',
    id: 'Tonton video untuk memperbarui Pasar?',
  },
  SX_CS_2: {
    en: '<b>A batch of new goods will be put on the shelves after refresh</b>',
    zh: '<b>刷新后将上架一批新商品</b>',
    tw: '<b>刷新後將上架一批新商品</b>',
    id: '<b>Barang baru akan dipajang setelah diperbarui</b>',
  },
  HERO_BUFF_77: {
    en: 'Use %{1} Gems to refresh the shop?',
    zh: '是否花费%{1}钻石刷新商店？',
    tw: '是否花費%{1}鑽石刷新商店？',
    id: 'Pakai %{1} Permata untuk memperbarui Pasar?',
  },
  HERO_BUFF_78: {
    en: '<b>Remaining: <color=#00CC00>%{1}</c></b>',
    zh: '<b>剩余次数：<color=#00CC00>%{1}</c></b>',
    tw: '<b>剩餘次數：<color=#00CC00>%{1}</c></b>',
    id: '<b>Sisa: <color=#00CC00>%{1}</c></b>',
  },
  GOODS_XINXI_3: { en: 'Purchase', zh: '购买', tw: '購買', id: 'Beli' },
  HERO_BUFF_74: { en: 'Not enough Abyss Coins', zh: '深渊币不足', tw: '深淵幣不足', id: 'Koin Jurang tidak cukup' },
  HERO_BUFF_283: {
    en: 'Not enough Gladiator Coin',
    zh: '角斗士币不足',
    tw: '角鬥士幣不足',
    id: 'Koin Gladiator tidak cukup',
  },
} satisfies Texts;
