/** The start and the login of the built game, and what a player can do when they fail. */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import { CONFIG_PATH } from '#server/service/configFile';
import type { Game } from './harness';
import { play } from './harness/play';

/** Waits for the main scene, also while the page is reloading. */
const isIn = (game: Game) =>
  game.until(
    () => game.page.evaluate(() => window.game?.director.scene.name === 'MainScene').catch(() => false),
    'the main scene shows',
  );

test('with the cipher on, a name in the address leads straight into the game', async () => {
  const game = await play({ cipher: true, account: 'Secretive' });
  await isIn(game);
  expect(game.site.line.sent.filter(({ body }) => body?.includes('Secretive'))).toEqual([]);
  expect(await game.page.locator('#starting').count(), 'the sign that the page is loading').toBe(0);
  expect(game.problems).toEqual([]);
});

test('each failure at the login is explained, and a tap goes on with the login', async () => {
  const game = await play({ stopAtLogin: true });
  const { line } = game.site;
  await game.see('problem', /Login refused/);

  line.down = true;
  await game.tap('loginNode');
  await game.see('problem', /server is not responding/);
  line.mend();

  await game.page.route(`**${CONFIG_PATH}`, (route) => route.fulfill({ status: 502, body: '<h1>Bad</h1>' }), {
    times: 1,
  });
  await game.tap('loginNode');
  await game.see('problem', /could not be read/);

  const logins = line.count(endpoints.user_login);
  await game.tap('loginNode');
  await isIn(game);
  expect(line.count(endpoints.user_login)).toBe(logins);
});

test('a player whose browser has no WebGL is told so in the chosen language', async () => {
  const takeWebGL = () => Object.assign(HTMLCanvasElement.prototype, { getContext: () => null });
  const game = await play({ host: {}, language: 'id', beforeLoad: (page) => page.addInitScript(takeWebGL) });
  await game.page.getByText('coba browser lain').waitFor();
});

test('the game starts, though a bad line has lost its first script and the server is down for a moment', async () => {
  const lose = (page: Page) =>
    page.route(
      '**/code/start-*',
      async (route) => {
        await page.route('**/?*', (asked) => asked.fulfill({ status: 502, body: '<h1>Bad</h1>' }), { times: 2 });
        await route.abort('connectionreset');
      },
      { times: 1 },
    );
  await isIn(await play({ host: {}, beforeLoad: lose }));
});

test('a foreign script that does not load, as under an ad blocker, does not reload the page', async () => {
  const { page } = await play();
  const opened = page.waitForEvent('load', { timeout: 3000 });
  page.addScriptTag({ url: 'https://ads.invalid/ad.js' }).catch(() => {});
  await expect(opened).rejects.toThrow('Timeout');
});

test('code that did not arrive is fetched again', async () => {
  const game = await play({
    beforeLoad: (page) => page.route('**/code/home-*', (route) => route.abort('connectionreset')),
  });
  await game.see('problem', /did not load/);

  await game.page.unrouteAll();
  await game.tap('loginNode');
  await isIn(game);
});
