/** A new player's next goal and its reward; once a goal is reached, the button to claim it. */
import { Component, type Label, type Node, type Sprite } from '#engine';
import type { CommonRewardItem } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { goalsOfChapter, isPass } from '#game/common/utils/noviceGoals';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';

/** The hand is shown for this long, and then hidden for as long. */
const HINT_SECONDS = 3;

export class StageGoal extends Component {
  mapTaskNoGet!: Node;
  mapTaskGet!: Node;
  mapTaskDesc!: Label;
  mapTaskRwd!: CommonRewardItem;
  /** The picture of the reward that can be claimed. */
  prize!: Sprite;
  barrierTaskFinger!: Node;

  #isHinting = false;

  show() {
    const { noviceFull, noviceGot, dot } = Data.NoviceGoalData;
    this.node.active = !noviceFull;
    this.mapTaskGet.active = dot > 0;
    this.mapTaskNoGet.active = !this.mapTaskGet.active;
    // If several are reached, the last one shows, as it is the best.
    const reached = goalsOfChapter().findLast((row) => isPass(...row.conditionNum) && !(row.uuid in noviceGot));
    if (reached) this.prize.path = getRwdPath(reached.rewardType);
    const goal = goalsOfChapter().find(({ conditionNum }) => !isPass(...conditionNum));
    if (!goal) return;
    i18nUtil.t(this.mapTaskDesc, goal.des, { 1: goal.conditionNum[0], 2: goal.conditionNum[1] });
    this.mapTaskRwd.data = { icon: goal.rewardType, num: goal.rewardNum };
  }

  set isHinting(isHinting: boolean) {
    if (isHinting === this.#isHinting) return;
    this.#isHinting = isHinting;
    this.barrierTaskFinger.active = isHinting;
    if (isHinting) this.schedule(this.blink, HINT_SECONDS);
    else this.unschedule(this.blink);
  }

  private blink() {
    this.barrierTaskFinger.active = !this.barrierTaskFinger.active;
  }
}
