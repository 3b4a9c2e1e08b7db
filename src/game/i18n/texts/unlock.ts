/** What a locked feature still needs, and the names of features that are announced. */
import type { Texts } from '../wording';

export default {
  UNLOCK_TIP: {
    en: 'Clear Stage %{1}-%{2} to unlock',
    zh: '通关%{1}-%{2}解锁',
    tw: '通關%{1}-%{2}解鎖',
    id: 'Selesaikan Stage %{1}-%{2} untuk membuka',
  },
  UNLOCK_TIP_2: {
    en: 'Requires Lv.%{1} Valdor Statue',
    zh: '瓦尔多雕像%{1}级解锁',
    tw: '瓦爾多雕像%{1}級解鎖',
    id: 'Butuh Patung Valdor Lv.%{1}',
  },
  HERO_BUFF_505: {
    en: 'Unlock when Squad level reaches %{1}.',
    zh: '战队等级达到%{1}级解锁',
    tw: '戰隊等級達到%{1}級解鎖',
    id: 'Terbuka saat level Regu mencapai %{1}.',
  },
  TJP_0: { en: 'Workshop', zh: '铁匠铺', tw: '鐵匠鋪', id: 'Bengkel' },
  HERO_BUFF_609: {
    en: 'Gear can be forged in the workshop, providing attribute bonuses for all heroes.',
    zh: '在铁匠铺可以锻造装备，为所有英雄提供属性加成。',
    tw: '在鐵匠鋪可以鍛造裝備，為所有英雄提供屬性加成。',
    id: 'Perlengkapan bisa ditempa di bengkel dan memberi bonus atribut bagi semua hero.',
  },
  TJP_95: { en: 'Market', zh: '集市', tw: '市集', id: 'Pasar' },
  HERO_BUFF_610: {
    en: 'You can use Gold or Gem to buy heroes, Cast Irons, dust, and other items in the shop.',
    zh: '在集市可以用金币或钻石购买英雄、铸铁、粉尘等道具。',
    tw: '在市集可以用金幣或鑽石購買英雄、鑄鐵、粉塵等道具。',
    id: 'Gunakan Emas atau Permata untuk membeli hero, Besi Tuang, debu, dan item lain di Pasar.',
  },
} satisfies Texts;
