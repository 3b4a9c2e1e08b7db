/** Enemies of a wanted strength, for every mode that makes its own. */
import type { FightHero } from '#game/data/records';
import { fightHero } from '#game/rules/heroRecord';
import { eliteRows } from './eliteHeroes';
import { heroRows } from './heroes';
import { monsterRows } from './monsters';
import { parLevel, parStars } from './par';
import { heroInitialStars, heroStarUp } from './qualities';

const unitTables = { heroDetails: [...heroRows, ...monsterRows, ...eliteRows], heroStarUp, heroInitialStars };

/** Makes enemies of these heroes or monsters, with the level and stars that fit `distance`, and `power` in all. */
export function enemiesWith(units: number[], power: number, distance: number): FightHero[] {
  const scaled = (strength: number) =>
    units.map((uuid) => fightHero(unitTables, { uuid, star: parStars(distance) }, parLevel(distance), strength));
  return scaled(power / scaled(1).reduce((sum, unit) => sum + unit.power, 0));
}
