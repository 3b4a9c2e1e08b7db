/** The aims of the benchmarks. `judge` prints a figure beside its aim, and makes the exit code 1 if it misses it. */

/**
 * For one core and accounts of the preset `day30`: the time for a request that gives goods, and the number of players
 * who are served. Each of them sends a request a second, every other one of which gives goods.
 */
export const SERVER = { payingMs: 2.5, players: 500 };

const UNITS = { kB: 1e3, MB: 1e6, s: 1e3, ms: 1, times: 1 };

/** `figure` and `most` are in bytes or milliseconds. */
export function judge(what: string, figure: number, most: number, unit: keyof typeof UNITS) {
  const shown = (value: number) => `${Number((value / UNITS[unit]).toFixed(unit === 'kB' ? 0 : 2))} ${unit}`;
  const isMet = figure <= most;
  if (!isMet) process.exitCode = 1;
  console.log(`${isMet ? '  ok  ' : 'MISSED'} ${what}: ${shown(figure)} (at most ${shown(most)})`);
}
