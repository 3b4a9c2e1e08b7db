/** The bat's fight and the rescue of a pet. */
import type { Texts } from '../wording';

export default {
  YX_SX_2: {
    en: 'Slide screen to accelerate attack',
    zh: '滑动屏幕加速攻击',
    tw: '滑動螢幕加速攻擊',
    id: 'Usap layar untuk mempercepat serangan',
  },
  YX_SX_3: { en: 'Current DPS', zh: '当前秒伤', tw: '目前秒傷', id: 'DPS saat ini' },
  HERO_BUFF_606: { en: 'Successfully rescue!', zh: '解救成功！', tw: '解救成功！', id: 'Berhasil diselamatkan!' },
  HERO_BUFF_607: {
    en: "Thank you for getting me out. Here's a little gift for you.",
    zh: '谢谢你救我出来，这是一点小礼物。',
    tw: '謝謝你救我出來，這是一點小禮物。',
    id: 'Terima kasih sudah membebaskanku. Ini hadiah kecil untukmu.',
  },
} satisfies Texts;
