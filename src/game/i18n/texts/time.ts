/** Durations, count-downs and weekdays. */
import type { Texts } from '../wording';

export default {
  UI_TIME_1: { en: 'd', zh: '天', tw: '天', id: 'h ' },
  UI_TIME_2: { en: 'h', zh: '小时', tw: '小時', id: 'j ' },
  UI_TIME_3: { en: 'm', zh: '分', tw: '分', id: 'm ' },
  UI_TIME_4: { en: 's', zh: '秒', tw: '秒', id: 'dtk' },
  COMMON_DAY: { en: 'D', zh: '天', tw: '天', id: 'h ' },
  COMMON_SECOND: { en: 'Sec', zh: '秒', tw: '秒', id: ' dtk' },
  christma_68: { en: '%{1}d %{2}h', zh: '%{1}天%{2}小时', tw: '%{1}天%{2}小時', id: '%{1}h %{2}j' },
  HERO_BUFF_73: {
    en: '%{1} day(s) %{2} hour(s)',
    zh: '%{1}天%{2}小时',
    tw: '%{1}天%{2}小時',
    id: '%{1} hari %{2} jam',
  },
  HERO_BUFF_310: {
    en: '%{1}d %{2}h %{3}m',
    zh: '%{1}天%{2}小时%{3}分',
    tw: '%{1}天%{2}小時%{3}分',
    id: '%{1}h %{2}j %{3}m',
  },
  MINING_TIPS28: { en: '%{1}h %{2}m', zh: '%{1}小时%{2}分', tw: '%{1}小時%{2}分', id: '%{1}j %{2}m' },
  HERO_BUFF_209: { en: 'Time Remaining: %{1}', zh: '剩余时间：%{1}', tw: '活動剩余時間：%{1}', id: 'Sisa Waktu: %{1}' },
  CURRENCY_TIME_TISHI: { en: 'Free after %{1}', zh: '%{1}后免费', tw: '%{1}後免費', id: 'Gratis dalam %{1}' },
  TASK_REFRESH_TIME: {
    en: 'Refesher in: %{1}',
    zh: '刷新倒计时：%{1}',
    tw: '刷新倒數：%{1}',
    id: 'Diperbarui dalam: %{1}',
  },

  MAIL_TIME_1: { en: 'Just now', zh: '刚刚', tw: '剛剛', id: 'Baru saja' },
  MAIL_TIME_2: { en: '%{1}min ago', zh: '%{1}分钟前', tw: '%{1}分鐘前', id: '%{1} mnt lalu' },
  MAIL_TIME_3: { en: '%{1}h ago', zh: '%{1}小时前', tw: '%{1}小時前', id: '%{1} jam lalu' },
  MAIL_TIME_4: { en: '%{1}d ago', zh: '%{1}天前', tw: '%{1}天前', id: '%{1} hari lalu' },
  MAIL_TIME_5: { en: '30d ago', zh: '30天前', tw: '30天前', id: '30 hari lalu' },
  MAIL_TIME_6: { en: '30d ago', zh: '30天前', tw: '30天前', id: '30 hari lalu' },

  HD_SJ1: { en: 'Monday', zh: '周一', tw: '週一', id: 'Senin' },
  HD_SJ2: { en: 'Tuesday', zh: '周二', tw: '週二', id: 'Selasa' },
  HD_SJ3: { en: 'Wednesday', zh: '周三', tw: '週三', id: 'Rabu' },
  HD_SJ4: { en: 'Thursday', zh: '周四', tw: '週四', id: 'Kamis' },
  HD_SJ5: { en: 'Friday', zh: '周五', tw: '週五', id: 'Jumat' },
  HD_SJ6: { en: 'Saturday', zh: '周六', tw: '週六', id: 'Sabtu' },
  HD_SJ7: { en: 'Sunday', zh: '周日', tw: '週日', id: 'Minggu' },
} satisfies Texts;
