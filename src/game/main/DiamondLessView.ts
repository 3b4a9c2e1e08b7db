/** Tells the player that he has too few gems, and leads to the market. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { jumpToMarketNormalView, leaveForTabs } from '#game/common/jumps';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const GEM_PACKS_TAB = 6;

export class DiamondLessView extends ClosableView {
  onClickGet() {
    playClickSound();
    this.close();
    const wasInSmithy = UIView._ins.getView(ViewType.BlacksmithView) !== undefined;
    leaveForTabs();
    if (wasInSmithy && Data.SmithyAutoForging) EventCenter.dispatchEvent(EventConst.SMITHY_AUTO_FORGE);
    jumpToMarketNormalView(GEM_PACKS_TAB);
  }
}
