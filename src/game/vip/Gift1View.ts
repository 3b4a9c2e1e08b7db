/** The gift packs that are on offer for a while, a page each. */
import { Layout, type Node, type PageView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { GiftOffer } from '#game/data/records';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Gift1Item } from './gift/Gift1Item';

/** How long after opening the screen cannot be closed: it may open by itself, just as the player taps elsewhere. */
const UNCLOSABLE_SECONDS = 0.2;

export class Gift1View extends BaseView {
  pages!: PageView;
  offers!: BaseContent<GiftOffer>;
  leftArrow!: Node;
  rightArrow!: Node;
  dots!: Node;

  private canClose = false;

  onOpen() {
    this.build();
  }

  onEffectComplete() {
    this.scheduleOnce(() => {
      this.canClose = true;
    }, UNCLOSABLE_SECONDS);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_GIFT1, this.rebuild);
    this.listen(EventConst.UPDATE_TIME_GIFT_TIME, () => {
      for (const page of this.offerPages) page.showTime();
    });
    this.listen(EventConst.CHOOSE_CHANGE_ITEM_END, ({ uuid, chooseArr }) => {
      for (const page of this.offerPages) page.takePicks(uuid, chooseArr);
    });
  }

  onClickArrow(_event: unknown, step?: string) {
    playClickSound();
    this.pages.scrollToPage(this.pages.page + Number(step));
  }

  onClickClose() {
    if (!this.canClose) return;
    playClickSound();
    this.leave();
  }

  showArrows() {
    this.leftArrow.active = this.pages.page > 0;
    this.rightArrow.active = this.pages.page < this.offerPages.length - 1;
  }

  private get offerPages() {
    return this.offers._items.filter((item) => item instanceof Gift1Item);
  }

  private rebuild() {
    if (Data.VipData.lp2?.length) this.build();
    else this.leave();
  }

  private build() {
    const { pages, offers } = this;
    const running = (Data.VipData.lp2 ?? []).filter(({ pv }) => pv > 0).sort((a, b) => b.pc - a.pc || a.id - b.id);
    offers.setData(running);
    pages.content.getComponent(Layout)?.updateLayout();
    pages.scrollToPage(pages.page, 0);
    this.dots.active = running.length > 1;
    this.showArrows();
  }

  private leave() {
    UIView._ins.destroyView(ViewType.RewardSelView);
    this.close();
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
  }
}
