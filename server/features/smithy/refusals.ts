/** The messages with which the workshop refuses a request. */
export const NO_ORDER = {
  en: 'No order asks for this.',
  zh: '没有订单需要这件物品',
  tw: '沒有訂單需要這件物品',
  id: 'Tidak ada pesanan untuk barang ini.',
};
export const ORDER_GONE = {
  en: 'This order is over. New ones are in.',
  zh: '该订单已结束，已有新的订单',
  tw: '該訂單已結束，已有新的訂單',
  id: 'Pesanan ini sudah berakhir. Ada pesanan baru.',
};
export const ORDER_UNFINISHED = {
  en: 'This order is not complete yet.',
  zh: '订单尚未完成',
  tw: '訂單尚未完成',
  id: 'Pesanan ini belum selesai.',
};
export const ORDER_FINISHED = {
  en: 'This order is already complete.',
  zh: '订单已完成',
  tw: '訂單已完成',
  id: 'Pesanan ini sudah selesai.',
};
export const NO_PLACE = {
  en: 'There is no room for this on the shelves.',
  zh: '收藏室没有位置放这件物品',
  tw: '收藏室沒有位置放這件物品',
  id: 'Tidak ada tempat di rak untuk barang ini.',
};
export const AT_TOP = {
  en: 'This is at its highest level.',
  zh: '已达到最高等级',
  tw: '已達到最高等級',
  id: 'Sudah mencapai level tertinggi.',
};
export const NOT_NOW = {
  en: 'The collection room is not ready for this.',
  zh: '收藏室当前无法进行此操作',
  tw: '收藏室目前無法進行此操作',
  id: 'Ruang koleksi belum siap untuk ini.',
};
export const TASK_UNDONE = {
  en: 'Complete the mission first.',
  zh: '请先完成任务',
  tw: '請先完成任務',
  id: 'Selesaikan misinya dulu.',
};
export const NOT_OWNED = {
  en: 'You have none of this material.',
  zh: '没有这种材料',
  tw: '沒有這種材料',
  id: 'Kamu tidak punya bahan ini.',
};
export const NO_CARD = {
  en: 'The Forge Privilege is not active.',
  zh: '锻造特权尚未激活',
  tw: '鍛造特權尚未啟用',
  id: 'Hak Istimewa Tempa belum aktif.',
};
