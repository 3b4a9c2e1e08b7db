/** The daily deal with keys for the trials. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { getPriceLabById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getDaliyConfigByBuyId } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';

const KEY_PACK = 'purchase10003';
/** More than these are scrolled through. */
const GOODS_IN_ROW = 4;

export class ResBuyView extends ClosableView {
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
    this.listen(EventConst.UPDATE_RES_BATTLE, this.initUI);
    this.listen(EventConst.UPDATE_MARKET, this.initUI);
    this.listen(EventConst.STATE_RESYNCED, this.initUI);
  }

  onClickBuy() {
    playClickSound();
    if (packsLeft() === 0) return Toast.show(i18n.t('HERO_BUFF_368'));
    WXPayManager._ins.pay({ purchaseId: KEY_PACK });
    this.close();
  }

  private initUI() {
    const deal = getDaliyConfigByBuyId(KEY_PACK);
    const goods = deal?.rewardType.map((icon, index) => ({ icon, num: deal.rewardNum[index] })) ?? [];
    const isLong = goods.length > GOODS_IN_ROW;
    this.listNode.active = isLong;
    this.listContent.setData(isLong ? [] : goods);
    if (isLong) this.listView.setDataProvider(goods);
    this.priceLab.string = getPriceLabById(KEY_PACK);
    i18nUtil.t(this.TipLabel, 'SHOP_FUFEI11', { 1: packsLeft() });
    this.buyButton.paint = packsLeft() > 0 ? 'yellow' : 'grey';
  }
}

function packsLeft() {
  const deal = getDaliyConfigByBuyId(KEY_PACK);
  return deal ? Math.max(0, deal.limitNum - (Data.VipData.dd?.hb[deal.id] ?? 0)) : 0;
}
