/** The queue against a server that the test plays by hand, and that does not recognise repeats. */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { director, Node, Prefab } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import { nextGeneration } from '#game/data/session';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { openGame } from '#tests/headless/openGame';
import { Http } from './Http';
import { RequestLock } from './RequestLock';
import { ServerMsg } from './ServerMsg';
import type { WireOutcome, WireRequest } from './transport';

const { shop_buy: BUY, snow_show: SHOW, sign_got: SIGN }: Record<string, string> = ServerMsg;
const CUT: WireOutcome = { kind: 'error', error: 'cut' };
const answer = (errcode: number, more = {}): WireOutcome => ({
  kind: 'answer',
  body: JSON.stringify({ errcode, errmsg: 'No.', data: { gold: 5 }, ...more }),
});

let stage: Awaited<ReturnType<typeof openGame>>;
let sent: (WireRequest & { end(outcome: WireOutcome): void })[];
let ended: string[];
let toasts: string[];

const paths = () => sent.map(({ address }) => new URL(address).pathname);
const endLast = (outcome: WireOutcome) => sent.at(-1)?.end(outcome);
const handlers = (name: string) =>
  [
    () => void ended.push(`${name} success`),
    (refusal?: { errcode: number }) => void ended.push(`${name} error ${refusal?.errcode ?? '-'}`),
  ] as const;

const touchScreen = () => stage.tapAt({ x: 0, y: 0 });

beforeEach(async () => {
  stage = await openGame();
  [sent, ended, toasts] = [[], [], []];
  vi.spyOn(Toast, 'show').mockImplementation((text) => void toasts.push(text));
  director.addScene('LoadingScene', async () => new Prefab(() => new Node()));
  Http.deleteIns();
  Http._ins.transport = (request, end) => {
    sent.push({ ...request, end });
    return () => {};
  };
  Data.PlayerData.token = 'a+b=';
  Global.MainSceneOpen = true;
});

afterEach(() => vi.restoreAllMocks());

test('requests carry the form, a time that never repeats, and the headers', () => {
  const now = stage.time.now();
  Http._ins.postReq(ServerMsg.user_login, '');
  Http._ins.getReq<string>(SHOW, 'id=1');
  Http._ins.postReq<string>(BUY, 'id=2');
  endLast(answer(0));
  stage.time.advance(250);
  endLast(answer(0));

  const [login, get, post] = sent;
  expect([login.body, get.address, post.body]).toEqual([
    `time=${now}`,
    `${ServerMsg.path}${SHOW}?id=1&time=${now + 1}`,
    `id=2&time=${now + 250}`,
  ]);
  expect(login.headers).toMatchObject({ version: 'v3.0.6', lang: 'en', system_lang: '', lastURL: '', lastSpeed: '0' });
  expect(login.headers).not.toHaveProperty('Authorization');
  expect(get.headers).not.toHaveProperty('system_lang');
  expect(post.headers).toMatchObject({ lastURL: SHOW, lastSpeed: '250', Authorization: 'a%2Bb%3d' });
});

test.each<[string, WireOutcome | undefined, string, string[], string?]>([
  ['an answer', answer(0), 'success', []],
  ['a refusal', answer(7), 'error 7', ['No.']],
  ['a silent refusal', answer(40003), 'error 40003', []],
  ['a cut', CUT, 'error -', ['Request Error'], 'onerror'],
  ['an abort', { kind: 'abort' }, 'error -', [], 'onabort'],
  ['a time-out', undefined, 'error -', ['Request Timeout'], 'ontimeout'],
  ['half an answer', { kind: 'answer', body: '{"errcode":0,"da' }, 'error -', []],
  ['JSON that is no envelope', { kind: 'answer', body: 'null' }, 'error -', []],
])('%s ends the request once and the next one leaves', (_name, outcome, ending, shown, report) => {
  Http._ins.postReq(BUY, '', ...handlers('buy'));
  Http._ins.postReq(SIGN, '');
  expect(paths()).toEqual([BUY]);
  if (outcome) sent[0].end(outcome);
  else stage.time.advance(10_000);
  sent[0].end(answer(0));
  sent[1].end(answer(0));

  expect([ended, toasts]).toEqual([[`buy ${ending}`], shown]);
  expect(paths()).toEqual(report ? [BUY, SIGN, ServerMsg.player_log] : [BUY, SIGN]);
  if (report) expect(sent[2].body).toContain(`action=前端日志&params={"url":"${BUY}","msg":"${report}"`);
});

test('an answer that is cut off at any point ends its request as failed, and the queue goes on', () => {
  const body = JSON.stringify({
    errcode: 0,
    errmsg: '',
    data: { heroes: new Array(40).fill({ uuid: 101, name: '"}' }) },
  });
  for (let length = 0; length <= body.length; length++) {
    Http._ins.postReq(BUY, '', ...handlers('buy'));
    endLast({ kind: 'answer', body: body.slice(0, length) });
  }
  expect(ended).toEqual([...new Array(body.length).fill('buy error -'), 'buy success']);
});

test('a ban shows its screen and no toast', async () => {
  Http._ins.postReq(BUY, '', ...handlers('buy'));
  Http._ins.postReq(SIGN, '');
  endLast(answer(40004));
  await stage.until(() => stage.shows('ForbidView'));
  expect([ended, toasts, paths()]).toEqual([['buy error 40004'], [], [BUY, SIGN]]);
});

test('a handler that throws is reported, and the request that it made goes to the end of the queue', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  Http._ins.postReq(BUY, '', () => {
    Http._ins.getReq(SHOW, '');
    throw new Error('a fault');
  });
  Http._ins.postReq(SIGN, '');
  endLast(answer(0));
  endLast(answer(0));
  expect(paths()).toEqual([BUY, SIGN, SHOW]);
  expect(takeErrors()).toEqual([expect.stringContaining(BUY)]);
});

test('a player who has tapped and waits long sees one waiting note, until the last answer has come', () => {
  const note = () => stage.findAll('waitNote').length;
  const told = (ms: number) => {
    stage.time.advance(ms);
    return note();
  };
  Http._ins.getReq(SHOW, '');
  touchScreen();
  Http._ins.getReq(SHOW, '', undefined, undefined, { quiet: true });
  Http._ins.postReq(ServerMsg.player_set_client_data, 'key=1&val=1');
  expect(told(9000)).toBe(0);
  endLast(answer(0));
  endLast(answer(0));
  endLast(answer(0));

  // The screen that the tap has opened had to be loaded.
  Http._ins.getReq(SHOW, '');
  Http._ins.postReq(BUY, '');
  // As the phone wakes, the answers may be there at once.
  stage.time.jump(8000);
  expect([note(), told(900), told(100)]).toEqual([0, 0, 1]);
  endLast(answer(0));
  expect(note()).toBe(1);
  endLast(answer(0));
  expect([note(), toasts]).toEqual([0, []]);
});

test('failures are reported at most every three seconds', () => {
  for (const wait of [0, 3000, 1]) {
    stage.time.advance(wait);
    Http._ins.postReq(BUY, '');
    endLast(CUT);
    endLast(answer(0));
  }
  expect(paths()).toEqual([BUY, ServerMsg.player_log, BUY, BUY, ServerMsg.player_log]);
});

test('while the server does not answer, each error report that fails shows a message too', () => {
  Http._ins.postReq(BUY, '');
  stage.time.advance(30_000);
  expect(toasts).toEqual(new Array(3).fill('Request Timeout'));
});

test('a listener to several records is called once per answer, also for records that changed with time alone', () => {
  const heard = vi.fn();
  const stop = followRecords(['gold', 'energy'], heard, stage);
  const due = { gold: 5, energy: 9 };
  Http._ins.postReq(BUY, '', (changes) => updateData(changes));
  endLast(answer(0, { data: { ...due, due } }));
  expect([heard.mock.calls.length, Data.PlayerData.energy]).toEqual([1, 9]);
  Http._ins.postReq(BUY, '', () => {});
  endLast(answer(0, { data: { ...due, due: { energy: 8 } } }));
  stop();
  expect([heard.mock.calls.length, Data.PlayerData.energy]).toEqual([2, 8]);
});

test('a newer version is announced before the handler runs', () => {
  vi.spyOn(Global, 'version', 'get').mockReturnValue('3.0.6');
  EventCenter.onEvent(EventConst.NEED_UPDATE, () => ended.push('update'), stage);
  for (const version of ['3.0.6', '3.0.7']) {
    Http._ins.postReq(BUY, '', ...handlers(version));
    endLast(answer(0, { version }));
  }
  EventCenter.offOwner(stage);
  expect(ended).toEqual(['3.0.6 success', 'update', '3.0.7 success']);
});

test("the publisher's log is sent without the game's headers, and any answer to it is a success", () => {
  Http._ins.postReq<string>('https://logs.example.com/in', '{"a":1}', ...handlers('log'), { isLog: true });
  endLast(answer(40005));
  expect(sent[0]).toMatchObject({ address: 'https://logs.example.com/in', body: '{"a":1}' });
  expect([Object.keys(sent[0].headers), ended]).toEqual([['Content-Type'], ['log success']]);
});

test.each([answer(0), answer(40003), CUT])('a lock lets one request through and opens after %o', (outcome) => {
  const lock = new RequestLock();
  lock.postReq(BUY, '', ...handlers('first'));
  lock.postReq(BUY, '', ...handlers('second'));
  expect(lock.locked).toBe(true);
  endLast(outcome);
  expect([lock.locked, paths().filter((path) => path === BUY).length, ended.length]).toEqual([false, 1, 1]);
});

test('a request that is repeated on a reopened page is sent once, and answered there', () => {
  const [before, reopened] = [new RequestLock(), new RequestLock()];
  before.postReq<string>(BUY, 'id=1', ...handlers('before'));
  new RequestLock().postReq(SIGN, '');
  reopened.postReq<string>(BUY, 'id=1', ...handlers('reopened'));
  expect([before.locked, reopened.locked]).toEqual([false, true]);
  reopened.postReq<string>(BUY, 'id=2', ...handlers('ignored'));
  endLast(answer(0));
  endLast(answer(0));
  expect([paths(), ended, reopened.locked]).toEqual([[BUY, SIGN], ['before error -', 'reopened success'], false]);
});

test.each([
  ['a repeated purchase once a day', true, ['id=1&seenDay=1', 'id=2&seenDay=1', 'id=1&seenDay=2']],
  ['a repeated choice each time', 'choice', ['id=1&seenDay=1', 'id=2&seenDay=1', 'id=1&seenDay=1', 'id=1&seenDay=2']],
] as const)('the queue sends %s', (_, once, expected) => {
  for (const [id, day] of [
    [1, 1],
    [2, 1],
    [1, 1],
    [1, 2],
  ]) {
    Data.PlayerData.seenDay = day;
    new RequestLock().postReq<string>(BUY, `id=${id}`, undefined, undefined, { once });
  }
  for (const _ of expected) endLast(answer(0));
  expect(sent.map(({ body }) => body?.replace(/&time=.*/, ''))).toEqual(expected);
});

describe('a new login', () => {
  test.each([
    ['its button', () => stage.tap('CommonTipView/confirm')],
    ['the back key', () => UIView._ins.onBackPressed()],
  ])('begins after a dialog, shown over another one and an input block, is answered by %s', async (_, respond) => {
    touchScreen();
    Http._ins.postReq(BUY, '', ...handlers('buy'));
    Http._ins.postReq(SIGN, '', ...handlers('sign'));
    await UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, { title: 'Sell it?', des: '' });
    UIView._ins.clickBlock.raise(stage);
    UIView._ins.showLoading();
    endLast(answer(40005));
    await stage.play(11);
    expect(stage.text('CommonTipView')).toContain('Network Error');
    // No answer will come.
    expect([paths(), ended, stage.shows('waitNote')]).toEqual([[BUY], [], false]);

    respond();
    await stage.until(() => director.scene.name === 'LoadingScene');
    expect([paths(), ended, Data.PlayerData.token]).toEqual([[BUY], ['buy error -', 'sign error -'], undefined]);
    Http._ins.postReq(ServerMsg.user_login, '');
    expect(paths()).toEqual([BUY, ServerMsg.user_login]);
  });

  test('begins also when its dialog is closed by another screen', async () => {
    Http._ins.postReq(BUY, '', ...handlers('buy'));
    endLast(answer(40005));
    await stage.play(0.1);
    UIView._ins.destroyView(ViewType.CommonTipView);
    await stage.until(() => director.scene.name === 'LoadingScene', 1);
    expect(ended).toEqual(['buy error -']);
  });

  test('that the player begins before its dialog has loaded gets through', async () => {
    Http._ins.postReq(BUY, '', ...handlers('buy'));
    endLast(answer(40005));
    nextGeneration();
    Http._ins.postReq(ServerMsg.user_login, '', ...handlers('login'));
    await stage.play(0.1);
    endLast(answer(0));
    expect(ended).toEqual(['buy error -', 'login success']);
  });

  test('ignores late answers to the old one, and sends none of its leftover requests', () => {
    Http._ins.postReq(BUY, '', handlers('buy')[0], () => Http._ins.postReq(BUY, '', ...handlers('again')));
    Http._ins.reLogin();
    Http._ins.postReq(ServerMsg.user_login, '', ...handlers('login'));
    sent[0].end(answer(0));
    expect(ended).toEqual(['again error -']);
    endLast(answer(0));
    expect([paths(), ended.at(-1)]).toEqual([[BUY, ServerMsg.user_login], 'login success']);
  });

  test('may be started by a handler', () => {
    Http._ins.postReq(ServerMsg.zone_choose, 'id=1', () => {
      Http._ins.reLogin();
      Http._ins.postReq(ServerMsg.user_login, '', ...handlers('login'));
    });
    Http._ins.postReq(BUY, '', ...handlers('buy'));
    endLast(answer(0));
    endLast(answer(0));
    expect(paths()).toEqual([ServerMsg.zone_choose, ServerMsg.user_login]);
    expect(ended).toEqual(['buy error -', 'login success']);
  });

  test('turns the answer to a request of the login before into a failure', () => {
    Http._ins.getReq(SHOW, '', ...handlers('old'));
    nextGeneration();
    Http._ins.getReq(SHOW, '', ...handlers('new'));
    endLast(answer(0));
    endLast(answer(0));
    expect(ended).toEqual(['old error -', 'new success']);
  });
});

test('quiet requests fail without a message, but a ban is shown', async () => {
  const lock = new RequestLock({ quiet: true });
  for (const outcome of [answer(7), answer(40004)]) {
    lock.getReq(SHOW, '', ...handlers('lock'));
    lock.postReq(BUY, '', ...handlers('lock'));
    endLast(outcome);
  }
  Http._ins.postReq(BUY, '', ...handlers('post'), { quiet: true });
  endLast(answer(7));
  expect([ended, toasts]).toEqual([['lock error 7', 'lock error 40004', 'post error 7'], []]);
  await stage.until(() => stage.shows('ForbidView'));

  sent = [];
  Http._ins.getReq(SHOW, '', undefined, undefined, { quiet: true });
  endLast({ kind: 'error', error: 'cut' });
  // If the report of that failure fails too, the player isn't told either.
  endLast({ kind: 'error', error: 'cut' });
  expect([paths(), toasts]).toEqual([[SHOW, ServerMsg.player_log], []]);
});
