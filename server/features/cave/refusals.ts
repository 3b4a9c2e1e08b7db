/** The messages with which the cave refuses a request. */

export const CAVE_CHANGED = {
  en: 'This cave has changed. Please look again.',
  zh: '洞窟状态已变化，请重新查看',
  tw: '洞窟狀態已變化，請重新查看',
  id: 'Gua ini sudah berubah. Silakan lihat lagi.',
};
export const NO_FREE_QUEUE = {
  en: 'Max number of mines.',
  zh: '开采队列已满',
  tw: '採礦隊伍已滿',
  id: 'Jumlah tambang sudah maksimal.',
};
export const NOT_FREE = {
  en: 'This team cannot be sent right now.',
  zh: '该队伍当前无法派遣',
  tw: '該隊伍目前無法派遣',
  id: 'Tim ini sedang tidak bisa dikirim.',
};
export const BEING_LOOTED = {
  en: 'The mine is being looted.',
  zh: '该矿正在被掠夺',
  tw: '該礦正在被掠奪',
  id: 'Tambang ini sedang dijarah.',
};
export const NO_REVENGE = {
  en: 'There is nothing to avenge.',
  zh: '无法复仇',
  tw: '無法復仇',
  id: 'Tidak ada yang perlu dibalas.',
};
export const NO_STAMINA = { en: 'Not enough stamina.', zh: '体力不足', tw: '體力不足', id: 'Stamina tidak cukup.' };
export const NO_SUCH_PLAYER = {
  en: 'This player is gone.',
  zh: '该玩家不存在',
  tw: '該玩家不存在',
  id: 'Pemain ini sudah tidak ada.',
};
