/** The treasure way: points become levels, each with a reward for everybody and one on the luxury track. */
import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward, type PassLadder, type PassStep, PassStepItem, type PassTrack } from '#game/common/events';
import { Data } from '#game/data/Data';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { offerLuxury } from './NewYearBPUnlockView';

export class NewYearBPView extends ClosableView {
  ladder!: PassLadder;
  LvNode!: Node;
  LvLab!: Label;
  ScoreLab!: Label;
  ScoreProgress!: MaskProgress;
  RemainLab!: Label;
  unlockButton!: Node;
  ownedMark!: Node;
  TaskDot!: Node;

  onOpen() {
    this.ladder.open(passSteps());
    this.initOther();
    this.updateRemain();
    this.schedule(this.updateRemain, 1);
  }

  registerEvent() {
    this.follow(['snow'], this.refreshList);
  }

  onClickBtnUnlock() {
    offerLuxury();
  }

  onClickBtnTask() {
    playClickSound();
    UIView._ins.showView(ViewType.NewYearBPTaskView, LayerType.uiLayer);
  }

  private refreshList() {
    this.ladder.refresh(passSteps());
    this.initOther();
  }

  private initOther() {
    const { rabbitScore = 0, rabbit, taskDot } = Data.DEggData;
    const reached = reachedRow();
    const [level, floor] = [reached?.level ?? 0, reached?.taskIntegral ?? 0];
    const next = Data.snowBattlePassesConfig.find((row) => row.level > level);
    this.LvLab.string = String(level);
    this.LvNode.active = next !== undefined;
    this.ScoreLab.string = next ? `${rabbitScore - floor}/${next.taskIntegral - floor}` : 'MAX';
    this.ScoreProgress.Progress = next ? (rabbitScore - floor) / (next.taskIntegral - floor) : 1;
    this.unlockButton.active = !rabbit;
    this.ownedMark.active = Boolean(rabbit);
    this.TaskDot.active = Boolean(taskDot);
  }

  private updateRemain() {
    write(this.RemainLab, () => formatTime((Data.DEggData.battleCountDown ?? 0) * 1000, true));
  }
}

export class NewYearBPItem extends PassStepItem {
  protected claim(track: PassTrack) {
    const { id, paid, _isUnlock } = this.data;
    if (track === 'paid' && !_isUnlock) return showPreviewGoods(paid);
    claimReward(ServerMsg.snow_battle_pass, `id=${id}&type=${track === 'free' ? 1 : 2}`, () => {
      EventCenter.dispatchEvent(EventConst.UPDATE_DEGG_MINE_BP_VIEW);
    });
  }
}

const reachedRow = () =>
  Data.snowBattlePassesConfig.findLast(({ taskIntegral }) => taskIntegral <= (Data.DEggData.rabbitScore ?? 0));

function passSteps(): PassStep[] {
  const { bpGot, bpHighGot, rabbit } = Data.DEggData;
  const _level = reachedRow()?.level ?? 0;
  return Data.snowBattlePassesConfig.map((row, index, { length }) => ({
    id: row.id,
    level: row.level,
    _level,
    _isUnlock: Boolean(rabbit),
    _isLast: index === length - 1,
    free: { icon: row.freeRewardType, num: row.freeRewardNum },
    paid: { icon: row.payRewardType, num: row.payRewardNum },
    _isGotFree: Boolean(bpGot?.[row.id]),
    _isGotSp: Boolean(bpHighGot?.[row.id]),
  }));
}
