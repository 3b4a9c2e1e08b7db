import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { storage } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import type { Credentials, PlatformAdapter } from './adapter';
import type { Launch, MiniGameHost } from './miniGame/host';
import { MiniGamePlatform } from './miniGame/MiniGamePlatform';
import { type QQHost, QQServices } from './miniGame/QQServices';
import { keepEarlyAnswers, type NativeHost } from './native/host';
import { PublisherPlatform } from './native/PublisherPlatform';
import { TaiwanPlatform } from './native/TaiwanPlatform';
import { callFromApp, fakeApp } from './standIn/fakeApp';

const flags = { ...Global };
let stage: Stage;

beforeEach(() => {
  stage = createStage();
});
afterEach(() => Object.assign(Global, flags));

const nativeHost = (os: NativeHost['os'], answers: Record<string, string> = {}) =>
  fakeApp(
    os,
    vi.fn((_className: string, method: string) => answers[method]),
  );

const hostSays = (callback: string, ...values: string[]) => {
  callFromApp(callback, ...values);
  stage.run(0.5);
};

/** What the login scene would hear, oldest first. */
function watch(adapter: PlatformAdapter) {
  const heard: (Credentials | 'failed')[] = [];
  adapter.watchSignIn({ signedIn: (credentials) => heard.push(credentials), failed: () => heard.push('failed') });
  return heard;
}

describe('the Taiwan app', () => {
  it.each([
    ['ios', 'zh-Hant-TW', '', 'tw'],
    ['ios', 'zh-HK', '', 'tw'],
    ['ios', 'zh-Hans-CN', '', 'zh'],
    ['ios', 'in-ID', '', 'id'],
    ['ios', 'fr-FR', '', 'en'],
    ['ios', '', '', 'tw'],
    ['android', 'zh', 'TW', 'tw'],
    ['android', 'zh', 'HK', 'zh'],
  ] as const)('on %s reads "%s" in "%s" as %s', (os, code, getCountry, language) => {
    const host = nativeHost(os, { 'getLanguage:': code, getLanguage: code, getCountry });
    expect(new TaiwanPlatform(host).deviceLanguage()).toBe(language);
  });

  it('logs a guest in under the same id at every start', () => {
    const logins = [1, 2].map(() => {
      const app = new TaiwanPlatform(nativeHost('android'));
      const heard = watch(app);
      app.signIn();
      return heard;
    });
    const fields = { idToken: '', user: storage.get('randomUser'), guest: 1, isIos: 0 };
    expect(fields.user).toMatch(/^\d+[a-zA-Z0-9]{12}$/);
    expect(logins.flat()).toMatchObject([{ fields }, { fields }]);
  });

  it('finds the guest again on iOS after the storage was wiped', () => {
    let kept = '';
    const host = fakeApp('ios', (_, method, id) => {
      if (method === 'saveRandomUser:') kept = String(id);
      return method === 'getRandomUser:' ? kept : '';
    });
    const heard = [1, 2].flatMap(() => {
      storage.remove('randomUser');
      const app = new TaiwanPlatform(host);
      const logins = watch(app);
      app.signIn();
      return logins;
    });
    expect(heard).toMatchObject([{ fields: { user: kept } }, { fields: { user: kept } }]);
    expect(storage.get('randomUser')).toBeNull();
  });

  it('takes a guest for a guest, even if the store account that he tried before answers late', () => {
    const app = new TaiwanPlatform(nativeHost('android'));
    const stopWatching = app.watchSignIn({ signedIn: ({ afterLogin }) => afterLogin?.({}), failed() {} });
    app.signInAsGuest();
    stopWatching();
    hostSays('twLoginSuccess', '{"user":"ann","idToken":"secret"}');
    expect(Global.isVisitor).toBe(true);
  });

  it('keeps the id of a guest, whatever the host proposes later', () => {
    const heard = watch(new TaiwanPlatform(nativeHost('ios')));
    for (const proposal of ['first', 'second']) hostSays('twIOSVisitorLogin', proposal);
    expect(heard).toMatchObject([{ fields: { user: 'first' } }, { fields: { user: 'first' } }]);
  });

  it('asks the host at the next start once the player has used a store account', () => {
    const onLogin = vi.fn();
    EventCenter.onEvent(EventConst.TW_LOGIN_SUCESS, onLogin);
    const heard = watch(new TaiwanPlatform(nativeHost('ios')));
    hostSays('twIOSLoginSuccess', 'ann', 'secret');
    expect(onLogin).toHaveBeenCalledWith({ idToken: 'secret', user: 'ann', guest: 0 });
    expect(heard).toMatchObject([{ fields: { idToken: 'secret', user: 'ann', guest: 0, isIos: 1 } }]);

    const host = nativeHost('ios');
    new TaiwanPlatform(host).signIn();
    expect(host.call).toHaveBeenLastCalledWith('AppController', 'gameStart:', 'login');
  });

  it('tells the game to which store account an iPhone has bound the guest', () => {
    const onBound = vi.fn();
    EventCenter.onEvent(EventConst.TW_IOS_BINDING_SUCESS, onBound);
    new TaiwanPlatform(nativeHost('ios'));
    hostSays('twIOSBindingSuccess', 'ann', 'secret');
    expect(onBound).toHaveBeenCalledWith({ idToken: 'secret', user: 'ann' });
  });
});

describe("the publisher's app", () => {
  it.each([
    ['huawei', false, 'android_movaro'],
    ['huawei', true, 'huawei'],
    ['waiGuang', false, 'waiGuang'],
  ])('from the store %s (own edition: %s) logs in on the channel %s', (store, isONEAPP, channel) => {
    Global.isONEAPP = isONEAPP;
    const heard = watch(new PublisherPlatform(nativeHost('android', { getChannel: store, getPackage: 'a.b' })));
    hostSays('loginSuccess', '{"open_id":"7","token":"t"}');
    hostSays('loginSuccess', '{"open_id":');
    expect(heard).toMatchObject([{ fields: { open_id: '7', channel, pack: 'a.b' }, hook: { from: store } }, 'failed']);
  });

  it('keeps an early iOS login, out of the plain storage, until the game asks', () => {
    keepEarlyAnswers();
    hostSays('iosLoginSuccess', '7', 'secret', 'device');
    const app = new PublisherPlatform(nativeHost('ios'));
    const heard = watch(app);
    stage.run(0.5);
    expect([heard, storage.get('gameStartData')]).toEqual([[], null]);
    app.signIn();
    stage.run(0.5);
    expect(heard).toMatchObject([{ fields: { token: 'secret', channel: 'ios_movaro', isIos: 1 } }]);
  });
});

describe('every app', () => {
  it('also has the callbacks of the other editions, which do nothing', () => {
    const callbacksOf = (App: typeof TaiwanPlatform | typeof PublisherPlatform, foreign: string[]) => {
      const heard = watch(new App(nativeHost('android')));
      for (const name of ['initSuccess', ...foreign]) hostSays(name, '{}');
      expect(heard).toEqual([]);
      return Object.keys(Reflect.get(globalThis, 'NativeToJs')).sort();
    };
    expect(callbacksOf(TaiwanPlatform, ['loginSuccess', 'loginFail'])).toEqual(
      callbacksOf(PublisherPlatform, ['twLoginSuccess', 'twIOSBindingSuccess']),
    );
  });

  it.each([
    ['android', ['{"revenue":"0.5","countryCode":"TW","networkName":"n","adUnitId":"u"}']],
    ['ios', ['0.5', 'TW', 'n', 'u']],
  ] as const)('on %s reports what a video has earned', (os, values) => {
    const onAdRevenue = vi.fn();
    new TaiwanPlatform(nativeHost(os)).watchHost({ onAdRevenue });
    hostSays('adRevenue', ...values);
    expect(onAdRevenue.mock.calls).toEqual([[{ revenue: '0.5', adUnit: 'u' }]]);
  });

  it("passes the phone's back key on", () => {
    const onPressed = vi.fn();
    new TaiwanPlatform(nativeHost('android')).watchBackKey(onPressed);
    hostSays('onBackPressed');
    expect(onPressed).toHaveBeenCalledOnce();
  });

  it('holds a purchase back until the main scene has opened', () => {
    const onApplePaid = vi.fn();
    new TaiwanPlatform(nativeHost('ios')).watchHost({ onApplePaid });
    hostSays('twIOSPaySuccess', 'order', 'receipt');
    stage.run(3);
    expect(onApplePaid).not.toHaveBeenCalled();
    Global.MainSceneOpen = true;
    stage.run(3);
    expect(onApplePaid.mock.calls).toEqual([['order', 'receipt']]);
  });
});

it.each([
  ['1.7.0', 0],
  ['1.7.1', 1],
  ['1.10.0', 1],
])('QQ %s is asked for a shortcut %i times', (SDKVersion, times) => {
  Global.WxSystemInfo = { SDKVersion };
  const [saveAppToDesktop, onTooOld] = [vi.fn(), vi.fn()];
  const host: Partial<QQHost> = { saveAppToDesktop };
  new QQServices(host as QQHost, onTooOld).saveAppToDesktop({});
  expect([saveAppToDesktop.mock.calls.length, onTooOld.mock.calls.length]).toEqual([times, 1 - times]);
});

const miniGameApp: Partial<MiniGameHost> = {
  getSystemInfoSync: () => ({ platform: 'ios', SDKVersion: '2.2.0', windowWidth: 375, windowHeight: 667 }),
  onShow() {},
};

it('a mini-game changes to its new version as soon as the app has fetched that', () => {
  const applyUpdate = vi.fn();
  const getUpdateManager = () => ({ onUpdateReady: (listener: () => void) => listener(), applyUpdate });
  new MiniGamePlatform({ ...miniGameApp, getUpdateManager } as MiniGameHost);
  expect(applyUpdate).toHaveBeenCalledOnce();
});

it.each<[Launch, object, boolean]>([
  [{}, { channel: '', shareCode: '' }, false],
  [{ scene: 0, query: { channel: 'feed', req_id: '9' } }, { channel: '0', ad_id: 'feed', request_id: '9' }, false],
  [{ scene: 5, query: { path: 'poster', shareCode: 'x' } }, { channel: 'poster', shareCode: 'x' }, true],
])('a mini-game launched with %j says where the player came from', (launch, fields, asksProfile) => {
  const host: Partial<MiniGameHost> = {
    ...miniGameApp,
    login: ({ success }) => success?.({ code: 'once' }),
    getLaunchOptionsSync: () => launch,
  };
  const game = new MiniGamePlatform(host as MiniGameHost);
  const heard = watch(game);
  game.signIn();
  const askProfile = asksProfile ? expect.any(Function) : undefined;
  expect(heard).toMatchObject([{ fields: { code: 'once', ...fields }, askProfile }]);
});
