/** One letter, with the goods that came with it. */
import type { Label, Node, ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { PrizeRecord } from '#game/common/cells';
import { sortRwd } from '#game/common/utils/goodsOrder';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import type { Candy } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { MailDetail } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { MAIL_DETAIL } from './answers';

type Letter = MailDetail & { id: number; title: string };

declare module '#game/module/ViewType' {
  interface ViewData {
    MailContentView: Letter;
  }
}

export const PANEL_HEIGHT = { plain: 544, withGoods: 722 };

export const GOODS = { w: 570, size: 120, gap: 16, margin: 14 };

export class MailContentView extends ClosableView<Letter> {
  panel!: Node;
  title!: Label;
  page!: ScrollView;
  body!: Label;
  plainFoot!: Node;
  goodsFoot!: Node;
  goodsList!: BaseList<PrizeRecord>;
  claimButton!: Candy;
  claimLabel!: Label;

  private readonly request = new RequestLock();

  onOpen() {
    const { id, title, content, got } = this.data;
    const goods = sortRwd(rewardObjectToList(this.data.rewards));
    this.title.string = title;
    this.body.string = content;
    this.page.content.height = this.body.node.height;
    this.goodsFoot.active = goods.length > 0;
    this.plainFoot.active = goods.length === 0;
    this.panel.height = goods.length > 0 ? PANEL_HEIGHT.withGoods : PANEL_HEIGHT.plain;
    if (goods.length === 0) return EventCenter.dispatchEvent(EventConst.UPDATE_EMAIL, { id, data: this.data });
    i18nUtil.t(this.claimLabel, got ? 'TASK_RECEIVED' : 'COMMON_GET');
    this.claimButton.paint = got ? 'grey' : 'yellow';
    const rowWidth = goods.length * (GOODS.size + GOODS.gap) - GOODS.gap;
    this.goodsList.left = Math.max(GOODS.margin, (GOODS.w - rowWidth) / 2);
    this.goodsList.setDataProvider(goods.map((entry) => ({ ...entry, state: got ? 'taken' : 'ahead' })));
  }

  registerEvent() {
    this.listen(EventConst.STATE_RESYNCED, this.closeIfClaimed);
  }

  onClickSure() {
    playClickSound();
    const { id, got } = this.data;
    if (got) return;
    const onClaimed = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      if (this.isOpen) this.close();
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_EMAIL, { id, data: answer });
    });
    this.request.postReq(ServerMsg.mail_get, `id=${id}`, onClaimed, () => this.closeIfClaimed());
  }

  /**
   * Closes the letter if its claim was booked although the answer was lost. Until that is known, the button is locked.
   */
  private closeIfClaimed() {
    const { id, got } = this.data;
    if (got || !this.goodsFoot.active) return;
    const onDetail = expecting(MAIL_DETAIL, (detail) => detail.got && this.isOpen && this.close());
    this.request.getReq(ServerMsg.mail_detail, `id=${id}`, onDetail, undefined, { quiet: true });
  }
}
