import { afterEach, expect, it, vi } from 'vitest';
import { audio, clock, director, prefab, storage } from '#engine';
import { Resource } from '#game/base/Resource';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isGuide } from '#game/data/guideProgress';
import { HOME_VIEWS, ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { BrowserPlatform } from '#game/platform/browser/BrowserPlatform';
import { FakePlatform } from '#game/platform/FakePlatform';
import { PublisherPlatform } from '#game/platform/native/PublisherPlatform';
import { usePlatform } from '#game/platform/Platform';
import { callFromApp, fakeApp } from '#game/platform/standIn/fakeApp';
import { CONFIG_PATH } from '#server/service/configFile';
import { asEdition } from '#tests/headless/edition';
import { connect } from '#tests/headless/logIn';
import { openGame } from '#tests/headless/openGame';
import { addScenes } from '../scenes';
import { LoadingBar } from './scene/LoadingBar';

const entryServer = ServerMsg.path;
const empty = prefab(() => <node />);

afterEach(() => {
  ServerMsg.path = entryServer;
  vi.restoreAllMocks();
});

async function prepare(host: Partial<FakePlatform> = {}) {
  const game = connect(await openGame());
  const { stage, line } = game;
  for (const path of ['main/MainScene', ...HOME_VIEWS]) stage.standIn(path, empty);
  addScenes();
  return {
    ...game,
    host: usePlatform(Object.assign(new FakePlatform(), host)),
    logins: () => line.count(ServerMsg.user_login),
    open: () => director.loadScene('LoadingScene').then(() => stage.step()),
    problem: () => stage.until(() => stage.shows('problem'), 120).then(() => stage.text('problem')),
    entered: () => stage.until(() => director.scene.name === 'MainScene'),
  };
}

it.each([
  ['a&b=c+%', { uname: 'a&b=c+%' }],
  ['valdor001', {}],
])('a browser logs in as %s at once', async (name, options) => {
  const { server, logins, open, entered } = await prepare();
  const host = usePlatform(new BrowserPlatform());
  vi.spyOn(host, 'option').mockImplementation((key) => ({ ...options })[key]);
  await open();
  await entered();
  expect([Data.PlayerData.name, logins()]).toEqual([name, 1]);
  expect(Data.heroCfg.length).toBeGreaterThan(0);
  expect(server.player(name).clientData[10002]).toBe(2);
});

// Servers store these keys, so their numbers have to stay.
it.each([
  ['has ended the tutorial', { 10001: 1, 10002: 2 }],
  ['began with another tutorial', { 10002: 1 }],
])('an account that %s is not led through this one', async (_, clientData) => {
  const { server, open, entered } = await prepare();
  server.edit('guest', (player) => Object.assign(player, { clientData }));
  await open();
  await entered();
  expect([server.player('guest').clientData, isGuide()]).toEqual([clientData, false]);
});

it('the login scene takes over the stored sound options', async () => {
  const { open, entered } = await prepare();
  storage.set('music', '0');
  await open();
  expect(audio.music).toBeUndefined();
  await entered();
  expect([Data.PlayerData.music, Data.PlayerData.effect, audio.music]).toEqual([false, true, undefined]);
});

it('a failed login says why, and can be tried again', async () => {
  const { stage, line, open, problem, entered } = await prepare();
  line.down = true;
  await open();
  expect(await problem()).toMatch(/server is not responding/);

  line.mend();
  line.next(ServerMsg.user_login, { refuse: 40001 });
  stage.tap('loginNode');
  expect(await problem()).toBe('Login refused: Refused.');

  stage.tap('loginNode');
  await entered();
});

it.each([
  ['garble', /could not be read/],
  [{ refuse: 40001 }, /could not be read/],
  ['silence', /is not responding/],
] as const)(
  'the game does not open while its configuration meets %j, and another try needs no second login',
  async (fault, message) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { stage, line, logins, open, problem, entered } = await prepare();
    line.next(CONFIG_PATH, fault);
    await open();
    expect(await problem()).toMatch(message);

    stage.tap('loginNode');
    await entered();
    expect(logins()).toBe(1);
  },
);

it('after a failure a missing part is fetched again, and the login names its steps one by one', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { stage, line, open, problem, entered } = await prepare();
  Resource.standIn('main/MainScene', () => Promise.reject(new Error('cut')));
  line.next(CONFIG_PATH, { delay: 5000 });
  await open();
  const shown = [];
  for (let turn = 0; turn < 3; turn++) {
    await stage.play(1.5);
    shown.push(stage.text('proLab'));
  }
  expect(shown).toEqual(['Loading Resources', 'Loading initial scene', 'Logging in, please wait']);
  expect(await problem()).toMatch(/did not load/);

  stage.standIn('main/MainScene', empty);
  stage.tap('loginNode');
  await entered();
  expect(line.count(CONFIG_PATH)).toBe(1);
});

it('the loading bar never goes back, however long the home screen takes to load, and tells its share in percent', async () => {
  const { stage, open } = await prepare();
  const late = new Promise<void>((resolve) => clock.setTimeout(resolve, 30_000));
  Resource.standIn('main/MainScene', () => late.then(() => ({ default: empty })));
  await open();
  const [bar] = director.scene.getComponentsInChildren(LoadingBar);
  const shares: number[] = [];
  let words = '';
  while (director.scene.name === 'LoadingScene') {
    shares.push(bar.progress);
    words = stage.text('proBar');
    await stage.play(0.5);
  }
  expect(shares).toEqual(shares.toSorted((a, b) => a - b));
  const [last] = shares.slice(-1);
  expect(last).toBeGreaterThan(0.4);
  expect(words).toBe(`${Math.floor(last * 100)}%`);
});

it.each([
  ['is cut', () => Promise.reject(new Error('cut'))],
  ['stalls', () => new Promise<never>(() => {})],
])("a mini-game's first screen loads the login screen again when its script %s", async (_, fault) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { stage } = await prepare();
  const load = vi.fn(fault);
  Resource.standIn('login/LoadingScene', load);
  await director.loadScene('WXLoadingScene');
  await stage.until(() => load.mock.calls.length === 2, 30);
  stage.standIn('login/LoadingScene', empty);
  await stage.until(() => director.scene.name === 'LoadingScene', 30);
});

it('a login that has been ended meanwhile does not open the game', async () => {
  const { stage, line, host, open } = await prepare();
  line.next(CONFIG_PATH, { delay: 2000 });
  await open();
  await stage.play(1);
  vi.spyOn(host, 'signIn').mockImplementation(() => {});
  Http._ins.reLogin();
  await stage.play(3);
  expect(director.scene.name).toBe('LoadingScene');
});

it('the Taiwan app waits for a tap, asks for the game server, and gives the store a moment for its prices', async () => {
  const { stage, line, host, open, entered } = await prepare({ entry: 'onTap', isNative: true });
  const watcher = vi.spyOn(host, 'watchSignIn');
  const signIn = vi.spyOn(host, 'signIn').mockImplementation(() => {});
  ServerMsg.path = 'http://test.localhost';
  await open();
  stage.tap('twTips');
  stage.tap('twTips');
  expect(signIn).toHaveBeenCalledOnce();

  watcher.mock.calls[0][0].signedIn({ fields: { user: 'guest' }, hook: {} });
  await stage.play(1.2);
  expect(director.scene.name).toBe('LoadingScene');
  await entered();
  expect(line.sent[0]).toMatchObject({ path: ServerMsg.basic_hook, body: expect.stringMatching(/^v=3\.0\.6&time=/) });
  expect(Global.isAudit).toBe(true);
});

it('the Taiwan app gets the support contact from the game server, while logins still go to the entry server', async () => {
  const { stage, line, open } = await prepare({ entry: 'onTap', isNative: true });
  stage.standIn(ViewType.SettingCopyView, empty);
  line.next(ServerMsg.basic_hook, { change: () => ({ url: 'http://game.localhost' }) });
  const transport = vi.spyOn(Http._ins, 'transport');
  await open();
  stage.tap('feedback');
  await stage.until(() => stage.isOpen(ViewType.SettingCopyView));
  expect(transport.mock.calls[1][0].address).toContain('http://game.localhost/basic/env');
  expect([ServerMsg.path, Data.envConf.kfqq]).toEqual([entryServer, expect.any(String)]);
});

it.each([
  [true, 'LoadingScene'],
  [false, 'MainScene'],
])('on QQ only a new account has to agree again on the same device (newUser: %j)', async (newUser, scene) => {
  const { stage, line, open } = await prepare();
  asEdition('qq', { sharing: { isRewarded: false, offerInMenu() {}, open: vi.fn(), ask: vi.fn() } });
  storage.set('UserAgree_1', '1');
  line.next(ServerMsg.user_login, { change: (answer) => ({ ...answer, newUser }) });
  await open();
  await stage.until(() => director.scene.name === 'MainScene' || stage.isOpen(ViewType.UserAgreeView));
  expect(director.scene.name).toBe(scene);
});

it("a store's login counts only after update and agreement; when it fails, the store's own buttons are shown", async () => {
  const { stage, logins, open, problem, entered } = await prepare();
  const calls: string[] = [];
  const app = fakeApp('android', (_, method, ...values) => {
    if (method === 'getChannel') return 'yingYongBao';
    if (method === 'getPackage') return 'a.b';
    return void calls.push([method, ...values].join(' '));
  });
  let endUpdate = () => {};
  const update = new Promise<'current'>((resolve) => {
    endUpdate = () => resolve('current');
  });
  vi.spyOn(usePlatform(new PublisherPlatform(app)).updater, 'run').mockReturnValue(update);
  const signIn = () => {
    callFromApp('loginSuccess', '{"open_id":"ann","token":"t"}');
    return stage.play(1);
  };
  await open();
  await signIn();
  endUpdate();
  await stage.until(() => stage.shows('agree'));
  await signIn();
  expect([logins(), calls]).toEqual([0, []]);

  stage.tap('agree');
  callFromApp('loginFail');
  await problem();
  stage.tap(stage.find('yybLoginNode').children[1]);
  expect(calls).toEqual(['gameStart', 'yybLogin 2']);
  await signIn();
  await entered();
});

it('an app reports uncaught errors to the server, at most one a second', async () => {
  const page = new EventTarget();
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  const { stage, line, open } = await prepare({ isNative: true });
  await open();
  const fail = (message: string) => page.dispatchEvent(Object.assign(new Event('error'), { message }));
  for (const message of ['first', 'second']) fail(message);
  await stage.play(1.1);
  page.dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason: new Error('third') }));
  await stage.play(1);
  const reports = line.sent.filter(({ path }) => path === ServerMsg.player_log).map(({ body }) => body);
  expect(reports).toEqual([expect.stringContaining('first'), expect.stringContaining('third')]);
  vi.unstubAllGlobals();
});
