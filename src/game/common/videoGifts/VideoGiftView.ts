/** A fixed amount for a short video, a few times a day. A VIP need not watch it. */

import type { Label, Node } from '#engine';
import type { RecordKey } from '#game/data/changes';
import { isVip } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import type { ByVideo } from '#game/network/endpoints';
import { RequestLock } from '#game/network/RequestLock';
import { AdManager } from '../AdManager';
import type { Candy } from '../widgets';

export interface VideoGift {
  amount: number;
  left: number;
  /** Seconds. */
  cooldown?: number;
}

export abstract class VideoGiftView extends ClosableView {
  amountLab!: Label;
  countLab!: Label;
  norNode!: Node;
  vipNode!: Node;
  /** The two claim buttons. */
  claims: Candy[] = [];

  protected readonly request = new RequestLock();

  onOpen() {
    const { amount, left } = this.gift;
    this.amountLab.string = String(amount);
    i18nUtil.t(this.countLab, 'ONHOOK_REMAIN_COUNT', { 1: left });
    this.norNode.active = !isVip();
    this.vipNode.active = isVip();
    this.lightClaims();
  }

  /** The cooldown may end while the dialog is open. */
  override update() {
    this.lightClaims();
  }

  registerEvent() {
    this.follow(['vip', ...this.records], this.onOpen);
  }

  onClickGet() {
    if (this.request.locked) return;
    playClickSound();
    const { left, cooldown = 0 } = this.gift;
    if (left <= 0) return Toast.show(i18n.t('LIMIT_VIDEO'));
    if (cooldown > 0) return Toast.show(i18n.t('HERO_BUFF_370', { 1: cooldown }));
    this.report(1);
    if (isVip()) return this.claim('useVideo=true');
    AdManager._ins.showVideo(
      ({ share }) => this.claim(share ? 'share=true' : 'useVideo=true'),
      () => this.report(2),
    );
  }

  private lightClaims() {
    const { left, cooldown = 0 } = this.gift;
    const paint = left > 0 && cooldown <= 0 ? 'green' : 'grey';
    for (const button of this.claims) if (button.paint !== paint) button.paint = paint;
  }

  protected abstract get gift(): VideoGift;
  /** The records that `gift` reads. */
  protected abstract readonly records: readonly RecordKey[];
  /** For the analytics: 1 is an attempt, 2 a failed video. */
  protected abstract report(outcome: 1 | 2): void;
  protected abstract claim(payment: ByVideo): void;
}
