import { expect, test } from 'vitest';
import type { MailEntry, Rewards } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { sendMail } from '../player/mail';
import { TestClient } from '../testing/TestClient';

test("a mail's goods are paid once, and deleting keeps what is unclaimed or unread", () => {
  const client = new TestClient();
  client.edit((player) => {
    const envelopes: Rewards[] = [{ diamond: 1 }, { diamond: 10 }, { diamond: 100, blue: 2 }, {}, {}];
    for (const [index, rewards] of envelopes.entries())
      sendMail(player, { title: 'Hello', content: '', rewards }, client.now + index);
  });
  const before = client.player.goods.diamond;
  const left = () => client.call<{ list: MailEntry[] }>('mail_del_all').list.map(({ id }) => id);

  client.call('mail_detail', { id: 2 });
  client.call('mail_detail', { id: 4 });
  expect(client.call('mail_get', { id: 1 }).rewards).toEqual({ diamond: 1 });
  expect(client.send('mail_get', { id: 1 }).errcode).toBe(ErrorCode.Silent);
  expect(left()).toEqual([5, 3, 2]);
  expect(client.send('mail_get', { id: 1 }).errcode).toBe(ErrorCode.Refused);

  expect(client.call('mail_get_all').rewards).toEqual({ diamond: 110, blue: 2 });
  expect(client.call('mail_get_all').rewards).toEqual({});
  expect([left(), client.records.mailDot, client.player.goods.diamond - before]).toEqual([[5], 1, 111]);
  expect(client.call('mail_detail', { id: 5 }).mailDot).toBe(0);
});

test('letters beyond the fiftieth push out old ones, but never goods that wait to be claimed', () => {
  const client = new TestClient();
  client.edit((player) => {
    sendMail(player, { title: 'Claimed', content: '', rewards: { blue: 1 } }, client.now);
    sendMail(player, { title: 'Unclaimed', content: '', rewards: { diamond: 7 } }, client.now);
  });
  const [{ id: unclaimed }, { id: claimed }] = client.player.mailbox.mails;
  client.call('mail_get', { id: claimed });
  client.edit((player) => {
    for (let count = 0; count < 60; count++) sendMail(player, { title: 'News', content: '' }, client.now);
  });
  const ids = client.call<{ list: MailEntry[] }>('mail_show').list.map(({ id }) => id);
  expect([ids.length, ids.includes(claimed)]).toEqual([51, false]);
  expect(client.call('mail_get', { id: unclaimed }).rewards).toEqual({ diamond: 7 });
});
