/** The built game on a real connection. */
import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import type { Game } from './harness';
import { play } from './harness/play';

const MARK = endpoints.player_set_client_data;

/** Sends a request from inside the page and tells how it ended. */
function post(game: Game, path: string, form: string) {
  return game.page.evaluate(
    ([url, data]) =>
      new Promise((resolve) =>
        window.game.Http._ins.postReq<string>(
          url,
          data,
          () => resolve('success'),
          () => resolve('error'),
        ),
      ),
    [path, form],
  );
}

test('with the cipher on, a login and a request get through cuts, and nothing readable travels', async () => {
  const game = await play({ cipher: true, setUp: (player) => Object.assign(player.goods, { gold: 4321 }) });
  expect(await game.page.evaluate(() => window.game.Data.PlayerData.gold)).toBe(4321);

  game.site.line.next(MARK, 'cutAnswer', 'garble');
  expect(await post(game, MARK, 'key=7&val=8')).toBe('success');
  expect(game.player.clientData[7]).toBe(8);
  expect(game.site.line.sent.filter(({ body, address }) => /time=/.test(body + address))).toEqual([]);
});

test('an account that is played elsewhere is asked to reconnect, and is back in after a tap', async () => {
  const game = await play();
  await post(game, MARK, 'key=7&val=1');
  const elsewhere = (path: string, body: string, headers = {}) =>
    fetch(game.site.address + path, { method: 'POST', body, headers }).then((response) => response.json());
  const { token } = (await elsewhere(endpoints.user_login, 'debug=tester&time=1')).data;
  await elsewhere(MARK, 'key=7&val=2&time=2', { Authorization: token });

  const refused = post(game, MARK, 'key=7&val=3');
  await game.see('CommonTipView', /Network Error/);
  await game.tap('CommonTipView/confirm');
  expect(await refused).toBe('error');
  await game.until(() => game.page.evaluate(() => window.game.Data.PlayerData.clientData?.[7] === 2));
  await game.gone('CommonTipView');
});

test("a push of the server reaches the game over the page's own socket", async () => {
  const game = await play();
  const push = { uid: game.player.uid, type: 'mailDot', content: '' };
  // A push that is sent before the socket has named its player is lost.
  await game.until(() => {
    game.site.server.pushes.emit('push', push);
    return game.page.evaluate(() => window.game.Data.PlayerData.mailDot === 1);
  });
  expect(game.problems).toEqual([]);
});
