import { expect, test, vi } from 'vitest';
import { NOTICES } from '#config/notices';
import { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Rewards } from '#game/data/records';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { handlePush } from '#game/network/pushes';
import { ServerMsg } from '#game/network/ServerMsg';
import { HOUR_MS } from '#server/core/calendar';
import { sendMail } from '#server/player/mail';
import { SYNC_PATH } from '#server/service/GameServer';
import { goodsUnder } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { logIn, plainProtocol } from '#tests/headless/logIn';
import mailEntry from './mail.entry';
import { NoticeItem, NoticeItemRichTextClick } from './NoticeItem';

async function withUnreadNotices() {
  const game = await logIn({ preset: 'day1', setUp: (player) => Object.assign(player, { noticeSeen: 0 }) });
  async function closeMail() {
    await game.settle();
    await game.stage.play(0.6);
    game.stage.tap('MailView/back');
    await game.stage.play(3);
    await game.settle();
  }
  return { ...game, closeMail };
}

test('unread notices open by themselves, but not again and again when they fail to load', async () => {
  const { stage, line, closeMail } = await withUnreadNotices();
  const { level } = Data.TeamData;
  Data.TeamData.level = 9;
  expect(mailEntry.openNews()).toBeUndefined();
  Data.TeamData.level = level;
  line.next(ServerMsg.player_notice_show, { refuse: 1 });
  await stage.open(ViewType.BattleView);
  await stage.until(() => stage.isOpen(ViewType.MailView));
  await closeMail();
  expect([stage.isOpen(ViewType.MailView), Data.PlayerData.noticeDot]).toEqual([false, 1]);

  await stage.open(ViewType.MailView, { sel: 1 });
  await closeMail();
  expect(stage.findAll('notice').map((notice) => stage.text(notice.find('title') ?? notice))).toEqual(
    NOTICES.map(({ title }) => title.en),
  );
  expect([stage.shows('MailView/notice'), Data.PlayerData.noticeDot]).toEqual([true, 0]);
  await closeMail();
  expect(stage.isOpen(ViewType.MailView)).toBe(false);
});

test('a letter that comes while the mail is open joins the list', async () => {
  const { stage, server, settle } = await logIn({ preset: 'day1' });
  await stage.open(ViewType.MailView, { sel: 1 });
  await settle();
  server.edit('tester', (player) => sendMail(player, { title: 'Sheep', content: '' }, server.now()));
  handlePush('{"type":"mailDot"}');
  await settle();
  expect(stage.text('mail1/title')).toBe('Sheep');
});

test('a new letter lights the red dot of the mail on the home screen at once', async () => {
  const { stage } = await logIn({ preset: 'day1' });
  Data.PlayerData.noticeDot = 0;
  await stage.open(ViewType.BattleView);
  const isLit = () => stage.find('BattleView').find('btnMail')?.find('red')?.active;
  const before = isLit();
  handlePush('{"type":"mailDot"}');
  expect([before, isLit()]).toEqual([false, true]);
});

test('"Claim all" is lit only for unclaimed goods, and "Delete all" only for read mail', async () => {
  const { stage, server, settle } = await logIn({ preset: 'day1' });
  const litFor = async (rewards: Rewards, got = false) => {
    server.edit('tester', (player) => {
      player.mailbox.mails = [];
      sendMail(player, { title: 'Hi', content: '', rewards }, server.now());
      Object.assign(player.mailbox.mails[0], { id: 1, got });
    });
    await stage.open(ViewType.MailView, { sel: 1 });
    await settle();
    expect(stage.shows('mail1/red'), 'there are goods to claim').toBe(Object.keys(rewards).length > 0 && !got);
    const lit = ['claimAll', 'deleteAll'].filter((name) => stage.find(name).getComponent(Candy)?.paint !== 'grey');
    expect(stage.shows('MailView/read')).toBe(got);
    stage.tap('mail1');
    await settle();
    await stage.play(1);
    expect(stage.shows('MailContentView/taken')).toBe(got);
    UIView._ins.destroyView(ViewType.MailContentView);
    UIView._ins.destroyView(ViewType.MailView);
    return lit;
  };
  expect(await litFor({})).toEqual([]);
  expect(await litFor({ gold: 1 })).toEqual(['claimAll']);
  expect(await litFor({ gold: 1 }, true)).toEqual(['deleteAll']);
});

test('letters are marked in the list as soon as they are read or their goods claimed, one by one or all', async () => {
  const { stage, settle, server } = await logIn({ preset: 'day1' });
  const goods: (Rewards | undefined)[] = [undefined, { diamond: 7, gold: 1 }, { gold: 2 }];
  server.edit('tester', (player) => {
    player.mailbox = { mails: [], lastId: 0 };
    for (const [index, rewards] of goods.entries())
      sendMail(player, { title: `Title ${index}`, content: `Text ${index}`, rewards }, server.now() - index * HOUR_MS);
  });
  await stage.open(ViewType.MailView, { sel: 1 });
  await settle();
  expect([1, 2, 3].map((id) => stage.text(`mail${id}`))).toEqual([
    'Title 0 Just now',
    'Title 1 1h ago',
    'Title 2 2h ago',
  ]);
  const readAfter = async (...taps: string[]) => {
    for (const name of taps) {
      stage.tap(name);
      await settle();
      await stage.play(0.8);
    }
    UIView._ins.destroyView(ViewType.CommonRewardView);
    return [1, 2, 3].map((id) => stage.shows(`mail${id}/read`));
  };
  const isDotDue = async () => {
    Data.PlayerData.mailDot = 0;
    mailEntry.fetchDot();
    await settle();
    return Data.PlayerData.mailDot > 0;
  };
  expect(await isDotDue()).toBe(true);
  await readAfter('mail2');
  expect(stage.text('MailContentView')).toBe('Title 1 Dear Adventurer: Text 1 7 1 Confirm Claim');
  expect(goodsUnder(stage.find('MailContentView'))).toEqual(['diamond 7', 'gold 1']);
  expect(await readAfter('MailContentView/claim')).toEqual([false, true, false]);
  expect(await readAfter('mail1', 'MailContentView/confirm')).toEqual([true, true, false]);
  expect(await readAfter('claimAll')).toEqual([true, true, true]);
  expect(await isDotDue()).toBe(false);
});

test.each([
  ['a server that recognises repeats', undefined],
  ['a server that recognises no repeats', plainProtocol],
])('a re-sync closes a letter only if its goods were claimed without an answer; with %s', async (_, changeLogin) => {
  const { stage, line, settle, player } = await logIn({
    preset: 'day1',
    changeLogin,
    setUp: (account) => sendMail(account, { title: 'Hi', content: '', rewards: { gold: 1 } }, 0),
  });
  const { id } = player.mailbox.mails[0];
  await stage.open(ViewType.MailContentView, { id, title: 'Hi', content: '', rewards: { gold: 1 }, got: 0 });
  Http._ins.refetchState();
  await settle();
  expect(stage.isOpen(ViewType.MailContentView)).toBe(true);
  for (const path of [ServerMsg.mail_get, ServerMsg.mail_detail]) line.next(path, { forGood: 'cutAnswer' });
  line.next(SYNC_PATH, { delay: 1000 });
  stage.tap('claim');
  await stage.until(() => !Http._ins.isSure);
  stage.tap('claim');
  await settle();
  expect(stage.isOpen(ViewType.MailContentView)).toBe(false);
});

test('a notice can use only the four known links, and they open only web addresses', async () => {
  const { stage, settle } = await withUnreadNotices();
  const openPage = vi.fn();
  asEdition('tw', { openPage });
  await stage.open(ViewType.MailView);
  await settle();
  const view = UIView._ins.getView(ViewType.MailView);
  const [notice] = view?.getComponentsInChildren(NoticeItem) ?? [];
  notice.data = { title: '', content: `<on click="destroy">a</on><on click='openfacebook'>b</on>` };
  expect(notice.body.string).toBe('<on>a</on><on click="openfacebook">b</on>');

  Object.assign(Data.envConf, { facebook: 'https://example.com/page', facebook2: 'javascript:alert(1)' });
  const links = notice.body.node.getComponent(NoticeItemRichTextClick);
  links?.openfacebook();
  links?.openfacebook2();
  expect(openPage.mock.calls).toEqual([['https://example.com/page']]);
});
