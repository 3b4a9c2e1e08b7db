/** How strong a stage's enemies are. The curves run over a place's `distance`: 15 is the first boss. */
import { Track } from '#game/data/tables';
import { levelFactor } from '#game/rules/heroAttributes';
import { fightHero } from '#game/rules/heroRecord';
import { equipmentOf } from './equipment';
import { heroRows } from './heroes';
import { lineUp } from './lineUps';
import { monsterRows } from './monsters';
import { along, type Curve, toPlaces } from './numbers';
import { parBeforeLevel, parEquipment } from './par';
import type { Place, SectionKind } from './places';
import { heroInitialStars, heroStarUp } from './qualities';

/** From this distance on the enemies have `par`. */
const PAR_FROM = 30;
/**
 * Up to there, the power of the whole line-up, whoever stands in it, before its level multiplies it.
 * For comparison, the first three heroes have about 2100, and five without stars 3400.
 */
const POWER: Curve = {
  1: 800,
  3: 1150,
  4: 1450,
  5: 2000,
  6: 2800,
  7: 2950,
  9: 2650,
  11: 2800,
  12: 3550,
  14: 3600,
  15: 3650,
  17: 3750,
  [PAR_FROM]: parBeforeLevel(PAR_FROM),
};
const POWER_BY_KIND: Record<SectionKind, number> = { plain: 1, milestone: 1.01, boss: 1.06 };
/** Where each stage of a section needs its own team, the second and the third team are weaker. */
const POWER_BY_TEAM = [1, 0.65, 0.5];
/** Only for show: the strength makes up for what stars add. */
const STARS: Curve = { 1: 1, 15: 1, 120: 9, 180: 12 };
const SLOTS = 5;

const tables = { heroDetails: [...heroRows, ...monsterRows], heroStarUp, heroInitialStars };

export function stageEnemies(place: Place) {
  const units = lineUp(place);
  const star = Math.round(along(STARS, place.distance));
  const teamGrade = Math.max(1, Math.round(place.level));
  const power = place.distance < PAR_FROM ? along(POWER, place.distance) : parBeforeLevel(place.distance);
  const share = place.track === Track.Normal ? 1 : POWER_BY_TEAM[place.smallLevel - 1];
  const wanted = power * share * POWER_BY_KIND[place.kind] * levelFactor(place.level);
  const unscaled = units.reduce((sum, uuid) => sum + fightHero(tables, { uuid, star }, teamGrade).power, 0);
  const heroId = Array.from({ length: SLOTS }, (_, slot) => units[slot] ?? 0);
  // Heroes wear what a player would. It counts for their skills; its attributes are part of the strength.
  const [equipHero1, equipHero2, equipHero3, equipHero4, equipHero5] = heroId.map((uuid) =>
    equipmentOf(uuid)
      .filter((row) => teamGrade >= row.equipUnlockCondition)
      .map(() => parEquipment(place.distance)),
  );
  return {
    ...{ equipHero1, equipHero2, equipHero3, equipHero4, equipHero5 },
    heroId,
    heroStar: heroId.map((uuid) => (uuid ? star : 0)),
    teamGrade,
    strength: toPlaces(wanted / unscaled, 3),
  };
}
