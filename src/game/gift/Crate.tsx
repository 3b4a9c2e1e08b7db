/** A box for sale: its picture, what is in it, what it costs and how often it can be had. */
import { type Label, Mask, type Node, partsOf, type Sprite } from '#engine';
import { GoodsCell } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, Box, CandyButton, Cells, color, Flat, Icon, PaidButton, Rays, Row, Text } from '#game/common/widgets';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';

export class CrateItem<Entry = unknown> extends BaseItem<Entry> {
  title!: Label;
  price!: Label;
  limit!: Label;
  picture!: Sprite;
  goods!: BaseContent<GoodsEntry>;
  buy!: Node;

  onClickBtnBuy() {}
}

interface CrateProps {
  Item: new () => CrateItem;
  w: number;
  soldFor: 'diamonds' | 'money';
  hasTitle?: boolean;
}

export function Crate({ Item, w, soldFor, hasTitle = false }: CrateProps) {
  const parts = partsOf(Item);
  const head = hasTitle ? 44 : 0;
  const button = {
    name: 'buy',
    x: 16,
    y: 200,
    size: [170, 62],
    click: [CrateItem, 'onClickBtnBuy'],
    ref: parts.buy,
    paint: 'blue',
  } as const;
  return (
    <Box w={w} h={272 + head}>
      <Item parts={parts} />
      <Row w={w} h={272 + head} />
      <Text label={parts.title} x={w / 2} y={30} size={25} anchor="middle" max={w - 30} active={hasTitle} strong />
      <At y={head}>
        <Box x={14} y={12} w={w - 28} h={100}>
          <Mask radius={18} />
          <Flat w={w} h={100} paint="#d8c4f5" radius={0} />
          <Rays x={w / 2 - 14} y={50} r={200} paint="#e9dcfb" count={12} />
        </Box>
        <Icon sprite={parts.picture} x={w / 2} y={60} size={116} />
        <Cells cells={parts.goods} item={<GoodsCell size={72} />} x={w / 2} y={158} max={w - 16} />
        {soldFor === 'money' ? (
          <CandyButton {...button} label={parts.price} />
        ) : (
          <PaidButton {...button} mark="gem" amount={{ label: parts.price }} />
        )}
        <Text
          name="limit"
          label={parts.limit}
          x={(w + 186) / 2}
          y={230}
          size={23}
          anchor="middle"
          max={w - 205}
          paint={color.muted}
          strong
        />
      </At>
    </Box>
  );
}
