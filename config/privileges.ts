/** The privilege levels: the points that each needs, what it adds for good, and its gift. */
import { PrivilegeAddType, type PrivilegeKind, type PrivilegeLevelRow, type PrivilegeLineRow } from '#game/data/tables';
import { toDecimals, upTo } from './numbers';
import type { TableShare } from './tableShare';

/** The points from each level to the next. A player who buys nothing has the first four levels by about day 8. */
export const POINTS_TO_LEVEL = [60, 240, 300, 400, 1000, 1500, 2500, 4000, 6000, 9000, 13_000, 20_000];
/** The level from which the abyss can be swept. */
const SWEEP_LEVEL = 3;

/** What each level adds from level `from` on. Counts are rounded down. */
const KINDS: [kind: PrivilegeKind, perLevel: number, from: number, unit: 'share' | 'count'][] = [
  ['damage', 0.005, 1, 'share'],
  ['life', 0.005, 1, 'share'],
  ['finalHurt', 0.005, 7, 'share'],
  ['reduceHurt', 0.005, 7, 'share'],
  ['hangProfit', 0.02, 1, 'share'],
  ['quickHangAddition', 0.03, 2, 'share'],
  ['goldBox', 0.5, 5, 'count'],
  ['diamondBox', 0.5, 5, 'count'],
  ['abyssGold', 0.03, 3, 'share'],
  ['caveGold', 0.03, 3, 'share'],
  ['energy', 5, 2, 'count'],
];

/** The lines that list the bonuses. One whose feature does not apply `privilege` yet needs `hide: 1`. */
const LINES: PrivilegeLineRow[] = [
  { hide: 0, key: 'PRIVILEGE_DAMAGE', displayType: ['damage'] },
  { hide: 0, key: 'PRIVILEGE_LIFE', displayType: ['life'] },
  { hide: 0, key: 'PRIVILEGE_FINAL', displayType: ['finalHurt', 'reduceHurt'] },
  { hide: 0, key: 'PRIVILEGE_PATROL', displayType: ['hangProfit'] },
  { hide: 0, key: 'PRIVILEGE_QUICK_PATROL', displayType: ['quickHangAddition'] },
  { hide: 0, key: 'PRIVILEGE_BOXES', displayType: ['goldBox', 'diamondBox'] },
  { hide: 0, key: 'PRIVILEGE_ABYSS_GOLD', displayType: ['abyssGold'] },
  { hide: 0, key: 'PRIVILEGE_CAVE_GOLD', displayType: ['caveGold'] },
  { hide: 0, key: 'PRIVILEGE_ENERGY', displayType: ['energy'] },
];

function levelRow(level: number): PrivilegeLevelRow {
  const granted = KINDS.filter(([, , from]) => level >= from);
  const batches = Math.ceil(level / 3);
  const gift = {
    legendScroll: Math.ceil(level ** 2 / 6),
    diamond: 50 * level,
    hang_gold_4: batches,
    hang_exp_4: batches,
  };
  return {
    privilegeLevel: level,
    type: level > 0 ? Object.keys(gift) : [],
    num: level > 0 ? Object.values(gift) : [],
    additionType: granted.map(([kind]) => String(PrivilegeAddType[kind])),
    additionNum: granted.map(([, perLevel, from, unit]) => {
      const value = perLevel * (level - from + 1);
      return unit === 'share' ? toDecimals(value, 3) : Math.floor(value);
    }),
  };
}

export const tables: TableShare = {
  valdorAddType: [0, ...upTo(POINTS_TO_LEVEL.length)].map(levelRow),
  valdorAddAttr: LINES,
  valdorDisplayRule: KINDS.map(([kind, , , unit]) => ({
    id: PrivilegeAddType[kind],
    displayNum: Number(unit === 'share'),
  })),
  constConfig: { fastUnlock: SWEEP_LEVEL },
};
