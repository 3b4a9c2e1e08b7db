/** The server's texts about guilds: refusals, the computer members' chat lines, and the mail with a rank's reward. */
import type { Wordings } from '#game/i18n/wording';

export const REFUSALS = {
  guild: {
    en: 'You are not in a Legion.',
    zh: '你尚未加入军团',
    tw: '你尚未加入軍團',
    id: 'Kamu tidak berada dalam Legiun.',
  },
  secondGuild: {
    en: 'You are in a Legion already.',
    zh: '你已加入军团',
    tw: '你已加入軍團',
    id: 'Kamu sudah berada dalam Legiun.',
  },
  suchGuild: { en: 'There is no such Legion.', zh: '该军团不存在', tw: '該軍團不存在', id: 'Legiun itu tidak ada.' },
  right: {
    en: 'Your post does not allow that.',
    zh: '你的职位权限不足',
    tw: '你的職位權限不足',
    id: 'Jabatanmu tidak mengizinkan itu.',
  },
  suchMember: {
    en: 'That player is not in your Legion.',
    zh: '该玩家不在你的军团中',
    tw: '該玩家不在你的軍團中',
    id: 'Pemain itu tidak ada di Legiunmu.',
  },
  room: { en: 'The Legion is full.', zh: '军团人数已满', tw: '軍團人數已滿', id: 'Legiun sudah penuh.' },
  entry: {
    en: 'This Legion is not taking new members.',
    zh: '该军团不接受加入',
    tw: '該軍團不接受加入',
    id: 'Legiun ini tidak menerima anggota.',
  },
  level: {
    en: 'Your level is too low for this Legion.',
    zh: '你的等级未达到军团要求',
    tw: '你的等級未達到軍團要求',
    id: 'Levelmu terlalu rendah untuk Legiun ini.',
  },
  moreApplicants: {
    en: 'This Legion has too many applications.',
    zh: '该军团的申请已满',
    tw: '該軍團的申請已滿',
    id: 'Pengajuan ke Legiun ini sudah terlalu banyak.',
  },
  moreOfficers: {
    en: 'The Legion has enough Officers.',
    zh: '官员人数已满',
    tw: '官員人數已滿',
    id: 'Jumlah Perwira sudah penuh.',
  },
  name: { en: 'Please enter a Legion Name.', zh: '请输入军团名称', tw: '請輸入軍團名稱', id: 'Masukkan Nama Legiun.' },
  freeName: { en: 'That name is taken.', zh: '该名称已被使用', tw: '該名稱已被使用', id: 'Nama itu sudah dipakai.' },
  suchWords: {
    en: 'Please choose other words.',
    zh: '内容含有不允许的文字',
    tw: '內容含有不允許的文字',
    id: 'Silakan pilih kata lain.',
  },
  message: { en: 'The message is empty.', zh: '消息不能为空', tw: '訊息不能為空', id: 'Pesan masih kosong.' },
  secondAsk: {
    en: 'Your last chest is not done yet.',
    zh: '上一个宝箱尚未完成',
    tw: '上一個寶箱尚未完成',
    id: 'Peti terakhirmu belum selesai.',
  },
  askYet: {
    en: 'It is too soon to ask again.',
    zh: '求助冷却中',
    tw: '求助冷卻中',
    id: 'Belum waktunya meminta bantuan lagi.',
  },
  ownHelp: {
    en: 'You cannot help yourself.',
    zh: '不能帮助自己',
    tw: '不能幫助自己',
    id: 'Kamu tidak bisa membantu diri sendiri.',
  },
  helpNeeded: {
    en: 'That chest no longer needs your help.',
    zh: '该宝箱已不需要你的帮助',
    tw: '該寶箱已不需要你的幫助',
    id: 'Peti itu tidak perlu bantuanmu lagi.',
  },
  secondSign: { en: 'You have signed in today.', zh: '今日已签到', tw: '今日已簽到', id: 'Kamu sudah absen hari ini.' },
  trialYet: {
    en: "Your Legion's level is too low for the trial.",
    zh: '军团等级不足，试炼尚未开启',
    tw: '軍團等級不足，試煉尚未開啟',
    id: 'Level Legiunmu terlalu rendah untuk ujian ini.',
  },
  suchDamage: {
    en: 'This fight could not be counted.',
    zh: '本场战斗无法计入',
    tw: '本場戰鬥無法計入',
    id: 'Pertarungan ini tidak dapat dihitung.',
  },
};

/** A chat keeps the place of a line in this list, so new ones go to its end. The first is the greeting. */
export const CHAT_LINES: Wordings[] = [
  {
    en: 'Welcome! The beds are upstairs, the fight is downstairs. |emoji0|',
    zh: '欢迎！睡觉上楼，打架下楼。|emoji0|',
    tw: '歡迎！睡覺上樓，打架下樓。|emoji0|',
    id: 'Selamat datang! Kasur di atas, pertarungan di bawah. |emoji0|',
  },
  { en: 'Soup is ready.', zh: '汤好了。', tw: '湯好了。', id: 'Supnya sudah siap.' },
  {
    en: 'Has everybody turned the wheel today?',
    zh: '今天大家都转过转盘了吗？',
    tw: '今天大家都轉過轉盤了嗎？',
    id: 'Semua sudah memutar roda hari ini?',
  },
  {
    en: 'That boss stepped on my hat again.',
    zh: '首领又踩了我的帽子。',
    tw: '首領又踩了我的帽子。',
    id: 'Bos itu menginjak topiku lagi.',
  },
  {
    en: 'Thanks for the help with my chest! |emoji1|',
    zh: '谢谢大家帮我开宝箱！|emoji1|',
    tw: '謝謝大家幫我開寶箱！|emoji1|',
    id: 'Terima kasih sudah membantu petiku! |emoji1|',
  },
  {
    en: 'Off for a nap. My heroes know what to do.',
    zh: '我去打个盹，英雄们知道该干什么。',
    tw: '我去打個盹，英雄們知道該做什麼。',
    id: 'Mau tidur sebentar. Heroku tahu tugasnya.',
  },
  {
    en: "One more level and I'll try the trial again.",
    zh: '再升一级我就再去试炼。',
    tw: '再升一級我就再去試煉。',
    id: 'Satu level lagi, lalu kucoba ujiannya lagi.',
  },
  {
    en: 'Who left a sword in the butter?',
    zh: '谁把剑插在黄油里了？',
    tw: '誰把劍插在奶油裡了？',
    id: 'Siapa yang meninggalkan pedang di mentega?',
  },
];

export const rankMail = (rank: number) => ({
  title: { en: 'Legion Trial ranking', zh: '军团试炼排名奖励', tw: '軍團試煉排名獎勵', id: 'Peringkat Ujian Legiun' },
  content: {
    en: `Your Legion ended the day at rank ${rank} of the trial. Here is your share.`,
    zh: `你的军团在当日试炼中排名第${rank}，这是你的奖励。`,
    tw: `你的軍團在當日試煉中排名第${rank}，這是你的獎勵。`,
    id: `Legiunmu menutup hari di peringkat ${rank} ujian. Ini bagianmu.`,
  },
});
