/** What each of the three apps lacks, and wants otherwise than the others, by its own documentation. */
import type { Device } from '#engine/miniGame/device';
import type { MiniGameHost } from '#game/platform/miniGame/host';

type App = Omit<Device, 'onShow' | 'onMemoryWarning'> & MiniGameHost;

const LACKING: Record<string, string> = {
  wx: 'createContactButton getGameRecorderManager requestGamePayment openGroupProfile saveAppToDesktop',
  qq: 'getMenuButtonBoundingClientRect onWindowResize updateKeyboard requestGamePayment getGameRecorderManager',
  tt: `getMenuButtonBoundingClientRect onWindowResize onAudioInterruptionEnd requestMidasPayment createUserInfoButton
    onShareMessageToFriend openGroupProfile saveAppToDesktop`,
};

const OWN: Record<string, (app: App) => Partial<App>> = {
  wx: () => ({}),
  qq: () => ({}),
  tt: ({ getMenuButtonBoundingClientRect }) => ({ getMenuButtonLayout: getMenuButtonBoundingClientRect }),
};

export function asDocumented<Common extends App>(edition: string, common: Common): Common {
  const app = { ...common, ...OWN[edition](common) };
  for (const name of LACKING[edition].split(/\s+/)) Reflect.deleteProperty(app, name);
  return app;
}
