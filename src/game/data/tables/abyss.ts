/** The floors and the buffs of the abyss. */
import type { TablesOf } from '../declared';

export const ABYSS_FLOORS = 15;

/** The difficulty of the abyss, which the record calls `hard`. */
export enum AbyssMode {
  None,
  Normal,
  Nightmare,
}

export interface AbyssFloorRow {
  id: number;
  /** The scenery of the floor's fight. */
  baseMap: number;
  /** The hero id of the guards' leader, who is also shown on the map. */
  guard: number;
  /** The goods that the floor gives besides gold, and how many of each. */
  box: string[];
  boxNum: number[];
  /** Above 0: after this floor, the player can take all the buffs on offer instead of one. */
  all: number;
}

/** The `additionType` of a buff that raises attributes by shares. No other has an effect. */
export const ATTRIBUTE_BUFF = 1;

export interface AbyssBuffRow {
  id: number;
  /** The first is whom it helps: a class "1" to "4", a quality "5" to "8", everybody "10", or "hero_" and an id. */
  additionHero: string[];
  additionType: number;
  additionAttribute: string[];
  additionNum: number[];
  /** The buff's level, 1 to 4. */
  attributeQuality: number;
  icon: string;
  /** Text keys. Their placeholders are the level and the amount. */
  name: string;
  describe: string;
}

const tables = {
  abyssBuffsConfig: { abyssBuffs: [] as AbyssBuffRow[] },
  normalAbyssesConfig: { normalAbysses: [] as AbyssFloorRow[] },
  nightmareAbyssesConfig: { nightmareAbysses: [] as AbyssFloorRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
