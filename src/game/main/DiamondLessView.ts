/** The player is short of gems; the way to more is the market. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { jumpToMarketNormalView } from '#game/common/jumps';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const GEM_PACKS_TAB = 6;

/** Whatever a purchase can start from; they would lie over the market. Closed in this order. */
const PURCHASE_SCREENS = [
  ViewType.HeroInfoView,
  ViewType.HeroEquipView,
  ViewType.HeroEquipResetView,
  ViewType.AbyssShopSaleView,
  ViewType.AbyssShopView,
  ViewType.AbyssShopRefView,
  ViewType.ArenaTicketView,
  ViewType.ArenaEnemyView,
  ViewType.ShopHeroGetView,
  ViewType.ShopArtifactGetView,
  ViewType.CycleActivityView,
  ViewType.BlacksmithOrderView,
  ViewType.BlacksmithView,
  ViewType.BlacksmithShopView,
  ViewType.PvpMainView,
  ViewType.OnhookTipQuickView,
  ViewType.ArenaMainView,
  ViewType.AbyssView,
  ViewType.EliteView,
  ViewType.FightView,
  ViewType.MineFightView,
  ViewType.AbyssFightView,
  ViewType.EliteFightView,
  ViewType.NewYearBossDrumstickView,
  ViewType.NewYearBossView,
  ViewType.NewYearMainView,
];

export class DiamondLessView extends ClosableView {
  onClickGet() {
    playClickSound();
    this.close();
    const wasInSmithy = UIView._ins.getView(ViewType.BlacksmithView) !== undefined;
    for (const screen of PURCHASE_SCREENS) UIView._ins.destroyView(screen);
    if (wasInSmithy && Data.SmithyAutoForging) EventCenter.dispatchEvent(EventConst.SMITHY_AUTO_FORGE);
    jumpToMarketNormalView(GEM_PACKS_TAB);
  }
}
