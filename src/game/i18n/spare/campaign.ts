/** The lands, the tasks on the way, and the blessings of the abyss. */
import { numberedTexts } from '../numberedTexts';
import type { Texts } from '../wording';

export default {
  MAP_9: { en: 'Yonder Hills', zh: '远处的山丘', tw: '遠處的山丘', id: 'Bukit Seberang' },
  MAP_10: { en: 'Windy Corner', zh: '风口角落', tw: '風口角落', id: 'Sudut Berangin' },
  MAP_11: { en: 'Halfway There', zh: '半路上', tw: '半路上', id: 'Setengah Jalan' },
  MAP_12: { en: 'Nowhere in Particular', zh: '无名之地', tw: '無名之地', id: 'Entah di Mana' },
  MAP_13: { en: 'Second Corner', zh: '第二个转角', tw: '第二個轉角', id: 'Belokan Kedua' },
  MAP_14: { en: 'Behind the Map', zh: '地图背面', tw: '地圖背面', id: 'Balik Peta' },
  MAP_15: { en: 'Picnic Country', zh: '野餐之地', tw: '野餐之地', id: 'Negeri Piknik' },
  MAP_16: { en: 'The Long Way Round', zh: '绕远的路', tw: '繞遠的路', id: 'Jalan Memutar' },
  MAP_17: { en: 'Echo Hill', zh: '回声山', tw: '回聲山', id: 'Bukit Gema' },
  MAP_18: { en: 'Lost and Found', zh: '失物之地', tw: '失物之地', id: 'Tempat Barang Hilang' },
  MAP_19: { en: "Sleepers' Rest", zh: '打盹之地', tw: '打盹之地', id: 'Tempat Terlelap' },
  MAP_20: { en: "Giants' Doorstep", zh: '巨人家门口', tw: '巨人家門口', id: 'Ambang Raksasa' },
  MAP_21: { en: "No Man's Garden", zh: '无人花园', tw: '無人花園', id: 'Taman Tak Bertuan' },
  MAP_22: { en: "Land's End, Nearly", zh: '差点到尽头', tw: '差點到盡頭', id: 'Nyaris Ujung Dunia' },
  MAP_23: { en: "World's Edge", zh: '世界尽头', tw: '世界盡頭', id: 'Tepi Dunia' },
  MAP_24: { en: 'Beyond the Edge', zh: '尽头之外', tw: '盡頭之外', id: 'Di Luar Tepi' },
  ...numberedTexts('BARRIER_TASK_', 2, 13, {
    en: 'Clear more stages',
    zh: '继续通关',
    tw: '繼續通關',
    id: 'Selesaikan lebih banyak stage',
  }),
  STATUE_TASK_5: { en: 'Task of the Statue', zh: '雕像任务', tw: '雕像任務', id: 'Tugas Patung' },
  STATUE_TASK_6: { en: 'Task of the Statue', zh: '雕像任务', tw: '雕像任務', id: 'Tugas Patung' },
  ...numberedTexts('HERO_BUFF_', 1, 50, {
    en: 'Blessing of the Abyss',
    zh: '深渊祝福',
    tw: '深淵祝福',
    id: 'Berkah Jurang',
  }),
} satisfies Texts;
