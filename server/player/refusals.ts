/** The messages for refused purchases, claims and fights that several features share. */
export const ENDED = { en: 'Event has ended', zh: '活动已结束', tw: '活動已結束', id: 'Event telah berakhir' };
export const SOLD_OUT = { en: 'This is sold out.', zh: '已售罄', tw: '已售完', id: 'Sudah habis.' };
export const OWNED = { en: 'You have bought this already.', zh: '已购买', tw: '已購買', id: 'Kamu sudah membelinya.' };
export const NOT_BOUGHT = { en: 'Buy it first.', zh: '请先购买', tw: '請先購買', id: 'Beli dulu.' };
export const CLAIMED = {
  en: 'You have already claimed this.',
  zh: '奖励已领取',
  tw: '獎勵已領取',
  id: 'Sudah diklaim.',
};
export const NOT_REACHED = {
  en: 'You have not made it this far yet.',
  zh: '尚未达成领取条件',
  tw: '尚未達成領取條件',
  id: 'Kamu belum sampai sejauh itu.',
};
export const NO_CHALLENGES = {
  en: 'Not enough challenges',
  zh: '挑战次数不足',
  tw: '挑戰次數不足',
  id: 'Jatah tantangan tidak cukup',
};
export const NOT_THIS_FLOOR = {
  en: 'This floor is not open.',
  zh: '该层当前无法挑战',
  tw: '該層目前無法挑戰',
  id: 'Lantai ini tidak terbuka.',
};
