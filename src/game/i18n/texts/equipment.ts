/** The heroes' equipment. */
import type { Texts, Wordings } from '../wording';

/** A piece's name is numbered by class, hero and slot. All heroes of a class wear the same four pieces. */
const gear = (heroType: number, heroes: number, pieces: Wordings[]): Texts =>
  Object.fromEntries(
    Array.from({ length: heroes }, (_, hero) =>
      pieces.map((name, slot) => [`HERO_EQUIP_${heroType * 1000 + (hero + 1) * 10 + slot + 1}`, name]),
    ).flat(),
  );

export default {
  HERO_XINXI_44: { en: 'Enhance', zh: '强化', tw: '強化', id: 'Perkuat' },
  HERO_XINXI_46: { en: 'Reset', zh: '重置', tw: '重置', id: 'Reset' },
  HERO_XINXI_52: {
    en: 'Reset returns all materials used in the tier-up.',
    zh: '重置将返还强化消耗的全部材料。',
    tw: '重置將返還強化消耗的全部材料。',
    id: 'Reset mengembalikan semua bahan yang dipakai.',
  },
  HERO_XINXI_56: {
    en: 'Not enough Rare Cast Iron',
    zh: '稀有铸铁不足',
    tw: '稀有鑄鐵不足',
    id: 'Besi Tuang Langka tidak cukup',
  },
  HERO_XINXI_57: {
    en: 'Not enough Epic Cast Iron',
    zh: '史诗铸铁不足',
    tw: '史詩鑄鐵不足',
    id: 'Besi Tuang Epik tidak cukup',
  },
  HERO_XINXI_58: {
    en: 'Not enough Legendary Cast Iron',
    zh: '传说铸铁不足',
    tw: '傳說鑄鐵不足',
    id: 'Besi Tuang Legendaris tidak cukup',
  },
  HERO_XINXI_61: {
    en: 'This gear has been enhanced to the Max Level.',
    zh: '该装备已强化至满级',
    tw: '該裝備已強化至滿級',
    id: 'Perlengkapan ini sudah mencapai level maksimum.',
  },
  HERO_JINENG_1: {
    en: '[+%{1} Unlock] %{2}+%{3}%',
    zh: '[+%{1}解锁] %{2}+%{3}%',
    tw: '[+%{1}解鎖] %{2}+%{3}%',
    id: '[Buka di +%{1}] %{2}+%{3}%',
  },
  HERO_JINENG_2: {
    en: '[+%{1} Unlock] %{2} Bonus increased to +%{3}%',
    zh: '[+%{1}解锁] %{2}加成提升至+%{3}%',
    tw: '[+%{1}解鎖] %{2}加成提升至+%{3}%',
    id: '[Buka di +%{1}] Bonus %{2} naik jadi +%{3}%',
  },
  HERO_JINENG_3: {
    en: '[+%{1} Unlock] %{2}',
    zh: '[+%{1}解锁] %{2}',
    tw: '[+%{1}解鎖] %{2}',
    id: '[Buka di +%{1}] %{2}',
  },
  HERO_UNLOCK_DESC_2: {
    en: 'Reach Lv.%{1} to unlock',
    zh: '达到%{1}级解锁',
    tw: '達到%{1}級解鎖',
    id: 'Capai Lv.%{1} untuk membuka',
  },
  SC_LB4: { en: 'Lv.%{1}', zh: '%{1}级', tw: '%{1}級', id: 'Lv.%{1}' },
  EQUIP_1: { en: 'New Gear activated', zh: '新装备已激活', tw: '新裝備已啟用', id: 'Perlengkapan baru!' },
  CHECK_EQUIP_1: {
    en: 'This is a nice gear',
    zh: '这是一件不错的装备',
    tw: '這是一件不錯的裝備',
    id: 'Perlengkapan yang bagus',
  },
  ...gear(1, 19, [
    { en: 'Overgrown Letter Opener', zh: '特大号拆信刀', tw: '特大號拆信刀', id: 'Pembuka Surat Raksasa' },
    { en: 'Helmet with Handles', zh: '带把手的头盔', tw: '帶把手的頭盔', id: 'Helm Bergagang' },
    { en: 'Breastplate, Let Out Twice', zh: '改肥两回的胸甲', tw: '改大兩次的胸甲', id: 'Zirah yang Dilebarkan' },
    { en: 'Boots That Stand Firm', zh: '赖着不走靴', tw: '賴著不走靴', id: 'Sepatu Pantang Mundur' },
  ]),
  ...gear(2, 10, [
    { en: 'Get-Well-Soon Wand', zh: '早日康复杖', tw: '早日康復杖', id: 'Tongkat Lekas Sembuh' },
    { en: 'Hood for Quiet Naps', zh: '打盹兜帽', tw: '打盹兜帽', id: 'Tudung Tidur Siang' },
    { en: 'Sunday Robe', zh: '出诊长袍', tw: '出診長袍', id: 'Jubah Hari Minggu' },
    { en: 'Bedside Slippers', zh: '查房拖鞋', tw: '查房拖鞋', id: 'Sandal Jaga Malam' },
  ]),
  ...gear(3, 12, [
    { en: "Great-Aunt's Blunderbow", zh: '姑婆的老弓', tw: '姑婆的老弓', id: 'Busur Warisan Nenek' },
    { en: 'Hat with Borrowed Feather', zh: '借来的羽毛帽', tw: '借來的羽毛帽', id: 'Topi Bulu Pinjaman' },
    { en: 'Vest of Many Snacks', zh: '零食背心', tw: '零食背心', id: 'Rompi Penuh Camilan' },
    { en: 'Safe-Distance Boots', zh: '保持距离靴', tw: '保持距離靴', id: 'Sepatu Jaga Jarak' },
  ]),
  ...gear(4, 11, [
    { en: 'Staff, Some Assembly Done', zh: '自己组装的法杖', tw: '自己組裝的法杖', id: 'Tongkat Rakitan Sendiri' },
    { en: 'Hat without the Rabbit', zh: '没兔子的帽子', tw: '沒兔子的帽子', id: 'Topi Tanpa Kelinci' },
    { en: 'Starry Dressing Gown', zh: '星星睡袍', tw: '星星睡袍', id: 'Jubah Tidur Berbintang' },
    { en: 'Shoes with a Twist', zh: '翘尖鞋', tw: '翹尖鞋', id: 'Sepatu Melingkar' },
  ]),
} satisfies Texts;
