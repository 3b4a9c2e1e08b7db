import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { ChatMsgType } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { clearData } from '#game/data/merge';
import { nextGeneration } from '#game/data/session';
import { Toast } from '#game/module/Toast';
import { CORPS_ENTRY, corpsBasicWith, messageWith } from '#tests/headless/corps';
import { logIn } from '#tests/headless/logIn';
import { payloadsOf } from '#tests/headless/payloadsOf';
import { productionServers, ServerMsg } from './ServerMsg';
import { Socket } from './Socket';

class FakeConnection {
  readonly sent: unknown[] = [];
  onopen: (() => void) | null = null;
  onclose: (() => void) | null = null;
  onmessage: ((event: { data: unknown }) => void) | null = null;
  onerror = null;
  constructor(readonly address: string) {}
  send = (frame: string) => void this.sent.push(JSON.parse(frame));
  close = () => this.onclose?.();
}

let game: Awaited<ReturnType<typeof logIn>>;
let connections: FakeConnection[];
const latest = () => connections[connections.length - 1];
const push = (type: string, content: unknown = '') =>
  latest().onmessage?.({ data: JSON.stringify({ type, content: JSON.stringify(content) }) });

function connect() {
  const socket = new Socket();
  latest().onopen?.();
  return socket;
}

beforeEach(async () => {
  game = await logIn({ features: [{ corps_show: () => ({ corpsRecommendList: [CORPS_ENTRY] }) }] });
  connections = [];
  Socket.open = (address) => connections[connections.push(new FakeConnection(address)) - 1];
});
afterEach(() => vi.restoreAllMocks());

test('the socket reconnects quickly three times, then slowly, and quickly again once it was open', () => {
  const paceOfReconnection = () => {
    const before = latest();
    before.close();
    let ms = 0;
    for (; latest() === before && ms < 30_000; ms += 100) game.stage.time.advance(100);
    if (ms >= 1000 && ms <= 4000) return 'quick';
    return ms >= 10_000 && ms <= 20_000 ? 'slow' : ms;
  };
  connect();
  expect(Array.from({ length: 5 }, paceOfReconnection)).toEqual(['quick', 'quick', 'quick', 'slow', 'slow']);
  latest().onopen?.();
  expect(paceOfReconnection()).toBe('quick');
});

test("after a new login the old player's pushes are dropped, and the next connection names the new player", () => {
  const socket = connect();
  nextGeneration();
  Data.PlayerData.uid = 7;
  push('mailDot');
  expect(Data.PlayerData.mailDot).toBe(0);

  socket.close();
  game.stage.time.advance(4000);
  latest().onopen?.();
  push('mailDot');
  expect(latest().sent).toEqual([{ type: 'login', fromUid: 7, zoneId: 1, content: '', token: Data.PlayerData.token }]);
  expect(Data.PlayerData.mailDot).toBe(1);
});

test('missed pushes are announced after each reconnection, at most every ten seconds', () => {
  const missed = payloadsOf(EventConst.PUSHES_MISSED);
  const reopen = () => {
    latest().close();
    game.stage.time.advance(4000);
    latest().onopen?.();
    game.stage.time.advance(0);
    return missed.length;
  };
  connect();
  game.stage.time.advance(60_000);
  expect(missed.length).toBe(0);
  expect(reopen()).toBe(1);
  // The server hangs up at once.
  for (let round = 0; round < 14; round++) reopen();
  expect(missed.length).toBe(6);
  game.stage.time.advance(60_000);
  expect(missed.length).toBe(7);
});

test('a dead connection that never confirms its closing is replaced by exactly one new one', () => {
  const socket = connect();
  const dead = latest();
  const { onclose } = dead;
  dead.close = vi.fn();
  socket.close();
  expect(dead.close).toHaveBeenCalledOnce();
  socket.close();
  game.stage.time.advance(4000);
  expect(connections.length).toBe(2);
  onclose?.();
  game.stage.time.advance(30_000);
  expect(connections.length).toBe(2);
});

test('a connection that may be dead is still listened to until the next one replaces it', () => {
  const socket = connect();
  const [before] = connections;
  const close = vi.spyOn(before, 'close');
  socket.renew();
  push('mailDot');
  expect([Data.PlayerData.mailDot, close.mock.calls.length]).toEqual([1, 0]);
  game.stage.time.advance(30_000);
  expect([connections.length, close.mock.calls.length]).toEqual([2, 1]);
});

test.each([
  ['isTW', 'wx', 'ws://127.0.0.1:5173/ws'],
  ['isWX', 'wx', 'wx-prod'],
  ['isWX', 'one', 'wx-test'],
  ['isONEAPP', 'wx', 'wx-test'],
] as const)('%s on the production server of %s listens at %s', (edition, server, address) => {
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  vi.spyOn(Global, edition, 'get').mockReturnValue(true);
  vi.spyOn(productionServers, server, 'get').mockReturnValue(ServerMsg.path);
  vi.spyOn(ServerMsg, 'pathWSZWX', 'get').mockReturnValue('wx-prod');
  vi.spyOn(ServerMsg, 'pathWSCWX', 'get').mockReturnValue('wx-test');
  connect();
  expect(latest().address).toBe(address);
});

test.each([
  ['corps:dot', { corpsSignDot: 1 }, () => Data.CorpsData.corpsSignDot, ['UPDATE_MAIN_RED', 'UPDATE_CORPS_MAIN_VIEW']],
  ['corps:chat', messageWith({ uid: 1 }), () => Data.CorpsData.corpsMsgList?.[0].uid, ['UPDATE_CORPS_CHAT_ADD_MSG']],
  [
    'corps:chat',
    { at: 1, type: ChatMsgType.SystemTip, msg: 'A notice without a sender' },
    () => Data.CorpsData.corpsMsgList?.[0].at,
    ['UPDATE_CORPS_CHAT_ADD_MSG'],
  ],
  ['inviteDot', '', () => Data.PlayerData.inviteInfo.inviteDot, ['UPDATE_MAIN_RED']],
  ['pinRecord', '', () => Data.PlayerData.pinnacleDot.recordDot, ['UPDATE_ACIVITY_RED']],
])('%s reaches the store and is announced', (type, content, mark, events) => {
  const dispatch = vi.spyOn(EventCenter, 'dispatchEvent');
  connect();
  push(type, content);
  const announced = dispatch.mock.calls.map(([name]) => name);
  expect([mark(), announced]).toEqual([1, expect.arrayContaining(events)]);
});

test('a disbanded guild is announced at once, and its record is emptied when the new state has come', async () => {
  const toast = vi.spyOn(Toast, 'show').mockImplementation(() => {});
  Data.CorpsData = { corpsBasic: corpsBasicWith(), corpsMsgList: [messageWith()] };
  connect();
  push('corps:disband');
  expect(toast).toHaveBeenCalledWith('Your Legion has been disbanded.');
  await game.settle();
  expect(Data.CorpsData).toEqual({ corpsMsgList: [], corpsAskList: [], corpsRecommendList: [CORPS_ENTRY] });
});

test('broken and unknown pushes, and marks for records that are not there, change nothing', () => {
  const dispatch = vi.spyOn(EventCenter, 'dispatchEvent');
  connect();
  clearData();
  for (const data of ['{"type":', 'null', '{"type":"corps:dot","content":"{"}']) latest().onmessage?.({ data });
  for (const type of ['corps:chat', 'rabbit', 'inviteDot', 'pinRecord', 'hotUpdate', 'constructor']) push(type);
  expect([Data.PlayerData, Data.CorpsData, dispatch.mock.calls]).toEqual([{}, {}, []]);
});
