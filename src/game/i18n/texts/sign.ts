/** The seven days of sign-in. */
import type { Texts } from '../wording';

export default {
  COMMON_SIGN: { en: 'Sign in', zh: '签到', tw: '簽到', id: 'Absen' },
  SIGN_SIGNED: {
    en: 'You have claimed rewards today. Please come back tomorrow.',
    zh: '今日奖励已领取，明天再来吧。',
    tw: '今日獎勵已領取，明天再來吧。',
    id: 'Hadiah hari ini sudah diklaim. Kembalilah besok.',
  },
  PIC_17: { en: '', zh: '七日签到', tw: '七日簽到', id: '' },
  PIC_19: {
    en: 'Sign in on Day 2\n<size=38><color=#fff371>Legendary Hero</color></size>',
    zh: '次日签到即送\n<size=38><color=#fff371>传说英雄</color></size>',
    tw: '次日簽到即送\n<size=38><color=#fff371>傳說英雄</color></size>',
    id: 'Absen di Hari ke-2\n<size=38><color=#fff371>Hero Legendaris</color></size>',
  },
} satisfies Texts;
