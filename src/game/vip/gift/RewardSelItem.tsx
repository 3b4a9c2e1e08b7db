/** One of the goods that can fill a slot of a gift pack. A tap chooses it, a second one takes the choice back. */
import { Node, partsOf, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import { Goods } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Icon, Tappable } from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { Ring } from './Slot';

const SIZE = 122;

export interface Candidate extends GoodsEntry {
  chooseId: number;
  /** The goods that are chosen for the slot; 0 for none. */
  curChooseId: number;
}

export class RewardSelItem extends BaseItem<Candidate> {
  goods!: CommonRewardItem;
  marks!: Node[];

  onData() {
    this.node.name = `candidate${this.itemID + 1}`;
    this.goods.data = { icon: this.data.icon, num: this.data.num };
    for (const mark of this.marks) mark.active = this.isPicked;
  }

  onClick() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.CHOOSE_CHANGE_ITEM, this.isPicked ? 0 : this.data.chooseId);
  }

  private get isPicked() {
    return this.data.chooseId === this.data.curChooseId;
  }
}

export function CandidateCell() {
  const parts = partsOf(RewardSelItem);
  const marks = refs(Node, 2);
  return (
    <Tappable name="candidate" w={SIZE} h={SIZE} click={[RewardSelItem, 'onClick']}>
      <RewardSelItem parts={parts} marks={marks} />
      <Ring ref={marks[0]} size={SIZE} />
      <Goods item={parts.goods} size={SIZE} preview={false} />
      <Icon name="tick" ref={marks[1]} icon="check" x={SIZE / 2} y={SIZE / 2 + 4} size={74} />
    </Tappable>
  );
}
