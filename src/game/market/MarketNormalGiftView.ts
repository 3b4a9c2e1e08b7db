/** Sells the contents of the specials in two bundles, a little cheaper than one by one. */
import type { Label, Node } from '#engine';
import type { HostFigure } from '#game/common/HostFigure';
import { getPriceLabById } from '#game/common/utils/prices';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { type Candy, type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { chosenHero, chosenOption, contentsOf } from './deals/choice';

type GiftData = { curSelIndex: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    MarketNormalGiftView: GiftData;
  }
}

const TIPS = ['HERO_BUFF_542', 'HERO_BUFF_543'];

export class MarketNormalGiftView extends ClosableView<GiftData> {
  btns: Choice[] = [];
  scenes: Node[] = [];
  host!: HostFigure;
  tip!: Label;
  goods!: BaseContent<GoodsEntry>;
  candy!: Candy;
  price!: Label;

  private tab = 0;

  onOpen() {
    this.redraw();
  }

  registerEvent() {
    this.follow(['vip'], this.redraw);
  }

  onClickBtns(_event: unknown, tab: string) {
    playClickSound();
    this.tab = Number(tab) - 1;
    this.redraw();
  }

  onClickBuy() {
    playClickSound();
    const { bundle } = this;
    if (!bundle || this.isSoldOut) return;
    const option = chosenOption(bundle, this.data.curSelIndex);
    WXPayManager._ins.pay({ purchaseId: bundle.buyID[0], cid: [option?.uuid ?? 0] });
  }

  private get bundle() {
    return Data.payValueCollectionsConfig.at(this.tab);
  }

  private get isSoldOut() {
    const { bundle } = this;
    return !bundle || bundle.limitNum <= (Data.VipData.vcn?.[bundle.id] ?? 0);
  }

  private redraw() {
    const { bundle, tab, isSoldOut } = this;
    const choice = this.data.curSelIndex;
    choose(this.btns, tab);
    for (const [i, scene] of this.scenes.entries()) scene.active = i === tab;
    this.host.show(bundle && chosenHero([bundle], choice));
    i18nUtil.t(this.tip, TIPS[tab]);
    this.goods.setData(bundle ? contentsOf(bundle, choice) : []);
    this.goods.node.grey = isSoldOut;
    this.candy.paint = isSoldOut ? 'grey' : 'yellow';
    if (bundle && !isSoldOut) i18nUtil.t(this.price, 'COMMON_NULL', { 1: getPriceLabById(bundle.buyID[0]) });
    else i18nUtil.t(this.price, 'SHOP_FUFEI27');
  }
}
