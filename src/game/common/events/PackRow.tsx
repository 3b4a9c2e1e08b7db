/** A pack for sale. Once it is sold out, its button is grey and still takes taps. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { BtnGotType } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import { GoodsCell } from '../cells';
import { setNormalGotBtn } from '../utils/claimButton';
import type { GoodsEntry } from '../utils/rewardLists';
import { Box, type Candy, Cells, color, HStack, Icon, PaidButton, type Placed, Row, Text } from '../widgets';
import { EVENT_SHEET, ROW_PAINTS } from './frame';

const H = 150;
/** The width of a price on its button. Stores write some at great length. */
const PRICE_ROOM = { besideCoin: 100, alone: 140 };

export interface Pack {
  id: number;
  /** A text key. */
  name: string;
  goods: GoodsEntry[];
  kind: BtnGotType;
  /** An amount, or for money the price as a text. */
  price: string | number;
  left: number;
  /** Replaces the usual text for the number of packs left. */
  leftText?: string;
  hasBadge?: unknown;
}

export class PackItem<Entry = unknown> extends BaseItem<Entry> {
  goods!: BaseContent<GoodsEntry>;
  title!: Label;
  limit!: Label;
  price!: Label;
  coin!: Sprite;
  candy!: Candy;
  badge!: Node;
  free!: Node;

  onClickBtnExchange() {}

  protected showPack({ id, name, goods, kind, price, left, leftText, hasBadge }: Pack) {
    const isFree = kind === BtnGotType.Free;
    this.node.name = `offer${id}`;
    playAppear(this);
    this.goods.setData(goods);
    i18nUtil.t(this.title, name);
    i18nUtil.t(this.limit, leftText ?? (isFree ? 'HERO_BUFF_354' : 'SHOP_FUFEI11'), { 1: left });
    setNormalGotBtn(this.candy, this.coin, this.price, kind, price);
    this.price.maxWidth = this.coin.node.active ? PRICE_ROOM.besideCoin : PRICE_ROOM.alone;
    this.candy.node.grey = left <= 0;
    this.badge.active = Boolean(hasBadge);
    this.free.active = isFree && left > 0;
  }
}

/** Marks a pack that is worth more than its price. */
export const ValueBadge = (at: Placed) => <Icon name="badge" icon="discount" size={56} turn={10} {...at} />;

export function PackRow({ Item, w = EVENT_SHEET.inner }: { Item: new () => PackItem; w?: number }) {
  const parts = partsOf(Item);
  return (
    <Box w={w} h={H}>
      <Item parts={parts} />
      <Row w={w} h={H} paint={ROW_PAINTS.open} />
      <Row ref={parts.free} w={w} h={H} paint={ROW_PAINTS.ready} />
      <HStack x={22} y={26} gap={8} anchor="start">
        <Text label={parts.title} size={26} max={w - 290} strong />
        <ValueBadge ref={parts.badge} />
      </HStack>
      <Cells cells={parts.goods} item={<GoodsCell size={84} />} x={22} y={94} gap={12} max={w - 222} anchor="start" />
      <Text
        name="limit"
        label={parts.limit}
        x={w - 102}
        y={34}
        size={23}
        anchor="middle"
        max={180}
        paint={color.muted}
        strong
      />
      <PaidButton
        name="buy"
        x={w - 188}
        y={58}
        size={[172, 72]}
        mark=""
        markSprite={parts.coin}
        amount={{ label: parts.price }}
        candy={parts.candy}
        click={[PackItem, 'onClickBtnExchange']}
      />
    </Box>
  );
}
