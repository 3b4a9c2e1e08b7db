/** Letters to the player, and notices to everybody. */
import type { Node, ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { DeskTabs } from '#game/common/Desk';
import type { HomeScreen } from '#game/common/jumps';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { MailEntry, Notice } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import type { BaseContent } from '#game/module/BaseContent';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { holdsGoods, MAILS, NOTICES } from './answers';

type MailData = { sel?: number } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    MailView: MailData;
  }
}

const TAB = { mail: 1, notices: 2 };

export class MailView extends BaseView<MailData> {
  desk!: DeskTabs;
  mailArea!: Node;
  noticeArea!: Node;
  emptyNote!: Node;
  mailList!: BaseList<MailEntry>;
  noticeWindow!: ScrollView;
  noticeList!: BaseContent<Notice>;
  deleteAll!: Candy;
  claimAll!: Candy;

  #tab = 0;
  #mails: MailEntry[] = [];
  #hasAskedForNotices = false;
  private readonly request = new RequestLock();
  private readonly takeList = expecting(MAILS, ({ list }) => this.showMails(list));

  onOpen() {
    this.select(this.data ? this.data.sel || TAB.mail : Data.PlayerData.noticeDot ? TAB.notices : TAB.mail);
    this.showDots();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_MAIN_RED, this.showDots);
    this.listen(EventConst.UPDATE_EMAIL, this.markAsGot);
    this.listen(EventConst.EMAIL_DELETE_ALL, this.takeList);
    // A letter has come, another device has read one, or the state has been fetched again.
    this.follow(['mailDot'], this.fetchMailsAgain);
  }

  onClickBtnToggle(_: unknown, tab: string) {
    playClickSound();
    if (Number(tab) !== this.#tab) this.select(Number(tab));
  }

  onClickGetAll() {
    playClickSound();
    if (this.#mails.length === 0) return;
    const onClaimed = expecting({ ...MAILS, rewards }, (answer) => {
      if (Object.keys(answer.rewards).length > 0) showRewardCommon(answer.rewards, true);
      updateData(answer);
      this.showMails(answer.list);
    });
    this.request.postReq(ServerMsg.mail_get_all, '', onClaimed);
  }

  onClickDeleteAll() {
    playClickSound();
    if (this.#mails.length === 0) return;
    const onDeleted = expecting(MAILS, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.EMAIL_DELETE_ALL, answer);
    });
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 1,
      title: () => i18n.t('MAIL_DELETE'),
      des: () => i18n.t('MAIL_DELETE_TIP'),
      endFunc: () => Http._ins.postReq(ServerMsg.mail_del_all, '', onDeleted),
    });
  }

  onClickClose() {
    playClickSound();
    this.close();
    // Without this, notices that fail to load would open again and again.
    if (this.#hasAskedForNotices && Data.PlayerData.noticeDot) return;
    UIView._ins.getViewComponent<HomeScreen>(ViewType.BattleView)?.firstLoadShow();
  }

  private select(tab: number) {
    this.#tab = tab;
    this.desk.select(tab);
    if (tab === TAB.mail) Http._ins.getReq(ServerMsg.mail_show, '', this.takeList);
    else this.fetchNotices();
  }

  private fetchMailsAgain() {
    if (this.#tab === TAB.mail) Http._ins.getReq(ServerMsg.mail_show, '', this.takeList, undefined, { quiet: true });
  }

  private fetchNotices() {
    this.#hasAskedForNotices = true;
    const onListed = expecting(NOTICES, (answer) => {
      updateData(answer);
      if (!this.showArea(TAB.notices, answer.list.length)) return;
      this.noticeList.setData(answer.list);
      this.noticeWindow.scrollToTop();
    });
    Http._ins.postReq(ServerMsg.player_notice_show, '', onListed);
  }

  private showMails(mails: MailEntry[]) {
    this.#mails = mails;
    if (!this.showArea(TAB.mail, mails.length)) return;
    this.mailList.replaceAll(mails);
    this.paintButtons();
  }

  /** Shows the mail or the notices. Returns false if the player has chosen another tab before the answer came. */
  private showArea(tab: number, count: number) {
    if (!this.isOpen || tab !== this.#tab) return false;
    this.mailArea.active = tab === TAB.mail;
    this.noticeArea.active = tab === TAB.notices;
    this.emptyNote.active = count === 0;
    this.showDots();
    return true;
  }

  /** Marks a mail as claimed. This is not done by its row, which may show another mail by now. */
  private markAsGot({ id }: { id: number }) {
    this.#mails = this.#mails.map((mail) => (mail.id === id ? { ...mail, got: 1 } : mail));
    this.mailList.refreshItems(this.#mails);
    this.paintButtons();
  }

  /** Colours the two buttons; grey means that there is nothing to claim, or no read mail to delete. */
  private paintButtons() {
    this.claimAll.paint = this.#mails.some(holdsGoods) ? 'yellow' : 'grey';
    this.deleteAll.paint = this.#mails.some(({ got }) => got) ? 'blue' : 'grey';
  }

  private showDots() {
    const [mail, notices] = this.desk.dots;
    mail.active = Data.PlayerData.mailDot > 0;
    notices.active = Data.PlayerData.noticeDot > 0;
  }
}
