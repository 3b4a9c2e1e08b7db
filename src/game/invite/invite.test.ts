import { expect, test, vi } from 'vitest';
import { shareRewards } from '#config/invitations';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { FriendHost, OpenDataMessage } from '#game/platform/adapter';
import { goodsInRow, goodsUnder, textsUnder } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { logIn } from '#tests/headless/logIn';
import type { InviteShareView } from './InviteShareView';
import inviteEntry from './invite.entry';

/** The daily share in a chat app, whose downloads end when the test says so. */
async function openDailyShare(edition: 'wx' | 'qq') {
  const game = await logIn({ preset: 'day3' });
  game.server.edit('tester', ({ invitations }) => Object.assign(invitations, { today: { shares: 1, gotInfo: 1 } }));
  const { stage } = game;
  const messages: OpenDataMessage[] = [];
  const downloads: Parameters<FriendHost['downloadFile']>[0][] = [];
  const canvas = { width: 0, height: 0 } as HTMLCanvasElement;
  asEdition(edition, {
    apiWindow: () => ({
      getOpenDataContext: () => ({ canvas, postMessage: (message) => void messages.push(message) }),
      getSystemInfoSync: () => ({ windowWidth: 375, windowHeight: 667 }),
      authorize: ({ fail }) => fail(),
      downloadFile: (options) => void downloads.push(options),
    }),
  });
  Data.PlayerData.shareConfigs = [{ desc: '', img: 'https://example.com/a.png' }];
  async function tap(name: string) {
    await stage.play(0.6);
    stage.tap(name);
    await game.settle();
  }
  async function shared(success: boolean) {
    EventCenter.dispatchEvent(EventConst.WX_SHARE_FRIEND, { success });
    await game.settle();
  }
  await stage.open(ViewType.InviteShareView, {});
  await shared(true);
  await tap('shareTab');
  return { game, stage, messages, downloads, tap, shared };
}

test('on QQ, the friend list is there only while its page is shown, and only then does a share count', async () => {
  const { game, stage, messages, downloads, tap, shared } = await openDailyShare('qq');
  expect(stage.text('ShareNode/task')).toBe('Friends still to share with today: 2');
  expect([1, 2].map((slot) => stage.text(`ShareNode/count${slot}`))).toEqual(
    shareRewards[1].rewardNum.map((count) => `x${count}`),
  );
  const { sharePage } = stage.view<InviteShareView>(ViewType.InviteShareView);
  expect(sharePage.icons.map(({ path }) => path)).toEqual(shareRewards[1].rewardType.map(getRwdPath));
  downloads[0].success({ tempFilePath: 'local.png' });
  await shared(false);
  await shared(true);
  await tap('inviteTab');
  // The picture for the list that the share has refreshed comes only now, after the player has left the page.
  downloads[1].success({ tempFilePath: 'local.png' });
  await tap('shareTab');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  downloads[2].fail('No connection');
  expect(warn).toHaveBeenCalledOnce();
  expect(messages.map(({ viewType }) => viewType)).toEqual(['invite', 'inviteMark', 'closeInvite']);
  expect(messages[0].data).toMatchObject({ width: 702, x: 0, shareImg: 'local.png', descArr: { length: 5 } });
  expect(game.player.invitations.today.shares).toBe(2);
});

test("WeChat's friend list comes with the picture's address, also to whoever refuses to show his friends", async () => {
  const { messages, downloads } = await openDailyShare('wx');
  expect(messages).toMatchObject([{ viewType: 'invite', data: { shareImg: 'https://example.com/a.png' } }]);
  expect(downloads).toEqual([]);
});

test('each reward for invitations names its number of friends and its goods, and the record lists who has come', async () => {
  const { stage } = await logIn({
    preset: 'day3',
    setUp: ({ invitations }) => Object.assign(invitations, { guests: [1001, 1002], claimed: [1] }),
  });
  await stage.open(ViewType.InviteShareView, {});
  for (const { id, accInvitationNum, rewardType, rewardNum } of Data.inviteNewConfig.slice(1)) {
    const rung = stage.find(`rung${id}`);
    expect(goodsUnder(rung)).toEqual(goodsInRow(rewardType, rewardNum));
    expect(textsUnder(rung)).toEqual(
      expect.arrayContaining([`Invite ${accInvitationNum} friends`, `2/${accInvitationNum}`]),
    );
  }
  await stage.play(0.6);
  stage.tap('InviteNode/record');
  await stage.until(() => stage.shows('guest'));
  expect(stage.findAll('guest').map((guest) => stage.text(guest))).toEqual(
    Data.PlayerData.inviteInfo.invitedList.map(({ name }, place) => `${place + 1} ${name} Invited`),
  );
});

test('the daily box shows the right progress after the answer to its claim was lost', async () => {
  const game = await logIn({ preset: 'day3' });
  game.server.edit('tester', ({ invitations }) => Object.assign(invitations, { today: { shares: 1, gotInfo: 0 } }));
  const { stage } = game;
  await stage.open(ViewType.InviteShareView, {});
  await stage.play(0.6);
  stage.tap('shareTab');
  await game.settle();
  game.line.next(ServerMsg.share_got, { forGood: 'cutAnswer' });
  stage.tap('ShareNode/box');
  await game.settle();
  expect(stage.text('ShareNode/progress')).toBe('Shared today: 1/3');
});

test('the invitations open with what the login has brought if the server sends nothing new', async () => {
  const { stage, line, settle } = await logIn({ preset: 'day3' });
  line.next(ServerMsg.invite_show, { change: () => ({}) });
  inviteEntry.open(new RequestLock());
  await settle();
  await stage.until(() => stage.shows('InviteNode/record'));
});
