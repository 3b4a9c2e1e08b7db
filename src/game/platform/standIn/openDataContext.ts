/** Runs the program that lists the player's friends, as a chat app does: it has no page, only the calls below. */
import { FriendPicker } from '../../../openDataContext/FriendPicker';
import type { HostTouch, OpenDataHost } from '../../../openDataContext/host';
import type { OpenDataContext, OpenDataMessage } from '../adapter';
import type { Device } from './Device';
import { gameBox } from './panel';
import portrait from './portrait.png?no-inline';

/** Only every other friend has a picture. */
const FRIENDS = ['Old Tom', 'Pixel', 'Crouton', 'zZz', 'Aunt Olga'].map((nickname, index) => ({
  openid: nickname,
  nickname,
  avatarUrl: index % 2 ? portrait : '',
}));

export type FriendProgram = (host: OpenDataHost) => void;

/**
 * `mayNameFriends` says whether the player has consented. `report` is the host's word to the game that a share to a
 * friend has ended.
 */
export function openDataContext(
  note: Device['note'],
  mayNameFriends: () => boolean | undefined,
  report: (result: { success: boolean }) => void,
  program: FriendProgram = (host) => void new FriendPicker(host),
): OpenDataContext {
  const canvas = document.createElement('canvas');
  let send = (_message: OpenDataMessage) => {};
  program({
    onMessage(listener) {
      send = listener;
    },
    getSharedCanvas: () => canvas,
    createImage: () => new Image(),
    onTouchStart: watchPointer('pointerdown'),
    onTouchEnd: watchPointer('pointerup'),
    onTouchCancel: watchPointer('pointercancel'),
    getPotentialFriendList: ({ success, fail }) => (mayNameFriends() ? success({ list: FRIENDS }) : fail('No consent')),
    shareMessageToFriend({ openId }) {
      note('shareMessageToFriend', openId);
      report({ success: true });
    },
  });
  return {
    canvas,
    postMessage(message) {
      note('postMessage', message);
      send(message);
    },
  };
}

const watchPointer =
  (type: 'pointerdown' | 'pointerup' | 'pointercancel') =>
  (listener: (event: { changedTouches: HostTouch[] }) => void) =>
    document.addEventListener(type, ({ pointerId, clientX, clientY }) => {
      const { x, y } = gameBox();
      listener({ changedTouches: [{ identifier: pointerId, clientX: clientX - x, clientY: clientY - y }] });
    });
