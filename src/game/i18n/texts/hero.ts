/** The hero screens: roster, collection, detail, levels and stars. */
import type { Texts } from '../wording';

export default {
  COMMON_ALL: { en: 'All', zh: '全部', tw: '全部', id: 'Semua' },
  COMMON_LV_UP: { en: 'Level up', zh: '升级', tw: '升級', id: 'Naik Level' },
  MINING_TIPS21: { en: 'Total Power', zh: '总战力', tw: '總戰力', id: 'Total Kekuatan' },
  HERO_XINXI_28: { en: 'Hero', zh: '英雄', tw: '英雄', id: 'Hero' },
  HERO_XINXI_29: { en: 'Manual', zh: '图鉴', tw: '圖鑑', id: 'Album' },
  HERO_XINXI_30: { en: 'Common Hero', zh: '普通英雄', tw: '普通英雄', id: 'Hero Biasa' },
  HERO_XINXI_31: { en: 'Rare Hero', zh: '稀有英雄', tw: '稀有英雄', id: 'Hero Langka' },
  HERO_XINXI_32: { en: 'Epic Hero', zh: '史诗英雄', tw: '史詩英雄', id: 'Hero Epik' },
  HERO_XINXI_33: { en: 'Legendary Hero', zh: '传说英雄', tw: '傳說英雄', id: 'Hero Legendaris' },
  HERO_XINXI_34: { en: 'Mythic Hero', zh: '神话英雄', tw: '神話英雄', id: 'Hero Mitos' },
  HERO_XINXI_47: { en: 'Max Level', zh: '已满级', tw: '已滿級', id: 'Level Maks' },

  TEAM_LV_UP: { en: 'Level Up', zh: '等级提升', tw: '等級提升', id: 'Naik Level' },
  HERO_UNLOCK_DESC_1: { en: 'Squad Level', zh: '战队等级', tw: '戰隊等級', id: 'Level Regu' },
  STATUE_UP_TIP_3: { en: 'Level Up Rewards', zh: '升级奖励', tw: '升級獎勵', id: 'Hadiah Naik Level' },
  HERO_XINXI_36: { en: 'Battle Rating', zh: '战力', tw: '戰力', id: 'Kekuatan' },

  /** In the manual, which shows even an own hero as they may become. */
  MANUAL_PREVIEW: {
    en: 'Preview: at Lv.%{1}',
    zh: '预览：%{1}级时',
    tw: '預覽：%{1}級時',
    id: 'Pratinjau: di Lv.%{1}',
  },
  YX_SX_1: { en: 'Attribute', zh: '属性', tw: '屬性', id: 'Atribut' },
  HERO_XINXI_5: { en: 'Knockback RES', zh: '击退抗性', tw: '擊退抗性', id: 'RES Dorongan' },
  HERO_XINXI_6: { en: 'Attack Speed', zh: '攻击速度', tw: '攻擊速度', id: 'Laju Serang' },
  HERO_XINXI_7: { en: 'Attack Range', zh: '攻击距离', tw: '攻擊距離', id: 'Jarak Serang' },
  HERO_XINXI_10: { en: 'Move Speed', zh: '移动速度', tw: '移動速度', id: 'Laju Gerak' },
  HERO_OCCU: { en: 'Class', zh: '职业', tw: '職業', id: 'Kelas' },
  HERO_DUTY: { en: 'Role', zh: '定位', tw: '定位', id: 'Peran' },
  ZY_MC_9: { en: 'Faction: %{1}', zh: '阵营：%{1}', tw: '陣營：%{1}', id: 'Faksi: %{1}' },
  HERO_XINXI_24: { en: 'Attribute Bonus', zh: '属性加成', tw: '屬性加成', id: 'Bonus Atribut' },
  TJP_128: { en: 'No Attribute Bonus', zh: '暂无属性加成', tw: '暫無屬性加成', id: 'Belum ada bonus atribut' },
  HERO_BUFF_429: {
    en: '(Unlock when the hero reaches level %{1})',
    zh: '（英雄达到%{1}级解锁）',
    tw: '（英雄達到%{1}級解鎖）',
    id: '(Terbuka saat hero mencapai level %{1})',
  },

  HERO_XINXI_26: { en: 'Evolve', zh: '进化', tw: '進化', id: 'Evolusi' },
  HERO_XINXI_59: {
    en: 'Evolved Statue EXP',
    zh: '进化获得雕像经验',
    tw: '進化獲得雕像經驗',
    id: 'EXP Patung dari Evolusi',
  },
  PIC_11: { en: 'Hero Evolution', zh: '英雄进化', tw: '英雄進化', id: 'Evolusi Hero' },
  HERO_XINXI_37: { en: 'Attack Growth', zh: '攻击成长', tw: '攻擊成長', id: 'Pertumbuhan ATK' },
  HERO_XINXI_38: { en: 'HP Growth', zh: '生命成长', tw: '生命成長', id: 'Pertumbuhan HP' },
  HERO_XINXI_39: { en: 'Consume Materials', zh: '消耗材料', tw: '消耗材料', id: 'Bahan Terpakai' },
  HERO_XINXI_40: { en: 'Evolved', zh: '进化成功', tw: '進化成功', id: 'Berevolusi' },
  LIMIT_CARD: { en: 'No enough Shards', zh: '碎片不足', tw: '碎片不足', id: 'Pecahan tidak cukup' },

  EVOLUTION_1: { en: 'Quick Evolve', zh: '一键进化', tw: '一鍵進化', id: 'Evolusi Cepat' },
  EVOLUTION_2: {
    en: 'Every chosen hero rises to the highest star their shards reach.',
    zh: '选中的英雄将进化到碎片所能达到的最高星级。',
    tw: '選中的英雄將進化到碎片所能達到的最高星級。',
    id: 'Setiap hero yang dipilih naik ke bintang tertinggi sesuai pecahannya.',
  },
  EVOLUTION_3: {
    en: 'After evolving, Valdor Statue EXP <color=#78DCAE>+%{1}</color>',
    zh: '进化后，雕像经验<color=#78DCAE>+%{1}</color>',
    tw: '進化後，雕像經驗<color=#78DCAE>+%{1}</color>',
    id: 'Setelah evolusi, EXP Patung <color=#78DCAE>+%{1}</color>',
  },
  EVOLUTION_4: { en: 'Evolve All', zh: '全部进化', tw: '全部進化', id: 'Evolusi Semua' },
  EVOLUTION_5: {
    en: 'Please select a hero that can be evolved.',
    zh: '请选择可进化的英雄',
    tw: '請選擇可進化的英雄',
    id: 'Pilih hero yang bisa berevolusi.',
  },
  EVOLUTION_6: { en: 'Hero Evolved', zh: '英雄进化成功', tw: '英雄進化成功', id: 'Hero berevolusi' },
  EVOLUTION_7: {
    en: 'No heroes that can be evolved.',
    zh: '没有可进化的英雄',
    tw: '沒有可進化的英雄',
    id: 'Tidak ada hero yang bisa berevolusi.',
  },
} satisfies Texts;
