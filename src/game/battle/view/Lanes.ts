/**
 * The rules know one line, on which friends stand inside each other. The drawing puts each side into a file that rises
 * from the front to the back: the two fronts share a lane, and every head has a column of its own above it.
 */
import type { Battle } from '../rules/Battle';
import { CAMP, type Camp, type Direction, HERO_STATE } from '../rules/constants';
import type { Point } from '../rules/contract';
import { placeNumber } from '../rules/formation';
import type { BaseHero } from '../rules/unit/BaseHero';

const [BACK_ROW, FRONT_ROW] = [70, -46];
/** Where the player's troop waits, by place from the back: two rows, so that every face is seen. */
export const WAITING_SPOTS: readonly Point[] = [
  { x: -304, y: BACK_ROW },
  { x: -250, y: FRONT_ROW },
  { x: -196, y: BACK_ROW },
  { x: -142, y: FRONT_ROW },
  { x: -88, y: BACK_ROW },
];
/** The lane of the front rank, the rise from one rank to the next, and the most that a file rises in all. */
const FILE = { front: -76, rise: 25, depth: 100 };
/** The front rank stands this much lower still: it is thrown back at the second, whose face must stay in sight. */
const FRONT_STEP = 20;
const GIANT_HEIGHT = 200;
/** By the rules a unit gets this far ahead of a friend before it passes him in the file; a knockback is less. */
const PASSING = 75;
/** A fighter passes a shooter or a giant, whose escort he is, as soon as he is about level with him. */
const LEVEL = -10;
/** So many may stand before a giant: behind more he would be out of the fight. */
const ESCORT = 2;

export const isWaiting = (unit: BaseHero) =>
  unit.battleController.now === 0 && unit.heroState === HERO_STATE.INIT && !unit.isOnHook;

export const isMelee = (unit: BaseHero) => unit.heroInfo.attackRange <= 0;
export const forwardOf = (camp: Camp): Direction => (camp === CAMP.MINE ? 1 : -1);
export const isGiant = (unit: BaseHero) => unit.heroInfo.heroHeight > GIANT_HEIGHT;

/** The order in which a side walks in. */
const frontToBack = (a: BaseHero, b: BaseHero) => Math.abs(a.oriLocation.x) - Math.abs(b.oriLocation.x);

const isBrawler = (unit: BaseHero) => isMelee(unit) && !isGiant(unit);

function leadToPass(file: readonly BaseHero[], rank: number): number {
  const [behind, ahead] = [file[rank], file[rank - 1]];
  if (isGiant(ahead) && rank > ESCORT) return 2 * PASSING;
  return isBrawler(behind) && !isBrawler(ahead) ? LEVEL : PASSING;
}

export class Lanes {
  /** Each from the front to the back. */
  private readonly files: Record<Camp, BaseHero[]> = { 1: [], 2: [] };

  constructor(private readonly battle: Battle) {}

  update() {
    for (const camp of Object.values(CAMP)) {
      const side = this.sideOf(camp);
      const isForming = side.some((unit) => isWaiting(unit) || unit.heroState === HERO_STATE.ENTER);
      const standing = isForming ? [] : this.files[camp].filter((unit) => side.includes(unit));
      const file = [...standing, ...side.filter((unit) => !standing.includes(unit)).sort(frontToBack)];
      for (let i = 1; i < file.length && !isForming; i++) {
        const lead = (file[i].location.x - file[i - 1].location.x) * forwardOf(camp);
        if (lead > leadToPass(file, i)) [file[i - 1], file[i]] = [file[i], file[i - 1]];
      }
      this.files[camp] = file;
    }
  }

  /** How many of its file stand before a unit. */
  rankOf(unit: BaseHero): number {
    return this.files[unit.camp].indexOf(unit);
  }

  /** Where a unit would be drawn if nobody were in its way. */
  spotOf(unit: BaseHero, x: number): Point {
    if (!isWaiting(unit)) {
      const rise = Math.min(FILE.rise, FILE.depth / (this.files[unit.camp].length - 1));
      const rank = this.rankOf(unit);
      return { x, y: FILE.front + (rank === 0 ? -FRONT_STEP : rank * rise) };
    }
    const spot = WAITING_SPOTS[placeNumber(x)] ?? WAITING_SPOTS[0];
    const mirror = forwardOf(unit.camp);
    if (isGiant(unit)) return { x: WAITING_SPOTS[2].x * mirror, y: BACK_ROW };
    return { x: spot.x * mirror, y: this.sideOf(unit.camp).some(isGiant) ? FRONT_ROW : spot.y };
  }

  private sideOf(camp: Camp) {
    return this.battle.allPersonList.filter((one) => one.camp === camp);
  }
}
