/**
 * The bag's record for the client. The feature that keeps the artifacts adds `specials`, `newArtifacts` and their dot.
 */
import { configFile } from '#config/index';
import { getFragmentInfo } from '#game/data/goodsKey';
import type { BackpackRecord } from '#game/data/records';
import type { GoodsRow } from '#game/data/tables';
import { countOf } from './goods';
import type { Player } from './Player';

/** Idle-income vouchers, boxes to choose from, and the epic card. */
const USABLE = /^(hang_|prop\d|box8$)/;

export function backpackRecord(player: Player): BackpackRecord {
  const count = ({ type }: GoodsRow) => countOf(player, type);
  const held = configFile.goodTools.filter((row) => row.displayGoods && count(row) > 0);
  const fragments = held.filter(({ type }) => getFragmentInfo(type));
  const dusts = held.filter(({ type }) => type.startsWith('dust'));
  const goods = held.filter((row) => !fragments.includes(row) && !dusts.includes(row));
  const entries = (rows: GoodsRow[]) => rows.map((row) => ({ [row.type]: count(row) }));
  const dot = (rows: GoodsRow[]) => Number(rows.some((row) => row.redType > 0 && count(row) >= row.redType));
  return {
    boxes: entries(goods),
    tools: entries(fragments),
    artifacts: entries(dusts),
    specials: [],
    newArtifacts: [],
    ceil: Object.fromEntries([
      ...goods.filter(({ type }) => USABLE.test(type)).map((row) => [row.type, count(row)]),
      ...fragments.map((row) => [row.type, Math.floor(count(row) / row.redType)]),
    ]),
    boxDot: dot(goods),
    toolDot: dot(fragments),
    artifactDot: 0,
  };
}
