/** The subscription's button on the home screen. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const VIP_FUNCTION = 2;

export default {
  name: 'vipNode',
  place: { area: 'left', id: LeftEntry.Vip },
  icon: 'crown',
  caption: { string: 'VIP' },
  isShown: () =>
    tutorial.isGuideEnd('GuideFirst') && isFuncUnlock(VIP_FUNCTION) && (isVip() || Data.envConf.vip === '1'),
  hasDot: () => Data.PlayerData.vipDot > 0,
  open: () => UIView._ins.showView(ViewType.VipView, LayerType.uiLayer),
} satisfies HomeEntry;
