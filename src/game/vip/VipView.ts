/** The subscription: what it brings, how long it lasts, and what a week and a month cost. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { getPriceLabById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { amount } from '#game/data/shapes';
import { VIP_MONTH, VIP_WEEK, type VipBenefitRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { Http, type RequestOptions } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

export class VipView extends ClosableView {
  invitation!: Node;
  remaining!: Label;
  weekPrice!: Label;
  monthPrice!: Label;
  list!: BaseList<VipBenefitRow>;
  /** Holds the list, and is shorter while the panel above it is unfolded. */
  field!: Node;
  adPanel!: Node;
  adArrow!: Node;

  override onLoad() {
    tgaLog('vip', { vip_click: 1 });
  }

  onOpen() {
    this.list.setDataProvider(benefits());
    this.weekPrice.string = getPriceLabById(VIP_WEEK);
    this.monthPrice.string = getPriceLabById(VIP_MONTH);
    this.showTerm();
    this.fetchDaysLeft();
  }

  registerEvent() {
    this.follow(['vip'], this.redraw);
    this.listen(EventConst.UPDATE_VIP_VIEW, this.fetchDaysLeft);
    // The answer to a purchase may have been lost.
    this.listen(EventConst.STATE_RESYNCED, () => this.fetchDaysLeft({ quiet: true }));
  }

  onClickWeek() {
    this.buy(VIP_WEEK, 'vip_clickWeek');
  }

  onClickMonth() {
    this.buy(VIP_MONTH, 'vip_clickMonth');
  }

  onClickAd() {
    playClickSound();
    const { adPanel, field } = this;
    adPanel.active = !adPanel.active;
    this.adArrow.angle = adPanel.active ? 180 : 0;
    const taken = adPanel.active ? adPanel.height : -adPanel.height;
    field.height -= taken;
    field.y -= taken / 2;
  }

  private redraw() {
    this.list.refreshItems(benefits());
    this.showTerm();
  }

  private showTerm() {
    this.invitation.active = !isVip();
    this.remaining.node.active = isVip();
  }

  private fetchDaysLeft(options?: RequestOptions) {
    if (!isVip()) return;
    const onAnswer = expecting({ validDay: amount }, ({ validDay }) => {
      if (this.isOpen) i18nUtil.t(this.remaining, 'VIP_DESC', { 1: validDay });
    });
    Http._ins.getReq(ServerMsg.vip_show, '', onAnswer, undefined, options);
  }

  private buy(purchaseId: string, logged: string) {
    playClickSound();
    if (Data.envConf.vip === '0') return Toast.show(i18n.t('SHOP_SALE_OUT'));
    tgaLog('vip', { [logged]: 1 });
    WXPayManager._ins.pay({ purchaseId });
  }
}

const benefits = () =>
  Data.vipConfig.filter(({ hide }) => hide === 0).sort((a, b) => a.privilegeSort - b.privilegeSort);
