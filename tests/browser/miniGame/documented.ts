/** What each of the three apps lacks, by its own documentation. */
const LACKING: Record<string, string> = {
  wx: 'createContactButton getGameRecorderManager requestGamePayment openGroupProfile saveAppToDesktop',
  qq: 'onWindowResize updateKeyboard requestGamePayment getGameRecorderManager',
  tt: `onWindowResize onAudioInterruptionEnd requestMidasPayment createUserInfoButton onShareMessageToFriend
    openGroupProfile saveAppToDesktop`,
};

export function asDocumented<App extends object>(edition: string, common: App): App {
  const app = { ...common };
  for (const name of LACKING[edition].split(/\s+/)) Reflect.deleteProperty(app, name);
  return app;
}
