/** An article of either shop. The whole card can be pressed, and shows the price at its foot. */

import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Flat, PriceTag, Row, showPrice, Tappable, Title } from '#game/common/widgets';
import { getGoodsNum } from '#game/data/lookups/goods';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { type DataOf, ViewType } from '#game/module/ViewType';
import { openScreen } from '../state';

export type Article = DataOf<typeof ViewType.AbyssShopSaleView> & { _got: boolean };

const CARD = { w: 218, h: 246 };

export class BlacksmithShopItem extends BaseItem<Article> {
  icon!: CommonRewardItem;
  priceNode!: Node;
  coin!: Sprite;
  price!: Label;
  soldOut!: Node;

  onData() {
    const { goodsType, goodsNum, getType, price, _got } = this.data;
    this.node.name = `article${this.itemID + 1}`;
    this.icon.data = { icon: goodsType, num: goodsNum };
    this.icon.node.grey = _got;
    this.priceNode.active = !_got;
    this.soldOut.active = _got;
    this.coin.path = getRwdPath(getType);
    showPrice(this.price, price, { enough: price <= getGoodsNum(getType) });
  }

  onClick() {
    playClickSound();
    if (this.data._got) refuseTap(this.node);
    else openScreen(ViewType.AbyssShopSaleView, this.data);
  }
}

export function ArticleCell() {
  const parts = partsOf(BlacksmithShopItem);
  const foot = { x: 14, y: 172, w: CARD.w - 28, h: 56, radius: 20 };
  return (
    <Tappable {...CARD} click={[BlacksmithShopItem, 'onClick']}>
      <BlacksmithShopItem parts={parts} />
      <Row {...CARD} radius={28} />
      <Goods item={parts.icon} x={43} y={22} size={132} preview={false} />
      <PriceTag
        ref={parts.priceNode}
        mark=""
        markSprite={parts.coin}
        label={parts.price}
        x={CARD.w / 2}
        y={200}
        h={42}
      />
      <Flat name="soldOut" ref={parts.soldOut} {...foot} paint="#d9d0c4">
        <Title text="SHOP_GETED" x={foot.w / 2} y={27} size={28} ink="#6c6379" max={170} />
      </Flat>
    </Tappable>
  );
}
