/** One slot of the sign-in wheel: goods without their frame, and the count nearer the hub. */
import { type Label, partsOf, type Ref } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { At, Title } from '#game/common/widgets';
import type { CorpsSignDrawRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';

export const SLOT_DEGREES = 45;

export class CorpsSignRwdItem extends BaseItem<CorpsSignDrawRow> {
  goods!: CommonRewardItem;
  countLab!: Label;

  override onData() {
    this.goods.data = { icon: this.data.latticeType, num: 0, _isHideBg: true, _isHideOccu: true };
    this.countLab.string = String(this.data.num);
  }
}

/** A slot of the wheel, placed around the middle of the disk. The slots go clockwise from the pointer. */
export function WheelSlot({ item, slot }: { item: Ref<CorpsSignRwdItem>; slot: number }) {
  const parts = partsOf(CorpsSignRwdItem);
  return (
    <At name={`slot${slot}`} turn={slot * SLOT_DEGREES}>
      <CorpsSignRwdItem ref={item} parts={parts} />
      <Goods item={parts.goods} x={-62} y={-262} />
      <Title label={parts.countLab} y={-134} size={30} />
    </At>
  );
}
