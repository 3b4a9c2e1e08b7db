/** The treasure hunt's draw: the cell that opens, the luck, and the changing legendary prizes. */
import { EPIC, LEGENDARY, RARE, TREASURE_HUNT } from '#config/holiday';
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import { pick, pickWeighted, type Random } from '../../core/dice';

export interface Ring {
  score: number;
  luckyPoint: number;
  randIdx: number;
  keepBottom: number;
  LegendGoods: Record<string, number>;
}

declare module '../../player/Player' {
  interface FeatureState {
    holidayRing: Ring;
  }
}

const { practiceDrawGoods: cells, practiceLegendGoods: legends } = configFile;
const cellsOf = (quality: number) => cells.filter(({ latticeQuality }) => latticeQuality === quality);
const legendaryCells = cellsOf(LEGENDARY).map(({ id }) => id);

export const newRing = (): Ring => ({
  score: 0,
  luckyPoint: 0,
  randIdx: 1,
  keepBottom: legendaryCells[0],
  LegendGoods: Object.fromEntries(legendaryCells.map((cell, i) => [cell, legends[i].id])),
});

/** Makes one hunt. Afterwards `randIdx` is the cell that it has opened. */
export function hunt(ring: Ring, random: Random): Rewards {
  ring.score++;
  const isSure = ring.luckyPoint >= TREASURE_HUNT.luckLimit;
  if (isSure || random() < TREASURE_HUNT.odds[LEGENDARY] + ring.luckyPoint * TREASURE_HUNT.oddsPerLuck)
    return findLegend(ring, random);
  const cell = pick(random, cellsOf(pickWeighted(random, [RARE, EPIC], (quality) => TREASURE_HUNT.odds[quality])));
  ring.luckyPoint++;
  ring.randIdx = cell.id;
  return { [cell.latticeType]: cell.num };
}

/** Draws a legendary prize. Its cell gets one that is not on the ring yet, and the raised odds move to another cell. */
function findLegend(ring: Ring, random: Random): Rewards {
  const cell = pickWeighted(random, legendaryCells, (one) =>
    one === ring.keepBottom ? TREASURE_HUNT.raisedWeight : 1,
  );
  const prize = legends.find(({ id }) => id === ring.LegendGoods[cell]) ?? legends[0];
  const spare = legends.filter(({ id }) => !Object.values(ring.LegendGoods).includes(id));
  const unmarked = legendaryCells.filter((one) => one !== ring.keepBottom);
  ring.LegendGoods[cell] = pick(random, spare).id;
  ring.keepBottom = pick(random, unmarked);
  ring.luckyPoint = 0;
  ring.randIdx = cell;
  return { [prize.type]: prize.num };
}
