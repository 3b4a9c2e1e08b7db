/** One quest in the list. */

import { easing, type Label, type Node, partsOf, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CountBar, type TaskProgress } from '#game/common/cells/TaskProgress';
import { At, Box, CandyButton, Flat, Icon, Row, Text } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { playAppear } from '#game/module/list/appear';
import { showRewardFly } from '#game/module/services/mainMenu';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { goToTask } from '../goToTask';
import type { ListedQuest } from './listedQuests';

export class TaskItem extends BaseItem<ListedQuest> {
  rwdNumLab!: Label;
  descLab!: Label;
  lockLab!: Label;
  lockNode!: Node;
  getNode!: Node;
  goNode!: Node;
  gotNode!: Node;
  gotMengNode!: Node;
  probar!: TaskProgress;

  /** Blocks the other rows too, as the claim may include their quests. */
  readonly #claim = new RequestLock({ blocksInput: true });

  onData() {
    const { score, des, needCnt, nowCnt, unlock, unlockCondition, got, canGet } = this.data;
    this.node.name = `quest${this.data.id}`;
    playAppear(this);
    this.rwdNumLab.string = String(score);
    i18nUtil.t(this.descLab, des, { 1: needCnt });
    i18nUtil.t(this.lockLab, 'UNLOCK_TIP', { 1: unlockCondition[0], 2: unlockCondition[1] });
    this.probar.show([nowCnt, needCnt]);
    this.probar.node.active = unlock === 1;
    this.lockNode.active = unlock === 0;
    this.goNode.active = unlock === 1 && !canGet && !got;
    this.getNode.active = unlock === 1 && canGet === 1 && !got;
    this.gotMengNode.active = unlock === 0 || got === 1;
    this.gotNode.stopTweens();
    Object.assign(this.gotNode, { active: unlock === 1 && got === 1, scale: 1, opacity: 255 });
  }

  onClickGo() {
    goToTask(this.data.jump);
  }

  onClickGet() {
    playClickSound();
    const quest = this.data;
    this.#claim.postReq(
      quest.period.claim,
      `id=${quest.id}&type=task`,
      expecting({ rewards }, (answer) => {
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_PET_DELIVER);
        quest.got = 1;
        // The list may show another quest in this row by now.
        if (this.isValid && this.data === quest) this.stamp();
        EventCenter.dispatchEvent(EventConst.TASK_GET_RWD, { type: 'item' });
        showRewardFly(answer.rewards);
      }),
    );
  }

  private stamp() {
    this.onData();
    tween(Object.assign(this.gotNode, { scale: 2, opacity: 0 }))
      .to(0.5, { scale: 1, opacity: 255 }, easing.backOut)
      .start();
  }
}

export function QuestRow() {
  const item = partsOf(TaskItem);
  const button = { x: 488, y: 22, size: [174, 72] } as const;
  return (
    <Box name="quest" w={678} h={120}>
      <TaskItem parts={item} />
      <Row w={678} h={120} />
      <Icon icon="star" x={56} y={44} size={66} />
      <Text label={item.rwdNumLab} x={56} y={92} size={28} anchor="middle" strong />
      <Text name="description" label={item.descLab} x={106} y={38} size={27} max={372} strong />
      <CountBar progress={item.probar} x={104} y={62} w={350} />
      <Flat ref={item.gotMengNode} x={1} y={1} w={676} h={118} radius={21} paint="#dccbc4" alpha={0.55} />
      <At name="lock" ref={item.lockNode}>
        <Icon icon="lock" x={122} y={80} size={36} />
        <Text label={item.lockLab} x={148} y={80} size={24} max={500} paint="#a8382f" strong />
      </At>
      <Icon name="done" ref={item.gotNode} path="images/task/seal" x={580} y={57} size={98} />
      <CandyButton
        {...button}
        name="claim"
        ref={item.getNode}
        paint="green"
        text="COMMON_GET"
        click={[TaskItem, 'onClickGet']}
      />
      <CandyButton
        {...button}
        name="go"
        ref={item.goNode}
        paint="blue"
        text="TASK_GO"
        click={[TaskItem, 'onClickGo']}
      />
    </Box>
  );
}
