/** The way into the built game, and what a player can do when it fails. */
import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import { CONFIG_PATH } from '#server/core/configFile';
import type { Game } from './harness';
import { play } from './harness/play';
import { logInAs } from './steps';

/** A page that is just reloading cannot be asked. */
const isIn = (game: Game) =>
  game.until(
    () => game.page.evaluate(() => window.game?.director.scene.name === 'MainScene').catch(() => false),
    'the main scene shows',
  );

test('a new player types a name and finds it again after a reload', async () => {
  const game = await play({ stopAtLogin: true });
  await logInAs(game, 'Biscuit & Co');
  await isIn(game);
  expect(await game.page.evaluate(() => window.game.Data.PlayerData.name)).toBe('Biscuit & Co');

  await game.reload();
  await game.see('nameBox', 'Biscuit & Co');
  await game.tap('nameForm/login', 2);
  await isIn(game);
  expect(game.site.line.count(endpoints.user_login)).toBe(2);
  expect(game.problems).toEqual([]);
});

test('with the cipher on, a name in the address leads straight into the game', async () => {
  const game = await play({ cipher: true, account: 'Secretive' });
  await isIn(game);
  expect(game.site.line.sent.filter(({ body }) => body?.includes('Secretive'))).toEqual([]);
  expect(game.problems).toEqual([]);
});

test('each failure on the way in is explained, and the game goes on from there', async () => {
  const game = await play({ stopAtLogin: true });
  const { line } = game.site;
  line.down = true;
  await logInAs(game, 'tester');
  await game.see('problem', /server does not answer/);

  line.mend();
  line.next(endpoints.user_login, { refuse: 40001 });
  await game.tap('nameForm/login');
  await game.see('problem', /Login refused/);

  await game.page.route(`**${CONFIG_PATH}`, (route) => route.fulfill({ status: 502, body: '<h1>Bad</h1>' }), {
    times: 1,
  });
  await game.tap('nameForm/login');
  await game.see('problem', /could not be read/);

  const logins = line.count(endpoints.user_login);
  await game.tap('loginNode');
  await isIn(game);
  expect(line.count(endpoints.user_login)).toBe(logins);
});

test('code that did not arrive is fetched again', async () => {
  const game = await play({ stopAtLogin: true });
  await game.page.route('**/code/**', (route) => route.abort('connectionreset'));
  await logInAs(game, 'tester');
  await game.see('problem', /did not arrive/);

  await game.page.unrouteAll();
  await game.tap('loginNode');
  await isIn(game);
});
