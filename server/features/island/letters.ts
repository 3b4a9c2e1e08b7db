/** What the boss board sends by mail. */
import type { Draft } from '../../player/mail';

const COMPETITION = { en: 'Airship Competition', zh: '飞艇争霸', tw: '飛艇爭霸', id: 'Kompetisi Kapal Udara' };

export const rankLetter = (rank: number): Draft => ({
  title: COMPETITION,
  content: {
    en: `You finished the round at rank ${rank}. The Airship will remember you.`,
    zh: `你在本轮获得第${rank}名。飞艇记住你了。`,
    tw: `你在本輪獲得第${rank}名。飛艇記住你了。`,
    id: `Kamu mengakhiri babak di peringkat ${rank}. Kapal Udara tidak akan lupa.`,
  },
});

export const divisionLetter: Draft = {
  title: COMPETITION,
  content: {
    en: 'Welcome to a new zone! Here is your reward.',
    zh: '欢迎来到新赛区！这是给你的奖励。',
    tw: '歡迎來到新賽區！這是給你的獎勵。',
    id: 'Selamat datang di zona baru! Ini hadiahnya.',
  },
};

export const chestLetter: Draft = {
  title: { en: 'A chest from the Airship', zh: '飞艇的宝箱', tw: '飛艇的寶箱', id: 'Peti dari Kapal Udara' },
  content: {
    en: 'You left this chest unopened. Here is what was inside.',
    zh: '这个宝箱你忘了打开，里面的东西都在这里。',
    tw: '這個寶箱你忘了打開，裡面的東西都在這裡。',
    id: 'Peti ini belum kamu buka. Ini isinya.',
  },
};
