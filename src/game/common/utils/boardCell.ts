/** Pictures and words of a cell on the New Year event's boss board. */
import { getNYPropInfo } from '#game/data/lookups/newYear';
import { i18n } from '#game/i18n/i18n';
import { getDesParamsObj } from '#game/i18n/numberFormat';

export const NYBossIconHead = 'images/newYear/images/boss/icon_';
export const NYBossGridIcon = 'images/newYear/images/boss/grid_';

const RANDOM_GRID = 2;
const EMPTY_GRID = 3;

export function getNYEventItemObj(cellType: string, level?: number) {
  const prop = cellType ? getNYPropInfo(cellType, level) : undefined;
  if (!prop) {
    return {
      name: '',
      icon: '',
      gridImage: NYBossGridIcon + EMPTY_GRID,
      des: '',
      lvl: 0,
      isRandom: false,
      damage: [0],
    };
  }
  return {
    name: i18n.t(prop.name),
    icon: NYBossIconHead + cellType,
    gridImage: NYBossGridIcon + prop.randShow,
    des: i18n.t(prop.describe, getDesParamsObj(prop.params)),
    lvl: prop.level,
    isRandom: prop.randShow === RANDOM_GRID,
    damage: prop.damage,
  };
}
