/**
 * The icon and the frame of a goods key. The first rule that matches decides, so the order of the rules matters:
 * "gold_box_6" must meet its own rule before those for "gold" and "box".
 */

import { numberAfter, replacePrefix } from '#game/data/goodsKey';
import { getArtifactInfoById } from '#game/data/lookups/artifacts';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { getArtifactBg, getArtifactIcon, getHeadBg, getHeadImg } from './assetPaths';

/** A pattern of the key, and the end of the usual path or a function that gives a whole path. */
type Rule = [pattern: RegExp, result: string | ((key: string) => string)];

const SOUL_STONE = /warrior|auxiliary|shooter|master|soulStone/;

const icon = (name = '') => `images/commonItem/item/common_${name}`;
const frame = (color = '') => `images/commonItem/item/barrier_rwd_${color}`;
const part = (key: string, index: number) => Number(key.split('_')[index]);
const lastDigit = (key: string) => Number(key.at(-1));
const boxNumber = (key: string) => Number.parseInt(key.slice(3), 10);
const artifactOf = (key: string) => getArtifactInfoById(numberAfter('special', key));
const qualityFrame = (quality: number) => frame(['white', 'blue', 'purple'][quality - 1] ?? 'orange');

/** The name whose list of numbers contains `wanted`. */
const pick = (choices: Record<string, number[]>, wanted: number) =>
  Object.keys(choices).find((name) => choices[name].includes(wanted));

const BOX_ICONS = {
  box_3: [3],
  box_4: [4],
  box_5: [5],
  card_white: [6],
  card_blue: [7],
  card_purple: [8],
  card_gold: [9],
  card_red: [10],
  card_purgold: [12, 15, 16, 17],
  card_all: [11, 13, 14],
};
const BOX_FRAMES = { purple: [3, 8, 11, 12, 13, 14], orange: [4, 9, 15, 16, 17], blue: [5, 7], white: [6], red: [10] };

const ICON_RULES: Rule[] = [
  [/goldDui/, 'gold_dui'],
  [/goldBox|gold_box/, 'gold_box'],
  [/diamondDui/, 'diamond_dui'],
  [/diamondBox/, 'diamond_box'],
  [/expDui|hang_exp/, 'hang_exp'],
  [/exp_box/, 'exp_box'],
  [/exp/, 'exp'],
  [/hero_/, (key) => getHeadImg(key.split('_')[1])],
  [/equipRandom/, 'equip'],
  [/box/, (key) => icon(pick(BOX_ICONS, boxNumber(key)))],
  [/season/, 'goal'],
  [/energy/, 'energy'],
  [/heroExp/, 'hero_exp'],
  [/blue/, 'ehance_1'],
  [/purple/, 'ehance_2'],
  [/yellow/, 'ehance_3'],
  [/props/, 'equip_reset'],
  [/epicScroll/, 'scroll_1'],
  [/legendScroll/, 'scroll_2'],
  [/hourglass/, 'hourglass'],
  [/iron/, 'ehance_0'],
  [/abyssBox1/, 'abyssBox1'],
  [/abyssBox2/, 'abyssBox2'],
  [/abyss/, 'abyss'],
  [/drug/, 'drug'],
  [/buff/, 'buff'],
  [/vipExp|privilegeExp/, 'vipExp'],
  [/arenaTicket/, 'arenaTicket'],
  [/arenaCoin/, 'arenaCoin'],
  [/crystal/, 'crystal'],
  [SOUL_STONE, (key) => icon(`soulStone${lastDigit(key)}`)],
  [/special/, (key) => getArtifactIcon(artifactOf(key)?.artifactType ?? 1)],
];

const FRAME_RULES: Rule[] = [
  [/gold_box/, (key) => frame(part(key, 2) <= 4 ? 'blue' : part(key, 2) === 6 ? 'purple' : 'orange')],
  [/exp_box/, (key) => frame(pick({ blue: [2], purple: [3, 6] }, part(key, 2)) ?? 'orange')],
  [/gold/, 'blue'],
  [/diamond/, 'purple'],
  [/hero_/, (key) => qualityFrame(getHeroInfoById(part(key, 1))?.quality ?? 1)],
  [/box/, (key) => frame(pick(BOX_FRAMES, boxNumber(key)))],
  [/season|exp|energy|heroExp|blue/, 'blue'],
  [/purple/, 'purple'],
  [/yellow|props|ironRandom/, 'orange'],
  [/epicScroll/, 'purple'],
  [/legendScroll/, 'orange'],
  [/abyssBox1/, 'purple'],
  [/abyssBox2/, 'orange'],
  [/abyss|drug/, 'purple'],
  [/vipExp|privilegeExp/, 'orange'],
  [/arenaTicket|arenaCoin|crystal/, 'purple'],
  [SOUL_STONE, (key) => getHeadBg(lastDigit(key))],
  [/super/, 'orange'],
  [/prop/, (key) => frame(pick({ red: [8, 9] }, numberAfter('prop', key)) ?? 'orange')],
  [/jewel/, 'orange'],
  [/artifact/, (key) => qualityFrame(lastDigit(key))],
  [/dust/, (key) => frame(pick({ blue: [1], purple: [2] }, lastDigit(key)) ?? 'orange')],
  [/special/, (key) => getArtifactBg(artifactOf(key)?.quality ?? 1)],
  [/treasure/, (key) => getArtifactBg(numberAfter('treasure', key))],
  [/card/, 'orange'],
  [/national/, 'white'],
  [/material/, (key) => frame(pick({ purple: [4, 5] }, numberAfter('material', key)) ?? 'blue')],
  [/christmasBox|christmas_7|yearBox|year_3/, 'purple'],
  [/substitutionStone/, 'orange'],
  [/bread|key1|valdorCurrency/, 'purple'],
  [/randomSlice/, 'orange'],
  [/randomEpic/, 'purple'],
  [/randomCoin/, 'red'],
  [/faction/, 'orange'],
  [/petEgg/, 'white'],
  [/petLow3/, 'purple'],
  [/petLow[45]/, 'orange'],
  [/petLow[67]/, 'red'],
];

export function getRwdPath(goodsKey: string) {
  const key = replacePrefix(goodsKey);
  return firstMatch(ICON_RULES, key, icon) ?? icon(key);
}

export function getRwdBgPath(goodsKey: string) {
  return firstMatch(FRAME_RULES, replacePrefix(goodsKey), frame) ?? frame('blue');
}

function firstMatch(rules: Rule[], key: string, usualPath: (end: string) => string) {
  const result = rules.find(([pattern]) => pattern.test(key))?.[1];
  return typeof result === 'string' ? usualPath(result) : result?.(key);
}
