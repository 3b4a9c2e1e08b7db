/** The texts of the login. The fonts of the first screen have only the Chinese characters of this file. */
import type { Texts } from '../wording';

export default {
  GAME_TITLE: { en: 'Valdor', zh: '星垣纪元', tw: '星垣紀元', id: 'Valdor' },
  GAME_SLOGAN: {
    en: 'THEY FIGHT. YOU NAP.',
    zh: '他们打架，你来打盹',
    tw: '他們打架，你來打盹',
    id: 'MEREKA TEMPUR. KAMU TIDUR.',
  },
  COMMON_LOAD: { en: 'Loading', zh: '加载中', tw: '載入中', id: 'Memuat' },
  COMMON_LOGIN: { en: 'Login', zh: '登录', tw: '登入', id: 'Masuk' },
  ACCOUNT_1: { en: 'Feedback', zh: '客服', tw: '客服', id: 'Masukan' },
  ACCOUNT_2: { en: 'Account', zh: '账号', tw: '帳號', id: 'Akun' },
  ACCOUNT_8: { en: 'Tap to Start', zh: '点击屏幕开始', tw: '點擊螢幕開始', id: 'Ketuk untuk Mulai' },
  LOGIN_WECHAT: { en: 'WeChat', zh: '微信登录', tw: '微信登入', id: 'WeChat' },
  LOGIN_QQ: { en: 'QQ', zh: 'QQ登录', tw: 'QQ登入', id: 'QQ' },
  LOGIN_AUTHORISE: { en: 'Authorize Login', zh: '授权登录', tw: '授權登入', id: 'Izinkan Masuk' },
  LOGIN_AGE: { en: 'AGE', zh: '适龄', tw: '適齡', id: 'USIA' },
  SHOP_FUFEI49: { en: 'Loading Resources', zh: '正在加载资源', tw: '正在載入資源', id: 'Memuat Data' },
  SHOP_FUFEI50: {
    en: 'Loading initial scene',
    zh: '正在加载初始场景',
    tw: '正在載入初始場景',
    id: 'Memuat adegan awal',
  },
  SHOP_FUFEI51: {
    en: 'Logging in, please wait',
    zh: '登录中，请稍候',
    tw: '登入中，請稍候',
    id: 'Sedang masuk, mohon tunggu',
  },

  UPDATE_ANALYSIS: {
    en: 'Parsing resource file',
    zh: '正在解析资源文件',
    tw: '正在解析資源檔案',
    id: 'Membaca berkas data',
  },
  UPDATE_DOWNLOADING: {
    en: 'Downloading (%{1}/%{2})',
    zh: '正在下载 (%{1}/%{2})',
    tw: '正在下載 (%{1}/%{2})',
    id: 'Mengunduh (%{1}/%{2})',
  },
  UPDATE_LOAD_FAILED: {
    en: 'Failed to load the configuration file',
    zh: '配置文件加载失败',
    tw: '設定檔載入失敗',
    id: 'Gagal memuat berkas konfigurasi',
  },

  LOGIN_NO_SERVER: {
    en: 'The server is not responding. Please check your connection.',
    zh: '无法连接服务器，请检查网络连接',
    tw: '無法連線伺服器，請檢查網路連線',
    id: 'Server tidak menjawab. Periksa koneksimu.',
  },
  LOGIN_REFUSED: { en: 'Login refused: %{1}', zh: '登录被拒绝：%{1}', tw: '登入被拒絕：%{1}', id: 'Gagal masuk: %{1}' },
  LOGIN_FAILED: {
    en: 'The login did not go through.',
    zh: '登录没有成功',
    tw: '登入沒有成功',
    id: 'Belum berhasil masuk.',
  },
  LOGIN_NO_CONFIG: {
    en: 'The game data could not be read. Your progress is safe.',
    zh: '游戏数据读取失败，你的进度不受影响',
    tw: '遊戲資料讀取失敗，你的進度不受影響',
    id: 'Data game gagal dibaca. Progresmu aman.',
  },
  LOGIN_NO_ASSETS: {
    en: 'Part of the game did not load. Please check your connection.',
    zh: '部分资源没有加载成功，请检查网络连接',
    tw: '部分資源沒有載入成功，請檢查網路連線',
    id: 'Sebagian game gagal diunduh. Periksa koneksimu.',
  },
  LOGIN_NO_GRAPHICS: {
    en: 'This browser cannot draw the game. Please turn on its hardware acceleration, or try another browser.',
    zh: '此浏览器无法显示游戏画面，请开启硬件加速或换一个浏览器',
    tw: '此瀏覽器無法顯示遊戲畫面，請開啟硬體加速或換一個瀏覽器',
    id: 'Browser ini tidak bisa menampilkan game. Aktifkan akselerasi perangkat keras atau coba browser lain.',
  },

  LOGIN_1: {
    en: '',
    zh: '抵制不良游戏，拒绝盗版游戏。\n注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。\n合理安排时间，享受健康生活。',
    tw: '',
    id: '',
  },
  LOGIN_2: { en: '', zh: '本游戏已接入防沉迷系统', tw: '', id: '' },
  LOGIN_3: { en: '', zh: '出版物号：%{1}', tw: '', id: '' },
} satisfies Texts;
