/** The messages with which the pinnacle refuses a request. */

export const BOX_EMPTY = {
  en: 'The chest is still empty.',
  zh: '宝箱里还没有收益',
  tw: '寶箱裡還沒有收益',
  id: 'Petinya masih kosong.',
};
export const NO_MORE_TO_BUY = {
  en: 'No more challenges can be bought today.',
  zh: '今日购买次数已用完',
  tw: '今日購買次數已用完',
  id: 'Tantangan tidak bisa dibeli lagi hari ini.',
};
export const PLACE_CHANGED = {
  en: "The opponent's ranking has changed. Refresh the list.",
  zh: '对手排名已变化，请刷新列表',
  tw: '對手排名已變化，請刷新列表',
  id: 'Peringkat lawan berubah. Perbarui daftarnya.',
};
export const NOT_ON_LADDER = {
  en: 'This player is not on the ladder.',
  zh: '该玩家不在榜上',
  tw: '該玩家不在榜上',
  id: 'Pemain ini tidak ada di peringkat.',
};
