/** One goal of a chapter. */
import { type Label, type Node, partsOf } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { Bar, type BarLook, Box, color, Icon, Pulse, Slab, Text } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import type { MaskProgress } from '#game/module/MaskProgress';
import type { ListedGoal } from './listedGoals';

export class StatueBarrierItem extends BaseItem<ListedGoal> {
  taskLab!: Label;
  rewardNode!: CommonRewardItem;
  probar!: MaskProgress;
  look!: BarLook;
  takenGround!: Node;
  getNode!: Node;
  gotNode!: Node;

  onData() {
    const { des, conditionNum, rewardType, rewardNum, share, isTaken } = this.data;
    i18nUtil.t(this.taskLab, des, { 1: conditionNum[0], 2: conditionNum[1] });
    this.taskLab.color = isTaken ? '#c0c0c0' : color.white;
    this.rewardNode.data = { icon: rewardType, num: rewardNum };
    this.rewardNode.node.grey = isTaken;
    this.probar.Progress = share;
    this.look.paint = share >= 1 ? 'green' : 'yellow';
    this.takenGround.active = isTaken;
    this.gotNode.active = isTaken;
    this.getNode.active = !isTaken && share >= 1;
  }
}

export function GoalRow() {
  const parts = partsOf(StatueBarrierItem);
  const ground = { x: 2.5, y: 2.5, w: 597, h: 99, radius: 26, cutY: 7, rim: 4 };
  return (
    <Box name="goal" w={602} h={104}>
      <StatueBarrierItem parts={parts} />
      <Slab {...ground} paint="#6a45b0" />
      <Slab {...ground} ref={parts.takenGround} paint="#6a5f7d" />
      <Text label={parts.taskLab} x={28} y={34} size={28} max={380} strong />
      <Bar x={26} y={56} w={380} h={28} bar={parts.probar} look={parts.look} />
      <Goods item={parts.rewardNode} x={430} y={8} size={86} />
      <Icon name="taken" ref={parts.gotNode} icon="check" x={560} y={50} size={62} />
      <Icon name="ready" ref={parts.getNode} icon="gift" x={560} y={48} size={62}>
        <Pulse swell={1.12} seconds={1} />
      </Icon>
    </Box>
  );
}
