/** The bag as the client sees it. */
import { configFile } from '#config/index';
import { getFragmentInfo } from '#game/data/goodsKey';
import type { BackpackRecord } from '#game/data/records';
import type { GoodsRow } from '#game/data/tables';
import { countOf } from './goods';
import type { Player } from './Player';

/** Idle-income vouchers, boxes, and boxes to choose from. */
const USABLE = /^(hang_|box\d|prop\d)/;

export function backpackRecord(player: Player): BackpackRecord {
  const held = configFile.goodTools.filter((row) => row.displayGoods && countOf(player, row.type) > 0);
  const goods = held.filter((row) => !getFragmentInfo(row.type));
  const fragments = held.filter((row) => getFragmentInfo(row.type));
  const usable = held.filter((row) => usableCount(player, row) > 0);
  const entries = (rows: GoodsRow[]) => rows.map(({ type }) => ({ [type]: countOf(player, type) }));
  const dot = (rows: GoodsRow[]) => Number(rows.some((row) => usable.includes(row)));
  return {
    boxes: entries(goods),
    tools: entries(fragments),
    artifacts: [],
    specials: [],
    newArtifacts: [],
    ceil: Object.fromEntries(usable.map((row) => [row.type, usableCount(player, row)])),
    boxDot: dot(goods),
    toolDot: dot(fragments),
    artifactDot: 0,
  };
}

/** How many times the goods can be used or exchanged now. */
function usableCount(player: Player, { type, redType }: GoodsRow): number {
  if (getFragmentInfo(type)) return Math.floor(countOf(player, type) / Math.max(redType, 1));
  return USABLE.test(type) ? countOf(player, type) : 0;
}
