/** Eudaemons: their skills and goods. */
import { numberedTexts } from '../numberedTexts';
import type { Texts } from '../wording';

const BETTER = {
  en: 'This skill grows stronger.',
  zh: '该技能变得更强。',
  tw: '該技能變得更強。',
  id: 'Skill ini makin kuat.',
};
const levels = Array.from({ length: 24 }, (_, index) => numberedTexts(`CW_JMS_${1 + index}_`, 1, 4, BETTER));

export default {
  CW_ZD_20: { en: 'Big Splash', zh: '大水花', tw: '大水花', id: 'Cebur Besar' },
  CW_ZD_21: { en: 'Zoomies', zh: '满地乱跑', tw: '滿地亂跑', id: 'Lari Girang' },
  CW_ZD_22: { en: 'Big Sneeze', zh: '大喷嚏', tw: '大噴嚏', id: 'Bersin Besar' },
  CW_ZD_23: { en: 'Big Eyes', zh: '大眼睛', tw: '大眼睛', id: 'Mata Besar' },
  CW_ZD_24: { en: 'Show-Off', zh: '爱现', tw: '愛現', id: 'Tukang Pamer' },
  CW_BD_6: { en: 'Good Company', zh: '好伙伴', tw: '好夥伴', id: 'Teman Baik' },
  CW_BD_7: { en: 'Happy Wiggle', zh: '摇头晃脑', tw: '搖頭晃腦', id: 'Goyang Gembira' },
  CW_BD_8: { en: 'Well Rested', zh: '睡饱了', tw: '睡飽了', id: 'Cukup Tidur' },
  CW_BD_9: { en: 'Curious Nose', zh: '好奇的鼻子', tw: '好奇的鼻子', id: 'Hidung Penasaran' },
  CW_BD_10: { en: 'True Heart', zh: '一片真心', tw: '一片真心', id: 'Hati Tulus' },
  ...numberedTexts('CW_JMS_', 1, 24, {
    en: 'Helps the heroes in battle, in its own way.',
    zh: '在战斗中用自己的方式帮助英雄。',
    tw: '在戰鬥中用自己的方式幫助英雄。',
    id: 'Membantu hero bertarung dengan caranya sendiri.',
  }),
  ...Object.assign({}, ...levels),
  CH_DJ_8: { en: 'Something for Eudaemons', zh: '精灵用品', tw: '精靈用品', id: 'Barang Peliharaan' },
  ...numberedTexts('CH_MS_', 4, 8, {
    en: 'Your Eudaemons know what to do with it.',
    zh: '你的精灵知道它的用处。',
    tw: '你的精靈知道它的用處。',
    id: 'Peliharaanmu tahu gunanya.',
  }),
} satisfies Texts;
