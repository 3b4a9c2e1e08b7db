/** What the back key of a phone does. */
import type { Component, Node } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { platform } from '#game/platform/Platform';

/** On these the key asks whether to quit. */
const MAIN_SCREENS = 'ShopView HeroView ActivityView CorpsView BattleView MenuNode PetView PKView'.split(' ');
const CONFIRM_AND_CANCEL = 2;

export const isMainScreen = (screen: Node) => MAIN_SCREENS.includes(screen.name);

export function quitQuestion() {
  return {
    winType: CONFIRM_AND_CANCEL,
    title: () => i18n.t('SETTING_EXIT1'),
    des: () => i18n.t('SETTING_EXIT2'),
    btn: () => i18n.t('COMMON_CONFIRM'),
    endFunc: () => platform.exit(),
  };
}

/** Closes the top screen as its own close button would. */
export function goBack(top: Node | undefined, askToQuit: () => void) {
  if (!top) return;
  if (isMainScreen(top)) askToQuit();
  else top.getComponent<Component & { onClickClose?(): void }>(top.name)?.onClickClose?.();
}
