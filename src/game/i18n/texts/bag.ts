/** The bag, its item dialog, and the gifts for a video. */
import type { Texts } from '../wording';

export default {
  HERO_BUFF_388: { en: 'Inventory', zh: '背包', tw: '背包', id: 'Tas' },
  HERO_BUFF_384: { en: 'Item', zh: '道具', tw: '道具', id: 'Item' },
  HERO_BUFF_385: { en: 'Shard', zh: '碎片', tw: '碎片', id: 'Pecahan' },
  HERO_BUFF_386: { en: 'Quantity Used', zh: '使用数量', tw: '使用數量', id: 'Jumlah Dipakai' },
  HERO_BUFF_387: { en: 'Exchange Quantity', zh: '兑换数量', tw: '兌換數量', id: 'Jumlah Ditukar' },
  HERO_BUFF_135: { en: 'Redeem', zh: '兑换', tw: '兌換', id: 'Tukar' },
  HERO_USE: { en: 'Use', zh: '使用', tw: '使用', id: 'Pakai' },
  christma_93: { en: 'No items currently', zh: '暂无物品', tw: '暫無物品', id: 'Belum ada item' },
  MINING_TIPS44: { en: 'Obtain Stamina', zh: '获取体力', tw: '取得體力', id: 'Dapatkan Stamina' },
  RES_GET_COIN: { en: 'Get Gold', zh: '获取金币', tw: '取得金幣', id: 'Dapatkan Emas' },
  RES_VIDEO_TIP: {
    en: 'Watch a short video and get',
    zh: '观看短视频即可获得',
    tw: '觀看影片即可獲得',
    id: 'Tonton video singkat dan dapatkan',
  },
} satisfies Texts;
