/** What the player is told when a request, a download or a video takes long or fails. */
import type { Texts } from '../wording';

export default {
  ERROR_1: { en: 'Request Timeout', zh: '请求超时', tw: '請求逾時', id: 'Waktu permintaan habis' },
  ERROR_2: { en: 'Request Error', zh: '请求出错', tw: '請求錯誤', id: 'Permintaan gagal' },
  ERROR_3: {
    en: "The server's answer could not be read",
    zh: '无法读取服务器的回复',
    tw: '無法讀取伺服器的回覆',
    id: 'Jawaban server tidak terbaca',
  },
  WAIT_SERVER: {
    en: 'Waiting for the server…',
    zh: '正在等待服务器…',
    tw: '正在等待伺服器…',
    id: 'Menunggu server…',
  },
  HERO_BUFF_151: { en: 'Network Error', zh: '网络异常', tw: '網路異常', id: 'Gangguan Jaringan' },
  HERO_BUFF_152: { en: 'Reconnect', zh: '重新连接', tw: '重新連線', id: 'Sambung Ulang' },
  HERO_BUFF_153: {
    en: 'Please check your connection and try again.',
    zh: '请检查网络连接后重试',
    tw: '請檢查網路連線後重試',
    id: 'Periksa koneksimu lalu coba lagi.',
  },
  HERO_BUFF_124: {
    en: 'Failed to load resources. Please re-enter the game.',
    zh: '资源加载失败，请重新进入游戏',
    tw: '資源載入失敗，請重新進入遊戲',
    id: 'Gagal memuat data. Silakan masuk ulang ke game.',
  },
  HERO_BUFF_130: {
    en: 'This account has been suspended for cheating. Please contact customer service.',
    zh: '该账号因作弊已被封禁，如有疑问请联系客服',
    tw: '該帳號因作弊已被停權，如有疑問請聯絡客服',
    id: 'Akun ini ditangguhkan karena kecurangan. Silakan hubungi layanan pelanggan.',
  },
  UPDATE_TITLE: { en: 'Version Update', zh: '版本更新', tw: '版本更新', id: 'Pembaruan Versi' },
  UPDATE_DESC: {
    en: 'A new version is available. Please update for the best experience!',
    zh: '发现新版本，请更新以获得最佳体验！',
    tw: '發現新版本，請更新以獲得最佳體驗！',
    id: 'Versi baru tersedia. Perbarui untuk pengalaman terbaik!',
  },
  CHECK_FAILED: { en: 'Verification failed', zh: '校验失败', tw: '驗證失敗', id: 'Verifikasi gagal' },
  VIDEO_FAIL: {
    en: 'Now loading, please try again later',
    zh: '视频加载中，请稍后再试',
    tw: '影片載入中，請稍後再試',
    id: 'Sedang memuat, coba lagi nanti',
  },
  VIDEO_COOLING: {
    en: 'Video Cooldown: %{1}s',
    zh: '视频冷却中：%{1}秒',
    tw: '影片冷卻中：%{1}秒',
    id: 'Jeda video: %{1} dtk',
  },
  HERO_BUFF_370: {
    en: 'Claimable after the %{1}s cooldown.',
    zh: '冷却中，%{1}秒后可领取',
    tw: '冷卻中，%{1}秒後可領取',
    id: 'Bisa diklaim setelah jeda %{1} dtk.',
  },
} satisfies Texts;
