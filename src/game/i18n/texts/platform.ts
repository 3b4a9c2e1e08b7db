/** Videos and shares, and what the game says about itself outside its own screens. */
import type { Texts } from '../wording';

export default {
  HOST_TOO_OLD: {
    en: 'This needs a newer version of QQ. Please update it.',
    zh: '当前版本不支持该功能，请更新qq到最新版本',
    tw: '目前版本不支援此功能，請將QQ更新至最新版本',
    id: 'Fitur ini butuh QQ versi terbaru. Silakan perbarui.',
  },
  VIDEO_FREE: {
    en: 'No videos in the browser: the reward is yours.',
    zh: 'h5环境直接发放奖励',
    tw: '網頁版沒有影片，獎勵直接送你',
    id: 'Tanpa video di browser: hadiahnya milikmu.',
  },
  COMMON_LOADING_VIDEO: { en: 'Loading videos…', zh: '视频加载中…', tw: '影片載入中…', id: 'Memuat video…' },
  VIDEO_CLOSED_EARLY: {
    en: 'Watch the whole video to earn the reward.',
    zh: '观看完整视频才能获得奖励',
    tw: '觀看完整影片才能獲得獎勵',
    id: 'Tonton video sampai habis untuk mendapat hadiah.',
  },
  VIDEO_NONE: { en: 'No video could be loaded.', zh: '视频拉取失败', tw: '影片載入失敗', id: 'Video gagal dimuat.' },
  SHARE_TITLE: {
    en: 'This game is impossible to put down!',
    zh: '这游戏有毒!宇宙无敌超级棒！',
    tw: '這遊戲有毒！宇宙無敵超級棒！',
    id: 'Game ini bikin ketagihan!',
  },
  SHARE_AGAIN: { en: 'Share', zh: '分享', tw: '分享', id: 'Bagikan' },
  SHARE_NOT_SENT: {
    en: 'Nothing was shared. Share to earn the reward.',
    zh: '分享失败，成功分享才能得奖励',
    tw: '分享失敗，成功分享才能得獎勵',
    id: 'Belum dibagikan. Bagikan untuk mendapat hadiah.',
  },
  SHARE_TO_GROUP: {
    en: 'Sharing failed. Please share with a group.',
    zh: '分享失败，请分享到群',
    tw: '分享失敗，請分享到群組',
    id: 'Gagal. Bagikan ke sebuah grup.',
  },
  SHARE_TO_OTHERS: {
    en: 'Sharing failed. Please share with another group or friend.',
    zh: '分享失败，请分享到不同群或好友',
    tw: '分享失敗，請分享到不同群組或好友',
    id: 'Gagal. Bagikan ke grup atau teman lain.',
  },
} satisfies Texts;
