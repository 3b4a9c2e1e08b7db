/** Asks how many scrolls to spend on cutting the collection room's wait short. */

import type { Label } from '#engine';
import type { CommonRewardItem } from '#game/common/cells';
import type { UseCount } from '#game/common/previews/UseCounter';
import { confirmPricesAreCurrent } from '#game/common/spending';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getGoodsInfoByType, getGoodsNum } from '#game/data/lookups/goods';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { clockText } from './looks';
import { HasteDialog } from './shelves/HasteDialog';
import { smithy } from './state';

const SCROLL = 'speedReel';

export class BlacksmithSpeedView extends HasteDialog {
  icon!: CommonRewardItem;
  title!: Label;
  owned!: Label;
  counter!: UseCount;
  time!: Label;
  useButton!: Candy;

  onOpen() {
    const { speedReelTime } = Data.constConfig;
    const owned = getGoodsNum(SCROLL);
    const most = Math.min(owned, Math.ceil(smithy().smithyShelfInfo.upgradeTime / speedReelTime));
    this.icon.data = { icon: SCROLL, num: owned };
    i18nUtil.t(this.title, getGoodsInfoByType(SCROLL)?.name ?? SCROLL);
    this.owned.string = formatNum(owned);
    this.useButton.paint = most > 0 ? 'yellow' : 'grey';
    this.counter.onPicked = (count) => {
      this.time.string = clockText(count * speedReelTime);
    };
    this.counter.limitTo(most);
    this.counter.onStep(most);
  }

  onClickUse() {
    playClickSound();
    const { count } = this.counter;
    if (count > 0 && confirmPricesAreCurrent()) this.send(ServerMsg.smithy_shelf_accelerate, `num=${count}`);
  }
}
