/** The workshop: what it forges, of what, with which tools and for whom. */
import { numberedTexts } from '../numberedTexts';
import type { Texts, Wordings } from '../wording';

const KINDS: Wordings[] = [
  { en: 'Ring', zh: '戒指', tw: '戒指', id: 'Cincin' },
  { en: 'Necklace', zh: '项链', tw: '項鍊', id: 'Kalung' },
  { en: 'Weapon', zh: '武器', tw: '武器', id: 'Senjata' },
  { en: 'Armor', zh: '护甲', tw: '護甲', id: 'Zirah' },
  { en: 'Charm', zh: '宝物', tw: '寶物', id: 'Jimat' },
];
/** The adjectives in the names of the wares from number 13 on. */
const MAKES: Wordings[] = [
  { en: 'Borrowed', zh: '借来的', tw: '借來的', id: 'Pinjaman' },
  { en: "Grandma's", zh: '奶奶的', tw: '奶奶的', id: 'Nenek' },
  { en: 'Lucky', zh: '幸运的', tw: '幸運的', id: 'Mujur' },
  { en: 'Squeaky', zh: '吱吱响的', tw: '吱吱響的', id: 'Berdecit' },
  { en: 'Second-Hand', zh: '二手的', tw: '二手的', id: 'Bekas' },
  { en: 'Cheerful', zh: '快乐的', tw: '快樂的', id: 'Ceria' },
  { en: 'Silent', zh: '安静的', tw: '安靜的', id: 'Pendiam' },
  { en: 'Sleepy', zh: '瞌睡的', tw: '瞌睡的', id: 'Mengantuk' },
  { en: 'Lost', zh: '失踪的', tw: '失蹤的', id: 'Hilang' },
  { en: 'Tidy', zh: '整齐的', tw: '整齊的', id: 'Rapi' },
  { en: 'Rainy-Day', zh: '雨天的', tw: '雨天的', id: 'Hari Hujan' },
  { en: "Neighbor's", zh: '邻居的', tw: '鄰居的', id: 'Tetangga' },
  { en: 'Homemade', zh: '自制的', tw: '自製的', id: 'Buatan Sendiri' },
  { en: 'Midnight', zh: '午夜的', tw: '午夜的', id: 'Tengah Malam' },
  { en: 'Brave', zh: '勇敢的', tw: '勇敢的', id: 'Pemberani' },
  { en: 'Friendly', zh: '友好的', tw: '友好的', id: 'Ramah' },
  { en: 'Sunday', zh: '星期天的', tw: '星期天的', id: 'Hari Minggu' },
  { en: 'Famous', zh: '出名的', tw: '出名的', id: 'Terkenal' },
];
const wares = KINDS.flatMap((kind, index) => [
  ...MAKES.map((make, row) => ({
    [`TJP_2${index + 1}${13 + row}`]: {
      en: `${make.en} ${kind.en}`,
      zh: make.zh + kind.zh,
      tw: make.tw + kind.tw,
      id: `${kind.id} ${make.id}`,
    },
  })),
  numberedTexts(`TJP_2${index + 1}0`, 13, 30, {
    en: 'Made with love and a very large hammer.',
    zh: '用爱和一把大锤打造。',
    tw: '用愛和一把大鎚打造。',
    id: 'Dibuat dengan cinta dan palu besar.',
  }),
]);
const ORDER = { en: 'An order for the smith', zh: '给铁匠的订单', tw: '給鐵匠的訂單', id: 'Pesanan untuk pandai besi' };

export default {
  ...Object.assign({}, ...wares),
  TJP_WP_6: { en: 'Something Heavy', zh: '沉沉的东西', tw: '沉沉的東西', id: 'Sesuatu yang Berat' },
  TJP_WP_7: { en: 'Something Shiny', zh: '闪闪的东西', tw: '閃閃的東西', id: 'Sesuatu yang Kilap' },
  TJP_WP_8: { en: 'Something Warm', zh: '暖暖的东西', tw: '暖暖的東西', id: 'Sesuatu yang Hangat' },
  TJP_WP_9: { en: 'Something Sticky', zh: '黏黏的东西', tw: '黏黏的東西', id: 'Sesuatu yang Lengket' },
  TJP_WP_10: { en: 'Something Old', zh: '很老的东西', tw: '很老的東西', id: 'Sesuatu yang Tua' },
  TJP_WP_11: { en: 'Something New', zh: '很新的东西', tw: '很新的東西', id: 'Sesuatu yang Baru' },
  TJP_WP_12: { en: 'Something Borrowed', zh: '借来的东西', tw: '借來的東西', id: 'Sesuatu Pinjaman' },
  TJP_WP_13: { en: 'Something Curious', zh: '奇怪的东西', tw: '奇怪的東西', id: 'Sesuatu yang Aneh' },
  TJP_WP_14: { en: 'Something Useful', zh: '有用的东西', tw: '有用的東西', id: 'Sesuatu yang Berguna' },
  TJP_WP_15: { en: 'Something Else', zh: '别的东西', tw: '別的東西', id: 'Sesuatu yang Lain' },
  ...numberedTexts('TJP_WPMS_', 6, 15, {
    en: 'The smith will know what it is for.',
    zh: '铁匠自会知道它的用处。',
    tw: '鐵匠自會知道它的用處。',
    id: 'Pandai besi pasti tahu gunanya.',
  }),
  ...numberedTexts('TJP_', 1006, 1016, {
    en: 'Workshop Bonus',
    zh: '铁匠铺加成',
    tw: '鐵匠鋪加成',
    id: 'Bonus Bengkel',
  }),
  ...numberedTexts('TJP_', 10006, 10016, {
    en: 'Makes the work a little easier.',
    zh: '让活儿轻松一点。',
    tw: '讓工作輕鬆一點。',
    id: 'Membuat pekerjaan sedikit lebih ringan.',
  }),
  ...numberedTexts('TJP_', 3016, 3050, {
    en: 'A Fine Collection',
    zh: '精美收藏',
    tw: '精美收藏',
    id: 'Koleksi Indah',
  }),
  ...numberedTexts('TJP_', 3055, 3082, { en: 'Workshop', zh: '铁匠铺', tw: '鐵匠鋪', id: 'Bengkel' }),
  ...numberedTexts('TJP_', 5008, 5010, ORDER),
  ...numberedTexts('TJP_', 5018, 5050, ORDER),
} satisfies Texts;
