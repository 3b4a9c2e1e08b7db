/** The resource trials. */
import type { Texts } from '../wording';

export default {
  HD_MJ1: { en: 'Gold', zh: '金币', tw: '金幣', id: 'Emas' },
  HD_MJ2: { en: 'Experience', zh: '经验', tw: '經驗', id: 'Pengalaman' },
  HD_MJ3: { en: 'Cast Iron', zh: '铸铁', tw: '鑄鐵', id: 'Besi Tuang' },
  HD_MJ4: { en: 'Dust', zh: '粉尘', tw: '粉塵', id: 'Debu' },
  HD_MJ5: { en: 'Clearance Bonus', zh: '通关奖励', tw: '通關獎勵', id: 'Bonus Penyelesaian' },
  HD_MJ6: { en: 'Difficulty', zh: '难度', tw: '難度', id: 'Kesulitan ' },
  HD_MJ7: { en: 'Smash', zh: '扫荡', tw: '掃蕩', id: 'Sapu Bersih' },
  HD_MJ8: {
    en: 'Free times refresh time: ',
    zh: '免费次数刷新倒计时：',
    tw: '免費次數刷新倒數：',
    id: 'Gratis lagi dalam: ',
  },
  HD_SJ8: {
    en: '%{1}/%{2}/%{3}/%{4}open',
    zh: '%{1}/%{2}/%{3}/%{4}开启',
    tw: '%{1}/%{2}/%{3}/%{4}開啟',
    id: 'Buka %{1}/%{2}/%{3}/%{4}',
  },
  HD_SJ9: { en: 'Free times: %{1}', zh: '免费次数：%{1}', tw: '免費次數：%{1}', id: 'Gratis: %{1} kali' },
  HD_SJ10: { en: 'consume', zh: '消耗', tw: '消耗', id: 'Biaya' },
  HD_SJ11: {
    en: 'The trials hold what heroes need to grow: Gold, Experience, Cast Iron and Dust.',
    zh: '试炼秘境产出英雄成长所需的金币、经验、铸铁和粉尘。',
    tw: '試煉秘境產出英雄成長所需的金幣、經驗、鑄鐵和粉塵。',
    id: 'Ujian memberi semua yang dibutuhkan hero: Emas, Pengalaman, Besi Tuang, dan Debu.',
  },
  HD_SJ12: {
    en: 'Each trial has several difficulties. Win one, and the next unlocks.',
    zh: '每种试炼分为多个难度，获胜后解锁下一难度。',
    tw: '每種試煉分為多個難度，獲勝後解鎖下一難度。',
    id: 'Tiap ujian punya beberapa kesulitan. Menangkan satu untuk membuka berikutnya.',
  },
  HD_SJ13: {
    en: 'Every trial gives one free try a day. A loss does not use it up.',
    zh: '每种试炼每天可免费挑战1次，挑战失败不扣除次数。',
    tw: '每種試煉每天可免費挑戰1次，挑戰失敗不扣除次數。',
    id: 'Tiap ujian gratis sekali sehari. Kekalahan tidak dihitung.',
  },
  HD_SJ14: {
    en: 'Once the free tries are used up, keys open the door.',
    zh: '免费次数用完后，可消耗钥匙进入。',
    tw: '免費次數用完後，可消耗鑰匙進入。',
    id: 'Setelah jatah gratis habis, gunakan kunci untuk masuk.',
  },
} satisfies Texts;
