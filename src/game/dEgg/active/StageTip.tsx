/** Level and rewards of a stage, below its golem. */
import { Component, easing, type Label, Node, type Point, partsOf, type Ref, ref, tween } from '#engine';
import { type MarkedGoods, MarkedReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { At, Cells, color, HStack, Note, Plate } from '#game/common/widgets';
import type { GolemRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';

export class StageTip extends Component {
  lvLab!: Label;
  rewards!: BaseContent<MarkedGoods>;

  show({ describeNum, rewardType, rewardNum }: GolemRow, { x, y }: Point, { got }: { got: boolean }) {
    i18nUtil.t(this.lvLab, 'XR_TJDJ_1', { 1: describeNum });
    this.rewards.setData(rewardDataToList(rewardType, rewardNum).map((goods) => ({ ...goods, geted: got })));
    this.node.stopTweens();
    Object.assign(this.node, { x, y, active: true, scale: 0.6 });
    tween(this.node).to(0.18, { scale: 1 }, easing.backOut).start();
  }
}

export function StageTipPart({ name, tip }: { name: string; tip: Ref<StageTip> }) {
  const own = partsOf(StageTip);
  const plate = ref(Node);
  return (
    <At name={name} active={false}>
      <StageTip ref={tip} parts={own} />
      <Note name="level" label={own.lvLab} y={26} size={24} max={310} />
      <Plate
        ref={plate}
        y={102}
        h={98}
        padding={16}
        look={{ paint: color.paper, radius: 24, cutY: 6, deep: '#e2b36c' }}
      >
        <HStack>
          <Cells cells={own.rewards} item={<MarkedReward size={76} />} y={-2} gap={10} max={334} whole={plate} />
        </HStack>
      </Plate>
    </At>
  );
}
