/** The confirm dialogs of the fight screens. */
import type { Troop } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import type { TextValues } from '#game/i18n/wording';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export function askPlayer(text: string, { values, yes, no }: { values?: TextValues; yes(): void; no?(): void }) {
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
    winType: 2,
    title: () => i18n.t('MINING_TIPS38'),
    des: () => i18n.t(text, values),
    endFunc: yes,
    closeFunc: no,
  });
}

/** Starts at once when the troops are full, and otherwise when the player says so. */
export function confirmEmptySlots(troops: Troop[], start: () => void) {
  if (troops.flat().every(Boolean)) start();
  else UIView._ins.showView(ViewType.EliteTroopLessView, LayerType.uiLayer, { yes: start });
}
