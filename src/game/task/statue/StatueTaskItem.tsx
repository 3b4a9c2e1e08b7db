/** One achievement in the list. Once claimed, the server puts its next step in its place. */

import { type Label, type Node, partsOf, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { CountBar, type TaskProgress } from '#game/common/cells/TaskProgress';
import { Box, CandyButton, Icon, Row, Text, Title } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { Achievement } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { goToTask } from '../goToTask';

/** The kind of condition whose text names only its second number. */
const SECOND_NUMBER_ONLY = 11;

export class StatueTaskItem extends BaseItem<Achievement> {
  taskLab!: Label;
  expLab!: Label;
  probar!: TaskProgress;
  rewards: CommonRewardItem[] = [];
  goNode!: Node;
  getNode!: Node;

  /** Blocks the other rows too, as the claim includes their goals. */
  readonly #claim = new RequestLock({ blocksInput: true });

  onData() {
    const { des, taskCond, conditionNum, exp, progress, rewardType, rewardNum } = this.data;
    const [first, second] = conditionNum;
    i18nUtil.t(this.taskLab, des, taskCond === SECOND_NUMBER_ONLY ? { 1: second } : { 1: first, 2: second });
    this.expLab.string = `+${exp}`;
    this.probar.show(progress);
    this.getNode.active = progress[0] >= progress[1];
    this.goNode.active = !this.getNode.active;
    this.rewards.forEach((cell, slot) => {
      cell.node.active = Boolean(rewardType[slot]);
      if (cell.node.active) cell.data = { icon: rewardType[slot], num: rewardNum[slot] };
    });
  }

  onClickGo() {
    goToTask(this.data.jump);
  }

  onClickGet() {
    playClickSound();
    this.#claim.postReq(
      ServerMsg.statue_got,
      `key=${this.data.key}`,
      expecting({ rewards }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.STATUE_TASK_GOT);
      }),
    );
  }
}

export function AchievementRow() {
  const parts = partsOf(StatueTaskItem);
  const rewards = refs(CommonRewardItem, 3);
  const button = { x: 486, y: 100, size: [176, 74] } as const;
  return (
    <Box name="achievement" w={678} h={196}>
      <StatueTaskItem parts={parts} rewards={rewards} />
      <Row w={678} h={196} />
      <Text name="description" label={parts.taskLab} x={26} y={34} size={28} max={460} strong />
      <CountBar progress={parts.probar} x={24} y={58} w={440} />
      {rewards.map((item, slot) => (
        <Goods item={item} x={24 + slot * 98} y={100} size={84} />
      ))}
      <Icon icon="monument" x={536} y={54} size={60} />
      <Title label={parts.expLab} x={572} y={56} size={32} max={92} anchor="start" paint="#b8f27a" />
      <CandyButton
        {...button}
        name="claim"
        ref={parts.getNode}
        paint="green"
        text="COMMON_GET"
        click={[StatueTaskItem, 'onClickGet']}
      />
      <CandyButton
        {...button}
        name="go"
        ref={parts.goNode}
        paint="blue"
        text="TASK_GO"
        click={[StatueTaskItem, 'onClickGo']}
      />
    </Box>
  );
}
