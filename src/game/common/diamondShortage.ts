/** What a player who has too few diamonds is told. */
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { isAuditHide } from '#game/platform/Platform';

/** While a store reviews the game, no way leads to the market. */
export function showDiamondShortage() {
  if (isAuditHide()) Toast.show(i18n.t('HERO_BUFF_76'));
  else UIView._ins.showView(ViewType.DiamondLessView, LayerType.uiLayer);
}
