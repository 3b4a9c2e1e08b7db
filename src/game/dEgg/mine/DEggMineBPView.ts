/**
 * The mining pass: pickaxes that are used raise its level, and beyond the last level they fill a chest again and again.
 */
import { clamp, type Label, type Node } from '#engine';
import type { PassLadder } from '#game/common/events';
import type { BarLook } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { getRwdList, isAtTop, passProgress } from './pass/progress';

function showCount(bar: MaskProgress, label: Label, used: number, goal: number) {
  bar.Progress = clamp(used / goal, 0, 1);
  label.string = `${used}/${goal}`;
}

export class DEggMineBPView extends ClosableView {
  ladder!: PassLadder;
  LvNode!: Node;
  LvLab!: Label;
  ScoreProgress!: MaskProgress;
  ScoreLab!: Label;
  unlockButton!: Node;
  purchased!: Node;
  LoopLab!: Label;
  LoopProgress!: MaskProgress;
  LoopProgressLab!: Label;
  loopLook!: BarLook;
  LoopLock!: Node;
  LoopCanGot!: Node;
  shutChest!: Node;

  onOpen() {
    this.ladder.open(getRwdList());
    this.initOther();
  }

  registerEvent() {
    this.follow(['miningInfo'], this.refreshList);
  }

  onClickBtnLoop() {
    playClickSound();
    UIView._ins.showView(ViewType.DEggMineBPAddView, LayerType.uiLayer);
  }

  onClickBtnUnlock() {
    playClickSound();
    UIView._ins.showView(ViewType.DEggMineBPUnlockView, LayerType.uiLayer);
  }

  private refreshList() {
    this.ladder.refresh(getRwdList());
    this.initOther();
  }

  private initOther() {
    const { grade, unlockSpecial, circleHoeCount } = Data.DEggMineData;
    const { loopBox } = Data.miningConstsConfig;
    const { used, goal } = passProgress();
    this.LvLab.string = String(grade);
    this.LvNode.active = !isAtTop();
    showCount(this.ScoreProgress, this.ScoreLab, used, goal);
    this.unlockButton.active = this.LoopLock.active = !unlockSpecial;
    this.purchased.active = Boolean(unlockSpecial);

    const isDue = circleHoeCount >= loopBox;
    i18nUtil.t(this.LoopLab, 'christma_52', { 1: loopBox });
    showCount(this.LoopProgress, this.LoopProgressLab, circleHoeCount, loopBox);
    this.loopLook.paint = isDue ? 'green' : 'yellow';
    this.LoopCanGot.active = isDue;
    this.shutChest.active = !isDue;
  }
}
