/** Artifacts, their skills and what else a wish may bring. */
import { numberedTexts } from '../numberedTexts';
import type { Texts } from '../wording';

export default {
  ITEM_SQ_101: { en: 'Heirloom Nobody Wanted', zh: '没人要的传家宝', tw: '沒人要的傳家寶', id: 'Pusaka Tak Diminati' },
  ITEM_SQ_102: { en: 'Keepsake of a Rainy Day', zh: '雨天的宝物', tw: '雨天的寶物', id: 'Kenangan Hari Hujan' },
  ITEM_SQ_103: { en: 'Thing from Upstairs', zh: '楼上的东西', tw: '樓上的東西', id: 'Barang dari Loteng' },
  ITEM_SQ_104: { en: 'Souvenir of Nowhere', zh: '不知哪来的礼物', tw: '不知哪來的禮物', id: 'Oleh-Oleh Entah Mana' },
  ITEM_SQ_105: { en: 'Gift from Grandma', zh: '婆婆的礼物', tw: '奶奶的禮物', id: 'Hadiah dari Nenek' },
  ITEM_SQ_106: { en: 'Treasure of Small Print', zh: '小字的宝物', tw: '小字的寶物', id: 'Harta Huruf Kecil' },
  ITEM_SQ_107: { en: 'Relic of the Long Lunch', zh: '午饭时间的遗物', tw: '午飯時間的遺物', id: 'Relik Makan Siang' },
  ITEM_SQ_108: { en: 'Charm against Mondays', zh: '星期一护符', tw: '星期一護符', id: 'Jimat Anti Senin' },
  ITEM_SQ_109: { en: 'Prize for Taking Part', zh: '参与奖', tw: '參加獎', id: 'Hadiah Peserta' },
  ITEM_SQ_110: { en: 'Token of Thanks', zh: '谢礼', tw: '謝禮', id: 'Tanda Terima Kasih' },
  ITEM_SQ_111: { en: 'Wonder of the Fair', zh: '集会上的奇物', tw: '集會上的奇物', id: 'Keajaiban Pasar Malam' },
  ITEM_SQ_112: { en: 'Luck in a Hurry', zh: '很急的好运', tw: '很急的好運', id: 'Mujur Tergesa' },
  ITEM_SQ_113: { en: 'Secret of the Cook', zh: '厨师的秘方', tw: '廚師的秘方', id: 'Rahasia Juru Masak' },
  ITEM_SQ_114: { en: 'Marvel with a Manual', zh: '带说明书的奇物', tw: '附說明書的奇物', id: 'Keajaiban Berpetunjuk' },
  ITEM_SQ_115: { en: 'Pride of the Town', zh: '全镇的荣光', tw: '全鎮的榮光', id: 'Kebanggaan Kota' },
  ITEM_SQ_116: {
    en: 'Question without an Answer',
    zh: '没人会答的问题',
    tw: '沒人會答的問題',
    id: 'Tanya Tanpa Jawab',
  },
  ITEM_SQ_117: { en: 'Song of the Sea', zh: '大海之歌', tw: '大海之歌', id: 'Lagu Laut' },
  ITEM_SQ_118: { en: 'Whisper of the Woods', zh: '森林的低语', tw: '森林的低語', id: 'Bisikan Hutan' },
  ITEM_SQ_119: { en: 'Present for Nobody', zh: '不知送谁的礼物', tw: '不知送誰的禮物', id: 'Kado Entah Siapa' },
  ITEM_SQ_120: { en: 'Favorite of the King', zh: '国王的心头好', tw: '國王的心頭好', id: 'Kesayangan Raja' },
  ITEM_SQ_121: { en: 'Bargain of the Year', zh: '年度特价品', tw: '年度特價品', id: 'Diskon Tahun Ini' },
  ITEM_SQ_122: { en: 'Legend in a Box', zh: '盒装传说', tw: '盒裝傳說', id: 'Legenda dalam Kotak' },
  ITEM_SQ_123: { en: 'Pearl of Patience', zh: '耐心之宝', tw: '耐心之寶', id: 'Mutiara Sabar' },
  ITEM_SQ_201: { en: 'First of Its Kind', zh: '同类第一件', tw: '同類第一件', id: 'Yang Pertama' },
  ITEM_SQ_202: { en: 'Last of Its Kind', zh: '同类最后一件', tw: '同類最後一件', id: 'Yang Terakhir' },
  ...numberedTexts('SQ_ZS_', 1, 5, { en: 'Exclusive Skill', zh: '专属技能', tw: '專屬技能', id: 'Skill Eksklusif' }),
  ...numberedTexts('SQMS_', 8, 26, {
    en: 'A little surprise',
    zh: '小小的惊喜',
    tw: '小小的驚喜',
    id: 'Kejutan kecil',
  }),
} satisfies Texts;
