/** Prints a figure beside its aim, and makes the exit code 1 when it is missed. */

/**
 * Of the server's one core, for accounts of the preset `day30`. At a normal pace a player sends a request each second,
 * and every other one of them pays: tapping on without a pause.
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
