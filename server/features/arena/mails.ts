/** The mails that bring the arena's rewards: those of the day and those of the season. */
import type { Draft } from '../../player/mail';

export const dayMail = (rank: number): Draft => ({
  title: { en: 'Arena: Daily Rewards', zh: '竞技场每日奖励', tw: '競技場每日獎勵', id: 'Arena: Hadiah Harian' },
  content: {
    en: `You ended the day at rank ${rank}. The spectators have passed the hat round for you.`,
    zh: `今日结算时你排在第${rank}名，观众们为你凑了一份心意。`,
    tw: `今日結算時你排在第${rank}名，觀眾們為你湊了一份心意。`,
    id: `Kamu menutup hari di peringkat ${rank}. Para penonton patungan untukmu.`,
  },
});

export const seasonMail = (rank: number): Draft => ({
  title: { en: 'Arena: Season Rewards', zh: '竞技场赛季奖励', tw: '競技場賽季獎勵', id: 'Arena: Hadiah Musim' },
  content: {
    en: `The season is over, and you finished at rank ${rank}. The sand is being raked for the next one.`,
    zh: `赛季结束，你的最终排名是第${rank}名。大家正在耙沙子，准备迎接新赛季。`,
    tw: `賽季結束，你的最終排名是第${rank}名。大家正在耙沙子，準備迎接新賽季。`,
    id: `Musim berakhir, dan kamu finis di peringkat ${rank}. Pasir arena sedang dirapikan untuk musim berikutnya.`,
  },
});
