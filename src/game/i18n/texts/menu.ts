/** The tabs of the main menu, and the features that a banner announces. */
import type { Texts } from '../wording';

export default {
  HERO_BUFF_453: { en: 'Chest', zh: '召唤', tw: '召喚', id: 'Panggil' },
  CH_XT_3: { en: 'Eudaemon', zh: '精灵', tw: '精靈', id: 'Peliharaan' },
  BATTLE_ZY: { en: 'Battle', zh: '战役', tw: '戰役', id: 'Tempur' },
  COMMON_ACTIVITY: { en: 'Instance', zh: '副本', tw: '副本', id: 'Dungeon' },
  KF_JDC_59: { en: 'Competition', zh: '竞技', tw: '競技', id: 'Duel' },
  LEGION_82: { en: 'Legion', zh: '军团', tw: '軍團', id: 'Legiun' },
  MENU_LOCKED_TAB: { en: '%{1} %{2}', zh: '%{1}%{2}', tw: '%{1}%{2}', id: '%{1} %{2}' },
  HERO_BUFF_208: { en: '7-Day', zh: '七日狂欢', tw: '七日狂歡', id: 'Karnaval 7 Hari' },
  ACTIVITIE_PURCHASE_1: { en: 'Top-up Event', zh: '充值活动', tw: '充值活動', id: 'Event Isi Ulang' },
  HERO_BUFF_352: { en: 'Limit\nEvents', zh: '限时活动', tw: '限時活動', id: 'Event Terbatas' },
  HERO_BUFF_508: { en: 'Unlock Artifact', zh: '神器', tw: '神器', id: 'Artefak' },
  COMMON_SHOP: { en: 'Shop', zh: '商店', tw: '商店', id: 'Pasar' },
  CJ_HD37: { en: 'Island Exploration', zh: '海岛探险', tw: '海島探險', id: 'Jelajah Pulau' },
  JC_FL_18: { en: 'Benefits', zh: '福利', tw: '福利', id: 'Bonus' },
  SD_HD_10: { en: 'Opening\nFestival', zh: '开服庆典', tw: '開服慶典', id: 'Festival Pembukaan' },
  HERO_BUFF_113: { en: 'Arena', zh: '竞技场', tw: '競技場', id: 'Arena' },
} satisfies Texts;
