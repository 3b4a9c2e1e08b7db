/** The sign-in's button on the home screen. It disappears after the seventh present. */
import type { HomeEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export default {
  name: 'signBtn',
  place: { area: 'right', turn: 1 },
  icon: 'calendar',
  caption: { text: 'COMMON_SIGN' },
  isGuarded: true,
  isShown: () => Data.SignData.full !== 1,
  hasDot: () => Data.PlayerData.signDot > 0,
  open() {
    UIView._ins.showView(ViewType.SignView, LayerType.uiLayer);
    tutorial.endArtUnlockGuide();
  },
} satisfies HomeEntry;
