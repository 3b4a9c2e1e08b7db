/** The privilege programme. */
import { marked } from '../marked';
import type { Texts } from '../wording';

export default {
  HERO_BUFF_203: {
    en: '<b>How to obtain Valdor Privilege Points</b>\n- Raise Squad Level\n- Make any purchase in Shop',
    zh: '<b>如何获得瓦尔多特权经验</b>\n- 提升战队等级\n- 在商城购买任意商品',
    tw: '<b>如何獲得瓦爾多特權經驗</b>\n- 提升戰隊等級\n- 在商城購買任意商品',
    id: '<b>Cara mendapat Poin Hak Istimewa</b>\n- Naikkan Level Regu\n- Beli apa saja di Toko',
  },
  HERO_BUFF_224: { en: 'Valdor Privilege', zh: '瓦尔多特权', tw: '瓦爾多特權', id: 'Hak Istimewa Valdor' },
  HERO_BUFF_225: { en: 'Privilege', zh: '特权', tw: '特權', id: 'Lihat' },
  HERO_BUFF_226: {
    en: 'Get %{1} points to %{2}.',
    zh: '再获得%{1}点经验升至%{2}',
    tw: '再獲得%{1}點經驗升至%{2}',
    id: '%{1} poin lagi menuju %{2}.',
  },
  HERO_BUFF_228: {
    en: 'Lv. %{1} Valdor Privilege',
    zh: '%{1}级瓦尔多特权',
    tw: '%{1}級瓦爾多特權',
    id: 'Hak Istimewa Valdor Lv. %{1}',
  },
  HERO_BUFF_229: {
    en: 'Valdor Privilege Lv. %{1} Gift Pack',
    zh: '瓦尔多特权%{1}级礼包',
    tw: '瓦爾多特權%{1}級禮包',
    id: 'Hadiah Hak Istimewa Valdor Lv. %{1}',
  },
  HERO_BUFF_242: {
    en: 'Reach Valdor Privilege Lv. %{1} to claim',
    zh: '瓦尔多特权达到%{1}级可领取',
    tw: '瓦爾多特權達到%{1}級可領取',
    id: 'Capai Hak Istimewa Valdor Lv. %{1} untuk mengklaim',
  },
  PIC_4: { en: 'Claimed', zh: '已领取', tw: '已領取', id: 'Diklaim' },

  PRIVILEGE_DAMAGE: marked({
    en: 'Hero ATK +%{1}%',
    zh: '英雄攻击力+%{1}%',
    tw: '英雄攻擊力+%{1}%',
    id: 'ATK hero +%{1}%',
  }),
  PRIVILEGE_LIFE: marked({
    en: 'Hero HP +%{1}%',
    zh: '英雄生命+%{1}%',
    tw: '英雄生命+%{1}%',
    id: 'HP hero +%{1}%',
  }),
  PRIVILEGE_FINAL: marked({
    en: 'Final damage +%{1}%, damage taken -%{2}%',
    zh: '最终伤害+%{1}%，受到伤害-%{2}%',
    tw: '最終傷害+%{1}%，受到傷害-%{2}%',
    id: 'Damage akhir +%{1}%, damage diterima -%{2}%',
  }),
  PRIVILEGE_PATROL: marked({
    en: 'Patrol gold and EXP +%{1}%',
    zh: '巡逻金币与经验+%{1}%',
    tw: '巡邏金幣與經驗+%{1}%',
    id: 'Emas dan EXP patroli +%{1}%',
  }),
  PRIVILEGE_QUICK_PATROL: marked({
    en: 'Quick patrol gold and EXP +%{1}%',
    zh: '快速巡逻金币与经验+%{1}%',
    tw: '快速巡邏金幣與經驗+%{1}%',
    id: 'Emas dan EXP patroli cepat +%{1}%',
  }),
  PRIVILEGE_BOXES: marked({
    en: 'Free claims a day: gold +%{1}, gems +%{2}',
    zh: '每日免费领取次数：金币+%{1}，钻石+%{2}',
    tw: '每日免費領取次數：金幣+%{1}，鑽石+%{2}',
    id: 'Klaim gratis per hari: emas +%{1}, permata +%{2}',
  }),
  PRIVILEGE_ABYSS_GOLD: marked({
    en: 'Gold in the abyss +%{1}%',
    zh: '深渊金币+%{1}%',
    tw: '深淵金幣+%{1}%',
    id: 'Emas di jurang +%{1}%',
  }),
  PRIVILEGE_CAVE_GOLD: marked({
    en: 'Gold mined in the cave +%{1}%',
    zh: '洞窟开采金币+%{1}%',
    tw: '洞窟開採金幣+%{1}%',
    id: 'Emas tambang gua +%{1}%',
  }),
  PRIVILEGE_ENERGY: marked({
    en: 'Stamina limit +%{1}',
    zh: '体力上限+%{1}',
    tw: '體力上限+%{1}',
    id: 'Batas stamina +%{1}',
  }),
} satisfies Texts;
