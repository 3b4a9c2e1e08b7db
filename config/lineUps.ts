/** Who stands in a stage: the chapter's monsters in changing formations, rival heroes at milestones, or the boss. */
import { HeroClass } from '#game/data/tables';
import { FIGURE_IDS } from './figureIds';
import { heroRows } from './heroes';
import { type Curve, interpolate } from './numbers';
import type { Place } from './places';

/** F is a melee unit, B a ranged one. */
const FORMATIONS = { plain: ['FFBFB', 'FFBF', 'FFFBF'], milestone: 'FFBBB', boss: 'FFBF' };
/** How many units of the first formation stand in the first stages. */
const HEADCOUNT: Curve = { 1: 2, 3: 3, 6: 4, 9: 5 };
const ALL_FORMATIONS_FROM = 10;

const heroIds = (rows: typeof heroRows) => rows.map(({ uuid }) => uuid);
const RIVALS = {
  front: heroIds(heroRows.filter((row) => row.heroType === HeroClass.Fighter)),
  back: heroIds(heroRows.filter((row) => row.heroType !== HeroClass.Fighter)),
};
/** Ranged heroes are listed class by class, six of each: this stride takes one from every class. */
const RIVAL_STRIDE = 7;

export function lineUp(place: Place): number[] {
  const { chapter, kind, distance, largeLevel, smallLevel } = place;
  const band = chapter.bands?.[largeLevel];
  if (band) return band.map((figure) => FIGURE_IDS[figure]);
  if (kind === 'milestone' && distance >= ALL_FORMATIONS_FROM) return rivals(place);
  const monsters = {
    front: chapter.front.map((figure) => FIGURE_IDS[figure]),
    back: chapter.back.map((figure) => FIGURE_IDS[figure]),
  };
  // Each stage turns the lists one step further, so that no two neighbours look alike.
  const turn = distance + 2 * (smallLevel - 1) - 1;
  if (kind === 'boss') return fill(FORMATIONS.boss, monsters, turn).with(0, FIGURE_IDS[chapter.boss]);
  const formation = FORMATIONS.plain[distance < ALL_FORMATIONS_FROM ? 0 : turn % FORMATIONS.plain.length];
  return fill(formation.slice(0, Math.floor(interpolate(HEADCOUNT, distance))), monsters, turn);
}

/** Rival heroes for a milestone, led by the chapter's champion if it has one there. */
function rivals({ chapter, largeLevel, distance }: Place): number[] {
  const team = fill(FORMATIONS.milestone, RIVALS, distance, RIVAL_STRIDE);
  const champion = FIGURE_IDS[chapter.champions[largeLevel]];
  if (!champion || team.includes(champion)) return team;
  return team.with(RIVALS.front.includes(champion) ? 0 : -1, champion);
}

function fill(formation: string, units: { front: number[]; back: number[] }, turn: number, stride = 1): number[] {
  const taken = { front: 0, back: 0 };
  return [...formation].map((sign) => {
    const row = sign === 'F' ? 'front' : 'back';
    return units[row][(turn + stride * taken[row]++) % units[row].length];
  });
}
