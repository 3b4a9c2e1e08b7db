/** What the guild's server says: refusals, the computer members' lines, and the mail of the ranking. */
import type { Wordings } from '#game/i18n/wording';

const worded = (en: string, zh: string, tw: string, id: string): Wordings => ({ en, zh, tw, id });

export const NO = {
  guild: worded('You are not in a Legion.', '你尚未加入军团', '你尚未加入軍團', 'Kamu tidak berada dalam Legiun.'),
  secondGuild: worded(
    'You are in a Legion already.',
    '你已加入军团',
    '你已加入軍團',
    'Kamu sudah berada dalam Legiun.',
  ),
  suchGuild: worded('There is no such Legion.', '该军团不存在', '該軍團不存在', 'Legiun itu tidak ada.'),
  right: worded(
    'Your post does not allow that.',
    '你的职位权限不足',
    '你的職位權限不足',
    'Jabatanmu tidak mengizinkan itu.',
  ),
  suchMember: worded(
    'That player is not in your Legion.',
    '该玩家不在你的军团中',
    '該玩家不在你的軍團中',
    'Pemain itu tidak ada di Legiunmu.',
  ),
  room: worded('The Legion is full.', '军团人数已满', '軍團人數已滿', 'Legiun sudah penuh.'),
  entry: worded(
    'This Legion takes nobody in.',
    '该军团不接受加入',
    '該軍團不接受加入',
    'Legiun ini tidak menerima anggota.',
  ),
  level: worded(
    'Your level is too low for this Legion.',
    '你的等级未达到军团要求',
    '你的等級未達到軍團要求',
    'Levelmu terlalu rendah untuk Legiun ini.',
  ),
  moreApplicants: worded(
    'This Legion has too many applications.',
    '该军团的申请已满',
    '該軍團的申請已滿',
    'Lamaran ke Legiun ini sudah terlalu banyak.',
  ),
  moreOfficers: worded(
    'The Legion has enough Officers.',
    '官员人数已满',
    '官員人數已滿',
    'Jumlah Perwira sudah penuh.',
  ),
  name: worded('Please enter a Legion Name.', '请输入军团名称', '請輸入軍團名稱', 'Masukkan Nama Legiun.'),
  freeName: worded('That name is taken.', '该名称已被使用', '該名稱已被使用', 'Nama itu sudah dipakai.'),
  suchWords: worded(
    'Please choose other words.',
    '内容含有不允许的文字',
    '內容含有不允許的文字',
    'Silakan pilih kata lain.',
  ),
  message: worded('The message is empty.', '消息不能为空', '訊息不能為空', 'Pesan masih kosong.'),
  secondAsk: worded(
    'Your last chest is not done yet.',
    '上一个宝箱尚未完成',
    '上一個寶箱尚未完成',
    'Peti terakhirmu belum selesai.',
  ),
  askYet: worded('It is too soon to ask again.', '求助冷却中', '求助冷卻中', 'Belum waktunya meminta bantuan lagi.'),
  ownHelp: worded(
    'You cannot help yourself.',
    '不能帮助自己',
    '不能幫助自己',
    'Kamu tidak bisa membantu diri sendiri.',
  ),
  helpNeeded: worded(
    'That chest needs your help no more.',
    '该宝箱已不需要你的帮助',
    '該寶箱已不需要你的幫助',
    'Peti itu tidak perlu bantuanmu lagi.',
  ),
  secondSign: worded('You have signed in today.', '今日已签到', '今日已簽到', 'Kamu sudah absen hari ini.'),
  trialYet: worded(
    "Your Legion's level is too low for the trial.",
    '军团等级不足，试炼尚未开启',
    '軍團等級不足，試煉尚未開啟',
    'Level Legiunmu terlalu rendah untuk ujian ini.',
  ),
  suchDamage: worded(
    'This fight could not be counted.',
    '本场战斗无法计入',
    '本場戰鬥無法計入',
    'Pertarungan ini tidak dapat dihitung.',
  ),
};

/** A chat keeps the place of a line in this list, so new ones go to its end. The first is the greeting. */
export const LINES = [
  worded(
    'Welcome! The beds are upstairs, the fight is downstairs. |emoji0|',
    '欢迎！床在楼上，架在楼下。|emoji0|',
    '歡迎！床在樓上，架在樓下。|emoji0|',
    'Selamat datang! Kasur di atas, pertarungan di bawah. |emoji0|',
  ),
  worded('Soup is ready.', '汤好了。', '湯好了。', 'Supnya sudah siap.'),
  worded(
    'Has everybody turned the wheel today?',
    '今天大家都转过转盘了吗？',
    '今天大家都轉過轉盤了嗎？',
    'Semua sudah memutar roda hari ini?',
  ),
  worded(
    'That boss stepped on my hat again.',
    '首领又踩了我的帽子。',
    '首領又踩了我的帽子。',
    'Bos itu menginjak topiku lagi.',
  ),
  worded(
    'Thanks for the help with my chest! |emoji1|',
    '谢谢大家帮我开宝箱！|emoji1|',
    '謝謝大家幫我開寶箱！|emoji1|',
    'Terima kasih sudah membantu petiku! |emoji1|',
  ),
  worded(
    'Off for a nap. My heroes know what to do.',
    '我去打个盹，英雄们知道该干什么。',
    '我去打個盹，英雄們知道該做什麼。',
    'Mau tidur sebentar. Pahlawanku tahu tugasnya.',
  ),
  worded(
    'One more level and I try the trial again.',
    '再升一级我就再去试炼。',
    '再升一級我就再去試煉。',
    'Satu level lagi, lalu kucoba ujiannya lagi.',
  ),
  worded(
    'Who left a sword in the butter?',
    '谁把剑插在黄油里了？',
    '誰把劍插在奶油裡了？',
    'Siapa yang meninggalkan pedang di mentega?',
  ),
];

export const rankMail = (rank: number) => ({
  title: worded('Legion Trial ranking', '军团试炼排名奖励', '軍團試煉排名獎勵', 'Peringkat Ujian Legiun'),
  content: worded(
    `Your Legion ended the day at rank ${rank} of the trial. Here is your share.`,
    `你的军团在当日试炼中排名第${rank}，这是你的奖励。`,
    `你的軍團在當日試煉中排名第${rank}，這是你的獎勵。`,
    `Legiunmu menutup hari di peringkat ${rank} ujian. Ini bagianmu.`,
  ),
});
