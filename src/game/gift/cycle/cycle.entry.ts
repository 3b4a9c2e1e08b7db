/** The button of the weekly and monthly events on the home screen. */
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { hasMonthlyDot, hasWeeklyDot } from './dots';

const CYCLE_UNLOCK = 8;

export default {
  name: 'cycleNode',
  place: { area: 'left', id: LeftEntry.Cycle },
  icon: 'events',
  caption: { text: 'HERO_BUFF_352' },
  isGuarded: true,
  isShown: () => isFuncUnlock(CYCLE_UNLOCK),
  hasDot: () => hasWeeklyDot() || hasMonthlyDot(),
  open: () => UIView._ins.showView(ViewType.CycleActivityView, LayerType.uiLayer),
} satisfies HomeEntry;
