/** What it costs to start the game, in bytes and seconds, in a real browser, and the sizes of the whole build. */
import { readdirSync, statSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { Page } from 'playwright-core';
import { LANGUAGES, type Language } from '#game/i18n/wording';
import { type Game, launchGame, type PlayOptions } from '../browser/harness';
import { withTestClient } from '../browser/harness/site';
import { BUDGET, total, traffic, warmStart, weigh } from '../browser/harness/traffic';
import { judge } from './aims';

/** 4 Mbit/s and 100 ms. */
const SLOW_LINE = { offline: false, latency: 100, downloadThroughput: 500_000, uploadThroughput: 125_000 };
const SLOW_HOME_MS = 6500;

async function visit(options: PlayOptions, measure: (game: Game) => Promise<void>) {
  const game = await launchGame(options);
  await measure(game).finally(() => game.close());
}

async function wayIn(game: Game, language: Language) {
  await game.see('BattleView/challenge');
  const fetched = await traffic(game);
  for (const stage of ['firstScreen', 'home'] as const) {
    for (const { share, most, files } of weigh(fetched, stage)) {
      judge(`${language}, ${stage}, ${share}`, total(files), most, 'kB');
    }
  }
  judge(`${language}, a warm start`, await warmStart(game), BUDGET.warmStart, 'kB');
}

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  await page.addInitScript(() => {
    const watch = setInterval(() => {
      if (!window.game?.find('BattleView/challenge') || window.game.isLoading()) return;
      performance.mark('complete');
      clearInterval(watch);
    }, 20);
  });
}

/** Measures until the home screen shows and everything that it has requested has loaded, except sound. */
async function homeOnSlowLine(game: Game, language: Language) {
  const time = await game.until(() => game.page.evaluate(() => performance.getEntriesByName('complete')[0]?.startTime));
  judge(`${language}, home complete on 4 Mbit/s and 100 ms`, time, SLOW_HOME_MS, 's');
}

function sizesOf(folder: string) {
  const rows: Record<string, { files: number; kB: number }> = {};
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = join(folder, name);
    if (!statSync(file).isFile() || name.endsWith('.gz')) continue;
    const { size } = statSync(`${file}.gz`, { throwIfNoEntry: false }) ?? statSync(file);
    for (const row of ['whole build', extname(name)]) {
      rows[row] = { files: (rows[row]?.files ?? 0) + 1, kB: (rows[row]?.kB ?? 0) + size / 1000 };
    }
  }
  return Object.fromEntries(Object.entries(rows).map(([row, { files, kB }]) => [row, { files, kB: Math.round(kB) }]));
}

await withTestClient(async (folder) => {
  console.table(sizesOf(folder));
  for (const language of LANGUAGES) await visit({ language }, (game) => wayIn(game, language));
  for (const language of ['en', 'zh'] as const) {
    await visit({ language, beforeLoad: slowDown }, (game) => homeOnSlowLine(game, language));
  }
});
