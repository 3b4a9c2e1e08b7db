import { setImmediate as answers } from 'node:timers/promises';
import { runInNewContext } from 'node:vm';
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import type { OpenDataMessage } from '#game/platform/adapter';
import type { Friend, HostTouch, OpenDataHost } from '../../src/openDataContext/host';
import { buildProgram } from './program';

const friend = (openid: string): Friend => ({ openid, nickname: openid, avatarUrl: '' });
const LIST = { width: 702, height: 500, x: 0, y: -313, myOpenId: 'me', shareImg: 'local.png' };
const WORDS = { emptyStr: 'Nobody', shareGet: 5, btnStr: 'Share', descArr: ['Is good at napping.'] };

test('the built list of friends needs nothing but its host, and offers nobody twice on one day', async () => {
  const shared: string[] = [];
  const listeners: Record<string, (event: { changedTouches: HostTouch[] }) => void> = {};
  let send = (_message: OpenDataMessage) => {};
  let drawFrame = () => {};
  const wx: OpenDataHost = {
    onMessage: (listener) => {
      send = listener;
    },
    getSharedCanvas: () => createCanvas(750, 1334) as unknown as HTMLCanvasElement,
    createImage: () => ({ width: 0 }) as HTMLImageElement,
    onTouchStart: (listener) => Object.assign(listeners, { start: listener }),
    onTouchMove: (listener) => Object.assign(listeners, { move: listener }),
    onTouchEnd: (listener) => Object.assign(listeners, { end: listener }),
    onTouchCancel() {},
    getPotentialFriendList: ({ success }) => success({ list: [friend('ann')] }),
    getFriendCloudStorage: ({ success }) => success({ data: [friend('me'), friend('bob')] }),
    shareMessageToFriend: ({ openId, imageUrl }) => shared.push(`${openId} ${imageUrl}`),
  };
  const requestAnimationFrame = (draw: () => void) => {
    drawFrame = draw;
  };
  runInNewContext(await buildProgram('openDataContext/index.ts'), {
    wx,
    requestAnimationFrame,
    cancelAnimationFrame() {},
  });

  async function show(viewType: 'invite' | 'updateInvite') {
    send({ viewType, data: { ...LIST, ...WORDS } });
    await answers();
    drawFrame();
  }
  /** The canvas has two pixels for a point, and here one for a design unit. */
  function touch(row: number, drag = 0) {
    const at = (y: number) => ({ changedTouches: [{ identifier: 1, clientX: 310, clientY: y }] });
    const y = 400 + row * 60;
    listeners.start(at(y));
    listeners.move(at(y + drag));
    drawFrame();
    listeners.end(at(y + drag));
  }

  await show('invite');
  touch(0, 40);
  touch(0);
  send({ viewType: 'inviteMark', data: { myOpenId: 'me' } });
  await show('updateInvite');
  touch(1);
  touch(0);
  send({ viewType: 'closeInvite', data: {} });
  touch(0);
  expect(shared).toEqual(['ann local.png', 'bob local.png']);
});
