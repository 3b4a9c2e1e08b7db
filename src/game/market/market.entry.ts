/** The home screen's button of the shop where things are sold for money. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { isMarketRed } from './dots';

const MARKET_UNLOCK = 3;

export default {
  name: 'btnMarket',
  place: { area: 'left', id: LeftEntry.Market },
  icon: 'gem',
  caption: { text: 'SHOP_FUFEI45' },
  isShown: () => isFuncUnlock(MARKET_UNLOCK),
  hasDot: isMarketRed,
  open: () => UIView._ins.showView(ViewType.MarketView, LayerType.uiLayer, {}),
} satisfies HomeEntry;
