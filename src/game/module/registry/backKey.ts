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

/** They only point or tell, and take no taps. */
const MARKS = 'FingerShow GuideNode UserIdView'.split(' ');

export const isMark = (screen: Node) => MARKS.includes(screen.name);

/** The screen that the player sees on top of all others; the layers come from the lowest to the highest. */
export function topScreen(layers: Node[], screens: Node[]) {
  const stacked = layers
    .flatMap((layer) => layer.children)
    .filter((node) => node.isValid && screens.includes(node) && !isMark(node));
  return stacked.findLast((screen) => screen.active) ?? stacked.at(-1);
}

/** Closes the screen as its own close button would. */
export function goBack(screen: Node, askToQuit: () => void) {
  if (isMainScreen(screen)) askToQuit();
  else screen.getComponent<Component & { onClickClose?(): void }>(screen.name)?.onClickClose?.();
}
