/** The elite stages: a boss every third section, three conditions each, and the boxes that their stars open. */
import { type EliteStageRow, HeroClass, type StarBoxRow, type StarConditionRow } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { CHAPTERS, SECTIONS_PER_CHAPTER } from './chapters';
import { eliteId } from './eliteHeroes';
import { FIGURE_IDS, type Figure } from './figureIds';
import { heroRows } from './heroes';
import { upTo } from './numbers';
import { par, parLevel, parStars } from './par';
import type { TableShare } from './tableShare';
import { lastStageOf, UNLOCKS } from './unlocks';
import { countWorth, firstClearWorth } from './worth';

export const ELITE_TICKETS = { perDay: 2, perVideo: 1, videosPerDay: 1 };

const STAGES = 60;
const SECTIONS_APART = 3;
const SHARE_OF_PAR = 1.2;
const LANDS = 8;
/** A hero who leads a stage stands taller than the others; the great monsters are large by themselves. */
const HERO_BOSS_SIZE = 1.3;
const BOSSES: Figure[] = [
  'gulp',
  'nibble',
  'grumbo',
  'bella',
  'ribbit',
  'scorch',
  'brr',
  'marina',
  'boom',
  'cluck',
  'morel',
  'twig',
  'hex',
  'stump',
  'jingles',
  'buzz',
  'cinder',
  'nap',
  'waddles',
  'bubbles',
  'pail',
  'ladle',
  'spore',
  'meg',
  'crumb',
  'boo',
  'pepper',
];

/** The stars that each box needs. The first two come after one stage each, all others after two. */
const BOX_STARS = upTo(STAGES / 2 + 1).map((id) => (id <= 2 ? 3 : 6));
/** The main goods of the boxes, in turn: two thirds of a box's worth. The rest is soul stones and some diamonds. */
const BOX_GOODS = ['epicScroll', 'purple', 'dust1', 'hang_exp_2', 'hang_gold_2'];

/** Heroes who have to survive for a star. By then every player has them, or soon will. */
const MUST_SURVIVE: Figure[] = [
  'crumb',
  'ribbit',
  'twig',
  'nap',
  'ladle',
  'stump',
  'buzz',
  'waddles',
  'nibble',
  'brr',
  'meg',
  'cinder',
  'boo',
];

/** The star conditions, in the order of the ids in `eliteStars.ts`: a text, and its numbers, with a row for each. */
const CONDITIONS: [text: string, nums: number[]][] = [
  ['Elite_04', [0]],
  ['Elite_05', [0, 1, 2, 3, 4]],
  ['Elite_06', [0]],
  ['Elite_07', [0]],
  ['Elite_08', [0]],
  ['Elite_09', [60, 45, 30]],
  ['Elite_10', [0]],
  ['Elite_27', [2, 3, 4]],
  ['Elite_28', [1, 2, 3]],
  ['Elite_29', [1, 2, 3]],
  ['Elite_30', [1, 2, 3]],
  ['Elite_31', MUST_SURVIVE.map((figure) => FIGURE_IDS[figure])],
  ['Elite_32', [2, 3]],
  ['Elite_33', [2, 1]],
  ['Elite_34', [2, 1]],
  ['Elite_35', [2, 1]],
];

const idsFrom = (first: number, last: number) => upTo(last).slice(first - 1);
const CLEARED = 1;
/** The second star is for winning well, the third for whom the player brings. */
const FOR_STRENGTH = [6, 10, 5, 13, 4, 11, 3, 12, 2];
const FOR_CHOICE = takingTurns(idsFrom(14, 25), idsFrom(26, 38), [...idsFrom(39, 46), 7, 8, 9]);

function takingTurns(...lists: number[][]) {
  const longest = Math.max(...lists.map(({ length }) => length));
  return upTo(longest).flatMap((turn) => lists.flatMap((list) => list[turn - 1] ?? []));
}

const inTurn = <T>(list: readonly T[], number: number) => list[(number - 1) % list.length];

const [OPENING_CHAPTER, OPENING_SECTION] = UNLOCKS.elite.after;

/** How far in the campaign a player should be for a stage, in sections, and the power of its enemies. */
export function eliteStrength(id: number) {
  const distance = (OPENING_CHAPTER - 1) * SECTIONS_PER_CHAPTER + OPENING_SECTION + SECTIONS_APART * (id - 1);
  return { distance, power: SHARE_OF_PAR * par(distance) };
}

/** One hero of each class, but never the boss. */
function escortOf(id: number, boss: number) {
  const classes = [HeroClass.Fighter, HeroClass.Support, HeroClass.Marksman, HeroClass.Mage];
  return classes.map((wanted) => {
    const heroes = heroRows.filter(({ heroType, uuid }) => heroType === wanted && uuid !== boss);
    return inTurn(heroes, id + wanted * Math.ceil(id / heroes.length)).uuid;
  });
}

function stage(id: number): EliteStageRow {
  const { distance } = eliteStrength(id);
  const figure = FIGURE_IDS[inTurn(BOSSES, id)];
  const isHero = heroRows.some(({ uuid }) => uuid === figure);
  const boss = isHero ? eliteId(figure) : figure;
  const heroId = [boss, ...escortOf(id, figure)];
  const bossSize = isHero ? HERO_BOSS_SIZE : 1;
  // Only the normal track can open a stage: the later ones all open at its end.
  const passed = Math.min(distance, CHAPTERS.length * SECTIONS_PER_CHAPTER) - 1;
  return {
    id,
    display: 1,
    unlockCondition: lastStageOf(Math.floor(passed / SECTIONS_PER_CHAPTER) + 1, (passed % SECTIONS_PER_CHAPTER) + 1),
    heroId,
    heroStar: heroId.map(() => parStars(distance)),
    heroSize: heroId.map((uuid) => (uuid === boss ? bossSize : 1)),
    teamGrade: parLevel(distance),
    baseMap: inTurn(upTo(LANDS), id),
    threeStarsCondition: [CLEARED, inTurn(FOR_STRENGTH, id), inTurn(FOR_CHOICE, id)],
  };
}

function box(starNum: number, index: number): StarBoxRow {
  const before = BOX_STARS.slice(0, index).reduce((sum, stars) => sum + stars, 0);
  const sixth = (1.25 * upTo(starNum).reduce((sum, star) => sum + firstClearWorth(before + star), 0)) / 6;
  const great = inTurn(BOX_GOODS, index + 1);
  const goods = {
    diamond: countWorth('diamond', 0.5 * sixth),
    soulStone3: countWorth('soulStone3', 1.5 * sixth),
    [great]: countWorth(great, 4 * sixth),
  };
  return { id: index + 1, starNum, ...rewardColumns(goods) };
}

export const ELITE_STAGES = upTo(STAGES).map(stage);
export const STAR_BOXES = BOX_STARS.map(box);
export const STAR_CONDITIONS = CONDITIONS.flatMap(([translate, nums]) => nums.map((num) => ({ translate, num }))).map(
  (row, index): StarConditionRow => ({ id: index + 1, ...row }),
);

export const tables: TableShare = {
  counterpartBarriers: ELITE_STAGES,
  counterpartStarBoxes: STAR_BOXES,
  counterpartStarConditions: STAR_CONDITIONS,
  constConfig: { videoChallengeNum: ELITE_TICKETS.perVideo },
};
