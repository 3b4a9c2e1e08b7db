/** The names and descriptions of goods. */
import type { Texts } from '../wording';

export default {
  GOODS_GOLD: { en: 'Gold', zh: '金币', tw: '金幣', id: 'Emas' },
  GOODS_GOLD_DESC: {
    en: 'Pays for squad levels. Won in stages and on patrol.',
    zh: '用于提升战队等级，可通过关卡和巡逻获得。',
    tw: '用於提升戰隊等級，可透過關卡和巡邏獲得。',
    id: 'Untuk menaikkan level regu. Didapat dari stage dan patroli.',
  },
  GOODS_EXP: { en: 'Experience', zh: '经验', tw: '經驗', id: 'Pengalaman' },
  GOODS_EXP_DESC: {
    en: "Raises the squad's level, and with it every hero's.",
    zh: '用于提升战队等级，所有英雄随之升级。',
    tw: '用於提升戰隊等級，所有英雄隨之升級。',
    id: 'Menaikkan level regu, sekaligus level semua hero.',
  },
  GOODS_DIAMOND: { en: 'Gem', zh: '钻石', tw: '鑽石', id: 'Permata' },
  GOODS_DIAMOND_DESC: {
    en: 'Rare and shiny. Buys quick patrols.',
    zh: '闪闪发光的稀有货币，可用于快速巡逻。',
    tw: '閃閃發光的稀有貨幣，可用於快速巡邏。',
    id: 'Langka dan berkilau. Untuk membeli patroli cepat.',
  },
  GOODS_HERO_DESC: {
    en: 'This hero joins your squad. Further copies become shards for evolving.',
    zh: '该英雄将加入战队，重复获得时转化为进化用的碎片。',
    tw: '該英雄將加入戰隊，重複獲得時轉化為進化用的碎片。',
    id: 'Hero ini bergabung dengan regumu. Salinan berikutnya menjadi pecahan untuk evolusi.',
  },
} satisfies Texts;
