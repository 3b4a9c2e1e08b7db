/** What a cell of the general shop looks like: goods with their price, sold goods, or a lock with its condition. */
import { partsOf } from '#engine';
import { Goods } from '#game/common/cells';
import { At, color, Flat, Icon, PaidButton, Plate, Row, Tappable, Title } from '#game/common/widgets';
import type { ShelfItem } from './ShelfItem';

export const CELL = { w: 162, h: 230 };

export function ShelfCell({ Item }: { Item: new () => ShelfItem<unknown> }) {
  const { w, h } = CELL;
  const parts = partsOf(Item);
  return (
    <Tappable {...CELL} click={[Item, 'onClickItem']}>
      <Item parts={parts} />
      <Row ref={parts.body} {...CELL} radius={24}>
        <Goods item={parts.goods} x={19} y={20} preview={false} />
        <PaidButton
          name="price"
          ref={parts.priceNode}
          x={10}
          y={h - 70}
          size={[w - 20, 58]}
          paint="blue"
          mark=""
          markSprite={parts.priceSpr}
          amount={{ label: parts.priceLab }}
        />
      </Row>
      <Plate
        name="sold"
        ref={parts.buyedNode}
        x={w / 2}
        y={188}
        h={46}
        padding={14}
        turn={-7}
        look={{ paint: color.red, radius: 14, cutY: 5 }}
        active={false}
      >
        <Title text="SHOP_GETED" y={-1} size={26} edge={0.14} drop={0} max={124} />
      </Plate>
      <At name="lock" ref={parts.lockNode} active={false}>
        <Flat {...CELL} paint="#b59a86" />
        <Flat w={w} h={h - 6} paint="#cdb6a0" />
        <Icon icon="lock" x={w / 2} y={80} size={78} />
        <Title label={parts.lockLab} x={w / 2} y={164} w={w - 14} h={68} size={24} />
      </At>
    </Tappable>
  );
}
