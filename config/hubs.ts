/** The tiles of the two hubs. */
import type { ActivityRow } from '#game/data/tables';
import type { TableShare } from './tableShare';
import { hubUnlockColumns, MODE_IDS, UNLOCKS } from './unlocks';

/** A mode, the text key of its name, the goods that its tile promises, and its turn in the list. */
type Tile = [mode: keyof typeof MODE_IDS, key: string, icon: string[], functionSort: number];

/** The n-th row belongs to the n-th tile of the hub's prefab. The screen sorts the tiles by when they open. */
const CHALLENGES: Tile[] = [
  ['tower', 'THRONE_TIPS4', ['diamond', 'exp', 'epicScroll'], 1],
  ['cave', 'MINING_TIPS43', ['gold', 'diamond'], 4],
  ['abyss', 'HERO_BUFF_51', ['abyss', 'gold', 'purple'], 3],
  ['elite', 'Elite_01', ['diamond', 'soulStone3'], 5],
  ['trials', 'HD_MJ16', ['gold', 'exp', 'blue'], 2],
];
const CONTESTS: Tile[] = [
  ['arena', 'HERO_BUFF_255', ['arenaCoin', 'diamond', 'legendScroll'], 1],
  ['pinnacle', 'KF_JDC_22', ['valdorCurrency', 'diamond', 'dust2'], 2],
];

const rowsOf = (tiles: Tile[]): ActivityRow[] =>
  tiles.map(([mode, key, icon, functionSort], index) => ({
    id: index + 1,
    uuid: MODE_IDS[mode],
    hide: 1,
    key,
    icon,
    functionSort,
    ...hubUnlockColumns(mode),
  }));

export const tables: TableShare = {
  activities1: rowsOf(CHALLENGES),
  activities2: rowsOf(CONTESTS),
  constConfig: { nightmare: UNLOCKS.nightmareAbyss.level },
};
