import { expect, test } from 'vitest';
import { MOST_COMPUTER_GUESTS } from '#config/invitations';
import type { InviteInfo } from '#game/data/records';
import { TestClient } from '../testing/TestClient';

const infoOf = (client: TestClient) => client.call<{ inviteInfo: InviteInfo }>('invite_show').inviteInfo;

test('only a new player who comes by the link counts, and each reward is paid once', () => {
  const client = new TestClient({ preset: 'day3' });
  const { shareCode } = client.logIn();
  client.another('old', 'guided');
  const before = infoOf(client).totalNum;
  const claims = (bid: number) => client.send('invite_got', { bid }).errcode === 0;
  for (const debug of ['ann', 'ann', 'old']) client.call('user_login', { debug, shareCode });
  client.call('user_login', { debug: 'cat', shareCode: '../1' });
  // Second roles of the guest and of the host.
  for (const [debug, person] of [['ann', client.another('ann')] as const, ['tester', client] as const]) {
    person.call('zone_choose', { id: 2 });
    client.call('user_login', { debug, shareCode });
  }
  expect([infoOf(client).totalNum - before, claims(2)]).toEqual([1, false]);

  client.call('user_login', { debug: 'bob', shareCode });
  expect(infoOf(client)).toMatchObject({ inviteDot: 1, invitedList: [{}, { name: 'ann' }, { name: 'bob' }] });
  expect([claims(2), claims(2), infoOf(client).inviteDot]).toEqual([true, false, 0]);
});

test('the host gets a red dot when enough guests have come, even without a request of his own in between', () => {
  const client = new TestClient({ preset: 'day3' });
  const { shareCode } = client.logIn();
  const pushed: string[] = [];
  client.server.pushes.on('push', ({ type }) => pushed.push(type));
  for (const debug of ['ann', 'bob']) client.call('user_login', { debug, shareCode });
  expect(pushed).toEqual(['inviteDot']);
});

test("the day's share rewards are claimed in order, shares pay nothing after the last, and each day of sharing brings one guest", () => {
  const client = new TestClient({ preset: 'day3' });
  const share = () => client.call('share_share_one', { share: 1 }).rewards?.diamond ?? 0;
  const claims = (id: number) => client.send('share_got', { id }).errcode === 0;
  const before = infoOf(client).totalNum;
  expect([claims(1), share(), share(), share()]).toEqual([false, 5, 5, 5]);
  expect([2, 1, 1, 2, 3].map(claims)).toEqual([false, true, false, true, false]);
  expect([share(), share(), share(), claims(3)]).toEqual([5, 5, 0, true]);
  expect(infoOf(client).totalNum).toBe(before + 1);

  for (let day = 0; day < 12; day++) {
    client.passTime(24 * 3600);
    share();
  }
  expect(client.call('share_show')).toMatchObject({
    shares: 1,
    gotInfo: 0,
    inviteInfo: { totalNum: MOST_COMPUTER_GUESTS },
  });
});
