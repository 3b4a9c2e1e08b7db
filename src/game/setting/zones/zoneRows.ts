/** Makes the rows of the tabs and of the zones from the server's answer. */
import { amount, type Fields, listOf, mark, optional, recordWith, text, textOrNumber } from '#game/data/shapes';

const ZONES_PER_TAB = 20;
export const RECOMMENDED = -1;

interface Role {
  zoneId: number;
  name: string;
  teamLevel: number;
  headImg: number | string;
  /** Set for the zone in which the player is logged in. */
  current?: number | boolean;
}

export interface Zones {
  /** The number of the newest zone; they count from 1. */
  zoneIdx: number;
  zoneInfo: Role[];
}

export const ZONES: Fields<Zones> = {
  zoneIdx: amount,
  zoneInfo: listOf(
    recordWith<Role>({ zoneId: amount, name: text, teamLevel: amount, headImg: textOrNumber, current: optional(mark) }),
  ),
};

export interface TabRow {
  start: number;
  end: number;
  isCheck: boolean;
}

export interface ZoneRow {
  id: number;
  isNew: boolean;
  userInfo?: Role;
}

export function tabRows({ zoneIdx }: Zones, chosen: number): TabRow[] {
  return Array.from({ length: Math.max(1, Math.ceil(zoneIdx / ZONES_PER_TAB)) }, (_, tab) => ({
    start: tab * ZONES_PER_TAB + 1,
    end: (tab + 1) * ZONES_PER_TAB,
    isCheck: tab === chosen,
  }));
}

/** The zones of a tab, the newest first. The recommended ones are the newest and those where the player has a role. */
export function zoneRows({ zoneIdx, zoneInfo }: Zones, tab: number): ZoneRow[] {
  const ids =
    tab === RECOMMENDED
      ? [...new Set([zoneIdx, ...zoneInfo.map(({ zoneId }) => zoneId)])]
      : Array.from({ length: ZONES_PER_TAB }, (_, index) => tab * ZONES_PER_TAB + index + 1).filter(
          (id) => id <= zoneIdx,
        );
  return ids
    .sort((a, b) => b - a)
    .map((id) => ({ id, isNew: id === zoneIdx, userInfo: zoneInfo.find(({ zoneId }) => zoneId === id) }));
}
