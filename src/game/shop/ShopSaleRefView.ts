/** Restocks the general shop's specials in return for a short video. */

import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimByVideo, secondsUntilVideo } from '#game/common/videoClaim';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

const VIDEO = { slot: VIDEO_SLOT.specials, videoType: 'shopRefresh' };

interface RestockData {
  remainFreshCnt: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ShopSaleRefView: RestockData;
  }
}

export class ShopSaleRefView extends ClosableView<RestockData> {
  norNode!: Node;
  vipNode!: Node;
  cntLab!: Label;

  private readonly restocking = new RequestLock({ blocksInput: true });

  onOpen() {
    this.norNode.active = !isVip();
    this.vipNode.active = isVip();
    this.updateAdRemain();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_AD_REMAIN, this.updateAdRemain);
  }

  onClickRefresh() {
    playClickSound();
    claimByVideo({ ...VIDEO, left: Data.ShopData.refreshCnt ?? 0 }, (body) =>
      this.restocking.postReq(ServerMsg.shop_refresh_hero, body, (answer) => {
        updateData(answer);
        Data.ADCDList[VIDEO.slot] = Data.constConfig.videoInterval;
        EventCenter.dispatchEvent(EventConst.ABYSS_SHOP_UPDATE);
        this.close();
      }),
    );
  }

  private updateAdRemain() {
    const wait = secondsUntilVideo(VIDEO.slot);
    if (wait > 0) i18nUtil.t(this.cntLab, 'CURRENCY_TIME_TISHI', { 1: formatTime(wait * 1000) });
    else i18nUtil.t(this.cntLab, 'HERO_BUFF_78', { 1: this.data.remainFreshCnt });
  }
}
