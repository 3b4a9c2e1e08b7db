/** The first top-up's button on the home screen. It disappears once the last stage is bought. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { getPriceById } from '#game/common/utils/prices';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { nextTopUp } from './nextTopUp';

const TOP_UP_FUNCTION = 4;

export default {
  name: 'firstRechargeNode',
  place: { area: 'left', id: LeftEntry.FirstCharge },
  icon: 'gift',
  caption: { text: 'COMMON_FIRST' },
  isShown: () =>
    tutorial.isGuideEnd('GuideFirst') && isFuncUnlock(TOP_UP_FUNCTION) && Data.envConf.first === '1' && nextTopUp(),
  offer: { screen: ViewType.FirstRechargeView, price: () => getPriceById(nextTopUp()?.buyID[0] ?? '') },
  open: () => UIView._ins.showView(ViewType.FirstRechargeView, LayerType.uiLayer),
} satisfies HomeEntry;
