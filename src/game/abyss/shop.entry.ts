/** The general shop's button on the home screen. */
import type { HomeEntry } from '#game/common/homeEntry';
import { getUnlockDesc, isFuncUnlock } from '#game/common/utils/unlocks';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const SHOP_FUNCTION = 9;

const isLocked = () => !isFuncUnlock(SHOP_FUNCTION) && !Data.PlayerData.clientData[Const.UNLOCK_SHOP];

export default {
  name: 'shopNode',
  place: { area: 'door', side: 'left' },
  icon: 'shop',
  caption: { text: 'TJP_95' },
  isGuarded: true,
  isLocked,
  open() {
    if (isLocked()) {
      const notice = {
        title: () => i18n.t('TJP_95'),
        des: () => i18n.t('HERO_BUFF_610'),
        unlockDes: () => getUnlockDesc(SHOP_FUNCTION),
      };
      UIView._ins.showView(ViewType.CommonUnlockTipView, LayerType.uiLayer, notice);
    } else {
      UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: 1 });
    }
  },
} satisfies HomeEntry;
