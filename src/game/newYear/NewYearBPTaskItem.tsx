/** One task of the New Year event. */
import { easing, type Label, type Node, partsOf, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CountBar, type TaskProgress } from '#game/common/cells/TaskProgress';
import { jumpToTaskView } from '#game/common/jumps';
import { Box, CandyButton, Icon, Row, rowPaint, Stamp, Text, Title } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { FestivalTask } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { NewYearMainView } from './NewYearMainView';
import type { Task } from './tasks';

const PLACES: Partial<Record<FestivalTask, (hub?: NewYearMainView) => void>> = {
  [FestivalTask.DailyTasks](hub) {
    hub?.close();
    jumpToTaskView();
  },
  [FestivalTask.BossDamage]: (hub) => hub?.onClickBtnBoss(),
  [FestivalTask.Drumsticks]: (hub) => hub?.onClickBtnBoss(),
  [FestivalTask.Golems]: (hub) => hub?.onClickBtnSnow(),
  [FestivalTask.Wishes]: (hub) => hub?.onClickBtnWish(),
};

export class NewYearBPTaskItem extends BaseItem<Task> {
  rwdNumLab!: Label;
  descLab!: Label;
  progress!: TaskProgress;
  getNode!: Node;
  goNode!: Node;
  gotNode!: Node;
  ready!: Node;
  over!: Node;

  readonly #claiming = new RequestLock({ blocksInput: true });

  onData() {
    const { id, describe, taskNum, rewardIntegral, nowCnt, canGet, got } = this.data;
    this.node.name = `task${id}`;
    this.rwdNumLab.string = String(rewardIntegral);
    i18nUtil.t(this.descLab, describe, { 1: taskNum[0] });
    this.progress.show([Math.min(nowCnt, taskNum[0]), taskNum[0]]);
    this.goNode.active = !canGet;
    this.getNode.active = canGet && !got;
    this.ready.active = canGet && !got;
    this.over.active = got;
    this.gotNode.stopTweens();
    Object.assign(this.gotNode, { active: got, scale: 1, opacity: 255 });
  }

  onClickGet() {
    playClickSound();
    const { id, curSel } = this.data;
    const take = expecting({}, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_DEGG_MINE_BP_VIEW);
      if (this.isValid && this.data.id === id && this.data.curSel === curSel) this.actGot();
    });
    this.#claiming.postReq(ServerMsg.snow_rabbit_task, `id=${id}&type=${curSel + 1}`, take);
  }

  onClickGo() {
    playClickSound();
    const goTo = PLACES[this.data.taskCond];
    // This event closes all screens with tasks. It comes before `goTo`, which may open one of them.
    EventCenter.dispatchEvent(EventConst.TASK_JUMP_TO);
    if (!goTo) return;
    UIView._ins.destroyView(ViewType.NewYearBPView);
    goTo(UIView._ins.getViewComponent<NewYearMainView>(ViewType.NewYearMainView));
  }

  private actGot() {
    this.getNode.active = false;
    this.gotNode.stopTweens();
    Object.assign(this.gotNode, { active: true, scale: 2, opacity: 0 });
    tween(this.gotNode)
      .to(0.5, { scale: 1, opacity: 255 }, easing.backOut)
      .call(() => EventCenter.dispatchEvent(EventConst.TASK_GET_RWD, { type: 'item' }))
      .start();
  }
}

export function TaskRow() {
  const item = partsOf(NewYearBPTaskItem);
  const [size, button] = [
    { w: 654, h: 120 },
    { x: 472, y: 20, size: [164, 72] },
  ] as const;
  return (
    <Box {...size}>
      <NewYearBPTaskItem parts={item} />
      <Row {...size} />
      <Row {...size} ref={item.ready} paint={rowPaint.now} />
      <Row {...size} ref={item.over} paint={rowPaint.over} />
      <Icon icon="passPoint" x={62} y={44} size={68} />
      <Title label={item.rwdNumLab} x={62} y={90} size={29} edge={0.24} />
      <Text label={item.descLab} x={122} y={34} size={26} max={336} strong />
      <CountBar progress={item.progress} x={120} y={62} w={322} />
      <CandyButton
        name="claim"
        ref={item.getNode}
        {...button}
        paint="green"
        text="christma_61"
        click={[NewYearBPTaskItem, 'onClickGet']}
      />
      <CandyButton
        name="go"
        ref={item.goNode}
        {...button}
        paint="blue"
        text="TASK_GO"
        click={[NewYearBPTaskItem, 'onClickGo']}
      />
      <Stamp name="stamp" ref={item.gotNode} x={554} y={56} />
    </Box>
  );
}
