/** Two heroes exchange their stars. */
import type { Texts } from '../wording';

export default {
  YIXZH_1: {
    en: 'The hero star will be swapped',
    zh: '英雄的星级将会互换',
    tw: '英雄的星級將會互換',
    id: 'Bintang hero akan ditukar',
  },
  YIXZH_2: {
    en: 'Click to add the hero you want to replace.',
    zh: '点击添加想要置换的英雄',
    tw: '點擊加入想要置換的英雄',
    id: 'Ketuk untuk menambah hero yang ingin ditukar.',
  },
  YIXZH_4: { en: 'Replace', zh: '置换', tw: '置換', id: 'Tukar' },
  YIXZH_5: {
    en: 'Please select the hero you want to replace.',
    zh: '请选择想要置换的英雄',
    tw: '請選擇想要置換的英雄',
    id: 'Pilih hero yang ingin ditukar.',
  },
  YIXZH_6: { en: 'Select Hero', zh: '选择英雄', tw: '選擇英雄', id: 'Pilih Hero' },
  YIXZH_7: { en: 'Replace', zh: '置换', tw: '置換', id: 'Tukar' },
  YIXZH_10: { en: 'Replacement successful', zh: '置换成功', tw: '置換成功', id: 'Penukaran berhasil' },
  YIXZH_11: { en: 'Rules', zh: '规则', tw: '規則', id: 'Aturan' },
  YIXZH_12: {
    en: 'Not enough replacement stones.',
    zh: '置换石不足',
    tw: '置換石不足',
    id: 'Batu penukar tidak cukup.',
  },
  YIXZH_13: {
    en: 'Only legendary heroes can swap stars.',
    zh: '只有传说英雄可以置换。',
    tw: '只有傳說英雄可以置換。',
    id: 'Hanya hero legendaris yang bisa ditukar.',
  },
  YIXZH_14: {
    en: 'Choose two legendary heroes; their stars are swapped.',
    zh: '选择两名传说英雄，互换他们的星级。',
    tw: '選擇兩名傳說英雄，互換他們的星級。',
    id: 'Pilih dua hero legendaris; bintang mereka akan ditukar.',
  },
  YIXZH_15: {
    en: 'The larger the difference in stars, the more replacement stones are needed.',
    zh: '星级相差越大，消耗的置换石越多。',
    tw: '星級相差越大，消耗的置換石越多。',
    id: 'Makin besar selisih bintang, makin banyak batu yang diperlukan.',
  },
  YIXZH_16: {
    en: 'Two heroes with the same number of stars have nothing to swap.',
    zh: '星级相同的英雄无法置换。',
    tw: '星級相同的英雄無法置換。',
    id: 'Hero dengan bintang yang sama tidak bisa ditukar.',
  },
  YIXZH_17: {
    en: 'Same star rating, no replacement',
    zh: '星级相同，无法置换',
    tw: '星級相同，無法置換',
    id: 'Bintang sama, tidak bisa ditukar',
  },
  YIXZH_18: {
    en: 'Currently there are no replaceable legendary heroes.',
    zh: '当前没有可置换的传说英雄',
    tw: '目前沒有可置換的傳說英雄',
    id: 'Belum ada hero legendaris yang bisa ditukar.',
  },
  HERO_BUFF_539: { en: 'Optional heroes', zh: '可选英雄', tw: '可選英雄', id: 'Pilihan hero' },
  HERO_BUFF_621: { en: 'Hero Replacement Stone', zh: '英雄置换石', tw: '英雄置換石', id: 'Batu Penukar Hero' },
  HERO_BUFF_622: {
    en: 'Exchanges the stars of two legendary heroes.',
    zh: '可互换两名传说英雄的星级。',
    tw: '可互換兩名傳說英雄的星級。',
    id: 'Menukar bintang dua hero legendaris.',
  },
} satisfies Texts;
