/** The screen recorder. */
import type { Texts } from '../wording';

export default {
  RECORD: { en: 'Record', zh: '录屏', tw: '錄影', id: 'Rekam' },
  RECORD_RUNNING: { en: 'Recording…', zh: '录屏中...', tw: '錄影中…', id: 'Merekam…' },
  RECORD_SHARE_TITLE: { en: 'Share the Recording', zh: '录屏分享', tw: '錄影分享', id: 'Bagikan Rekaman' },
  RECORD_SHARE_QUESTION: {
    en: "Share the game's highlights now?",
    zh: '是否立即分享游戏精彩瞬间?',
    tw: '是否立即分享遊戲精彩瞬間？',
    id: 'Bagikan momen terbaikmu sekarang?',
  },
  RECORD_SHARE: { en: 'Share', zh: '分享', tw: '分享', id: 'Bagikan' },
  RECORD_TOO_SHORT: {
    en: 'A recording must last at least 3 seconds.',
    zh: '录屏时间最低需要3秒哦！',
    tw: '錄影時間最少需要3秒喔！',
    id: 'Rekaman harus berdurasi minimal 3 detik.',
  },
} satisfies Texts;
