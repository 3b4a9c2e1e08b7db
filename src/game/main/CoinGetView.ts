/** Gives gold for a short video, by claiming the shop's free gold box. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { VideoGiftView } from '#game/common/videoGifts/VideoGiftView';
import { Data } from '#game/data/Data';
import { findRow } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { showRewardFly } from '#game/module/services/mainMenu';
import { tgaLog } from '#game/network/analytics';
import type { ByVideo } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

const FREE_GOLD = 301;

export class CoinGetView extends VideoGiftView {
  protected readonly records = ['shop'] as const;

  protected get gift() {
    const box = findRow(Data.ShopData.shopList, { uuid: FREE_GOLD });
    return { amount: box?.num ?? 0, left: box?.remainCnt ?? 0 };
  }

  protected report(outcome: 1 | 2) {
    tgaLog('shop', { shop_goldReward_1: outcome });
  }

  protected claim(payment: ByVideo) {
    this.request.postReq(
      ServerMsg.shop_buy,
      `uuid=${FREE_GOLD}&${payment}`,
      expecting({ rewards }, (answer) => {
        showRewardFly(answer.rewards);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_SHOP_INFO);
        if (this.isOpen) this.close();
      }),
    );
  }
}
