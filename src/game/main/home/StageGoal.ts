/** The campaign's running task: what to clear next and what it gives. Once it is done, the whole panel claims it. */

import { Component, easing, type Label, type Node, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { CommonRewardItem } from '#game/common/cells';
import { Data } from '#game/data/Data';
import { getBarrierTaskCfgById } from '#game/data/lookups/campaign';
import { rewards } from '#game/data/shapes';
import { takeRewards } from '#game/data/takeRewards';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { showRewardFly } from '#game/module/services/mainMenu';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

/** The hand is seen for so long, and away for as long. */
const HINT_SECONDS = 3;

export class StageGoal extends Component {
  mapTaskNoGet!: Node;
  mapTaskGet!: Node;
  mapTaskDesc!: Label;
  mapTaskRwd!: CommonRewardItem;
  barrierTaskFinger!: Node;

  private readonly request = new RequestLock();
  #isHinting = false;

  get isReached() {
    return Data.barrierData.enable > 0;
  }

  show() {
    const task = getBarrierTaskCfgById(Data.barrierData.taskId);
    this.node.active = task !== undefined;
    if (!task) return;
    this.mapTaskGet.active = this.isReached;
    this.mapTaskNoGet.active = !this.isReached;
    const [map, section] = task.conditionNum;
    i18nUtil.t(this.mapTaskDesc, 'BARRIER_GOAL', { 1: map, 2: section });
    this.mapTaskRwd.data = { icon: task.icon, num: task.displayNum };
  }

  set isHinting(isHinting: boolean) {
    if (isHinting === this.#isHinting) return;
    this.#isHinting = isHinting;
    this.barrierTaskFinger.active = isHinting;
    if (isHinting) this.schedule(this.blink, HINT_SECONDS);
    else this.unschedule(this.blink);
  }

  claim() {
    playClickSound();
    const body = `id=${Data.barrierData.taskId}&useVideo=false`;
    this.request.postReq(
      ServerMsg.barrier_task_reward,
      body,
      expecting({ rewards }, (answer) => {
        showRewardFly(answer.rewards);
        takeRewards(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_BARRIER);
        if (this.isValid) this.popIn();
      }),
    );
  }

  private blink() {
    this.barrierTaskFinger.active = !this.barrierTaskFinger.active;
  }

  private popIn() {
    this.node.stopTweens();
    tween(this.node).set({ scale: 0.6 }).to(0.3, { scale: 1 }, easing.backOut).start();
  }
}
