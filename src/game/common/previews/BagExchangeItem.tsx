/** One choice of a box, with how many of it are taken. */
import { type Label, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BaseItem } from '#game/module/BaseItem';
import { TouchButton } from '#game/module/TouchButton';
import { type CommonRewardItem, Goods } from '../cells';
import type { GoodsEntry } from '../utils/rewardLists';
import { Box, type Candy, RoundButton, Title } from '../widgets';
import { HoldRepeat } from './HoldRepeat';

export const CHOICE_CELL = { w: 176, h: 218 };

export interface ChoiceEntry extends GoodsEntry {
  _gotCnt: number;
}

export class BagExchangeItem extends BaseItem<ChoiceEntry> {
  icon!: CommonRewardItem;
  FragCnt!: Label;
  UsedLessBtn!: Candy;

  onData() {
    const { icon, num, _gotCnt } = this.data;
    this.icon.data = { icon, num };
    this.FragCnt.string = String(_gotCnt);
    this.UsedLessBtn.paint = _gotCnt > 0 ? 'blue' : 'grey';
  }

  onStep(cnt: number) {
    EventCenter.dispatchEvent(EventConst.UPDATE_BAG_PREVIEW_GOODS_EXCHANGE, { index: this.itemID, cnt });
  }
}

export function ChoiceCell() {
  const parts = partsOf(BagExchangeItem);
  const hold = (direction: 1 | -1) => [
    <TouchButton />,
    <HoldRepeat direction={direction} interval={0.2} singleSteps={10} stepped={[BagExchangeItem, 'onStep']} />,
  ];
  return (
    <Box name="choice" {...CHOICE_CELL}>
      <BagExchangeItem parts={parts} />
      <Goods item={parts.icon} x={26} y={14} />
      <RoundButton name="less" mark="minus" x={5} y={152} size={58} candy={parts.UsedLessBtn}>
        {hold(-1)}
      </RoundButton>
      <Title name="taken" label={parts.FragCnt} x={88} y={181} size={32} max={48} />
      <RoundButton name="more" mark="plus" x={113} y={152} size={58}>
        {hold(1)}
      </RoundButton>
    </Box>
  );
}
