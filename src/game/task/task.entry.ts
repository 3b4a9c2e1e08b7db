/** The quest book's button on the home screen. */
import type { HomeEntry } from '#game/common/homeEntry';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { hasPassDot, tabDots } from './dots';

export default {
  name: 'btnTask',
  place: { area: 'right', turn: 2 },
  icon: 'tasks',
  caption: { text: 'COMMON_TASK' },
  isGuarded: true,
  hasDot: () => hasPassDot() || tabDots().includes(true),
  open: () => UIView._ins.showView(ViewType.TaskView, LayerType.uiLayer, { index: 1 }),
} satisfies HomeEntry;
