/** Offers the next stage of the first top-up. Any purchase closes it. */
import type { Label, Skeleton } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { heroOfGoods } from '#game/common/cells/goodsLook';
import { getPriceLabById } from '#game/common/utils/prices';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { type StarRow, showHero } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { tgaLog } from '#game/network/analytics';
import { nextTopUp } from './nextTopUp';

export class FirstRechargeView extends ClosableView {
  rewards!: BaseContent<GoodsEntry>;
  hero!: Skeleton;
  stars!: StarRow;
  price!: Label;
  tag!: Label;
  description!: Label;

  override onLoad() {
    tgaLog('first_reward', { firstReward_click: 1 });
  }

  onOpen() {
    const stage = nextTopUp();
    if (!stage) return this.close();
    const price = getPriceLabById(stage.buyID[0]);
    this.rewards.setData(rewardDataToList(stage.rewardType, stage.rewardNum));
    this.price.string = price;
    i18nUtil.t(this.tag, 'SC_LB3', { 1: price });
    i18nUtil.t(this.description, stage.describe1, { 1: stage.stars });
    this.stars.count = stage.stars;
    showHero(this.hero, stage.rewardType.map(heroOfGoods).find(Boolean) ?? 0);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_FIRSTRECHARGE_VIEW, this.close);
    this.follow(['vip'], this.onOpen);
  }

  onClickBuy() {
    playClickSound();
    tgaLog('first_reward', { first_click: 1 });
    const stage = nextTopUp();
    if (stage) WXPayManager._ins.pay({ purchaseId: stage.buyID[0] });
  }

  onClickHero() {
    playClickSound();
    this.hero.animation = 'start';
  }
}

/** The same offer in its other look. */
export class FirstRecharge2View extends FirstRechargeView {}
