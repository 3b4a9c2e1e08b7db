/** What the server announces to everybody. These are the server's alone and are not handed out as a table. */
import type { Wordings } from '#game/i18n/wording';

export interface NoticePlan {
  /** A notice with a higher id than a player has seen so far lights the red dot. */
  id: number;
  title: Wordings;
  content: Wordings;
}

const loud = (words: string) => `<b><color=#c8431f>${words}</color></b>`;
/** `handler` is one of those of the client's `NoticeItemRichTextClick`. */
const link = (handler: string, words: string) => `<on click="${handler}"><b><color=#2b6fc4>${words}</color></b></on>`;

export const NOTICES: NoticePlan[] = [
  {
    id: 3,
    title: { en: 'The gates are open', zh: '城门已开', tw: '城門已開', id: 'Gerbang telah dibuka' },
    content: {
      en: `Welcome to Valdor! Sign in on ${loud('seven days')} for seven presents. Your team keeps walking while you nap.`,
      zh: `欢迎来到瓦尔多！签到${loud('七天')}，领取七份礼物。你打盹的时候，队伍也在前进。`,
      tw: `歡迎來到瓦爾多！簽到${loud('七天')}，領取七份禮物。你打盹的時候，隊伍也在前進。`,
      id: `Selamat datang di Valdor! Masuk selama ${loud('tujuh hari')} untuk tujuh hadiah. Timmu terus berjalan saat kamu tidur.`,
    },
  },
  {
    id: 2,
    title: { en: 'When a day begins', zh: '每日刷新时间', tw: '每日刷新時間', id: 'Kapan hari dimulai' },
    content: {
      en: `Quests, shops and tickets reset at ${loud('16:00 (GMT)')}. Prizes you have missed come by pigeon: check your mail.`,
      zh: `任务、商店和挑战次数每天${loud('0:00（北京时间）')}刷新。错过的奖励由信鸽送达，请查看邮件。`,
      tw: `任務、商店和挑戰次數每天${loud('0:00（台北時間）')}刷新。錯過的獎勵由信鴿送達，請查看郵件。`,
      id: `Misi, toko, dan tiket diperbarui pukul ${loud('16:00 (GMT)')}. Hadiah yang terlewat diantar merpati: periksa suratmu.`,
    },
  },
  {
    id: 1,
    title: { en: 'Come and say hello', zh: '来打个招呼吧', tw: '來打個招呼吧', id: 'Mampir dan sapa kami' },
    content: {
      en: `Questions, drawings and recipes are welcome:<br/>${link('openqq1', 'Join our group')}`,
      zh: `欢迎带来问题、画作和菜谱：<br/>${link('openqq', '加入玩家群')}`,
      tw: `歡迎帶來問題、畫作和食譜：<br/>${link('openqq', '加入玩家社群')}`,
      id: `Pertanyaan, gambar, dan resep kami tunggu:<br/>${link('openqq1', 'Gabung grup kami')}`,
    },
  },
];

export const NEWEST_NOTICE = Math.max(0, ...NOTICES.map(({ id }) => id));
