/** "Go" leads to where a quest or an achievement is earned, and puts the book away. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { gotoTaskAim } from '#game/common/utils/taskJumps';

export function goToTask(jump: number) {
  gotoTaskAim(jump);
  EventCenter.dispatchEvent(EventConst.TASK_JUMP_TO);
}
