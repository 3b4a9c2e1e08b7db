/** Restocks the workshop's silver shop at once, for diamonds. */
import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { updateData, updateSmithyData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

interface RestockData {
  /** Always 100. The screen does not read it. */
  t: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssShopRefView: RestockData;
  }
}

export class AbyssShopRefView extends ClosableView<RestockData> {
  question!: Label;
  costLab!: Label;

  private readonly restocking = new RequestLock({ blocksInput: true });

  onOpen() {
    const price = Data.constConfig.workshopRefreshSpend;
    i18nUtil.t(this.question, 'HERO_BUFF_77', { 1: price });
    this.costLab.string = String(price);
  }

  registerEvent() {
    // The shop behind it shows whether a restock whose answer was lost has been made.
    this.listen(EventConst.STATE_RESYNCED, this.close);
  }

  onClickRefresh() {
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    if (Data.PlayerData.diamond < Data.constConfig.workshopRefreshSpend) return showDiamondShortage();
    this.restocking.postReq(ServerMsg.smithy_shop_refresh, '', (answer) => {
      updateData(answer);
      updateSmithyData(answer);
      EventCenter.dispatchEvent(EventConst.BLACKSMITH_SHOP_UPDATE, answer);
      this.close();
    });
  }
}
