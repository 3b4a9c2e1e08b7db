/** What the settings and the notices do differently from edition to edition. */
import { existsSync } from 'node:fs';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { Node, ScrollView, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { Edition } from '#game/data/settings';
import { useLanguage } from '#game/i18n/language';
import type { Language } from '#game/i18n/wording';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { PlatformAdapter, Profile } from '#game/platform/adapter';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';

type Host = Partial<PlatformAdapter>;

async function openAs(edition: Edition, host: Host, view: 'SettingView' | 'SettingBindingView' = 'SettingView') {
  const game = await logIn();
  asEdition(edition, host);
  Global.isVisitor = true;
  await game.stage.open(ViewType[view]);
  return game;
}

/** Serves the sample legal texts in `public`, except the `missing` one. The content of each is its own path. */
function serveTexts({ missing = '' } = {}) {
  vi.stubGlobal('fetch', async (address: string) => {
    const path = decodeURIComponent(address);
    return { ok: path !== missing && existsSync(`public/${path}`), text: async () => path };
  });
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const bindStoreAccount = () => {};
const OPTIONAL =
  'changeNameBtn codeBtn btnMore btnCustom btnQQ updateBtn userInfoBtn btnLanguage btnBinding movaroBind movaroChange';

it.each<[Edition, Host & { isAudit?: true }, string]>([
  ['wx', {}, 'codeBtn btnMore btnCustom btnQQ updateBtn'],
  ['qq', {}, 'codeBtn btnCustom btnQQ updateBtn'],
  ['tt', {}, 'codeBtn btnCustom updateBtn'],
  ['tw', { os: 'android', isAudit: true, bindStoreAccount }, 'changeNameBtn codeBtn btnCustom btnLanguage btnBinding'],
  ['tw', {}, 'changeNameBtn codeBtn btnCustom btnQQ btnLanguage'],
  ['tw', { os: 'ios', isAudit: true, bindStoreAccount }, 'changeNameBtn btnCustom btnLanguage btnBinding'],
  ['ttapp', { os: 'android' }, 'changeNameBtn codeBtn btnMore btnCustom btnQQ'],
  ['ttapp', { os: 'ios', isAudit: true }, 'changeNameBtn btnCustom movaroBind movaroChange'],
  ['oneapp', { store: 'xiaomi' }, 'changeNameBtn codeBtn btnCustom userInfoBtn'],
  ['oneapp', { store: 'uc' }, 'changeNameBtn codeBtn userInfoBtn'],
])('the settings of %s %j have %s', async (edition, { isAudit = false, ...host }, buttons) => {
  const { stage } = await logIn();
  asEdition(edition, host);
  Global.isAudit = isAudit;
  await stage.open(ViewType.SettingView);
  expect(OPTIONAL.split(' ').filter((name) => stage.shows(name))).toEqual(buttons.split(' '));
});

it.each<[Edition, boolean]>([
  ['wx', false],
  ['qq', false],
  ['tt', false],
  ['tw', true],
])('the list of servers in the edition %s offers to delete the account: %s', async (edition, isOffered) => {
  const { stage } = await logIn();
  asEdition(edition);
  await stage.open(ViewType.SettingServerView, { zoneIdx: 1, zoneInfo: [] });
  expect(stage.shows('BtnDelete')).toBe(isOffered);
});

it("the host's profile button lies on the plate only while nothing covers the settings", async () => {
  const buttons = new Set<(profile: Profile) => void>();
  const game = await openAs('wx', {
    createProfileButton(_box, onProfile) {
      buttons.add(onProfile);
      return { destroy: () => buttons.delete(onProfile) };
    },
  });
  const { stage } = game;
  const profile = { name: 'A&B 🐸', headImg: 'https://example.com/a.png?size=1&v=2' };
  for (const tap of buttons) tap(profile);
  await game.settle();
  expect([game.player, stage.text('SettingView/name')]).toMatchObject([profile, profile.name]);

  // A closed dialog is still fading away above them.
  UIView._ins.layerMap.uiLayer.addChild(new Node('still'));
  const counts = [];
  for (const target of ['btnServer', 'SettingServerView/close', 'SettingView/close']) {
    stage.tap(target);
    await stage.play(1);
    counts.push(buttons.size);
  }
  expect(counts).toEqual([0, 1, 0]);
});

it('ByteDance sends a player who has refused the profile to its settings, and takes the profile afterwards', async () => {
  let answer: Profile | 'refused' = 'refused';
  const game = await openAs('tt', {
    requestProfile: async () => answer,
    openHostSettings() {
      answer = { name: 'Ann', headImg: '' };
    },
  });
  for (const target of ['updateBtn', 'CommonTipView/confirm', 'updateBtn']) {
    game.stage.tap(target);
    await game.stage.play(1);
  }
  expect([game.player.name, game.stage.text('SettingView/name')]).toEqual(['Ann', 'Ann']);
});

it("the third tap on the title offers the device's id in the publisher's app", async () => {
  const copyText = vi.fn();
  const { stage } = await openAs('ttapp', { copyText });
  Global.movaroDeviceID = 'device';
  const shown = [];
  for (let tap = 0; tap < 3; tap++) {
    stage.tap('titleTap');
    await stage.play(0.8);
    shown.push(stage.isOpen(ViewType.CommonTipView));
  }
  stage.tap('CommonTipView/confirm');
  expect([shown, copyText.mock.calls[0][0]]).toEqual([[false, false, true], 'device']);
});

it.each([
  ['visitor', 'store', [1, 0]],
  ['google', 'guest', [0, 1]],
] as const)('after a login as %s the only other way to log in is offered: %s', async (lastLogin, other, calls) => {
  const host = { signInWithStore: vi.fn(), signInAsGuest: vi.fn() };
  const { stage } = await logIn();
  asEdition('tw', host);
  Global.lastLogin = lastLogin;
  await stage.open(ViewType.SettingLoginWayView);
  expect(stage.findAll('start')).toHaveLength(1);
  stage.tap(`${other}/start`);
  expect(Object.values(host).map(({ mock }) => mock.calls.length)).toEqual(calls);
});

it('a guest stays a guest until the server has taken the binding', async () => {
  const game = await openAs('tw', { os: 'android' }, 'SettingBindingView');
  const bindTo = async (idToken: string) => {
    EventCenter.dispatchEvent(EventConst.TW_ANDROID_BINDING_SUCESS, { idToken });
    await game.settle();
    return [Global.isVisitor, storage.get('twLastLoginWay') ?? '', game.stage.shows('store/done')];
  };
  game.server.seed('taken', 'new');
  expect(await bindTo('taken.1')).toEqual([true, '', false]);
  expect(await bindTo('free.1')).toEqual([false, 'google', true]);
  expect(game.server.player('free').uid).toBe(game.player.uid);
});

it('the shortcut is added, then paid, and its button leaves the home screen', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    stage: { fps: 10 },
    prepare: () => asEdition('qq', { saveAppToDesktop: (onAdded) => onAdded() }),
  });
  const { stage } = game;
  const { diamond } = Data.PlayerData;
  await stage.until(() => !stage.shows('cloudCover'));
  stage.tap('qqDeskTopNode');
  await stage.play(1);
  const promised = textsUnder(stage.find('QQDesktopView'));
  stage.tap('btnSure');
  await stage.play(1);
  expect([stage.text('btnSure'), game.player.clientData[Const.QQ_DESKTOP]]).toEqual(['Claim', 1]);
  stage.tap('btnSure');
  await stage.play(1);
  expect(Data.PlayerData.diamond - diamond).toBe(200);
  expect(isWritten(200, promised)).toBe(true);
  expect(['QQDesktopView', 'qqDeskTopNode', 'qqGroupNode'].map((name) => stage.shows(name))).toEqual([
    false,
    false,
    true,
  ]);
});

it('many goods for the shortcut are drawn smaller, so that they stay in their frame', async () => {
  const { stage } = await logIn();
  Data.desktopRewardsConfig = [{ id: 1, rewardType: Array(6).fill('gold'), rewardNum: Array(6).fill(10) }];
  await stage.open(ViewType.QQDesktopView);
  const frame = stage.find('rewards').worldBox;
  const [first, last] = [0, 5].map((index) => stage.findAll('goodsCell')[index].worldBox);
  expect([first.x > frame.x, last.x + last.width < frame.x + frame.width]).toEqual([true, true]);
});

describe('legal texts', () => {
  it.each<[Edition, Host, Language, string[]]>([
    ['wx', {}, 'zh', ['user1.txt', 'user2.txt']],
    ['qq', {}, 'zh', ['用户协议_1.txt']],
    ['tw', {}, 'tw', ['user1.txt', 'user2.txt']],
    // Without an address of its own it is a sample among the app's files, which no other program can open.
    ['tw', { isNative: true }, 'id', ['user1.txt', 'user2.txt']],
  ])('the agreement of %s %j in "%s" is %j', async (edition, host, language, files) => {
    serveTexts();
    const { stage } = await openAs(edition, host);
    await useLanguage(language);
    stage.tap('SettingView/agreement');
    await stage.until(() => stage.shows('paragraph'));
    expect(
      stage
        .findAll('paragraph')
        .map((node) => stage.text(node))
        .sort(),
    ).toEqual(files.map((file) => `legal/${language}/${file}`));
  });

  it('of a policy with hundreds of paragraphs only those in sight take memory, and the last can be read', async () => {
    const { stage } = await logIn();
    const lines = Array.from(
      { length: 300 },
      (_, index) => `${index + 1}. We collect only what the game needs to work.`,
    );
    await stage.open(ViewType.PrivacyView, { title: '', des1: lines.join('\n') });
    const shown = () => stage.findAll('paragraph').map((node) => stage.text(node));
    expect([shown().includes(lines[0]), shown().length < 60]).toEqual([true, true]);
    const scroll = stage.find('PrivacyView').getComponentsInChildren(ScrollView)[0];
    await stage.until(() => {
      scroll.scrollToBottom();
      return shown().includes(lines[299]);
    });
    expect(shown().length).toBeLessThan(60);
  });

  it('an agreement with a missing file is not shown, and leaves no loading mask', async () => {
    serveTexts({ missing: 'legal/en/user2.txt' });
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { stage } = await openAs('wx', {});
    stage.tap('SettingView/agreement');
    await stage.play(1);
    stage.tap('SettingView/close');
    expect([stage.isOpen(ViewType.PrivacyView), stage.isOpen(ViewType.SettingView)]).toEqual([false, false]);
  });

  it('the game goes on only after the player has agreed', async () => {
    const { stage } = await logIn();
    asEdition('oneapp');
    const onPassed = vi.fn();
    EventCenter.onEvent(EventConst.VERTIFY_SUCCESS, onPassed, stage);
    await stage.open(ViewType.UserAgreeView, 'xiaomi');
    stage.tap('refuse');
    UIView._ins.onBackPressed();
    expect([stage.shows('xiaomiLabel'), Boolean(storage.get('UserAgree')), onPassed.mock.calls.length]).toEqual([
      true,
      false,
      0,
    ]);
    stage.tap('agree');
    expect([stage.shows('UserAgreeView'), storage.get('UserAgree'), onPassed.mock.calls.length]).toEqual([
      false,
      '1',
      1,
    ]);
  });
});
