/** Rewards for telling friends about the game: a daily one for sharing, and others for the friends who have come. */
import { EventConst } from '#game/base/EventConst';
import type { DeskTabs } from '#game/common/Desk';
import { Data } from '#game/data/Data';
import type { InviteInfo } from '#game/data/records';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { expecting } from '#game/network/expecting';
import { Http, type RequestOptions } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { InviteNode } from './InviteNode';
import { inviteInfo, storeInviteInfo } from './inviteInfo';
import { DAILY_SHARE, type ShareNode } from './ShareNode';

type Shown = { inviteInfo?: InviteInfo };

declare module '#game/module/ViewType' {
  interface ViewData {
    InviteShareView: Shown;
  }
}

const TAB = { share: 1, invite: 2 };

export class InviteShareView extends ClosableView<Shown> {
  desk!: DeskTabs;
  sharePage!: ShareNode;
  invitePage!: InviteNode;

  /** The chosen tab. Its page is shown once its answer has come. */
  #tab = TAB.invite;

  onOpen() {
    storeInviteInfo(this.data.inviteInfo);
    this.showLadder();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_MAIN_RED, this.showDot);
    this.listen(EventConst.REFRESH_SHARE_INVITE_VIEW, this.showLadder);
    // A claim whose answer was lost may have been booked.
    this.listen(EventConst.STATE_RESYNCED, () => this.fetchPage({ quiet: true }));
  }

  onClickToggle(_: unknown, tab: string) {
    playClickSound();
    this.#tab = Number(tab);
    this.fetchPage();
  }

  private fetchPage(options?: RequestOptions) {
    const onShares = expecting({ ...DAILY_SHARE, inviteInfo }, (answer) => {
      storeInviteInfo(answer.inviteInfo);
      if (this.turnTo(TAB.share)) this.sharePage.data = answer;
    });
    const onLadder = expecting({ inviteInfo }, (answer) => {
      storeInviteInfo(answer.inviteInfo);
      this.showLadder();
    });
    const turnBack = () => {
      if (this.isOpen) this.#tab = this.sharePage.node.active ? TAB.share : TAB.invite;
    };
    if (this.#tab === TAB.share) Http._ins.getReq(ServerMsg.share_show, '', onShares, turnBack, options);
    else Http._ins.getReq(ServerMsg.invite_show, '', onLadder, turnBack, options);
  }

  private showLadder() {
    if (this.turnTo(TAB.invite)) this.invitePage.data = Data.PlayerData.inviteInfo;
  }

  /** Shows a tab. Returns false if the player has chosen another one meanwhile. */
  private turnTo(tab: number) {
    if (!this.isOpen || tab !== this.#tab) return false;
    this.desk.select(tab);
    this.sharePage.node.active = tab === TAB.share;
    this.invitePage.node.active = tab === TAB.invite;
    this.showDot();
    return true;
  }

  private showDot() {
    this.desk.dots[TAB.invite - 1].active = Boolean(Data.PlayerData.inviteInfo.inviteDot);
  }
}
