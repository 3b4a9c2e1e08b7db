/** The cells of the general shop: rows of a table, and the specials of the day. */
import type { Label, Node, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { PayloadOf } from '#game/base/EventPayloads';
import type { CommonRewardItem } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { getShopSlotUnlockCfgBySlot } from '#game/data/lookups/purchases';
import { findRow } from '#game/data/lookups/rows';
import type { CoinShopStock, ShopEntry } from '#game/data/records';
import { BuyType, type CoinShopRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tgaLog } from '#game/network/analytics';
import type { Offer } from './BuyDialog';

export abstract class ShelfItem<TData> extends BaseItem<TData> {
  /** The part of the cell that turns grey when the goods are sold. */
  body!: Node;
  goods!: CommonRewardItem;
  priceNode!: Node;
  priceSpr!: Sprite;
  priceLab!: Label;
  buyedNode!: Node;
  lockNode!: Node;
  lockLab!: Label;

  override onLoad() {
    EventCenter.onEvent(EventConst.ABYSS_SHOP_BUY, this.updateItem, this);
  }

  override onDestroy() {
    EventCenter.offOwner(this);
  }

  abstract onClickItem(): void;

  protected abstract updateItem(bought: PayloadOf<'ABYSS_SHOP_BUY'>): void;

  protected show({ goodsType, goodsNum, getType }: Offer, price: string, { isSold }: { isSold: boolean }) {
    this.goods.data = { icon: goodsType, num: goodsNum };
    this.priceSpr.path = getRwdPath(getType);
    this.priceLab.string = price;
    this.priceNode.active = !isSold;
    this.buyedNode.active = this.body.grey = isSold;
  }
}

export class AbyssShopItem extends ShelfItem<{ shopData: CoinShopRow; buyData: CoinShopStock['gotInfo'] }> {
  onData() {
    const { shopData } = this.data;
    this.show(shopData, String(shopData.price), { isSold: this.isSold });
  }

  onClickItem() {
    playClickSound();
    if (this.isSold) refuseTap(this.node);
    else openBuyDialog(this.data.shopData);
  }

  protected updateItem(bought: PayloadOf<'ABYSS_SHOP_BUY'>) {
    if (bought) this.data = { ...this.data, buyData: bought.gotInfo };
  }

  private get isSold() {
    return Object.hasOwn(this.data.buyData, this.data.shopData.id);
  }
}

export class AbyssShopSaleItem extends ShelfItem<ShopEntry> {
  onData() {
    const { hasBuy = 0, buyType } = this.data;
    const stage = this.stageAhead;
    this.lockNode.active = stage !== undefined;
    this.body.active = stage === undefined;
    if (stage) return i18nUtil.t(this.lockLab, 'STATUE_TASK_GK', { 1: stage.map, 2: stage.largeLevel });
    this.show(this.offer, formatNum(this.offer.price), { isSold: hasBuy > 0 });
    this.priceNode.active &&= buyType === BuyType.Diamond || buyType === BuyType.Gold;
  }

  onClickItem() {
    playClickSound();
    if (this.stageAhead) return refuseTap(this.node);
    if ((this.data.remainCnt ?? 0) <= 0) return Toast.show(i18n.t('SHOP_GETED'));
    openBuyDialog(this.offer);
    tgaLog('shop', { [`shop_sale${this.data.uuid}_click`]: 1 });
  }

  protected updateItem() {
    this.data = findRow(Data.ShopData.shopList, { uuid: this.data.uuid }) ?? this.data;
  }

  private get offer(): Offer {
    const { uuid, name = '', num = 0, price = 0, buyType } = this.data;
    const getType = buyType === BuyType.Diamond ? 'diamond' : 'gold';
    return { uuid, goodsType: name, goodsNum: num, getType, price: price * num };
  }

  /** The stage that unlocks this slot; undefined once the stage's section is cleared. */
  private get stageAhead() {
    const stage = getBarrierCfgById(getShopSlotUnlockCfgBySlot(this.data.uuid ?? 0)?.unlockingNum ?? 0);
    const { map, largeLevel } = Data.barrierData;
    return stage && (map < stage.map || (map === stage.map && largeLevel <= stage.largeLevel)) ? stage : undefined;
  }
}

function openBuyDialog(offer: Offer) {
  const dialog = offer.goodsType.includes('prop') ? ViewType.AbyssShopSaleExchangeView : ViewType.AbyssShopSaleView;
  UIView._ins.showView(dialog, LayerType.uiLayer, offer);
}
