/**
 * Which drawing stands behind which small picture of the game. A path may hold stars for numbers; then the drawing is
 * made from the numbers, and any number gets one of its own. `pictures` lists those that are written as files,
 * `pictureAt(path)` answers for every path that fits.
 */
import { camp, color, light, quality, shade } from '../style';
import { bar, campBadge, classBadge, frame } from './badges';
import { candy, tab } from './controls';
import { at, box, clip, disc, each, fill, rays, soft, solid, star, stroke, title } from './draw';
import { icon } from './icons';
import { faces } from './icons/faces';
import { inset } from './icons/inset';
import { anyBox } from './icons/money';
import { arenaBadge, division, guildCloth, guildSign, peakBadge, place } from './icons/ranks';
import { relics } from './icons/relics';
import { mark, markNumbers, paw, petSkillNames, shrineNames, skillName, skillNumbers } from './icons/skills';
import { festive, materials, shells } from './icons/stock';
import { forged, outfit, scrap, tool, ware } from './icons/wear';
import { row } from './panels';

const to = (last, first = 1) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const turn = (list, n) => list[(((n - 1) % list.length) + list.length) % list.length];
const dim = (content) =>
  content.replace(/#[0-9a-f]{6}/gi, (hex) => {
    if (hex === color.ink) return hex;
    const [r, g, b] = [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));
    const tone = Math.round(40 + (r * 0.3 + g * 0.59 + b * 0.11) * 0.72)
      .toString(16)
      .padStart(2, '0');
    return `#${tone}${tone}${tone}`;
  });
const withSign = (content, name) => content + at(54, 54, icon(name), 0.46);

/** Goods by the last word of their picture. */
const goods = {
  gold: 'gold',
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
  cast: 'castCoin',
  national1: 'fairCoin',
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

const classOrder = ['crusader', 'priest', 'ranger', 'mage'];
const trade = (n, size = 96) => classBadge(50, 50, turn(classOrder, n), size);
const faction = (n, size = 92) => (n ? campBadge(50, 50, ((n - 1) % 4) + 1, size) : inset(icon('factions'), 0.9));
const plate = (paint) => solid(disc(50, 50, 45), paint, { cut: 7, rim: 5 }) + fill(disc(50, 50, 31), shade(paint, 0.3));
const ground = (w, h, paint) => {
  const d = box(3, 3, w - 6, h - 6, 20);
  return (
    fill(d, light(paint, 0.35)) +
    clip(d, rays(w / 2, h * 0.55, w + h, light(paint, 0.55), 10, 9) + stroke(d, paint, 20)) +
    stroke(d, color.ink, 5) +
    stroke(box(12, 12, w - 24, h - 24, 13), color.ink, 3.5)
  );
};
/** Frames have room for crown and studs on all sides, so that their middle is the picture's. */
const framed = (q) => at(20, 20, frame(124, 124, Math.min(5, Math.max(1, q))));
const room = [164, 164];
const throne = (paint) =>
  solid('M22 66V24C22 14 30 12 34 4L50 12 66 4C70 12 78 14 78 24V66Z', paint, { cut: 6, rim: 4 }) +
  solid(box(32, 24, 36, 38, 8), shade(paint, 0.35), { cut: 0, width: 4.5 }) +
  solid(box(10, 50, 16, 42, 6), color.yellow, { cut: 4 }) +
  solid(box(74, 50, 16, 42, 6), color.yellow, { cut: 4 }) +
  solid(box(22, 62, 56, 16, 7), light(paint, 0.3), { cut: 4 }) +
  solid(box(22, 76, 56, 14, 4), color.yellow, { cut: 4 }) +
  solid(disc(50, 12, 6.5), color.yellow, { cut: 2 });
const starTier = (n) =>
  [icon('star'), icon('violetStar'), icon('crown'), solid(star(50, 56, 44, 25), color.red, { cut: 7, rim: 5 }) + at(26, -6, icon('crown'), 0.48)][
    Math.min(4, n) - 1
  ];

const starRow = (n) => {
  const size = 1 / Math.max(3, n);
  return each(to(n), (i) => at(50 + (i - 1 - n / 2) * 100 * size, 50 - 50 * size, icon('star'), size));
};

/** The dig: earth and rock fill their cell to the edge, finds lie in them. */
const earth = ['#a8683f', '#8d84a6'];
const cell = (paint, content = '') =>
  fill('M0 0H100V100H0Z', paint) +
  each([[18, 22, 7], [74, 16, 5], [84, 70, 8], [30, 82, 6]], ([x, y, r]) => fill(disc(x, y, r), shade(paint, 0.18))) +
  content;
const edge = (n) => (n > 2 ? color.ink : shade(earth[n - 1], 0.5));
const inEarth = (name, size = 0.74) => cell(earth[0], inset(fill(disc(50, 54, 58, 54), shade(earth[0], 0.32)) + icon(name), size));
const rock = solid(soft([12, 40, 30, 10, 70, 8, 92, 36, 86, 82, 52, 94, 14, 84], 9), '#b3abc9', { cut: 8, rim: 4 });
const nugget = (size) =>
  cell(
    earth[0],
    inset(
      solid(soft([6, 66, 20, 30, 50, 12, 84, 28, 95, 66, 72, 90, 24, 88], 10), color.yellow, { cut: 9, rim: 5 }) +
        fill(soft([34, 38, 50, 30, 60, 42, 46, 52], 4), '#fff0a8'),
      size,
    ),
  );
const dig = {
  1: () => cell(earth[0]),
  2: () => cell(earth[1], rock),
  3: () => inEarth('pickaxe'),
  4: () => inEarth('drill'),
  5: () => inEarth('dynamite'),
  6: () => nugget(0.46),
  7: () => inEarth('gem'),
  8: () => inEarth('star'),
  9: () => inEarth('mitten'),
  10: () => inEarth('sack'),
  11: () => inEarth('minecart'),
  12: () => inEarth('gift'),
  13: () => cell(earth[1], rock + stroke('M52 10 42 36 60 50 44 68 56 92M42 36 20 46M60 50 86 58', color.ink, 5.5)),
  14: () => inEarth('present'),
  15: () => inEarth('wishStone'),
  16: () => inEarth('bauble'),
  17: () => inEarth('chestWood'),
  18: () => inEarth('chestGold'),
  19: () => nugget(0.66),
  20: () => nugget(0.9),
  21: () => inEarth('deerGrass'),
  100: () => fill('M0 0H100V100H0Z', color.night),
};
const trials = [[color.orange, 'goldPile'], ['#35c4b8', 'experience'], [color.violet, 'castIronGold'], [color.blue, 'dustGold']];
const tabs = { shop: 'chestGold', egg: 'nest', card: 'heroes', battle: 'battle', active: 'portal', pk: 'arena', soon: 'guild' };
const button = (paint) => [() => candy(176, 72, paint), [176, 72, [38, 34, 38, 36]]];
const tabPiece = (on) => [() => tab('', 180, on), [180, 106, [36, 40, 36, 40]]];

/** Lines of lists; true for the player's own, the chosen and the reached ones. */
const lines = {
  'commonPanel/tower_rank_19': true,
  'commonPanel/tower_rank_20': false,
  'pet/pet_34': true,
  'pet/pet_33': false,
  'pet/skill_panel_1': true,
  'pet/skill_panel_2': false,
  'task/task_11': true,
  'task/task_12': false,
  'dEgg/other/bp_panel_3': true,
  'dEgg/other/bp_panel_4': false,
  'newYear/images/boss/bp_panel_1': true,
  'newYear/images/boss/bp_panel_2': false,
};
/** Days of the sign-in calendars: ordinary, special, today; grey once claimed. */
const days = {
  'sign/sign_6': color.yellow,
  'sign/sign_7': color.blue,
  'sign/sign_8': color.orange,
  'sign/sign_9': color.violet,
  'dEgg/active/dEgg_sign_1_1': color.blue,
  'dEgg/active/dEgg_sign_1_2': '#a9a3b8',
  'dEgg/active/dEgg_sign_2_1': color.violet,
  'dEgg/active/dEgg_sign_2_2': '#8b7fa8',
  'dEgg/active/dEgg_sign_3': color.yellow,
};

/**
 * [path under images/, drawing, size, the numbers of each star]. With one number for its size a drawing within 100 × 100
 * is scaled to it; one with a width and a height is drawn in its own measures.
 */
const rules = [
  ...Object.entries(goods).map(([name, one]) => [`commonItem/item/common_${name}`, () => icon(one)]),
  ['commonItem/item/common_soulStone*', (n) => icon(turn(souls, Math.min(n, 5))), 100, to(5)],
  ['commonItem/item/common_material*', (n) => turn(Object.values(materials), n)(), 100, to(15)],
  ['commonItem/item/common_christmas_*', (n) => icon(turn(festival, n)), 100, to(14)],
  ['commonItem/item/common_year_*', (n) => icon(turn(festival, n)), 100, to(14)],
  ['commonItem/item/common_prop*', (n) => anyBox(n), 100, to(40)],
  [
    'commonItem/item/common_card*',
    (n) => ground(100, 100, camp[((n - 1) % 4) + 1]) + inset(faction(((n - 1) % 4) + 1), 0.6) + (n > 4 ? at(30, -2, icon('crown'), 0.4) : ''),
    100,
    to(8),
  ],
  ['commonItem/item/common_hang_gold_*', () => icon('voucherGold'), 100, [2, 4, 6, 8, 12, 24]],
  ['commonItem/item/common_hang_diamond_*', () => icon('voucherGem'), 100, [2, 4, 6, 8, 12, 24]],
  ...['white', 'blue', 'purple', 'orange', 'red'].map((name, i) => [`commonItem/item/barrier_rwd_${name}`, () => framed(i + 1), room]),

  ['commonItem/artifact/artifact_*', (n) => turn(Object.values(relics), n)(), 100, to(24)],
  ['heroArtifact/artufact_*', (n) => turn(Object.values(relics), n)(), 200, to(24)],
  ['commonItem/artifact/artifactBg_*', (n) => framed(n + 1), room, to(4)],
  ['heroArtifact/artifact_bg_*', (n) => ground(220, 260, quality[Math.min(5, n + 1)]), [220, 260], to(4)],
  ['heroArtifact/artifact_tip_*', (n) => icon(turn(['star', 'wheel', 'minus'], n)), 36, to(3)],

  ['commonItem/hero/hero_headbg_*', framed, room, to(5)],
  ['commonItem/hero/hero_quality_*', (n) => plate(quality[Math.min(n, 5)]), 44, to(6)],
  ['commonItem/hero/hero_occubg_*', (n) => plate(quality[Math.min(n, 5)]), 60, to(5)],
  ['commonItem/hero/hero_occu_*', (n) => (n ? trade(n) : icon('lineUp')), 44, to(4, 0)],
  ['commonItem/hero/hero_camp_*', (n) => faction(n), 44, to(4, 0)],
  ['commonItem/hero/star_quality_*', (n) => inset(starTier(n)), 32, to(4)],
  [
    'commonItem/hero/equip_quality_*',
    (n) =>
      solid(soft([50, 4, 94, 50, 50, 96, 6, 50], 8), quality[n], { cut: 7, rim: 5 }) +
      fill(soft([50, 28, 72, 50, 50, 72, 28, 50], 4), light(quality[n], 0.6)),
    28,
    to(5),
  ],
  ['occupation/occupation_*', (n) => trade(n), 60, to(4)],
  ['hero/hero_type_*', (n) => trade(n), 60, to(4)],
  ['hero/hero_camp_*', (n) => faction(n), 60, to(4)],
  ['hero/hero_quality_*', starRow, 140, to(5)],
  ['hero/btn_*', (n) => (n > 5 ? faction(n - 5) : trade(n)), 64, [1, 2, 3, 4, 6, 7, 8, 9]],
  ['hero/equip_*', (n) => ground(100, 100, ['#a9a3b8', quality[2], quality[3], quality[4]][Math.min(n, 3)]), 110, to(3, 0)],
  ['hero/equip_lock', () => icon('lock'), 56],
  ['hero/equip_add', () => icon('plus'), 56],
  // The first figure names the class, the next two the set, the last the place where it is worn.
  [
    'equipIcon/*',
    (n) => outfit(Math.floor(n / 1000) - 1, Math.floor((n % 1000) / 10) - 1, (n % 10) - 1),
    100,
    to(4).flatMap((role) => to(13).flatMap((set) => to(4).map((slot) => role * 1000 + set * 10 + slot))),
  ],

  ['skillIcon/skill_*', (n) => icon(skillNumbers[n] ? skillName(n) : skillName(101 + (n % 52))), 100, Object.keys(skillNumbers).map(Number)],
  ['buff/good_*', (n) => mark('good', ...(markNumbers.good[n] ?? ['sun'])), 48, Object.keys(markNumbers.good).map(Number)],
  ['buff/bad_*', (n) => mark('bad', ...(markNumbers.bad[n] ?? ['wound'])), 48, Object.keys(markNumbers.bad).map(Number)],
  ['pet/skill/*', (n) => icon(turn(petSkillNames, n)), 96, to(24)],
  ['pet/pet_skill_*', (n) => icon(turn(shrineNames, n)), 96, to(4)],
  ['pet/pet_q_*', (n) => paw(turn(shells, n)) + title(50, 62, String(n), 46, { edge: 0.24 }), 56, to(7)],
  ['pet/pet_atlas_q_*', (n) => paw(turn(shells, n)) + title(50, 62, String(n), 46, { edge: 0.24 }), 72, to(7)],
  ['pet/pet_info_qb_*', (n) => ground(140, 140, turn(shells, n)), [140, 140], to(7)],
  ['pet/pet_atlas_qb_*', (n) => ground(140, 170, turn(shells, n)), [140, 170], to(7)],
  ['pet/pet_31', () => icon('check'), 44],
  ['pet/pet_32', () => dim(icon('lock')), 44],
  ['pet/pet_37', () => icon('lock'), 60],
  ['pet/pet_38', () => icon('unlock'), 60],
  ['abyss/abyss_buff_bg_*', (n) => ground(200, 280, quality[Math.min(5, n + 1)]), [200, 280], to(4)],
  ['abyss/abyss_buff_c_*', (n) => ground(110, 110, quality[Math.min(5, n + 1)]), [110, 110], to(4)],
  ['abyss/abyss_5', () => icon('nightmareMode'), 200],

  ...Object.entries(forged).map(([kind, name]) => [`blacksmith/result_type_${kind}`, () => plate(quality[2]) + inset(ware(name, 6), 0.66), 64]),
  ...Object.entries(forged).map(([kind, name]) => [`blacksmith/images/dex_icon_${kind}`, () => ware(name, 2), 96]),
  // The second figure names the kind, the last two the thing; kind 6 is what went wrong.
  [
    'blacksmith/equip/*',
    (n) => (forged[Math.floor(n / 100) % 10] ? ware(forged[Math.floor(n / 100) % 10], (n % 100) - 1) : turn(Object.values(scrap), n % 100)()),
    120,
    [...to(5).flatMap((kind) => to(30, 1).map((i) => 2000 + kind * 100 + i)), ...to(2605, 2601)],
  ],
  ['blacksmith/equip/bg_*', framed, room, to(5)],
  ['blacksmith/icons/tool_*_*', (n, tier) => tool(n, tier), 96, to(4), to(8)],
  ['blacksmith/icons/panel_*', (n) => ground(120, 120, turn(['#a9a3b8', '#d98a52', ...quality.slice(1), '#35c4b8'], n)), [120, 120], to(8)],
  ['blacksmith/images/dex_image_1', () => dim(icon('codex')), 60],
  ['blacksmith/images/dex_image_2', () => withSign(icon('codex'), 'check'), 60],
  ['blacksmith/images/tool_btn_2', () => icon('arrowRight'), 60],
  ['blacksmith/images/tool_btn_3', () => icon('arrowLeft'), 60],

  ['arena/badge/badge_icon_*', arenaBadge, 150, to(10)],
  ['pvp/images/icon_badge*', peakBadge, 150, to(7)],
  ['arena/images/main/arena_rank_*', place, 72, to(3)],
  ['arena/images/record/arena_icon_success', () => icon('trophy'), 72],
  ['arena/images/record/arena_icon_loss', () => dim(icon('trophy')) + at(50, 46, icon('cross'), 0.5), 72],
  ['pvp/images/record_tip_1', () => icon('rise'), 36],
  ['pvp/images/record_tip_2', () => icon('fall'), 36],
  [
    'resBattle/res_*_1',
    (n) => solid(star(50, 50, 49, 41, 16, 3), turn(trials, n)[0], { cut: 5, rim: 4 }) + inset(icon(turn(trials, n)[1]), 0.68),
    220,
    to(4),
  ],
  ['tower/occu_*_*', (n, on) => (on ? trade(n) : dim(trade(n))), 64, [1, 3, 4], [0, 1]],
  ['tower/tower_quality_*', (n) => plate(quality[Math.min(n, 5)]), 60, to(5)],
  ['tower/hero_wangzuo_*', (n) => throne(turn(camp.slice(1), n)), 130, to(4)],
  ['elite/image/elite_fight_troop_sta_*', (n) => [icon('check'), icon('battle'), icon('hourglass')][n - 1], 48, to(3)],

  ['corps/icons/icon_bg_*', guildCloth, 150, to(8)],
  ['corps/icons/icon_*', (n) => guildSign(n), 84, to(8)],
  ['corps/images/icon_box*', (n) => icon(turn(['chestWood', 'chestSilver', 'chestRare', 'chestEpic', 'chestLegend', 'chestGold'], n)), 100, to(6)],
  ['corps/emoji/chat_emoji_*', (n) => turn(Object.values(faces), n + 1)(), 60, to(15, 0)],
  ['corps/images/member_icon_*', (n) => icon(turn(['leader', 'deputy'], n)), 48, to(2)],
  ['task/mail_icon_1', () => icon('mail'), 80],
  ['task/mail_icon_2', () => icon('openMail'), 80],
  ['task/task_box_1', () => icon('star'), 60],

  ...Object.entries(tabs).flatMap(([name, one]) => [
    [`common/common_${name}0`, () => withSign(dim(inset(icon(one), 0.86)), 'lock'), 88],
    [`common/common_${name}1`, () => inset(icon(one), 0.86), 88],
    [`common/common_${name}2`, () => icon(one), 104],
  ]),
  ['mainScene/btn_bag', () => inset(icon('backpack')), 84],
  ['mainScene/onhook_vip', () => icon('vip'), 40],
  ['mainScene/onhook_valdor', () => icon('crownCushion'), 40],
  ['mainScene/arrow_1', () => icon('arrowDown'), 44],
  ['mainScene/arrow_2', () => icon('arrowUp'), 44],
  ['mainScene/barrier_2', () => icon('flag'), 64],
  ['mainScene/barrier_3', () => withSign(dim(icon('flag')), 'check'), 64],
  ['mainScene/barrier_4', () => icon('city'), 96],
  ['mainScene/barrier_5', () => withSign(dim(icon('city')), 'check'), 96],
  ['mine/btn_queue_*', (n) => [withSign(dim(icon('minecart')), 'lock'), icon('minecart'), withSign(icon('minecart'), 'check')][n - 1], 88, to(3)],

  ['gift/cycle/images/cycle_box_*', anyBox, 130, to(20)],
  ['gift/nationalDay/images/national_box_*', (n) => icon(['sack', 'hatBox', 'chestGold'][n - 1]), 110, to(3)],
  ['gift/nationalDay/images/national_box_bg_*', framed, room, to(5)],
  ['dEgg/mine/gird_*', (n) => (dig[n] ?? dig[1])(), 100, Object.keys(dig).map(Number)],
  ['dEgg/mine/gird_line_*', (n) => fill('M0 0H100V10H0Z', edge(n)), [100, 10], [1, 2, 100]],
  ['dEgg/mine/gird_arraw_*', (n) => fill('M0 0H16V8Q8 8 8 16H0Z', edge(n)), [16, 16], [1, 2, 100]],
  [
    'dEgg/mine/gird_light_*',
    (n) =>
      fill(box(4, 4, 92, 92, 14), [color.green, color.red][n - 1], 'opacity=".45"') +
      stroke(box(4, 4, 92, 92, 14), [color.green, color.red][n - 1], 7),
    100,
    to(2),
  ],
  ...Object.entries({
    bomb: 'dynamite',
    fireBomb: 'fireBomb',
    timeBomb: 'timeBomb',
    hammer: 'hammer',
    doublePotion: 'doublePotion',
    fireBox: 'fireBox',
    spirit: 'spirit',
  }).map(([kind, one]) => [`newYear/images/boss/icon_${kind}`, () => icon(one), 88]),
  ['newYear/images/boss/grid_*', (n) => ground(100, 100, [color.red, color.violet, '#c9a878'][n - 1]), 100, to(3)],
  ['newYear/rank/rank_icon_*', division, 110, to(8)],
  ['newYear/rank/rank_gift_*', (n) => icon(turn(['chestLegend', 'chestEpic', 'chestRare', 'chestWood'], n)), 84, to(4)],

  ...Object.entries({
    seven_btn_1: 'yellow',
    seven_btn_2: 'blue',
    seven_btn_3: 'grey',
    seven_btn_4: 'green',
    seven_btn_7: 'red',
    setting_btn_3: 'blue',
    privilege_info_btn_2: 'yellow',
    common_btn_gray: 'grey',
    limit_btn_1: 'green',
  }).map(([name, paint]) => [`commonBtn/${name}`, ...button(paint)]),
  ['mainScene/barrier_btn', ...button('yellow')],
  ['mainScene/barrier_btn_0', ...button('grey')],
  ['hero/hero_12', ...tabPiece(true)],
  ['hero/hero_13', ...tabPiece(false)],
  ['arena/images/reward/arena_toggle_1', ...tabPiece(true)],
  ['arena/images/reward/arena_toggle_2', ...tabPiece(false)],
  ['elite/image/elite_fight_troop_sel_2', ...tabPiece(true)],
  ['elite/image/elite_fight_troop_sel_1', ...tabPiece(false)],
  ['task/task_btn_1', ...button('yellow')],
  ['task/task_btn_3', ...button('grey')],
  ...Object.entries(lines).map(([name, marked]) => [name, () => row(640, 110, marked ? { paint: '#ffe9a0' } : {}), [640, 110]]),
  ...Object.entries(days).map(([name, paint]) => [name, () => ground(150, 180, paint), [150, 180]]),
  ['commonItem/bag_frag_progress_2', () => bar(116, 18, 1, 'blue'), [116, 18]],
  ['commonItem/bag_frag_progress_3', () => bar(116, 18, 1, 'green'), [116, 18]],
  ['mainScene/barrier_lv_1', () => plate('#a9a3b8'), 56],
  ['mainScene/barrier_lv_2', () => plate(color.yellow), 56],
  ['dEgg/other/bp_image_2', () => plate(color.yellow), 72],
  ['dEgg/other/bp_image_3', () => plate('#a9a3b8'), 72],
  ['newYear/images/other/bp_score', () => icon('passPoint'), 60],
  ['common/common_gray', () => fill('M0 0H64V64H0Z', color.night, 'opacity=".7"'), [64, 64]],
].map(([path, draw, size = 100, ...numbers]) => {
  const [width, height, slice] = Array.isArray(size) ? size : [size, size];
  return { path: `images/${path}`, width, height, slice, numbers, draw: Array.isArray(size) ? draw : (...n) => at(0, 0, draw(...n), size / 100) };
});

const filled = ({ path, numbers }) =>
  numbers.reduce((sofar, list) => sofar.flatMap(([name, ...n]) => list.map((one) => [name.replace('*', one), ...n, one])), [[path]]);
/** Every picture that is written: { path, width, height, draw }. */
export const pictures = rules.flatMap((rule) =>
  filled(rule).map(([path, ...n]) => ({ path, width: rule.width, height: rule.height, slice: rule.slice, draw: () => rule.draw(...n) })),
);

const known = new Map(pictures.map((one) => [one.path, one]));
const patterns = rules
  .filter(({ numbers }) => numbers.length)
  .map((rule) => ({ rule, test: new RegExp(`^${rule.path.replaceAll('*', '(\\d+)')}$`) }));
/** The picture behind any path, with or without a stroke before it; nothing when no rule fits. */
export function pictureAt(path) {
  const name = path.replace(/^\//, '');
  if (known.has(name)) return known.get(name);
  for (const { rule, test } of patterns) {
    const found = name.match(test);
    if (found) return { path: name, width: rule.width, height: rule.height, draw: () => rule.draw(...found.slice(1).map(Number)) };
  }
  return undefined;
}
