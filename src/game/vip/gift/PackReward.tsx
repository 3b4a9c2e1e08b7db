/** One of the rewards in a gift pack. It is either fixed or chosen by the player. */
import { type Node, partsOf } from '#engine';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { color, Tappable } from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Badge, Slot, type SlotFace } from './Slot';

const SIZE = 104;

export interface PackEntry {
  /** Left out while a slot has no pick. */
  goods?: GoodsEntry;
  /** Opens the choice. Only a slot has it. */
  choose?: () => void;
}

export class PackReward extends BaseItem<PackEntry> {
  face!: SlotFace;
  change!: Node;

  onData() {
    this.node.name = `reward${this.itemID}`;
    const { goods, choose } = this.data;
    this.face.show(goods);
    this.change.active = Boolean(goods && choose);
  }

  onClickPreView() {
    playClickSound();
    const { goods, choose } = this.data;
    if (choose) choose();
    else showPreviewGoods(goods);
  }
}

export function PackRewardCell() {
  const own = partsOf(PackReward);
  return (
    <Tappable name="reward" w={SIZE} h={SIZE} click={[PackReward, 'onClickPreView']}>
      <PackReward parts={own} />
      <Slot size={SIZE} face={own.face} />
      <Badge name="change" ref={own.change} x={SIZE - 8} y={8} r={19} paint={color.blue} icon="refresh" />
    </Tappable>
  );
}
