/** Prices of stars for tests, which then pass whatever prices the table has. */
import { configFile } from '#config/index';
import { heroRow } from '#game/rules/heroRecord';

/** What it costs the hero to climb from one star to another. */
export function shardsFor(uuid: number, from: number, to: number) {
  const { quality } = heroRow(configFile, uuid);
  return configFile.heroStarUp
    .filter((row) => row.quality === quality && row.level > from && row.level <= to)
    .reduce((sum, row) => sum + row.costCard, 0);
}
