import { setImmediate as answers } from 'node:timers/promises';
import { runInNewContext } from 'node:vm';
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import type { OpenDataMessage } from '#game/platform/adapter';
import type { Friend, HostTouch, OpenDataHost } from '../../src/openDataContext/host';
import { buildProgram } from './program';

const friend = (openid: string): Friend => ({ openid, nickname: openid, avatarUrl: '' });
const LIST = { width: 702, height: 500, x: 0, y: -313, myOpenId: 'me' };
const WORDS = { emptyStr: 'Nobody', shareGet: 5, btnStr: 'Share', descArr: ['Is good at napping.'] };

test('the built list of friends needs nothing but its host, and offers nobody twice on one day', async () => {
  const shared: string[] = [];
  const listeners: Record<string, (event: { changedTouches: HostTouch[] }) => void> = {};
  let send = (_message: OpenDataMessage) => {};
  const wx: OpenDataHost = {
    onMessage: (listener) => {
      send = listener;
    },
    getSharedCanvas: () => createCanvas(750, 1334) as unknown as HTMLCanvasElement,
    createImage: () => ({ width: 0 }) as HTMLImageElement,
    onTouchStart: (listener) => Object.assign(listeners, { start: listener }),
    onTouchEnd: (listener) => Object.assign(listeners, { end: listener }),
    onTouchCancel() {},
    getPotentialFriendList: ({ success }) => success({ list: ['ann', 'bob', 'cat', 'dan', 'eve'].map(friend) }),
    shareMessageToFriend: ({ openId, imageUrl }) => shared.push(`${openId} ${imageUrl}`),
  };
  const program = await buildProgram('openDataContext/index.ts');
  runInNewContext(program, { wx, console: { info() {} }, requestAnimationFrame() {}, cancelAnimationFrame() {} });

  async function show(viewType: 'invite' | 'updateInvite', shareImg: string) {
    send({ viewType, data: { ...LIST, ...WORDS, shareImg } });
    await answers();
  }
  /** The canvas has two pixels for a point, and here one for a design unit. */
  const touch = (phase: 'start' | 'end', row: number, identifier = 1) =>
    listeners[phase]({ changedTouches: [{ identifier, clientX: 310, clientY: 400 + row * 60 }] });
  function tap(row: number) {
    touch('start', row);
    touch('end', row);
  }

  await show('invite', 'https://example.com/a.png');
  // Another finger is lifted, and this one has rolled to the next row.
  touch('start', 0);
  touch('end', 0, 2);
  touch('end', 1);
  tap(1);
  send({ viewType: 'inviteMark', data: { myOpenId: 'me' } });
  tap(1);
  // Brings the fifth friend to the top. The one who has the game's message is now the last, and out of sight.
  await show('updateInvite', 'local.png');
  for (const row of [0, 1, 2, 3, 4]) tap(row);
  send({ viewType: 'closeInvite', data: {} });
  tap(0);
  const later = ['eve', 'ann', 'cat', 'dan'].map((name) => `${name} local.png`);
  expect(shared).toEqual(['bob openDataContext/share.jpg', ...later]);
});
