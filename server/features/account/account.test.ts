import { describe, expect, test } from 'vitest';
import { configFile } from '#config/index';
import { Const } from '#game/data/Const';
import type { LoginAnswer, Rewards } from '#game/data/records';
import { encodeContent } from '#game/network/encoding';
import { ErrorCode } from '#game/network/envelope';
import { heroRow } from '#game/rules/heroRecord';
import { countOf } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';
import { cardOf } from '../../world/cards';

const uidOf = (client: TestClient, fields: Record<string, string | number>) =>
  client.call<LoginAnswer>('user_login', fields).uid;

function moveTo(client: TestClient, id: number) {
  client.call('zone_choose', { id });
  return client.logIn();
}

test("every edition's login finds its account again, and a login that names nobody is refused", () => {
  const client = new TestClient();
  const logins: Record<string, string | number>[] = [
    { code: 'ann.1' },
    { code: 'ann.2' },
    { open_id: 'ann', token: 't' },
    { idToken: 'ann.3', user: '', guest: 0 },
    { idToken: '', user: 'ann', guest: 1 },
  ];
  expect(new Set(logins.map((fields) => uidOf(client, fields)))).toEqual(new Set([client.server.player('ann').uid]));
  expect(client.send('user_login', { open_id: 'ann', token: '' }).errcode).toBe(ErrorCode.Refused);
});

describe('zones', () => {
  test('each zone has a role of its own, which is still there when the player comes back', () => {
    const client = new TestClient({ preset: 'day3' });
    const first = client.player;
    expect(moveTo(client, 7)).toMatchObject({ zone: 7, newUser: true, teamInfo: { level: 1 } });
    expect(client.call('zone_show').zoneInfo).toMatchObject([
      { zoneId: 1, teamLevel: first.level, current: false },
      { zoneId: 7, teamLevel: 1, current: true },
    ]);
    expect(moveTo(client, 1)).toMatchObject({ uid: first.uid, zone: 1, gold: first.goods.gold });
  });

  test("a deletion takes all of the account's roles and traces, and no other's", () => {
    const client = new TestClient({ preset: 'day3' });
    const bob = client.another('bob', 'day3');
    const uids = [client.player.uid, Number(moveTo(client, 2).uid)];
    client.call('account_google_bind', { idToken: 'store.1' });
    client.edit((_, { world }) => world.ranking('any').set(uids[0], 5));
    // A new day begins with the request that deletes the role, and must not save the role again.
    client.passTime(24 * 3600);
    client.call('zone_delete', { time: 100 });

    expect(client.send('zone_delete', { time: 100 }).errcode).toBe(ErrorCode.Ok);
    expect(client.send('zone_show', { time: 101 }).errcode).toBe(ErrorCode.LoginAgain);
    bob.edit((_, { world }) => {
      const traces = uids.flatMap((uid) => [cardOf(world, uid), world.other(uid), world.ranking('any').scoreOf(uid)]);
      expect(traces.filter(Boolean)).toEqual([]);
    });
    const newLogin = client.logIn();
    expect(newLogin).toMatchObject({ zone: 1, newUser: true, teamInfo: { level: 1 } });
    expect([...uids, uidOf(client, { idToken: 'store.2' })]).not.toContain(newLogin.uid);
    expect(bob.player.level).toBeGreaterThan(1);
  });
});

test("a store account can be bound to a guest's game, unless it already has a game of its own", () => {
  const client = new TestClient();
  const bob = client.another('bob');
  expect(client.send('account_apple_bind', { idToken: 't', user: 'bob' }).errcode).toBe(ErrorCode.Refused);
  client.call('account_google_bind', { idToken: 'store.1', user: '' });
  expect(bob.send('account_google_bind', { idToken: 'store.2', user: '' }).errcode).toBe(ErrorCode.Refused);
  expect(uidOf(client, { idToken: 'store.3', guest: 0 })).toBe(client.player.uid);
  expect(uidOf(client, { user: 'bob' })).toBe(bob.player.uid);
});

test.each([
  ['setting_modify_name', { name: ' \u200b ' }],
  ['setting_modify_name', { name: 'two\nlines' }],
  ['setting_modify_name', { name: 'x'.repeat(17) }],
  ['setting_modify_name', { name: 'tester', gold: true }],
  ['setting_modify_name', { name: encodeContent('Ｆ.u c k3r') }],
  ['setting_modify_name', { name: encodeContent('大傻 逼'), gold: true }],
  ['player_auth', { name: encodeContent('[GM]Ann'), headImg: '' }],
  ['setting_modify_headImg', { headImg: 408 }],
  ['player_auth', { name: 'Ann', headImg: encodeContent('javascript://http') }],
  ['redeem_get_reward', { redeem: 'EARLYBIRD' }],
  ['zone_choose', { id: 0 }],
] as const)('%s refuses %j', (endpoint, fields) => {
  const client = new TestClient();
  client.edit((player) => Object.assign(player.goods, { diamond: 1000 }));
  expect(client.send(endpoint, fields).errcode).toBe(ErrorCode.Refused);
});

test('only the first name is free, and a harmless one may contain a blocked word', () => {
  const client = new TestClient();
  for (const name of ['Badminton', 'Badminton']) client.call('setting_modify_name', { name });
  expect(client.send('setting_modify_name', { name: 'Ann' }).errcode).toBe(ErrorCode.Refused);
});

test("the official account's present holds a card that brings an epic hero", () => {
  const client = new TestClient();
  expect(client.call('redeem_get_reward', { redeem: 'FOLLOW' })).toMatchObject({ backpack: { ceil: { box8: 1 } } });
  const { rewards } = client.call<{ rewards: Rewards }>('backpack_exchange', { type: 'box8', cnt: 1 });
  const qualities = Object.keys(rewards).map((key) => heroRow(configFile, Number(key.split('_')[1])).quality);
  expect([qualities, countOf(client.player, 'box8')]).toEqual([[3], 0]);
});

test('a gift code and the desktop shortcut pay once, whatever the client says', () => {
  const client = new TestClient();
  const before = countOf(client.player, 'diamond');
  client.call('redeem_get_reward', { redeem: ' naptime ' });
  client.call('desktop_reward');
  client.call('player_set_client_data', { key: Const.QQ_DESKTOP, val: 1 });
  client.send('redeem_get_reward', { redeem: 'NAPTIME' });
  client.send('desktop_reward');
  expect(countOf(client.player, 'diamond') - before).toBe(400);
});
