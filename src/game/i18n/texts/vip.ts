/** The subscription, the first top-up and the gift packs. */
import { marked } from '../marked';
import type { Texts } from '../wording';

export default {
  VIP_TITLE: { en: 'VIP', zh: 'VIP', tw: 'VIP', id: 'VIP' },
  VIP_NO_DESC: {
    en: 'Activate VIP to enjoy the following privileges for 30 days',
    zh: '开通VIP即可享受以下特权',
    tw: '開通VIP即可享受以下特權',
    id: 'Aktifkan VIP untuk menikmati hak istimewa berikut',
  },
  VIP_DESC: marked({
    en: 'VIP Activated. Time Remaining: %{1}d',
    zh: 'VIP已开通，剩余时间：%{1}天',
    tw: 'VIP已開通，剩餘時間：%{1}天',
    id: 'VIP aktif. Sisa waktu: %{1} hari',
  }),
  VIP_WEEK: { en: 'Week', zh: '7天', tw: '7天', id: 'Seminggu' },
  VIP_MONTH: { en: 'Month', zh: '30天', tw: '30天', id: 'Sebulan' },
  VIP_WEEK_NAME: { en: 'A week of VIP', zh: 'VIP周卡', tw: 'VIP週卡', id: 'VIP seminggu' },
  VIP_MONTH_NAME: { en: 'A month of VIP', zh: 'VIP月卡', tw: 'VIP月卡', id: 'VIP sebulan' },
  VIP_AD: {
    en: 'Remove ads and get all ad rewards for free.',
    zh: '免除广告，直接领取所有广告奖励',
    tw: '免除廣告，直接領取所有廣告獎勵',
    id: 'Tanpa iklan, semua hadiah iklan gratis.',
  },
  VIP_AD_DESC: {
    en: 'Quick patrols and shop refreshes\nFree summons and daily boxes\nMore stamina, gold and tickets',
    zh: '快速巡逻与商店刷新\n免费召唤与每日宝箱\n更多体力、金币与门票',
    tw: '快速巡邏與商店刷新\n免費召喚與每日寶箱\n更多體力、金幣與門票',
    id: 'Patroli cepat dan pembaruan Pasar\nPanggilan gratis dan peti harian\nLebih banyak stamina, emas, dan tiket',
  },
  VIP_DESC_1: marked({
    en: 'Get %{1} gems every day',
    zh: '每日领取%{1}钻石',
    tw: '每日領取%{1}鑽石',
    id: '%{1} permata tiap hari',
  }),
  VIP_DESC_2: marked({
    en: '%{1} legendary box a day',
    zh: '每日%{1}个传说宝箱',
    tw: '每日%{1}個傳說寶箱',
    id: '%{1} peti legendaris sehari',
  }),
  VIP_DESC_3: marked({
    en: 'Patrol gold and EXP +%{1}%',
    zh: '巡逻金币与经验+%{1}%',
    tw: '巡邏金幣與經驗+%{1}%',
    id: 'Emas dan EXP patroli +%{1}%',
  }),
  VIP_DESC_5: marked({
    en: 'Quick patrols bring +%{1}%',
    zh: '快速巡逻收益+%{1}%',
    tw: '快速巡邏收益+%{1}%',
    id: 'Hasil patroli cepat +%{1}%',
  }),
  VIP_DESC_6: marked({
    en: 'Hero shards on patrol +%{1}%',
    zh: '巡逻英雄碎片掉落+%{1}%',
    tw: '巡邏英雄碎片掉落+%{1}%',
    id: 'Pecahan hero dari patroli +%{1}%',
  }),
  VIP_DESC_10: marked({
    en: '%{1} epic box a day',
    zh: '每日%{1}个史诗宝箱',
    tw: '每日%{1}個史詩寶箱',
    id: '%{1} peti epik sehari',
  }),
  VIP_DESC_12: {
    en: 'VIP Privileges Activated',
    zh: 'VIP特权已激活',
    tw: 'VIP特權已啟用',
    id: 'Hak Istimewa VIP Aktif',
  },

  COMMON_FIRST: { en: 'Newbie Pack', zh: '新手礼包', tw: '新手禮包', id: 'Paket Pemula' },
  FIRST_TOP_UP: { en: 'First Top Up', zh: '首充', tw: '首儲', id: 'Isi Ulang Pertama' },
  SC_LB1: {
    en: 'A new hero, with enough cards for %{1} stars',
    zh: '获得英雄，可直升%{1}星',
    tw: '獲得英雄，可直升%{1}星',
    id: 'Hero baru, plus kartu untuk naik ke bintang %{1}',
  },
  SC_LB3: { en: 'First Top Up\n %{1}', zh: '首充\n%{1}', tw: '首儲\n%{1}', id: 'Isi Ulang Pertama\n %{1}' },

  GIFT_TIPS1: { en: 'Limited-Time', zh: '限时礼包', tw: '限時禮包', id: 'Waktu Terbatas' },
  GIFT_TIPS2: {
    en: "Congratulations! You've cleared Stage %{1}-%{2}. We have prepared a value pack for you.",
    zh: '恭喜通关%{1}-%{2}！我们为你准备了超值礼包。',
    tw: '恭喜通關%{1}-%{2}！我們為你準備了超值禮包。',
    id: 'Selamat! Kamu menuntaskan Stage %{1}-%{2}. Kami menyiapkan paket hemat untukmu.',
  },
  GIFT_TIPS3: { en: 'Expires in %{1}', zh: '%{1}后过期', tw: '%{1}後過期', id: 'Berakhir dalam %{1}' },
  GIFT_TIPS4: {
    en: "Congratulations! You've cleared Difficult Stage %{1}-%{2}. We have prepared a value pack for you.",
    zh: '恭喜通关困难%{1}-%{2}！我们为你准备了超值礼包。',
    tw: '恭喜通關困難%{1}-%{2}！我們為你準備了超值禮包。',
    id: 'Selamat! Kamu menuntaskan Stage Sulit %{1}-%{2}. Kami menyiapkan paket hemat untukmu.',
  },
  GIFT_TIPS5: {
    en: "Congratulations! You've cleared Nightmare Stage %{1}-%{2}. We have prepared a value pack for you.",
    zh: '恭喜通关噩梦%{1}-%{2}！我们为你准备了超值礼包。',
    tw: '恭喜通關噩夢%{1}-%{2}！我們為你準備了超值禮包。',
    id: 'Selamat! Kamu menuntaskan Stage Mimpi Buruk %{1}-%{2}. Kami menyiapkan paket hemat untukmu.',
  },
  HERO_BUFF_608: { en: 'Biggest Discount', zh: '最大折扣', tw: '最大折扣', id: 'Diskon Terbesar' },
  COMMON_CLICK_CLOSE_3: {
    en: 'Tap the blank space to close',
    zh: '点击空白处关闭',
    tw: '點擊空白處關閉',
    id: 'Ketuk area kosong untuk menutup',
  },
  HERO_BUFF_546: { en: 'Next', zh: '下一步', tw: '下一步', id: 'Lanjut' },
  HERO_BUFF_547: { en: 'Featured Pack', zh: '自选礼包', tw: '自選禮包', id: 'Paket Pilihan' },
  HERO_BUFF_548: { en: 'Selected item', zh: '已选物品', tw: '已選物品', id: 'Barang terpilih' },
  HERO_BUFF_549: {
    en: 'Please select an item.',
    zh: '请选择一件物品',
    tw: '請選擇一件物品',
    id: 'Silakan pilih satu barang.',
  },
  HERO_BUFF_550: {
    en: 'Please add the items in the optional box first.',
    zh: '请先在自选栏中添加物品',
    tw: '請先在自選欄中放入物品',
    id: 'Isi dulu kotak pilihan dengan barang.',
  },
} satisfies Texts;
