import { describe, expect, test } from 'vitest';
import { ErrorCode } from '#game/network/envelope';
import type { Handlers } from '../core/Feature';
import { Store } from '../core/Store';
import { charge, grant } from '../player/goods';
import { TestClient } from '../testing/TestClient';

const stall: Handlers = {
  shop_buy({ player, form, push }) {
    const rewards = grant(player, { diamond: 1 });
    push(player.uid, 'mailDot');
    charge(player, { gold: form.int('price') });
    if (form.flag('crash')) throw new Error('a fault');
    return { rewards };
  },
};

function shopper(options = {}) {
  const client = new TestClient({ features: [stall], ...options });
  client.edit((player) => Object.assign(player.goods, { gold: 100, diamond: 0 }));
  return client;
}

test('an answer holds what the handler returned and exactly the records that changed', () => {
  expect(shopper().call('shop_buy', { price: 30 })).toEqual({ rewards: { diamond: 1 }, gold: 70, diamond: 1 });
});

test.each([
  [{ price: 101 }, ErrorCode.Refused],
  [{ price: 'x' }, ErrorCode.Refused],
  [{ price: 5, crash: true }, ErrorCode.Fault],
])('the failed request %o changes and pushes nothing, and a server fault is told from a refusal', (fields, code) => {
  const client = shopper();
  const before = client.player;
  const pushes: unknown[] = [];
  client.server.pushes.on('push', (push) => pushes.push(push));
  expect(client.send('shop_buy', fields).errcode).toBe(code);
  expect([client.player, pushes]).toEqual([before, []]);
});

test('an endpoint without a feature is refused by name and logged once', () => {
  const client = shopper();
  client.send('smithy_show');
  expect(client.send('smithy_show').errmsg).toContain('/smithy/show');
  expect(client.serverLog).toEqual(['No feature answers /smithy/show.']);
});

describe('repeated requests', () => {
  test('get the first answer and act once, also across a restart', () => {
    const store = new Store();
    const client = shopper({ store });
    const first = client.call('shop_buy', { price: 30, time: 50 });

    const afterRestart = new TestClient({ features: [stall], store }, 'another');
    afterRestart.token = client.token;
    expect(afterRestart.call('shop_buy', { price: 30, time: 50 })).toEqual(first);
    expect(client.player.goods.gold).toBe(70);
  });

  test('leave the news of a new day to the next answer, as their own may never arrive', () => {
    const client = new TestClient();
    const read = () => client.send('illustrate_dot', { time: 50 });
    read();
    client.passTime(24 * 3600);
    read();
    const { day } = client.player;
    expect(client.send('shop_buy', { time: 51 }).errcode).not.toBe(0);
    expect(client.call('illustrate_dot', { time: 52 }).due).toMatchObject({ seenDay: day });
    expect(client.call('illustrate_dot', { time: 53 })).toEqual({});
  });

  test('do not act after a later request, even a refused one', () => {
    const client = shopper();
    client.send('shop_buy', { price: 500, time: 51 });
    expect(client.send('shop_buy', { price: 30, time: 50 }).errcode).toBe(ErrorCode.Silent);
    expect(client.player.goods.gold).toBe(100);
  });

  test('do not act again after another request of the same time', () => {
    const client = shopper();
    for (const price of [30, 1, 30]) client.send('shop_buy', { price, time: 50 });
    expect(client.player.goods.gold).toBe(70);
  });
});

describe('tokens', () => {
  test.each(['', 'undefined', '../../x.y', 'UID.0'])('"%s" opens nothing', (token) => {
    const client = shopper();
    client.token = token.replace('UID', String(client.player.uid));
    expect(client.send('shop_buy', { price: 1 }).errcode).toBe(ErrorCode.LoginAgain);
  });

  test('a login ends the session before it at once; a login that arrives twice ends neither its own session nor a later one', () => {
    const client = shopper();
    const logIn = (time: number) => client.call<{ token: string }>('user_login', { debug: client.name, time }).token;
    const buyWith = (token: string) => Object.assign(client, { token }).send('shop_buy', { price: 1 }).errcode;
    const tokens = [client.token, logIn(70), logIn(71), logIn(71), logIn(70)];
    const ended = ErrorCode.LoginAgain;
    expect(tokens.map(buyWith)).toEqual([ended, ended, 0, 0, ended]);
  });

  test('a request that was sent before a login and arrives after it does nothing', () => {
    const client = shopper();
    client.call('shop_buy', { price: 1, time: 49 });
    const { gold } = client.call('user_login', { debug: client.name, time: 51 });
    expect(client.send('shop_buy', { price: 30, time: 50 }).errcode).toBe(ErrorCode.LoginAgain);
    expect(client.player.goods.gold).toBe(gold);
  });
});

test('client data and idle time come back at the next login, for that account only', () => {
  const client = new TestClient();
  expect(client.logIn().newUser).toBe(true);
  client.call('player_set_client_data', { key: 30001, val: 2 });
  client.passTime(90);
  expect(client.logIn()).toMatchObject({ newUser: false, clientData: { 30001: 2 }, hangup_time: 90 });
  expect(client.call('user_login', { debug: 'another' }).clientData).not.toHaveProperty('30001');
});

test('client data cannot grow without end', () => {
  const client = new TestClient();
  const codes = Array.from({ length: 600 }, (_, key) => client.send('player_set_client_data', { key, val: 1 }).errcode);
  expect(codes.at(-1)).toBe(ErrorCode.Refused);
  client.call('player_set_client_data', { key: 0, val: 2 });
});
