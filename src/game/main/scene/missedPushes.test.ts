import { expect, test } from 'vitest';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { Socket } from '#game/network/Socket';
import { postMail } from '#server/player/mail';
import { TestClient } from '#server/testing/TestClient';
import { RIVALS } from '#server/world/rivals';
import { CORPS_ENTRY, corpsBasicWith } from '#tests/headless/corps';
import { enterMainScene, type MainSceneOptions } from '#tests/headless/enterMainScene';
import { logIn, plainProtocol } from '#tests/headless/logIn';
import { fetchMissedPushes } from './missedPushes';

const ASKED = [ServerMsg.corps_show, ServerMsg.mail_show, ServerMsg.invite_show];
const MAIL = { content: 'Sorry about that.', rewards: {}, got: 1, title: 'Sheep', id: 1 };

/** Opens the main scene with a push connection, on a host that supports invitations. */
async function listen(options: MainSceneOptions) {
  const lines: { onopen: (() => void) | null }[] = [];
  const prepare = () => {
    Global.isWX = true;
    Socket.open = () => {
      const line = { send() {}, close() {}, onopen: null, onmessage: null, onclose: null, onerror: null };
      lines.push(line);
      return line;
    };
  };
  const game = await enterMainScene({ ...options, prepare });
  const open = () => lines[lines.length - 1].onopen?.();
  open();
  return { ...game, lines, open };
}

const dots = () => {
  const { mailDot, inviteInfo, pinnacleDot } = Data.PlayerData;
  return { mail: mailDot, invitation: inviteInfo.inviteDot, match: pinnacleDot.recordDot };
};

async function sleep({ stage, open, settle }: Awaited<ReturnType<typeof listen>>) {
  stage.time.jump(20_000);
  await stage.play(6);
  open();
  await stage.play(0.1);
  await settle();
}

test.each([
  ['a member of a guild', {}, true, 1],
  ['an outsider', {}, false, 1],
  // This server announces new matches only to a page that shows them.
  ['an outsider on a server that sends no news unasked', { changeLogin: plainProtocol }, false, 0],
])('%s gets what came while the device slept, and an open letter stays open', async (_, options, isMember, match) => {
  const game = await listen({ preset: 'day3', ...options });
  const { stage, server, line, player } = game;
  const bob = new TestClient({ preset: 'day3' }, 'bob', { server, serverLog: [], clock: { now: 0 } });
  if (!isMember) Http._ins.postReq(ServerMsg.corps_quit, '', updateData);
  await game.settle();
  await stage.open(ViewType.MailContentView, MAIL);
  expect(dots()).toEqual({ mail: 0, invitation: 0, match: 0 });

  bob.call('corps_send', { msg: 'Are you there?' });
  bob.edit((_player, context) => {
    postMail({ ...context, now: server.now() }, player.uid, { title: 'Raided', content: '' });
    context.world.post(player.uid, 'pinnacleDefence', { time: server.now() });
    for (const { uid } of RIVALS.slice(-5)) context.world.post(player.uid, 'guest', { uid });
  });
  const withoutNews = (answer: object) => ({ ...answer, due: undefined, pinnacleDot: undefined });
  if (match === 0) for (const path of ASKED) line.next(path, { change: withoutNews });
  await sleep(game);
  expect(dots()).toEqual({ mail: 1, invitation: 1, match });
  expect(Data.CorpsData.corpsMsgList?.[0].msg).toBe(isMember ? 'Are you there?' : undefined);
  expect(stage.isOpen(ViewType.MailContentView)).toBe(true);
});

test.each([
  ['a member', { corpsBasic: corpsBasicWith() }, 1],
  ['an outsider, whom a guild outside the list may have accepted', { corpsRecommendList: [CORPS_ENTRY] }, 1],
  ['nobody while guilds are still locked', {}, 0],
])('after missed pushes the guild is fetched by %s', async (_, record, requests) => {
  const { line, settle } = await logIn();
  Data.CorpsData = record;
  fetchMissedPushes();
  await settle();
  expect(line.count(ServerMsg.corps_show)).toBe(requests);
});

test('no message is shown when missed pushes cannot be fetched', async () => {
  const game = await listen({ preset: 'day3' });
  const before = ASKED.map((path) => game.line.count(path));
  for (const path of ASKED) game.line.next(path, { refuse: 40001 });
  await sleep(game);
  expect(ASKED.map((path, index) => game.line.count(path) - before[index])).toEqual([1, 1, 1]);
  expect(game.stage.toasts).toEqual([]);
});

test('the push connection of a page that was hidden for minutes is renewed when the page is shown again', async () => {
  const { stage, lines } = await listen({});
  for (let minute = 0; minute < 5; minute++) stage.time.jump(60_000);
  expect(lines.length).toBe(1);
  await stage.play(6);
  expect(lines.length).toBe(2);
});
