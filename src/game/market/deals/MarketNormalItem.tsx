/** One deal: all that it holds, and its price. */
import { type Label, type Node, partsOf } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { getPriceLabById } from '#game/common/utils/prices';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { At, Box, type Candy, CandyButton, Cells, color, List, Row, rowPaint, Text, Title } from '#game/common/widgets';
import type { ChoiceDealRow, DealRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { playAppear } from '#game/module/list/appear';
import { ServerMsg } from '#game/network/ServerMsg';
import { claim } from '../claim';
import { SHEET } from '../MarketSheet';
import { isFree } from '../offers';
import { chosenOption, contentsOf } from './choice';
import { type DealTab, GEM_PACKS, purchasesLeft, SPECIALS } from './dealTabs';

export interface ListedDeal {
  tab: DealTab;
  row: DealRow | ChoiceDealRow;
  choice: number;
}

const HEIGHT = 134;
/** Up to this many goods stand still; more can be scrolled. */
const IN_A_ROW = 4;
const CELL = { size: 92, gap: 10 };
/** How far the button is above the row's middle. With a limit below it, it stands higher. */
const BUTTON_Y = { limited: -14, unlimited: 4 };

export class MarketNormalItem extends BaseItem<ListedDeal> {
  fewGoods!: BaseContent<GoodsEntry>;
  manyGoods!: BaseList<GoodsEntry>;
  limit!: Label;
  price!: Label;
  candy!: Candy;
  freeMark!: Node;
  doubleNode!: Node;

  onData() {
    const { tab, row, choice } = this.data;
    const left = Math.max(0, purchasesLeft(tab, row));
    const isGemPack = tab === GEM_PACKS;
    this.node.name = `deal${row.id}`;
    playAppear(this);
    this.node.grey = left === 0;
    this.showGoods(contentsOf(row, choice));
    this.limit.node.active = !isGemPack;
    if (!isGemPack) i18nUtil.t(this.limit, 'SHOP_FUFEI11', { 1: left });
    if (isFree(row)) i18nUtil.t(this.price, 'SHOP_FREE');
    else i18nUtil.t(this.price, 'COMMON_NULL', { 1: getPriceLabById(row.buyID[0]) });
    this.candy.paint = isFree(row) ? 'green' : 'blue';
    this.candy.node.y = isGemPack ? BUTTON_Y.unlimited : BUTTON_Y.limited;
    this.freeMark.active = isFree(row) && left > 0;
    this.doubleNode.active = isGemPack && (tab.counts()?.[row.id] ?? 1) <= 0;
  }

  onClickBuy() {
    playClickSound();
    const { tab, row, choice } = this.data;
    const [purchaseId] = row.buyID;
    if (purchasesLeft(tab, row) <= 0) return;
    if (isFree(row)) claim(ServerMsg.vip_free, `pid=${purchaseId}`);
    else if (tab === SPECIALS) WXPayManager._ins.pay({ purchaseId, cid: [chosenOption(row, choice)?.uuid ?? 0] });
    else WXPayManager._ins.pay({ purchaseId });
  }

  private showGoods(goods: GoodsEntry[]) {
    const scrolls = goods.length > IN_A_ROW;
    this.fewGoods.node.active = !scrolls;
    this.manyGoods.node.active = scrolls;
    if (scrolls) this.manyGoods.setDataProvider(goods);
    else this.fewGoods.setData(goods);
  }
}

export function DealLine() {
  const parts = partsOf(MarketNormalItem);
  const cell = () => <GoodsCell size={CELL.size} />;
  return (
    <Box w={SHEET.w} h={HEIGHT}>
      <MarketNormalItem parts={parts} />
      <Row w={SHEET.w} h={HEIGHT} />
      <Row ref={parts.freeMark} w={SHEET.w} h={HEIGHT} paint={rowPaint.now} />
      <Cells cells={parts.fewGoods} item={cell()} x={16} y={64} gap={CELL.gap} anchor="start" />
      <List
        list={parts.manyGoods}
        item={cell()}
        x={6}
        y={2}
        w={428}
        h={124}
        left={10}
        right={8}
        top={16}
        spacing={2}
        horizontal
      />
      <At name="doubled" ref={parts.doubleNode} x={322}>
        <Title text="PIC_22" y={44} size={36} paint={color.gain} />
        <Text
          text="PIC_23"
          art="images/lettered/PIC_23"
          y={88}
          size={22}
          anchor="middle"
          max={200}
          paint={color.muted}
          strong
        />
      </At>
      <Text
        name="limit"
        label={parts.limit}
        x={506}
        y={28}
        size={22}
        anchor="middle"
        max={140}
        paint={color.muted}
        strong
      />
      <CandyButton
        name="buy"
        x={438}
        size={[136, 70]}
        max={106}
        label={parts.price}
        candy={parts.candy}
        click={[MarketNormalItem, 'onClickBuy']}
      />
    </Box>
  );
}
