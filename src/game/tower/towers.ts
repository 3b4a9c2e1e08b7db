/** The four towers, in the order of `TowerCurSel`: their names, floors, progress and blessings. */
import { Data } from '#game/data/Data';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';

export const MAIN_TOWER = 0;

export const TOWERS = [
  { name: 'THRONE_TIPS4', table: 'towerConfig', layer: 'layer', full: 'full' },
  { name: 'THRONE_TIPS11', table: 'valdorPalaces', layer: 'valdorLayer', full: 'valdorFull' },
  { name: 'THRONE_TIPS12', table: 'magicRemains', layer: 'magicLayer', full: 'magicFull' },
  { name: 'THRONE_TIPS13', table: 'huntingGrounds', layer: 'huntingLayer', full: 'huntingFull' },
] as const;

/** The classes that the side towers favour, in the order of the towers. */
export const FAVOURED_CLASSES = [1, 4, 3];

export const floorsOf = (tower: number) => Data[TOWERS[tower].table];
export const currentFloor = (tower: number) => Data.TowerData[TOWERS[tower].layer] ?? 1;
export const isFull = (tower: number) => Data.TowerData[TOWERS[tower].full] === 1;
export const clearedFloors = (tower: number) => currentFloor(tower) - (isFull(tower) ? 0 : 1);

/** The field that names a tower in every request. */
export const typeField = (tower: number) => `type=${tower + 1}` as const;

/** The blessing of a side tower. The row of its first floor holds it for all floors. */
export function blessingOf(tower: number) {
  const { additionHero = [], additionType = [], additionNum = [] } = floorsOf(tower).at(0) ?? {};
  return { target: String(additionHero[0] ?? 0), attributes: additionType, nums: additionNum };
}

/** The words of a blessing: the class, then the name and the share of two attributes. */
export function blessingWords(tower: number) {
  const { target, attributes, nums } = blessingOf(tower);
  const gain = (index: number) => {
    const row = attributes[index] && getAttrInfoByStr(attributes[index]);
    return [row ? i18n.t(row.describe) : '', `${Math.round(1000 * (nums[index] ?? 0)) / 10}%`];
  };
  return [i18n.t(`COMMON_HERO_OCCU_${target}`), ...gain(0), ...gain(1)];
}

/** Makes words the values of a text, which names them %{1}, %{2} and so on. */
export const numbered = (words: string[]) => Object.fromEntries(words.map((word, index) => [index + 1, word]));
