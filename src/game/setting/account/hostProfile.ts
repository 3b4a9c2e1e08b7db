/** In mini-games, the player's name and picture come from the host. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { takeHostProfile } from '#game/common/hostProfile';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Profile } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';

export function userInfoButtonOnTap(profile: Profile) {
  takeHostProfile(profile, () => {
    EventCenter.dispatchEvent(EventConst.CHANGE_HEAD, undefined);
    Toast.show(i18n.t('SETTING_UPDATED'));
  });
}

export async function requestProfile() {
  const profile = await platform.requestProfile?.();
  if (profile === undefined) return;
  if (profile !== 'refused') return userInfoButtonOnTap(profile);
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
    winType: 1,
    title: () => i18n.t('MINING_TIPS38'),
    des: () => i18n.t('SETTING_NEEDS_RIGHT'),
    btn: () => i18n.t('SETTING_OPEN_RIGHTS'),
    endFunc: () => platform.openHostSettings?.(),
  });
}
