/** The names and the effects of the abyss's buffs. */
import type { Texts } from '../wording';

export default {
  ABYSS_BUFF_NAME_1: {
    en: 'Lv. %{1} Golden Greataxe',
    zh: '%{1}级黄金巨斧',
    tw: '%{1}級黃金巨斧',
    id: 'Kapak Emas Lv. %{1}',
  },
  ABYSS_BUFF_DESC_1: {
    en: 'Increase the Attack of heroes of all classes by %{1}.',
    zh: '所有职业英雄的攻击提高%{1}。',
    tw: '所有職業英雄的攻擊提高%{1}。',
    id: 'ATK hero semua kelas naik %{1}.',
  },
  ABYSS_BUFF_NAME_2: {
    en: 'Lv. %{1} Padded Armor',
    zh: '%{1}级加厚盔甲',
    tw: '%{1}級加厚盔甲',
    id: 'Zirah Empuk Lv. %{1}',
  },
  ABYSS_BUFF_DESC_2: {
    en: 'Increase the HP of all heroes by %{1}.',
    zh: '所有英雄的生命提高%{1}。',
    tw: '所有英雄的生命提高%{1}。',
    id: 'HP semua hero naik %{1}.',
  },
  ABYSS_BUFF_NAME_3: {
    en: 'Lv. %{1} Dented Shield',
    zh: '%{1}级坑坑洼洼的盾',
    tw: '%{1}級坑坑疤疤的盾',
    id: 'Perisai Penyok Lv. %{1}',
  },
  ABYSS_BUFF_DESC_3: {
    en: 'Increase the Physical and Magic RES of all heroes by %{1}.',
    zh: '所有英雄的物理和法术抗性提高%{1}。',
    tw: '所有英雄的物理和法術抗性提高%{1}。',
    id: 'RES Fisik dan RES Sihir semua hero naik %{1}.',
  },
  ABYSS_BUFF_NAME_4: {
    en: 'Lv. %{1} Packed Lunch',
    zh: '%{1}级爱心便当',
    tw: '%{1}級愛心便當',
    id: 'Bekal Makan Lv. %{1}',
  },
  ABYSS_BUFF_DESC_4: {
    en: 'All heroes regain %{1} HP as a fight begins.',
    zh: '战斗开始时，所有英雄恢复%{1}生命。',
    tw: '戰鬥開始時，所有英雄恢復%{1}生命。',
    id: 'Semua hero pulih %{1} HP di awal laga.',
  },
  ABYSS_BUFF_NAME_5: {
    en: 'Lv. %{1} Roomy Helmet',
    zh: '%{1}级大号头盔',
    tw: '%{1}級大號頭盔',
    id: 'Helm Longgar Lv. %{1}',
  },
  ABYSS_BUFF_DESC_5: {
    en: 'Increase the HP of Fighter heroes by %{1}.',
    zh: '战士英雄的生命提高%{1}。',
    tw: '戰士英雄的生命提高%{1}。',
    id: 'HP hero Petarung naik %{1}.',
  },
  ABYSS_BUFF_NAME_6: {
    en: "Lv. %{1} Granny's Amulet",
    zh: '%{1}级奶奶的护符',
    tw: '%{1}級奶奶的護符',
    id: 'Jimat Nenek Lv. %{1}',
  },
  ABYSS_BUFF_DESC_6: {
    en: 'Increase the Attack and HP of Support heroes by %{1}.',
    zh: '辅助英雄的攻击和生命提高%{1}。',
    tw: '輔助英雄的攻擊和生命提高%{1}。',
    id: 'ATK dan HP hero Pendukung naik %{1}.',
  },
  ABYSS_BUFF_NAME_7: {
    en: 'Lv. %{1} Borrowed Bow',
    zh: '%{1}级借来的弓',
    tw: '%{1}級借來的弓',
    id: 'Busur Pinjaman Lv. %{1}',
  },
  ABYSS_BUFF_DESC_7: {
    en: 'Marksman heroes take aim %{1} faster.',
    zh: '射手英雄的瞄准速度提高%{1}。',
    tw: '射手英雄的瞄準速度提高%{1}。',
    id: 'Hero Penembak membidik %{1} lebih cepat.',
  },
  ABYSS_BUFF_NAME_8: {
    en: 'Lv. %{1} Loud Staff',
    zh: '%{1}级吵闹的法杖',
    tw: '%{1}級吵鬧的法杖',
    id: 'Tongkat Berisik Lv. %{1}',
  },
  ABYSS_BUFF_DESC_8: {
    en: 'Increase the Attack of Mage heroes by %{1}.',
    zh: '法师英雄的攻击提高%{1}。',
    tw: '法師英雄的攻擊提高%{1}。',
    id: 'ATK hero Penyihir naik %{1}.',
  },
  ABYSS_BUFF_NAME_9: {
    en: 'Lv. %{1} Thirsty Sword',
    zh: '%{1}级口渴的剑',
    tw: '%{1}級口渴的劍',
    id: 'Pedang Haus Lv. %{1}',
  },
  ABYSS_BUFF_DESC_9: {
    en: 'Increase the Life Steal of Epic heroes by %{1}.',
    zh: '史诗英雄的吸血提高%{1}。',
    tw: '史詩英雄的吸血提高%{1}。',
    id: 'Curi HP hero Epik naik %{1}.',
  },
  ABYSS_BUFF_NAME_10: {
    en: "Lv. %{1} Somebody's Ring",
    zh: '%{1}级不知谁的戒指',
    tw: '%{1}級不知誰的戒指',
    id: 'Cincin Entah Siapa Lv. %{1}',
  },
  ABYSS_BUFF_DESC_10: {
    en: 'Increase the Crit Chance of Legendary heroes by %{1}.',
    zh: '传说英雄的暴击率提高%{1}。',
    tw: '傳說英雄的暴擊率提高%{1}。',
    id: 'Peluang kritis hero Legendaris naik %{1}.',
  },
  ABYSS_BUFF_NAME_11: {
    en: 'Lv. %{1} Wake-up Boots',
    zh: '%{1}级起床靴',
    tw: '%{1}級起床靴',
    id: 'Sepatu Alarm Pagi Lv. %{1}',
  },
  ABYSS_BUFF_DESC_11: {
    en: 'Increase the Attack of this hero by %{1}.',
    zh: '该英雄的攻击提高%{1}。',
    tw: '該英雄的攻擊提高%{1}。',
    id: 'ATK hero ini naik %{1}.',
  },
  ABYSS_BUFF_NAME_12: {
    en: 'Lv. %{1} Pond Crown',
    zh: '%{1}级池塘王冠',
    tw: '%{1}級池塘王冠',
    id: 'Mahkota Kolam Lv. %{1}',
  },
  ABYSS_BUFF_DESC_12: {
    en: 'Increase the HP of this hero by %{1}.',
    zh: '该英雄的生命提高%{1}。',
    tw: '該英雄的生命提高%{1}。',
    id: 'HP hero ini naik %{1}.',
  },
} satisfies Texts;
