/** The shortcut's button on the home screen of the QQ edition. It disappears once the reward is claimed. */
import type { HomeEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Shortcut, shortcutOf } from '#game/rules/shortcut';

export default {
  name: 'qqDeskTopNode',
  place: { area: 'clouds', turn: 3 },
  icon: 'gift',
  caption: { text: 'DESKTOP_ENTRY' },
  isGuarded: true,
  isShown: () => Global.isQQ && isFuncUnlock(5) && shortcutOf(Data.PlayerData) !== Shortcut.Claimed,
  open: () => UIView._ins.showView(ViewType.QQDesktopView, LayerType.uiLayer),
} satisfies HomeEntry;
