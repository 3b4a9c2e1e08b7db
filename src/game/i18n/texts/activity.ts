/** The two screens that list the game's modes, and the names of the modes. */
import type { Texts } from '../wording';

export default {
  THRONE_TIPS4: { en: 'Throne Tower', zh: '王座之塔', tw: '王座之塔', id: 'Menara Takhta' },
  MINING_TIPS43: { en: 'Treasure Cave', zh: '宝藏洞窟', tw: '寶藏洞窟', id: 'Gua Harta' },
  HERO_BUFF_51: { en: 'Endless Abyss', zh: '无尽深渊', tw: '無盡深淵', id: 'Jurang Abadi' },
  Elite_01: { en: 'Elite Challenge', zh: '精英挑战', tw: '菁英挑戰', id: 'Tantangan Elite' },
  HD_MJ16: { en: 'Trial Secret', zh: '试炼秘境', tw: '試煉秘境', id: 'Ujian Rahasia' },
  COMMON_ACTIVITY_RWD: { en: 'Rewards', zh: '奖励', tw: '獎勵', id: 'Hadiah' },
  COMMON_ACTIVITY_TIME_NOLIMIT: {
    en: 'Event Time: Unlimited',
    zh: '活动时间：长期',
    tw: '活動時間：長期',
    id: 'Waktu Event: Tanpa Batas',
  },
  HERO_BUFF_52: { en: 'Refreshes in: ', zh: '刷新倒计时：', tw: '刷新倒數：', id: 'Diperbarui dalam: ' },
  KF_JDC_56: {
    en: 'Event Countdown: %{1}d %{2}h',
    zh: '开启倒计时：%{1}天%{2}小时',
    tw: '開啟倒數：%{1}天%{2}小時',
    id: 'Dibuka dalam: %{1}h %{2}j',
  },
  HERO_BUFF_263: { en: 'Season Countdown: %{2}', zh: '赛季倒计时：%{2}', tw: '賽季倒數：%{2}', id: 'Sisa Musim: %{2}' },
  HERO_BUFF_309: {
    en: 'New Season Countdown: %{2}',
    zh: '新赛季倒计时：%{2}',
    tw: '新賽季倒數：%{2}',
    id: 'Musim Baru dalam: %{2}',
  },
} satisfies Texts;
