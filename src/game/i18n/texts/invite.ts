/** Invitations and the daily share. */
import type { Texts } from '../wording';

export default {
  INVITE_RWD: { en: 'Invite', zh: '邀请有礼', tw: '邀請有禮', id: 'Undang' },
  INVITE_TASK: {
    en: 'Friends still to share with today: %{1}',
    zh: '今日再分享给%{1}位好友',
    tw: '今日再分享給%{1}位好友',
    id: 'Bagikan ke %{1} teman lagi hari ini',
  },
  INVITE_TASK_COMPLETE: {
    en: 'Done! Tap the chest to claim.',
    zh: '已完成！点击宝箱领取',
    tw: '已完成！點擊寶箱領取',
    id: 'Selesai! Ketuk peti untuk klaim.',
  },
  INVITE_RWD_PROGRESS: {
    en: 'Shared today: %{1}/%{2}',
    zh: '今日已分享：%{1}/%{2}',
    tw: '今日已分享：%{1}/%{2}',
    id: 'Hari ini: %{1}/%{2}',
  },
  INVITE_RWD_GET: { en: 'Claimed today', zh: '今日已领取', tw: '今日已領取', id: 'Sudah diklaim hari ini' },
  INVITE_BOT_TIP: {
    en: 'More friends, more snacks.',
    zh: '朋友越多，零食越多',
    tw: '朋友越多，零食越多',
    id: 'Makin banyak teman, makin banyak camilan.',
  },
  INVITE_NO_FRIEND: {
    en: 'No friend to recommend for now.',
    zh: '暂无可推荐的好友',
    tw: '暫無可推薦的好友',
    id: 'Belum ada teman yang disarankan.',
  },
  INVITE_SENDED: { en: 'Sent!', zh: '已发送', tw: '已送出', id: 'Terkirim!' },
  INVITE_TIP_1: {
    en: 'Still looking for a healer.',
    zh: '还在找一位奶妈',
    tw: '還在找一位補師',
    id: 'Masih mencari penyembuh.',
  },
  INVITE_TIP_2: {
    en: 'Would love this penguin.',
    zh: '一定会喜欢这只企鹅',
    tw: '一定會喜歡這隻企鵝',
    id: 'Pasti suka penguin ini.',
  },
  INVITE_TIP_3: {
    en: 'Has been bored since Monday.',
    zh: '从周一无聊到现在',
    tw: '從週一無聊到現在',
    id: 'Bosan sejak Senin.',
  },
  INVITE_TIP_4: {
    en: 'Asleep. Try anyway.',
    zh: '睡着了，还是试试吧',
    tw: '睡著了，還是試試吧',
    id: 'Sedang tidur. Coba saja.',
  },
  INVITE_TIP_5: { en: 'Is good at napping.', zh: '很擅长打盹', tw: '很擅長打盹', id: 'Jago tidur siang.' },
  ACCINVITE_1: { en: 'Invite Friends', zh: '邀请好友', tw: '邀請好友', id: 'Undang Teman' },
  ACCINVITE_2: {
    en: '<b>Invite <color=#3C7FCE>%{1}</color> friends</b>',
    zh: '<b>邀请<color=#3C7FCE>%{1}</color>位好友</b>',
    tw: '<b>邀請<color=#3C7FCE>%{1}</color>位好友</b>',
    id: '<b>Undang <color=#3C7FCE>%{1}</color> teman</b>',
  },
  ACCINVITE_3: { en: 'Invite', zh: '邀请', tw: '邀請', id: 'Undang' },
  ACCINVITE_5: { en: 'Invited List', zh: '邀请记录', tw: '邀請紀錄', id: 'Daftar Undangan' },
  ACCINVITE_6: { en: 'Invited', zh: '已邀请', tw: '已邀請', id: 'Diundang' },
} satisfies Texts;
