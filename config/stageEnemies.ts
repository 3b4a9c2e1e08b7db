/** How strong a stage's enemies are. The curves run over a place's `distance`: 15 is the first boss. */
import { Track } from '#game/data/tables';
import { levelFactor } from '#game/rules/heroAttributes';
import { fightHero } from '#game/rules/heroRecord';
import { equipmentOf } from './equipment';
import { heroRows } from './heroes';
import { lineUp } from './lineUps';
import { monsterRows } from './monsters';
import { type Curve, interpolate, interpolateGrowth, toDecimals } from './numbers';
import { parBeforeLevel, parEquipment } from './par';
import type { Place, SectionKind } from './places';
import { heroInitialStars, heroStarUp } from './qualities';

/** From this distance on, the enemies are as strong as `par` says. */
const PAR_FROM = 46;
/**
 * Before that, the power of all enemies of a stage together, by their level. It rises evenly within a chapter, by less
 * than a tenth from stage to stage. For comparison, a new player has 1300, and 2900 after the tutorial's heroes.
 */
const POWER: Curve = { 1: 1160, 15: 4180, 16: 4600, 28: 12_700, 29: 13_000, 41: 36_500 };
/** Factors for the first sections of a land. They are weaker, so that the player wins his first fights there. */
const ARRIVAL = [0.9, 0.935, 0.97];
const POWER_BY_KIND: Record<SectionKind, number> = { plain: 1, milestone: 1.01, boss: 1.03 };
/** Where each stage of a section needs its own team, the second and the third team are weaker. */
const POWER_BY_TEAM = [1, 0.65, 0.5];
/** The enemies' stars. They are only for show, as the enemies are scaled to their power afterwards. */
const STARS: Curve = { 1: 1, 15: 1, 120: 9, 180: 12 };
const SLOTS = 5;

const tables = { heroDetails: [...heroRows, ...monsterRows], heroStarUp, heroInitialStars };

export function stageEnemies(place: Place) {
  const units = lineUp(place);
  const star = Math.round(interpolate(STARS, place.distance));
  const teamGrade = Math.max(1, Math.round(place.level));
  const wanted = powerAt(place);
  const unscaled = units.reduce((sum, uuid) => sum + fightHero(tables, { uuid, star }, teamGrade).power, 0);
  const heroId = Array.from({ length: SLOTS }, (_, slot) => units[slot] ?? 0);
  // Heroes wear the equipment that a player would have. It only raises their skills, as `strength` includes the rest.
  const [equipHero1, equipHero2, equipHero3, equipHero4, equipHero5] = heroId.map((uuid) =>
    equipmentOf(uuid)
      .filter((row) => teamGrade >= row.equipUnlockCondition)
      .map(() => parEquipment(place.distance)),
  );
  return {
    equipHero1,
    equipHero2,
    equipHero3,
    equipHero4,
    equipHero5,
    heroId,
    heroStar: heroId.map((uuid) => (uuid ? star : 0)),
    teamGrade,
    strength: toDecimals(wanted / unscaled, 3),
  };
}

function powerAt({ track, distance, largeLevel, smallLevel, kind, level }: Place) {
  if (distance < PAR_FROM) return interpolateGrowth(POWER, level);
  const share = track === Track.Normal ? (ARRIVAL[largeLevel - 1] ?? 1) : POWER_BY_TEAM[smallLevel - 1];
  return parBeforeLevel(distance) * share * POWER_BY_KIND[kind] * levelFactor(level);
}
