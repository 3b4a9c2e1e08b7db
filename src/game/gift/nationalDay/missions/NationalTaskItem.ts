/** One of the day's missions. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward, GoalItem } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { MissionRow } from '#game/data/tables';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';

export interface MissionEntry extends MissionRow {
  _got: boolean;
  _now: number;
  _total: number;
}

const announce = () => EventCenter.dispatchEvent(EventConst.NATIONAL_TASK_UPDATE);

export class NationalTaskItem extends GoalItem<MissionEntry> {
  onData() {
    const { id, taskType: text, _now: now, _total: need, _got: isClaimed, rewardType, rewardNum } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    this.showGoal({ id, text, values: { 1: need }, now, need, isClaimed, goods });
    // While a reward can be claimed, the whole row takes the tap, so that a tap on the reward claims it.
    if (this.canClaim) this.tapArea.width = this.node.width;
  }

  onClickBtnGot() {
    playClickSound();
    if (this.canClaim) claimReward(ServerMsg.practice_task_got, `id=${this.data.id}`, announce);
  }

  private get canClaim() {
    return this.data._now >= this.data._total && !this.data._got;
  }
}
