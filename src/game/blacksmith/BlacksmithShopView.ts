/** Materials for diamonds, and a changing stock for silver. */
import type { Label, Node } from '#engine';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getSmithForgeAttrs, getSmithInfoById } from '#game/data/lookups/smithy';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { getValLab } from './looks';
import { yellowClock } from './parts/ClockPlate';
import type { Article } from './shop/BlacksmithShopItem';
import { openScreen, Refetch, smithy } from './state';

enum Counter {
  Materials,
  Silver,
}
/** The numbers that tell the purchase and restock dialogs which shop has opened them. */
const MARKS = { materials: 100, silver: 101, restock: 100 };

const isSilverOpen = () => smithy().smithyInfo.unlockingSmithy > Data.constConfig.workshopShopUnlock;

export class BlacksmithShopView extends ClosableView {
  tabs!: Choice[];
  lock!: Node;
  lists!: BaseList<Article>[];
  restock!: Node;
  time!: Label;
  restockPrice!: Label;

  private tab = Counter.Materials;
  private stock?: string;
  private readonly refetch = new Refetch();

  onOpen() {
    this.select(Counter.Materials);
    this.schedule(this.tick, 1);
  }

  registerEvent() {
    this.follow(['smithyShopInfo', 'smithyInfo', 'silver', 'diamond'], this.redraw);
  }

  onClickTab(_event: unknown, tab?: string) {
    if (this.tab === Number(tab)) return;
    playClickSound();
    if (Number(tab) === Counter.Materials || isSilverOpen()) return this.select(Number(tab));
    const name = getSmithInfoById(Data.constConfig.workshopShopUnlock)?.name ?? 'TJP_0';
    Toast.show(i18n.t('TJP_121', { 1: i18n.t(name) }));
  }

  onClickRefresh() {
    playClickSound();
    openScreen(ViewType.AbyssShopRefView, { t: MARKS.restock });
  }

  private select(tab: Counter) {
    this.tab = tab;
    choose(this.tabs, tab);
    for (const [i, list] of this.lists.entries()) list.node.active = i === tab;
    this.restock.active = tab === Counter.Silver;
    this.lists[tab].setDataProvider([]);
    this.redraw();
  }

  private redraw() {
    this.lists[this.tab].refreshItems(this.tab === Counter.Silver ? silverArticles() : materialArticles());
    this.lock.active = !isSilverOpen();
    this.restockPrice.string = String(Data.constConfig.workshopRefreshSpend);
    this.showTime();
    this.closeOldOffer();
  }

  /**
   * Closes the purchase dialog when the silver shop has a new stock: what it offers can no longer be bought. Goods and
   * prices are compared, as a server may number each stock from 1.
   */
  private closeOldOffer() {
    const stock = JSON.stringify(Object.entries(smithy().smithyShopInfo.info).map(([id, { r, p }]) => [id, r, p]));
    if (this.tab === Counter.Silver && stock !== this.stock) UIView._ins.destroyView(ViewType.AbyssShopSaleView);
    this.stock = stock;
  }

  private tick() {
    this.showTime();
    if (smithy().smithyShopInfo.valid === 0) this.refetch.send();
  }

  private showTime() {
    i18nUtil.t(this.time, 'TASK_REFRESH_TIME', { 1: yellowClock(smithy().smithyShopInfo.valid) });
  }
}

function materialArticles(): Article[] {
  return Data.smithyDiamondShopsConfig
    .filter(({ hide }) => !hide)
    .map(({ typeId, buyType, buyNum, buyDiamond, attributeType, attributeNum, display }) => {
      const attr = attributeType ? getSmithForgeAttrs(attributeType) : undefined;
      return {
        goodsType: buyType,
        goodsNum: buyNum,
        getType: 'diamond',
        price: buyDiamond,
        _got: false,
        _smithy: MARKS.materials,
        typeId,
        _tipString: attr && (() => `${i18n.t(attr.name)}：${getValLab(attributeNum, display)}`),
      };
    });
}

/** The silver shop's goods, ordered by id: a record's whole-number keys come in ascending order. */
function silverArticles(): Article[] {
  return Object.entries(smithy().smithyShopInfo.info).flatMap(([_id, { r, p, hb }]) =>
    Object.entries(r)
      .slice(0, 1)
      .map(([goodsType, goodsNum]) => ({
        goodsType,
        goodsNum,
        getType: 'silver',
        price: p,
        _got: Boolean(hb),
        _smithy: MARKS.silver,
        _id,
      })),
  );
}
