/** A material in the grid: in use, selected, or neither. */

import { type Node, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { Tag, Tappable } from '#game/common/widgets';
import type { ForgeMaterial } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ChosenRim } from '../parts/ChosenRim';

export type MaterialEntry = ForgeMaterial & { _isUsed: boolean; _isChecked: boolean };

const SIZE = 98;

export class BlacksmithMaterialItem extends BaseItem<MaterialEntry> {
  icon!: CommonRewardItem;
  used!: Node;
  checked!: Node;

  onData() {
    const { typeId, count, _isUsed, _isChecked } = this.data;
    this.node.name = `material${typeId}`;
    this.icon.data = { icon: `material${typeId}`, num: count };
    this.used.active = _isUsed;
    this.checked.active = _isChecked;
  }

  onClick() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.BLACKSMITH_MATERIAL_VIEW_CHECK, this.data.typeId);
  }
}

export function MaterialCell() {
  const parts = partsOf(BlacksmithMaterialItem);
  return (
    <Tappable w={SIZE} h={SIZE} click={[BlacksmithMaterialItem, 'onClick']}>
      <BlacksmithMaterialItem parts={parts} />
      <Goods item={parts.icon} size={SIZE} preview={false} />
      <ChosenRim ref={parts.checked} w={SIZE} h={SIZE} radius={24} />
      <Tag ref={parts.used} text="TJP_44" x={SIZE / 2} paint="#3c9a3f" size={21} max={86} />
    </Tappable>
  );
}
