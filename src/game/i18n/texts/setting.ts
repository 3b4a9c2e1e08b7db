/** The player's card and the options. Each language is named in its own words. */
import type { Texts } from '../wording';

export default {
  SETTING_INFO: { en: 'Player Info', zh: '玩家信息', tw: '玩家資訊', id: 'Info Pemain' },
  SETTING_ID: { en: 'ID: %{1}', zh: 'ID：%{1}', tw: 'ID：%{1}', id: 'ID: %{1}' },
  HERO_BUFF_137: { en: 'Lineup', zh: '当前阵容', tw: '目前陣容', id: 'Formasi' },
  HERO_BUFF_138: { en: 'System', zh: '系统设置', tw: '系統設定', id: 'Sistem' },
  SETTING_MUSIC: { en: 'Music', zh: '音乐', tw: '音樂', id: 'Musik' },
  SETTING_EFFECT: { en: 'Sound', zh: '音效', tw: '音效', id: 'Suara' },
  SETTING_ON: { en: 'ON', zh: '开', tw: '開', id: 'ON' },
  SETTING_OFF: { en: 'OFF', zh: '关', tw: '關', id: 'OFF' },
  SETTING_LANG: { en: 'Language', zh: '语言', tw: '語言', id: 'Bahasa' },

  LANGUAGE_TW: { en: '繁體中文', zh: '繁體中文', tw: '繁體中文', id: '繁體中文' },
  LANGUAGE_ZH: { en: '简体中文', zh: '简体中文', tw: '简体中文', id: '简体中文' },
  LANGUAGE_EN: { en: 'English', zh: 'English', tw: 'English', id: 'English' },
  LANGUAGE_ID: { en: 'Bahasa Indonesia', zh: 'Bahasa Indonesia', tw: 'Bahasa Indonesia', id: 'Bahasa Indonesia' },
} satisfies Texts;
