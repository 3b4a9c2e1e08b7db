/** Three ways to more tickets: a video, diamonds, and a pack for money. */

import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import type { FormOf } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { showDiamondShortage } from '../diamondShortage';
import { confirmPricesAreCurrent } from '../spending';
import { getPriceLabById } from '../utils/prices';
import { claimByVideo } from '../videoClaim';
import { WXPayManager } from '../WXPayManager';
import { showPrice } from '../widgets';
import type { TicketOffer } from './TicketOffer';

const VIDEO = { slot: VIDEO_SLOT.arenaTicket, videoType: 'arenaTicket1', waitText: 'HERO_BUFF_370' };

const packRow = () => Data.arenaBuyTicketConfig.at(0);

export class ArenaTicketView extends ClosableView {
  video!: TicketOffer;
  exchange!: TicketOffer;
  pack!: TicketOffer;
  adNormalNode!: Node;
  adVipNode!: Node;
  diamondCost!: Label;
  rechargeCost!: Label;

  readonly #watching = new RequestLock();
  readonly #redeeming = new RequestLock();

  onOpen() {
    const { videoTickCnt, diamondTickCnt, diamondBuyCnt, diamondBuyPrice, buyTicketCnt } = Data.ArenaData;
    const pack = packRow();
    this.adVipNode.active = isVip();
    this.adNormalNode.active = !isVip();
    this.video.show({ tickets: Data.constConfig.videoTicketNum, left: videoTickCnt });
    this.exchange.show({ tickets: diamondBuyCnt, left: diamondTickCnt });
    showPrice(this.diamondCost, diamondBuyPrice, { enough: diamondBuyPrice <= Data.PlayerData.diamond });
    this.pack.node.active = pack !== undefined;
    if (!pack) return;
    this.pack.show({ tickets: pack.rewardNum?.[0], left: buyTicketCnt });
    this.rechargeCost.string = getPriceLabById(pack.buyID[0]);
  }

  registerEvent() {
    this.follow(['arenaInfo', 'diamond', 'vip'], this.onOpen);
  }

  onClickAd() {
    if (this.#watching.locked) return;
    playClickSound();
    claimByVideo({ ...VIDEO, left: Data.ArenaData.videoTickCnt }, (field) =>
      this.claim(this.#watching, field, () => {
        Data.ADCDList[VIDEO.slot] = Data.constConfig.videoInterval;
      }),
    );
  }

  onClickDiamond() {
    playClickSound();
    const { diamondTickCnt, diamondBuyPrice } = Data.ArenaData;
    if (diamondTickCnt <= 0) Toast.show(i18n.t('LIMIT_VIDEO'));
    else if (diamondBuyPrice > Data.PlayerData.diamond) showDiamondShortage();
    else if (confirmPricesAreCurrent()) this.claim(this.#redeeming, 'diamond=true');
  }

  onClickRecharge() {
    playClickSound();
    const purchaseId = packRow()?.buyID[0];
    if (Data.ArenaData.buyTicketCnt <= 0) Toast.show(i18n.t('LIMIT_VIDEO'));
    else if (purchaseId) WXPayManager._ins.pay({ purchaseId });
  }

  private claim(lock: RequestLock, field: FormOf<typeof ServerMsg.arena_ticket>, onGranted?: () => void) {
    const onTickets = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      onGranted?.();
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_ARENA_TICKET);
    });
    lock.postReq(ServerMsg.arena_ticket, field, onTickets);
  }
}

/** The same page for the elite stages, which needs a class of its own to be opened by. */
export class EliteCoinView extends ArenaTicketView {}
