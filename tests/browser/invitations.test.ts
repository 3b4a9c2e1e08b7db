/** Plays in a chat app, from a share with a friend to the box and the ladder of invitations. */
import { expect, test } from 'vitest';
import { play } from './harness/play';

test('a share to a friend fills the box and brings a guest, for whom the ladder pays', async () => {
  const game = await play({
    host: { edition: 'wx', uname: 'tester' },
    preset: 'day3',
    setUp: ({ invitations }) => Object.assign(invitations, { guests: [], claimed: [] }),
  });
  await game.tap('inviteNode');
  await game.see('rung1/progress', '0/1');
  await game.tap('shareTab');
  await game.page.getByRole('button', { name: 'Allow' }).click();
  const { x, y } = await game.see('ShareNode/friends');
  const firstFriend = { x: x + 230, y: y - 180 };
  await game.shot('invite/InviteShareView-host');
  await game.finger.tap(firstFriend);
  await game.see('ShareNode/progress', /1\/1/);
  await game.tap('ShareNode/box');
  await game.firstInReach(['CommonRewardView/anywhere']);
  // The friend's button lies under this tap, and the host's program hears it too.
  await game.finger.tap(firstFriend);
  await game.gone('CommonRewardView');

  await game.tap('inviteTab');
  await game.tap('rung1/go');
  await game.tap('CommonRewardView/anywhere');
  await game.see('rung1/claimed');
  await game.tap('InviteNode/record');
  await game.see('InviteRecordView/guest');
  expect(game.player.invitations).toMatchObject({ claimed: [1], today: { shares: 1, gotInfo: 1 } });
  expect(game.problems).toEqual([]);
});
