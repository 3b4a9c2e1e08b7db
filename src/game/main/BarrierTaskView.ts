/** The campaign's running task: how far it is, what it gives, and where to go for it. */

import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { AdManager } from '#game/common/AdManager';
import type { CommonRewardItem } from '#game/common/cells';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { Data } from '#game/data/Data';
import { getBarrierTaskCfgById } from '#game/data/lookups/campaign';
import { findRow } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardFly } from '#game/module/services/mainMenu';
import { tgaLog } from '#game/network/analytics';
import type { FormOf } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { isNewPlayer } from './home/campaign';

/** The `taskCond` of a task whose first number is a chapter. */
const IN_CHAPTER = 1;

export class BarrierTaskView extends ClosableView {
  taskDesc!: Label;
  proBar!: MaskProgress;
  proLab!: Label;
  reward!: CommonRewardItem;
  rwdLab!: Label;
  goNode!: Node;
  getNode!: Node;
  videoNode!: Node;
  noVideoNode!: Node;
  hand!: Node;

  private readonly request = new RequestLock();

  onOpen() {
    const { task } = this;
    if (!task) return this.close();
    const [done, needed] = Data.barrierData.progress;
    const [first, second] = task.conditionNum;
    this.goNode.active = !this._canGet;
    this.getNode.active = this._canGet;
    i18nUtil.t(this.taskDesc, task.des, {
      1: task.taskCond === IN_CHAPTER ? () => chapterName(first) : first,
      2: second,
    });
    this.proBar.Progress = done / needed;
    this.proLab.string = `${done}/${needed}`;
    this.reward.data = { icon: task.icon, num: 0 };
    this.rwdLab.string = `X${task.displayNum}`;
    this.videoNode.active = task.openVideo === 0;
    this.noVideoNode.active = task.openVideo === 1;
  }

  onEffectComplete() {
    this.hand.active = isNewPlayer();
  }

  registerEvent() {
    this.follow(['barrierInfo'], this.onOpen);
  }

  onClickGo() {
    if (this.task) gotoTaskAim(this.task.jump);
    this.onClickClose();
  }

  onClickGet() {
    if (!this._canGet) return;
    playClickSound();
    this.claim(`id=${Data.barrierData.taskId}&useVideo=false`);
  }

  onClickGetDouble() {
    if (!this._canGet || this.request.locked) return;
    playClickSound();
    const { taskId } = Data.barrierData;
    tgaLog('barrier_task', { barrier_task_reward: 1 });
    AdManager._ins.showVideo(
      ({ share }) => this.claim(`${share ? 'share=true' : 'useVideo=true'}&id=${taskId}`),
      () => tgaLog('barrier_task', { barrier_task_reward: 2 }),
    );
  }

  private get task() {
    return getBarrierTaskCfgById(Data.barrierData.taskId);
  }

  private get _canGet() {
    return this.isOpen && Data.barrierData.enable > 0;
  }

  private claim(body: FormOf<typeof ServerMsg.barrier_task_reward>) {
    this.request.postReq(
      ServerMsg.barrier_task_reward,
      body,
      expecting({ rewards }, (answer) => {
        showRewardFly(answer.rewards);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_BARRIER);
        if (this.isOpen) this.close();
      }),
    );
  }
}

function chapterName(map: number) {
  const stage = findRow(Data.barrierConfig, { map, largeLevel: 1, smallLevel: 1 });
  return stage ? i18n.t(stage.mapName) : String(map);
}
