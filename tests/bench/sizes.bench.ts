/** What the way in costs a new player in bytes and seconds, in a real browser, and the sizes of the whole build. */
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { LANGUAGES, type Language } from '#game/i18n/wording';
import { type Game, launchGame, type PlayOptions } from '../browser/harness';
import { buildTestClient } from '../browser/harness/site';
import { BUDGET, total, traffic, wireSize } from '../browser/harness/traffic';

const kilobytes = (bytes: number) => Math.round(bytes / 1000);
const secondsSinceAddress = async (game: Game) =>
  Math.round(((await game.page.evaluate('performance.now()')) as number) / 100) / 10;

async function visit<T>(options: PlayOptions, measure: (game: Game) => Promise<T>) {
  const game = await launchGame(options);
  return measure(game).finally(() => game.close());
}

async function wayIn(language: Language) {
  const firstScreen = total(await visit({ language, stopAtLogin: true }, traffic));
  return visit({ language }, async (game) => {
    const seconds = await secondsSinceAddress(game);
    const home = total(await traffic(game));
    if (firstScreen >= BUDGET.firstScreen || home >= BUDGET.home) process.exitCode = 1;
    return {
      'first screen, kB': kilobytes(firstScreen),
      'until home with music, kB': kilobytes(home),
      'address to home, s': seconds,
    };
  });
}

function sizesOf(folder: string) {
  const sizes: Record<string, number[]> = {};
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!statSync(join(folder, name)).isFile()) continue;
    const size = wireSize(name, readFileSync(join(folder, name)));
    for (const row of [extname(name), 'whole build']) sizes[row] = [...(sizes[row] ?? []), size];
  }
  return Object.fromEntries(
    Object.keys(sizes)
      .sort()
      .map((row) => [
        row,
        { files: sizes[row].length, 'kB over the wire': kilobytes(sizes[row].reduce((a, b) => a + b)) },
      ]),
  );
}

// The build of the tests is the player's, but for `window.game`.
const folder = mkdtempSync(join(tmpdir(), 'game-sizes-'));
process.env.NODE_ENV = 'production';
process.env.TEST_CLIENT_BUILD = folder;
try {
  await buildTestClient(folder);
  console.table(sizesOf(folder));
  const rows: Record<string, unknown> = {};
  for (const language of LANGUAGES) rows[language] = await wayIn(language);
  console.table(rows);
  console.log(
    `Budgets: ${kilobytes(BUDGET.firstScreen)} kB and ${kilobytes(BUDGET.home)} kB. Empty cache, local server.`,
  );
} finally {
  rmSync(folder, { recursive: true });
}
