/** How much the game may download up to the home screen, and what it does when a bad connection holds files back. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { LANGUAGES } from '#game/i18n/wording';
import type { Game } from './harness';
import { play } from './harness/play';
import { readManifest } from './harness/site';
import { BUDGET, type Fetched, isFont, total, traffic, warmStart, weigh } from './harness/traffic';

function expectWithinBudget(fetched: Fetched[], stage: 'firstScreen' | 'home') {
  for (const { share, most, files } of weigh(fetched, stage)) {
    const listed = files.map(({ path, bytes }) => `${path} ${bytes}`).join('\n');
    expect(total(files), `${stage}, ${share}:\n${listed}`).toBeLessThan(most);
  }
}

test.each(LANGUAGES)('the first screen, home and a warm start keep their budgets in %s', async (language) => {
  const game = await play({ language });
  await game.see('BattleView/challenge');
  const fetched = await traffic(game);
  expectWithinBudget(fetched, 'firstScreen');
  expectWithinBudget(fetched, 'home');
  const fonts = fetched.filter(isFont);
  expect(await game.page.evaluate(() => document.fonts.size), 'fonts in use').toBe(fonts.length);

  expect(await warmStart(game)).toBeLessThan(BUDGET.warmStart);
  expect(game.problems).toEqual([]);
});

test('the font of the rarer Chinese characters is loaded when a text first needs one, and not before', async () => {
  const game = await play({ language: 'tw' });
  const hasCome = async () => (await traffic(game)).some(({ path }) => path.includes('font/tw-late'));
  expect(await hasCome()).toBe(false);
  const rare = readManifest()
    .fonts.tw.text.find(({ lateSigns }) => lateSigns)
    ?.lateSigns?.at(-1);
  await game.open('CommonHelpView', { title: rare, des: rare });
  expect(await hasCome()).toBe(true);
});

test.each([
  ['is cut', (route: Route) => route.abort('connectionreset')],
  ['stalls', () => {}],
])("when a feature's script %s, the player is told and the next tap opens the screen", async (_, fault) => {
  const game = await play();
  await game.page.route('**/code/hero-*', fault, { times: 1 });
  await game.tap('MenuNode/btn_card');
  await game.see('Toast', /did not load/);
  await game.see('BattleView/challenge');

  await game.tap('MenuNode/btn_card');
  await game.tap('HeroView/manual');
  await game.tap('card106');
  await game.see('HeroInfoView');
});

test.each([
  ['an update has removed the files of the open page', 404, /re-enter the game/],
  ['the server is down for a while', 502, /did not load/],
])('a player is told what helps when %s', async (_, status, advice) => {
  const game = await play();
  await game.page.route('**/code/hero-*', (route) => route.fulfill({ status, contentType: 'text/html' }));
  await game.tap('MenuNode/btn_card');
  await game.see('Toast', advice);
});

test('if the texts of a language do not arrive, the present language stays, and the next tap switches', async () => {
  const game = await play();
  await game.page.route('**/code/*texts-tw*', (route) => route.abort('connectionreset'), { times: 1 });
  const english = await game.text('BattleView/challenge');
  await game.open('SettingLaguageView');
  await game.tap('SettingLaguageView/tw');
  await game.see('Toast', /did not load/);
  expect(await game.text('BattleView/challenge')).toBe(english);

  await game.tap('SettingLaguageView/tw');
  await game.until(async () => (await game.text('BattleView/challenge')) !== english, 'the language has changed');
  expect(await game.text('BattleView/challenge')).not.toContain('tw.');
  const hasLetters = () =>
    game.page.evaluate(() => [...document.fonts].some(({ family }) => family.includes('game-tw')));
  await game.until(hasLetters, 'its letters have followed');
});

test('the game starts on a page whose Content-Security-Policy forbids eval and inline scripts', async () => {
  const addPolicy = async (route: Route) => {
    const response = await route.fetch();
    const headers = { ...response.headers(), 'content-security-policy': "script-src 'self'; img-src 'self' blob:" };
    await route.fulfill({ response, headers });
  };
  const game = await play({ beforeLoad: (page: Page) => page.route(({ pathname }) => pathname === '/', addPolicy) });
  await game.see('BattleView/challenge');
});

test('a page that the browser has kept reloads when the player goes back to it', async () => {
  const game = await play();
  const comeBack = () => window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  await Promise.all([game.page.waitForEvent('load', { timeout: 0 }), game.page.evaluate(comeBack)]);
  await game.started();
});

/** The paths of the pictures and figures under a node that should show and don't. */
const blanksUnder = (game: Game, name: string) =>
  game.page.evaluate((top) => {
    type Node = NonNullable<ReturnType<typeof window.game.find>>;
    const blanks = (node: Node): string[] => {
      if (!node.active) return [];
      const own = ['Sprite', 'Skeleton'].flatMap((kind) => {
        const visual = node.getComponent(kind) as { path?: string; drawing?: object } | null;
        return visual?.path && !visual.drawing ? [visual.path] : [];
      });
      return [...own, ...node.children.flatMap(blanks)];
    };
    const node = window.game.find(top);
    if (!node) throw new Error(`There is no ${top}`);
    return blanks(node);
  }, name);

test('a screen opens on a cut line, the player is told, and its art appears when the line is back', async () => {
  const game = await play();
  await game.page.route(/\/assets\//, (route) => route.abort('connectionreset'));
  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp');
  await game.see('Toast', /did not load/);
  expect(await blanksUnder(game, 'HeroView')).not.toEqual([]);

  await game.page.unrouteAll();
  await game.until(async () => (await blanksUnder(game, 'HeroView')).length === 0, 'all art shows');
});

test('a stalled download holds up neither its screen nor the next, and is fetched again', async () => {
  const game = await play();
  await game.page.route('**/pages/hero-0.*', () => {}, { times: 1 });
  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp');
  expect(await blanksUnder(game, 'HeroView')).not.toEqual([]);
  await game.tap('MenuNode/btn_battle');
  await game.see('BattleView/challenge');

  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp');
  await game.until(async () => (await blanksUnder(game, 'HeroView')).length === 0, 'all art shows');
});

test('a build brings the licences of its fonts and libraries', () => {
  const folder = join(String(process.env.TEST_CLIENT_BUILD), 'licences');
  const texts = readdirSync(folder).map((name) => readFileSync(join(folder, name), 'utf8'));
  expect(texts.filter((text) => text.includes('SIL Open Font License'))).toHaveLength(4);
  for (const library of ['pixi.js', 'spine-core', 'spine-pixi-v8']) expect(texts.join()).toContain(`${library} - `);
});
