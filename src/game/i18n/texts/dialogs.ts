/** The goods cell, the item previews, the reward popup and the small notices. */
import type { Texts } from '../wording';

export default {
  COMMON_CONGRA: { en: 'Congratulations', zh: '恭喜获得', tw: '恭喜獲得', id: 'Selamat' },
  GOODS_XINXI_1: { en: 'Owned', zh: '拥有', tw: '擁有', id: 'Dimiliki' },
  GOODS_XINXI_2: { en: 'Item Info', zh: '物品信息', tw: '物品資訊', id: 'Info Item' },
  GOODS_NEW: { en: 'New', zh: '新', tw: '新', id: 'Baru' },
  GOODS_WOPIN_10: {
    en: 'Squad Experience (%{1} hour(s))',
    zh: '战队经验（%{1}小时）',
    tw: '戰隊經驗（%{1}小時）',
    id: 'EXP Regu (%{1} jam)',
  },
  GOODS_WOPIN_11: { en: 'Gold (%{1} hr(s))', zh: '金币（%{1}小时）', tw: '金幣（%{1}小時）', id: 'Emas (%{1} jam)' },
  GOODS_WOPIN_19: { en: '%{1} hour(s)', zh: '%{1}小时', tw: '%{1}小時', id: '%{1} jam' },
  HOURS_SHORT: { en: '%{1}h', zh: '%{1}小时', tw: '%{1}小時', id: '%{1}j' },
  GOODS_DESCRIBE_4: {
    en: 'Used to summon Hero %{1}. It is also a resource required in evolving %{2}.',
    zh: '用于召唤英雄%{1}，也是%{2}进化所需的材料。',
    tw: '用於召喚英雄%{1}，也是%{2}進化所需的材料。',
    id: 'Digunakan untuk memanggil Hero %{1}. Juga bahan untuk evolusi %{2}.',
  },
  GOODS_DESCRIBE_16: {
    en: 'Immediately grants Gold earned from a Patrol lasting for%{1} hour(s).',
    zh: '立即获得巡逻%{1}小时的金币。',
    tw: '立即獲得巡邏%{1}小時的金幣。',
    id: 'Langsung memberi Emas dari Patroli selama %{1} jam.',
  },
  GOODS_DESCRIBE_20: {
    en: 'Immediately grants %{1} hour(s) Squad Patrol Experience.',
    zh: '立即获得巡逻%{1}小时的战队经验。',
    tw: '立即獲得巡邏%{1}小時的戰隊經驗。',
    id: 'Langsung memberi EXP Regu dari Patroli selama %{1} jam.',
  },
  HERO_BUFF_436: { en: 'Chest Info', zh: '宝箱信息', tw: '寶箱資訊', id: 'Info Peti' },
  HERO_BUFF_484: { en: 'Artifact Details', zh: '神器详情', tw: '神器詳情', id: 'Detail Artefak' },
  HERO_BUFF_485: { en: 'Artifact Attributes', zh: '神器属性', tw: '神器屬性', id: 'Atribut Artefak' },
  HERO_BUFF_486: { en: 'Random Attributes', zh: '随机属性', tw: '隨機屬性', id: 'Atribut Acak' },
  HERO_BUFF_487: { en: 'Exclusive Skill', zh: '专属技能', tw: '專屬技能', id: 'Skill Eksklusif ' },
  HERO_BUFF_488: { en: 'Equipped', zh: '已装备', tw: '已裝備', id: 'Terpasang' },
  HERO_BUFF_492: { en: 'Activated', zh: '已激活', tw: '已啟用', id: 'Aktif' },
  SQYH_3: {
    en: 'Equip to activate the skills below',
    zh: '装备后激活技能',
    tw: '裝備後啟用技能',
    id: 'Pakai untuk mengaktifkan skill',
  },
  SQYH_4: {
    en: 'This artifact contains no skill',
    zh: '该神器没有技能',
    tw: '該神器沒有技能',
    id: 'Artefak ini tidak memiliki skill',
  },
  LEGION_104: { en: 'None', zh: '无', tw: '無', id: 'Tidak ada' },
  HERO_BUFF_126: { en: 'Unlock：%{1}', zh: '解锁：%{1}', tw: '解鎖：%{1}', id: 'Terbuka: %{1}' },
  LIMIT_DIAMOND: { en: 'No enough Gems', zh: '钻石不足', tw: '鑽石不足', id: 'Permata Kurang' },
  LIMIT_DIAMOND_GO: {
    en: "You're short on Gems. Go to the Shop for more?",
    zh: '当前钻石不足，是否前往商店购买？',
    tw: '鑽石不足，是否前往商城購買？',
    id: 'Permatamu tidak cukup. Beli lagi di Toko?',
  },
} satisfies Texts;
