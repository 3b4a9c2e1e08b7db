/** Each edition with a simulated host, from its first frame to the home screen. */
import { expect, test } from 'vitest';
import type { Game } from './harness';
import { play } from './harness/play';

const BUTTONS = [
  'changeNameBtn',
  'updateBtn',
  'codeBtn',
  'btnMore',
  'btnQQ',
  'btnCustom',
  'userInfoBtn',
  'btnLanguage',
  'btnBinding',
  'movaroBind',
  'movaroChange',
];
type Step = (game: Game) => Promise<unknown>;
const agree: Step = (game) => game.tap('UserAgreeView/agree');
const tapToStart: Step = (game) => game.see('twTips').then(() => game.tap('anywhere'));

const EDITIONS: [page: string, gates: Step[], buttons: string][] = [
  ['edition=wx', [], 'updateBtn codeBtn btnMore btnQQ btnCustom'],
  ['edition=qq&os=ios', [agree], 'updateBtn codeBtn btnQQ btnCustom'],
  ['edition=tt', [], 'updateBtn codeBtn btnCustom'],
  ['edition=ttapp', [], 'changeNameBtn codeBtn btnMore btnQQ btnCustom'],
  ['edition=ttapp&os=ios', [], 'changeNameBtn codeBtn btnMore btnQQ btnCustom movaroBind movaroChange'],
  ['edition=oneapp&store=uc', [agree], 'changeNameBtn codeBtn userInfoBtn'],
  ['edition=tw', [tapToStart], 'changeNameBtn codeBtn btnQQ btnCustom btnLanguage btnBinding'],
];

/** The device's guest login is the account that the test has prepared. */
const playEdition = (host: Record<string, string>) =>
  play({ host, beforeLoad: (page) => page.addInitScript(() => localStorage.setItem('randomUser', 'tester')) });
const hostCalls = (game: Game, name: string) =>
  game.page.evaluate(
    (wanted) => window.hostCalls.filter(([call]) => call === wanted).map((call) => call.slice(1)),
    name,
  );
const uid = (game: Game) => game.page.evaluate(() => window.game.Data.PlayerData.uid);
/** Presses a button on the host's own panel. */
const choose = (game: Game, name: string) => game.page.getByRole('button', { name, exact: true }).click();

async function openSettings(game: Game) {
  await game.tap('MenuNode/player');
  await game.see('SettingView');
}

test.each(EDITIONS)('%s reaches home, and its settings show its buttons', async (page, gates, buttons) => {
  const game = await playEdition(Object.fromEntries(new URLSearchParams(page)));
  for (const pass of gates) await pass(game);
  await openSettings(game);
  const shown = await Promise.all(BUTTONS.map((name) => game.find(`SettingView/${name}`)));
  expect(BUTTONS.filter((_, index) => shown[index]).join(' ')).toBe(buttons);
  await game.shot(`editions/${page.replace(/\W/g, '-')}`);
  expect(game.problems).toEqual([]);
});

test('a newcomer whom a friend has invited on QQ gives a profile, agrees, and is reported to the channel', async () => {
  const game = await playEdition({ edition: 'qq', os: 'ios', uname: 'ann', shareCode: 'abc' });
  await game.see('authBtn');
  await choose(game, 'Profile');
  await choose(game, 'Allow');
  await agree(game);
  await game.see('BattleView');
  expect(await hostCalls(game, 'uploadRole')).toMatchObject([
    ['creatRole', { roleLevel: '1', rolePower: '0' }],
    ['enterGame', { roleName: 'ann (host)' }],
  ]);

  await game.page.reload();
  await game.see('BattleView');
  expect(game.problems).toEqual([]);
});

test("the publisher's iOS app changes the account in the middle of the game", async () => {
  const game = await playEdition({ edition: 'ttapp', os: 'ios' });
  await openSettings(game);
  const first = await uid(game);
  await game.tap('SettingView/movaroChange');
  await choose(game, 'tester2');
  await game.gone('SettingView');
  await game.see('BattleView');
  expect(await uid(game)).not.toBe(first);
  expect(game.problems).toEqual([]);
});

test('a guest of the Taiwan app binds the store account, and comes back through it', async () => {
  const game = await playEdition({ edition: 'tw', uname: 'ann' });
  await tapToStart(game);
  await openSettings(game);
  const guest = await uid(game);
  await game.tap('btnBinding');
  await game.tap('SettingBindingView/start');
  await game.see('SettingBindingView/done');

  await game.page.reload();
  await tapToStart(game);
  await game.see('BattleView');
  expect([await uid(game), await hostCalls(game, 'gameStart')]).toEqual([guest, [[]]]);
  expect(game.problems).toEqual([]);
});
