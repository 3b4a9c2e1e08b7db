/** Offers something a few times a day, for a video or for diamonds. The screen that opens it sends the request. */

import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { AdManager, type VideoResult } from '#game/common/AdManager';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { fitLiuhaiping } from '#game/common/utils/nodes';
import { type Candy, type RollingNumber, showPrice } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getShopRefreshDiamond, isVip } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { ShownText } from '#game/i18n/wording';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import type { OfferPayment } from '#game/network/endpoints';

const PAYMENT = {
  video: 'diamond=false&useVideo=true',
  share: 'diamond=false&share=true',
  diamonds: 'diamond=true&useVideo=false',
} as const;

const RECLICK_SECONDS = 0.5;

export interface LimitedOffer {
  /** The id of a row of `shopRefreshConfig`. One less is its index in `RefreshCDList`. */
  _type: number;
  /** The offer's text, with markup. */
  _des: ShownText;
  /** How many uses are left today, and how many were paid with diamonds. */
  remainCnt: number;
  diamondCnt: number;
  /** Called with the fields of the request that say how it is paid. */
  _callback(payment: OfferPayment): void;
  /** The first is called when the video begins, the second when it has failed. */
  _callback1?(): void;
  _callback2?(): void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    OnhookTipQuickView: LimitedOffer;
  }
}

export class OnhookTipQuickView extends ClosableView<LimitedOffer> {
  Des!: Label;
  RemainLab!: Label;
  PriceLab!: Label;
  AdBtn!: Candy;
  /** The three looks of the video button. */
  AdBtnNor!: Node;
  AdBtnVip!: Node;
  AdRemainLab!: Label;
  TopNode!: Node;
  diamondLab!: RollingNumber;

  #shownCooldown?: number;

  override onLoad() {
    fitLiuhaiping(this.TopNode);
  }

  onOpen() {
    const { _des, remainCnt } = this.data;
    write(this.Des, _des);
    i18nUtil.t(this.RemainLab, 'SX_CS_1', { 1: remainCnt });
    this.showDiamonds();
    this.showCooldown();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_DIAMOND, this.showDiamonds);
    // After a lost answer, the uses and the price in `data` may be out of date.
    this.listen(EventConst.STATE_RESYNCED, this.close);
  }

  /** The main scene counts the cool-down. This redraws it whenever it has changed. */
  override update() {
    if (this.isOpen && this.cooldown !== this.#shownCooldown) this.showCooldown();
  }

  onClickBtnVideo() {
    if (!this.acceptsTap() || !this.guard('video', RECLICK_SECONDS) || !this.hasUsesLeft()) return;
    if (this.cooldown > 0) return Toast.show(i18n.t('ONHOOK_QUICK_COOL'));
    const { _type, _callback, _callback1, _callback2 } = this.data;
    const claim = ({ share }: VideoResult) => {
      Data.RefreshCDList[_type - 1] = Data.constConfig.videoInterval;
      _callback(share ? PAYMENT.share : PAYMENT.video);
    };
    this.close();
    _callback1?.();
    if (isVip()) claim({});
    else AdManager._ins.showVideo(claim, _callback2);
  }

  onClickBtnDiamond() {
    if (!this.acceptsTap() || !this.hasUsesLeft()) return;
    if (this.canPay) {
      this.close();
      this.data._callback(PAYMENT.diamonds);
    } else {
      showDiamondShortage();
    }
  }

  onClickDiamonds() {
    playClickSound();
    showPreviewGoods({ icon: 'diamond', num: 0 });
  }

  private get cooldown() {
    return Data.RefreshCDList[this.data._type - 1] ?? 0;
  }

  private get price() {
    return getShopRefreshDiamond(this.data._type, this.data.diamondCnt);
  }

  private get canPay() {
    return Data.PlayerData.diamond >= this.price;
  }

  /** A tap that pays closes the dialog, so that a second tap does nothing. */
  private acceptsTap() {
    if (this.isOpen) playClickSound();
    return this.isOpen && confirmPricesAreCurrent();
  }

  private hasUsesLeft() {
    if (this.data.remainCnt <= 0) Toast.show(i18n.t('LIMIT_VIDEO'));
    return this.data.remainCnt > 0;
  }

  private showDiamonds() {
    this.diamondLab.rollTo(Data.PlayerData.diamond);
    showPrice(this.PriceLab, this.price, { enough: this.canPay });
  }

  private showCooldown() {
    const seconds = this.cooldown;
    const isReady = seconds === 0;
    this.#shownCooldown = seconds;
    this.AdBtn.paint = isReady ? 'green' : 'grey';
    this.AdBtnNor.active = isReady && !isVip();
    this.AdBtnVip.active = isReady && isVip();
    this.AdRemainLab.node.active = !isReady;
    i18nUtil.t(this.AdRemainLab, 'SX_CS_3', { 1: seconds });
  }
}
