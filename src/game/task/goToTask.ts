/** The button "Go" opens the place where a quest or an achievement is done, and closes the quest book. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { gotoTaskAim } from '#game/common/utils/taskJumps';

export function goToTask(jump: number) {
  gotoTaskAim(jump);
  EventCenter.dispatchEvent(EventConst.TASK_JUMP_TO);
}
