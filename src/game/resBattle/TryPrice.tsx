/** What the next try of a trial costs: nothing, or keys. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { At, HStack, type Placed, PriceTag, Text } from '#game/common/widgets';
import type { Trial } from '#game/data/tables/trials';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { freeTriesLeft, getActiveSwitchConfig } from './trials';

export class TryPrice extends Component {
  freeLab!: Label;
  costNode!: Node;
  costLab!: Label;

  show(trial: Trial) {
    const left = freeTriesLeft(trial);
    this.freeLab.node.active = left > 0;
    this.costNode.active = left === 0;
    i18nUtil.t(this.freeLab, 'HD_SJ9', { 1: left });
    this.costLab.string = `x${getActiveSwitchConfig(trial).key1}`;
  }
}

interface TryPriceProps extends Placed {
  price: Ref<TryPrice>;
  anchor?: 'start' | 'middle';
  paints: { free: string; cost: string };
}

export function TryPricePart({ price, anchor = 'middle', paints, ...at }: TryPriceProps) {
  const own = partsOf(TryPrice);
  return (
    <At name="price" {...at}>
      <TryPrice ref={price} parts={own} />
      <Text name="free" label={own.freeLab} size={27} paint={paints.free} anchor={anchor} max={250} strong />
      <HStack name="cost" ref={own.costNode} gap={4} anchor={anchor}>
        <Text text="HD_SJ10" size={27} paint={paints.cost} max={150} strong />
        <PriceTag mark="secretKey" label={own.costLab} h={40} />
      </HStack>
    </At>
  );
}
