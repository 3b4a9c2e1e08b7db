/** One of the market's daily deals, offered where the player has run out of its goods. */

import { type Label, type Node, partsOf } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { getPriceLabById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import { type Candy, CandyButton, Cells, color, Dialog, Figure, List, Page, Text, Well } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getDaliyConfigByBuyId } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';

/** The number of goods that fit into the row. If there are more, the row scrolls. */
const GOODS_IN_ROW = 4;

export function dealsLeft(product: string) {
  const deal = getDaliyConfigByBuyId(product);
  return deal ? Math.max(0, deal.limitNum - (Data.VipData.dd?.hb[deal.id] ?? 0)) : 0;
}

export class DailyDeal extends ClosableView {
  product = '';
  priceLab!: Label;
  TipLabel!: Label;
  buyButton!: Candy;
  listContent!: BaseContent;
  listView!: BaseList;
  listNode!: Node;

  onOpen() {
    this.initUI();
  }

  registerEvent() {
    this.follow(['vip'], this.initUI);
  }

  onClickBuy() {
    playClickSound();
    if (dealsLeft(this.product) === 0) return Toast.show(i18n.t('HERO_BUFF_368'));
    WXPayManager._ins.pay({ purchaseId: this.product });
    this.close();
  }

  protected initUI() {
    const deal = getDaliyConfigByBuyId(this.product);
    const goods = deal?.rewardType.map((icon, index) => ({ icon, num: deal.rewardNum[index] })) ?? [];
    const isLong = goods.length > GOODS_IN_ROW;
    const left = dealsLeft(this.product);
    this.listNode.active = isLong;
    this.listContent.setData(isLong ? [] : goods);
    if (isLong) this.listView.setDataProvider(goods);
    this.priceLab.string = getPriceLabById(this.product);
    i18nUtil.t(this.TipLabel, 'SHOP_FUFEI11', { 1: left });
    this.buyButton.paint = left > 0 ? 'yellow' : 'grey';
  }
}

/** A row of goods and its price; `seller` names the figure that looks over the dialog's edge. */
export function DailyDealPage({ View, product, seller }: { View: typeof DailyDeal; product: string; seller: string }) {
  const view = partsOf(View);
  return (
    <Page>
      <View parts={view} product={product} />
      <Dialog
        h={440}
        title="SHOP_FUFEI5"
        close={[View, 'onClickClose']}
        peek={<Figure who={seller} x={310} y={40} scale={0.84} />}
      >
        <Well x={32} y={72} w={556} h={164} />
        <Cells name="goods" cells={view.listContent} item={<GoodsCell size={124} />} x={310} y={154} gap={11} />
        <List
          ref={view.listNode}
          list={view.listView}
          item={<GoodsCell size={124} />}
          x={46}
          y={92}
          w={528}
          h={124}
          spacing={11}
          horizontal
        />
        <Text name="limit" label={view.TipLabel} anchor="middle" x={310} y={268} size={26} paint={color.muted} strong />
        <CandyButton
          name="buy"
          candy={view.buyButton}
          label={view.priceLab}
          x={130}
          y={298}
          size={[360, 104]}
          click={[View, 'onClickBuy']}
        />
      </Dialog>
    </Page>
  );
}
