/** What each of the three apps lacks, or does otherwise than the others, by its own documentation. */
import type { MiniGameHost } from '#game/platform/miniGame/host';

const LACKING: Record<string, string> = {
  wx: 'createContactButton getGameRecorderManager requestGamePayment openGroupProfile saveAppToDesktop',
  qq: `getMenuButtonBoundingClientRect onWindowResize updateKeyboard exitMiniProgram requestGamePayment
    getGameRecorderManager`,
  tt: `getMenuButtonBoundingClientRect onWindowResize onAudioInterruptionEnd requestMidasPayment createUserInfoButton
    onShareMessageToFriend openGroupProfile saveAppToDesktop`,
};

export function asDocumented<App extends MiniGameHost>(edition: string, common: App): App {
  const app = { ...common };
  if (edition === 'tt') {
    app.getMenuButtonLayout = common.getMenuButtonBoundingClientRect;
    // Only here are forbidden words replaced.
    app.onKeyboardComplete = (listener) =>
      common.onKeyboardComplete(({ value }) => listener({ value: value.replaceAll('坏话', '**') }));
  }
  for (const name of LACKING[edition].split(/\s+/)) Reflect.deleteProperty(app, name);
  return app;
}
