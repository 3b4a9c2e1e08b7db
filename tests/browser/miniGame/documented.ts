/** What each of the three apps lacks, and wants otherwise than the others, by its own documentation. */
import type { Device } from '#engine/miniGame/device';
import type { MiniGameHost } from '#game/platform/miniGame/host';
import { refuse } from './files';

type App = Omit<Device, 'onShow' | 'onMemoryWarning'> & MiniGameHost;

const LACKING: Record<string, string> = {
  wx: 'createContactButton getGameRecorderManager requestGamePayment openGroupProfile saveAppToDesktop',
  qq: `getMenuButtonBoundingClientRect onWindowResize updateKeyboard exitMiniProgram requestGamePayment
    getGameRecorderManager`,
  tt: `getMenuButtonBoundingClientRect onWindowResize onAudioInterruptionEnd requestMidasPayment createUserInfoButton
    onShareMessageToFriend openGroupProfile saveAppToDesktop`,
};

const OWN: Record<string, (app: App) => Partial<App>> = {
  wx: ({ showKeyboard }) => ({
    showKeyboard: (options) =>
      options.keyboardType === 'text' ? showKeyboard(options) : refuse('a keyboard without its type'),
  }),
  qq: () => ({}),
  tt: ({ getMenuButtonBoundingClientRect, exitMiniProgram, request, onKeyboardComplete, shareAppMessage }) => ({
    getMenuButtonLayout: getMenuButtonBoundingClientRect,
    exitMiniProgram: (options) =>
      options.isFullExit ? exitMiniProgram?.(options) : refuse('to end the game: it only hides it'),
    request: (options) =>
      options.dataType === 'string' ? request(options) : refuse(`an answer of the type ${options.dataType}`),
    // Only here are forbidden words replaced.
    onKeyboardComplete: (listener) =>
      onKeyboardComplete(({ value }) => listener({ value: value.replaceAll('坏话', '**') })),
    shareAppMessage: (content) =>
      content.channel === 'video' && !('hashtag_list' in Object(content.extra))
        ? refuse('a clip without its topic')
        : shareAppMessage(content),
  }),
};

export function asDocumented<Common extends App>(edition: string, common: Common): Common {
  const app = { ...common, ...OWN[edition](common) };
  for (const name of LACKING[edition].split(/\s+/)) Reflect.deleteProperty(app, name);
  return app;
}
