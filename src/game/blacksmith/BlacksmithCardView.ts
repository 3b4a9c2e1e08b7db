/** The privilege card: for sale while none runs, else its days and today's claim. */

import type { Label, Node } from '#engine';
import type { CommonRewardItem } from '#game/common/cells';
import { getPriceLabById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { SMITHY_CARD } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { Refetch, smithy } from './state';

const DAY_SECONDS = 86400;

export class BlacksmithCardView extends ClosableView {
  /** The two rewards at the purchase, then the two of each day. */
  cells!: CommonRewardItem[];
  buy!: Node;
  price!: Label;
  running!: Node;
  days!: Label;
  claim!: Candy;
  claimText!: Label;
  claimDot!: Node;

  private readonly claiming = new RequestLock();
  private readonly refetch = new Refetch();

  onOpen() {
    const [card] = Data.smithyCardsConfig;
    const keys = card ? [...card.rewardType, ...card.dayRewardType] : [];
    const counts = card ? [...card.rewardNum, ...card.dayRewardNum] : [];
    this.cells.forEach((cell, i) => {
      cell.node.active = i < keys.length;
      if (keys[i]) cell.data = { icon: keys[i], num: counts[i] };
    });
    this.redraw();
    this.schedule(this.tick, 1);
  }

  registerEvent() {
    this.follow(['spCountDown', 'spDot'], this.redraw);
  }

  onClickBuy() {
    playClickSound();
    WXPayManager._ins.pay({ purchaseId: SMITHY_CARD });
  }

  onClickClaim() {
    playClickSound();
    if (smithy().spCountDown <= 0 || smithy().spDot <= 0) return;
    const onClaimed = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
    });
    this.claiming.postReq(ServerMsg.smithy_package_got, '', onClaimed);
  }

  private tick() {
    if (smithy().spCountDown > 0) this.redraw();
    else if (this.running.active) this.refetch.send(() => this.isOpen && this.redraw());
  }

  private redraw() {
    const { spCountDown, spDot } = smithy();
    this.buy.active = spCountDown <= 0;
    this.running.active = spCountDown > 0;
    this.price.string = getPriceLabById(SMITHY_CARD);
    i18nUtil.t(this.days, 'SHOP_FUFEI21', { 1: Math.ceil(spCountDown / DAY_SECONDS) });
    i18nUtil.t(this.claimText, spDot > 0 ? 'COMMON_GET' : 'TASK_RECEIVED');
    this.claim.paint = spDot > 0 ? 'green' : 'grey';
    this.claimDot.active = spDot > 0;
  }
}
