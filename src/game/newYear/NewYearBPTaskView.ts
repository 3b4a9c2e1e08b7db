/**
 * The tasks of the New Year event, for each day and for the whole event. Their points raise the level of the treasure
 * way.
 */
import { easing, type Label, Node, random, Sprite, tween, Widget } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type Choice, choose, iconPath } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { offerLuxury } from './NewYearBPUnlockView';
import { type Task, TaskTab, tasksOf } from './tasks';

/** The list is higher on the tab that shows no time above it. */
const LIST_HEIGHTS = { [TaskTab.Daily]: 690, [TaskTab.Achievements]: 758 };

export class NewYearBPTaskView extends ClosableView {
  list!: BaseList<Task>;
  /** The tabs and their dots. */
  tabs: Choice[] = [];
  tabDots: Node[] = [];
  lockNode!: Node;
  lockLab!: Label;
  scoreLab!: Label;
  timeNode!: Node;
  timeLab!: Label;

  private _curSel = TaskTab.Daily;

  onOpen() {
    this.initLock();
    this.select(TaskTab.Daily);
    this.updateRed();
    this.schedule(this.updateRemain, 1);
  }

  registerEvent() {
    this.listen(EventConst.TASK_JUMP_TO, this.close);
    this.listen(EventConst.TASK_GET_RWD, this.endClaim);
    this.follow(['snow'], this.redraw);
  }

  onClickBtns(_: unknown, place: string) {
    playClickSound();
    const tab = Number(place) - 1;
    if (tab !== this._curSel) this.select(tab);
  }

  onClickBtnUnlock() {
    offerLuxury();
  }

  private select(tab: TaskTab) {
    this._curSel = tab;
    choose(this.tabs, tab);
    this.timeNode.active = tab === TaskTab.Daily;
    const { node, scrollView } = this.list;
    node.y += (LIST_HEIGHTS[tab] - node.height) / 2;
    node.height = LIST_HEIGHTS[tab];
    scrollView.viewport.getComponent(Widget)?.updateAlignment();
    this.list.setDataProvider(tasksOf(tab));
    this.updateRemain();
  }

  private initLock() {
    const isBought = Boolean(Data.DEggData.rabbit);
    this.lockNode.grey = isBought;
    i18nUtil.t(this.lockLab, isBought ? 'PIC_4' : 'STATUE_UP_TIP_2');
    this.scoreLab.string = `x${Data.constConfig.rabbitIntegral}`;
  }

  private updateRed() {
    for (const [tab, dot] of this.tabDots.entries())
      dot.active = tasksOf(tab).some(({ canGet, got }) => canGet && !got);
  }

  private updateRemain() {
    this.timeLab.string = formatTime((Data.DEggData.valid ?? 0) * 1000, true);
  }

  private redraw() {
    this.initLock();
    this.updateRed();
    const [shown, tasks] = [this.list.listData, tasksOf(this._curSel)];
    const inPlace = shown.flatMap(({ id }) => tasks.filter((task) => task.id === id));
    // A task that has just been claimed moves down only after its stamp has landed.
    const isClaim = inPlace.some(({ got }, place) => got && !shown[place].got);
    this.list.refreshItems(isClaim ? inPlace : tasks);
  }

  private endClaim() {
    this.list.refreshItems(tasksOf(this._curSel));
    const count = random.int(4, 5);
    for (let index = 0; index < count; index++) flyPoint(index);
  }
}

function flyPoint(index: number) {
  const node = UIView._ins.layerMap.uiLayer.addChild(new Node('point'));
  const [x, y] = [random.int(-100, 100), random.int(-100, 100)];
  node.addComponent(Sprite, { path: iconPath('passPoint') });
  Object.assign(node, { x, y, width: 120, height: 120, scale: 0.6, opacity: 0, zIndex: 1 });
  tween(node)
    .delay(0.05 * index)
    .to(0.2, { opacity: 255 })
    .by(0.5, { y: -50 }, easing.sineOut)
    .delay(0.3)
    .to(0.6, { y: y + 400, scale: 0.06 * random.int(2, 3) }, easing.sineOut)
    .call(() => {
      if (index % 3 === 0) SoundManager._ins.playEffect(SoundType.collect);
      node.destroy();
    })
    .start();
}
