/** Goods, artifacts and their frames. */
import { upTo } from '#config/numbers';
import { camp } from '../../style';
import { at } from '../draw';
import { icon } from '../icons';
import { festive } from '../icons/festive';
import { inset } from '../icons/inset';
import { materials } from '../icons/materials';
import { anyBox } from '../icons/money';
import { relics } from '../icons/relics';
import { faction, framed, frameSize, ground } from './parts';
import { nthOf, type Rule } from './rule';

/** The icon of each of the goods, by what follows `common_` in the picture's path. */
const goods = {
  gold: 'gold',
  coin: 'gold',
  gold_dui: 'goldPile',
  gold_box: 'goldBox',
  diamond: 'gem',
  diamond_dui: 'gemPile',
  diamond_box: 'gemBox',
  exp: 'experience',
  exp_box: 'experienceBox',
  hang_exp: 'voucherExperience',
  energy: 'stamina',
  crystal: 'crystal',
  hourglass: 'hourglass',
  equip: 'gearBox',
  goal: 'passPoint',
  hero_exp: 'heroElixir',
  vipExp: 'crownCushion',
  buff: 'mightPotion',
  drug: 'revivalPotion',
  box_3: 'chestEpic',
  box_4: 'chestLegend',
  box_5: 'chestRare',
  abyssBox1: 'chestAbyss',
  abyssBox2: 'chestAbyssLarge',
  christmasBox: 'present',
  yearBox: 'lantern',
  card_white: 'cardWhite',
  card_blue: 'cardBlue',
  card_purple: 'cardViolet',
  card_gold: 'cardGold',
  card_red: 'cardRed',
  card_purgold: 'cardsEpic',
  card_all: 'cardsAll',
  ehance_0: 'castIron',
  ehance_1: 'castIronBlue',
  ehance_2: 'castIronViolet',
  ehance_3: 'castIronGold',
  equip_reset: 'remould',
  super1: 'castIronCrusader',
  super2: 'castIronPriest',
  super3: 'castIronRanger',
  super4: 'castIronMage',
  scroll_1: 'epicScroll',
  scroll_2: 'legendScroll',
  speedReel: 'speedScroll',
  refresh: 'refreshScroll',
  resetScroll: 'resetScroll',
  abyss: 'abyssCoin',
  arenaCoin: 'arenaCoin',
  arenaTicket: 'ticketArena',
  legionCoin: 'guildCoin',
  valdorCurrency: 'pinnacleCoin',
  silver: 'silver',
  cast: 'ironOre',
  national1: 'map',
  national: 'circus',
  key1: 'secretKey',
  bread: 'bread',
  jewel: 'jewel',
  substitutionStone: 'swapStone',
  randomSlice: 'heroPieceAny',
  randomEpic: 'heroPieceEpic',
  randomCoin: 'luckyCoin',
  faction: 'factions',
  dust1: 'dustBlue',
  dust2: 'dustViolet',
  dust3: 'dustGold',
  dust4: 'dustRed',
  artifact1: 'relicWhite',
  artifact2: 'relicBlue',
  artifact3: 'relicViolet',
  artifact4: 'relicGold',
  artifact5: 'relicRed',
  treasure1: 'relicPieceBlue',
  treasure2: 'relicPieceViolet',
  treasure3: 'relicPieceGold',
  treasure4: 'relicPieceRed',
  petEgg: 'petEgg',
  petExp: 'petExperience',
  petLow3: 'eggShellViolet',
  petLow4: 'eggShellGold',
  petLow5: 'eggShellRed',
  petLow6: 'eggShellPink',
  petLow7: 'eggShellTeal',
  hoe: 'pickaxe',
  heo: 'pickaxe',
  bit: 'drill',
  bomb: 'dynamite',
  drumstick: 'food',
  drawing: 'blueprint',
};
const souls = ['soulWhite', 'soulBlue', 'soulViolet', 'soulGold', 'soulRed'];
const festival = ['food', ...Object.keys(festive)];

export const goodsRules: Rule[] = [
  ...Object.entries(goods).map(([name, one]): Rule => [`commonItem/item/common_${name}`, () => icon(one)]),
  ['commonItem/item/common_soulStone*', (n) => icon(nthOf(souls, Math.min(n, 5))), 100, upTo(5)],
  ['commonItem/item/common_material*', (n) => nthOf(Object.values(materials), n)(), 100, upTo(5)],
  ['commonItem/item/common_christmas_*', (n) => icon(nthOf(festival, n)), 100, upTo(14)],
  ['commonItem/item/common_year_*', (n) => icon(n === 5 ? 'redEnvelope' : nthOf(festival, n)), 100, upTo(14)],
  ['commonItem/item/common_prop*', (n) => anyBox(n), 100, upTo(40)],
  [
    'commonItem/item/common_card*',
    (n) =>
      ground(100, 100, camp[((n - 1) % 4) + 1]) +
      inset(faction(((n - 1) % 4) + 1), 0.6) +
      (n > 4 ? at(30, -2, icon('crown'), 0.4) : ''),
    100,
    upTo(8),
  ],
  ['commonItem/item/common_hang_gold_*', () => icon('voucherGold'), 100, [2, 4, 6, 8, 12, 24]],
  ['commonItem/item/common_hang_diamond_*', () => icon('voucherGem'), 100, [2, 4, 6, 8, 12, 24]],
  ...['white', 'blue', 'purple', 'orange', 'red'].map(
    (name, i): Rule => [`commonItem/item/barrier_rwd_${name}`, () => framed(i + 1), frameSize],
  ),

  ['commonItem/artifact/artifact_*', (n) => nthOf(Object.values(relics), n)(), 100, upTo(24)],
  ['commonItem/artifact/artifactBg_*', (n) => framed(n + 1), frameSize, upTo(4)],
];
