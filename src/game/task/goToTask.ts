/** "Go" leads to where a quest or an achievement is earned, and puts the book away unless that is where it leads. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { TaskView } from './TaskView';

/** The `jump` of what is earned by the day's quests. */
const JUMP_TO_BOOK = 3;

export function goToTask(jump: number) {
  if (jump === JUMP_TO_BOOK) return UIView._ins.getViewComponent<TaskView>(ViewType.TaskView)?.showDaily();
  gotoTaskAim(jump);
  EventCenter.dispatchEvent(EventConst.TASK_JUMP_TO);
}
