/** Stands in for the three mini-game hosts. */
import { clock, storage } from '#engine';
import type { OpenDataContext } from '../adapter';
import type { HostRecorder, HostVideo, Launch, MiniGameHost, PayingHost } from '../miniGame/host';
import type { QQHost } from '../miniGame/QQServices';
import type { Device } from './Device';
import { type FriendProgram, openDataContext } from './openDataContext';
import { ask, copy, gameBox, hostButton, leave } from './panel';
import portrait from './portrait.png?no-inline';

const PROFILE = 'scope.userInfo';
const FRIENDS = 'scope.WxFriendInteraction';
const LAUNCH_SCENE = 1001;

type Checkout = (note: Device['note'], comeBack: () => void) => PayingHost;

/** By default the program that lists friends runs from its sources. */
export function miniGameHost(
  { os, account, options, note }: Device,
  checkout: Checkout,
  friendProgram?: FriendProgram,
): MiniGameHost & QQHost {
  const launch: Launch = { query: options, scene: LAUNCH_SCENE };
  const showListeners: ((launch: Launch) => void)[] = [];
  const comeBack = () => {
    for (const listener of showListeners) listener(launch);
  };
  document.addEventListener('visibilitychange', () => document.hidden || comeBack());
  const profile = { userInfo: { nickName: `${account} (host)`, avatarUrl: new URL(portrait, location.href).href } };
  let onSharedToFriend: (result: unknown) => void = () => {};
  let friends: OpenDataContext | undefined;
  const noting =
    (call: string) =>
    (...values: unknown[]) =>
      note(call, ...values);

  return {
    login: ({ success }) => void clock.setTimeout(() => success?.({ code: `${account}.${Date.now()}` }), 0),
    getLaunchOptionsSync: () => launch,
    getSystemInfoSync() {
      const { width, height } = gameBox();
      return { platform: os, SDKVersion: options.sdk ?? '3.0.0', windowWidth: width, windowHeight: height };
    },
    /** It has no such button. */
    getMenuButtonBoundingClientRect: () => ({ bottom: 0 }),
    onShow: (listener) => void showListeners.push(listener),
    exitMiniProgram: leave,

    createUserInfoButton({ style }) {
      let listener: (result: Partial<typeof profile>) => void = () => {};
      const onTap = async () => {
        if (!isAllowed(PROFILE)) await askFor(PROFILE);
        listener(isAllowed(PROFILE) ? profile : {});
      };
      return {
        ...hostButton('Profile', style, onTap),
        onTap(next) {
          listener = next;
        },
      };
    },
    createContactButton: ({ style }) => hostButton('Contact', style, () => ask('the customer service.', ['Back'])),
    getSetting: ({ success }) => success?.({ authSetting: { [PROFILE]: isAllowed(PROFILE) } }),
    openSetting: ({ success }) => void askFor(PROFILE).then(success),
    /** Asks the player only once. */
    async authorize({ scope, success, fail }) {
      if (isAllowed(scope) === undefined) await askFor(scope);
      if (isAllowed(scope)) success?.({ data: { [scope]: 'ok' } });
      else fail?.({});
    },
    getUserInfo: ({ success }) => success?.(profile),

    setClipboardData({ data, success }) {
      note('setClipboardData', data);
      copy(data);
      success?.({});
    },
    onKeyboardComplete(listener) {
      // After the game has heard that the editing is over, as on a phone.
      const onLeft = ({ target }: Event) =>
        target instanceof HTMLInputElement && clock.setTimeout(() => listener({ value: target.value }), 0);
      document.addEventListener('blur', onLeft, { capture: true });
    },
    async showModal({ title, content, confirmText, success }) {
      const answer = await ask(`${title} ${content}`, [confirmText, 'Cancel']);
      success?.({ confirm: answer === confirmText });
    },

    ...checkout(note, comeBack),
    createRewardedVideoAd: video,
    getGameRecorderManager: recorder,
    showShareMenu: noting('showShareMenu'),
    onShareAppMessage: (content) => note('onShareAppMessage', content()),
    async shareAppMessage({ success, title, query }) {
      note('shareAppMessage', { title, query });
      await ask(`sharing "${title}".`, ['Back to the game']);
      success?.({});
      comeBack();
    },

    openGroupProfile({ groupId }) {
      note('openGroupProfile', groupId);
      void ask(`the page of group ${groupId}.`, ['Back']).then(comeBack);
    },
    saveAppToDesktop: async ({ success, fail }) =>
      (await ask('add a shortcut?', ['Add', 'Cancel'])) === 'Add' ? success?.({}) : fail?.({}),
    getOpenDataContext() {
      const report = (result: unknown) => onSharedToFriend(result);
      friends ??= openDataContext(note, () => isAllowed(FRIENDS), report, friendProgram);
      return friends;
    },
    onShareMessageToFriend(listener) {
      onSharedToFriend = listener;
    },
    downloadFile: ({ url, success }) => success({ tempFilePath: url }),
    setUserCloudStorage: noting('setUserCloudStorage'),
    navigateToMiniProgram: noting('navigateToMiniProgram'),
    showToast: noting('showToast'),
    createFeedbackButton: () => ({}),
    createGameClubButton: () => ({}),
  };
}

const rightKey = (scope: string) => `standIn.${scope}`;

/** Undefined until the player has been asked. */
function isAllowed(scope: string) {
  const answer = storage.get(rightKey(scope));
  return answer ? answer === 'Allow' : undefined;
}

async function askFor(scope: string) {
  const wish = scope === FRIENDS ? 'see your friends' : 'have your name and picture';
  storage.set(rightKey(scope), await ask(`may the game ${wish}?`, ['Allow', 'Refuse']));
}

function video(): HostVideo {
  const closeListeners: Parameters<HostVideo['onClose']>[0][] = [];
  return {
    load: async () => {},
    async show() {
      const end = await ask('a video.', ['Watch it', 'Close it early', 'There is none']);
      if (end === 'There is none') throw new Error('No video');
      for (const listener of closeListeners) listener({ isEnded: end === 'Watch it' });
    },
    onClose: (listener) => void closeListeners.push(listener),
    onError() {},
  };
}

function recorder(): HostRecorder {
  const events = new EventTarget();
  return {
    start: () => void events.dispatchEvent(new Event('start')),
    stop: () => void events.dispatchEvent(new Event('stop')),
    onStart: (listener) => events.addEventListener('start', listener),
    onStop: (listener) => events.addEventListener('stop', () => listener({ videoPath: 'clip.mp4' })),
    onError() {},
  };
}
