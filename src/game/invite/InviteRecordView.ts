/** Everybody who followed the player's invitation, in the order they came. */
import type { InvitedPlayer } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { sendInvitation } from './invitation';

declare module '#game/module/ViewType' {
  interface ViewData {
    InviteRecordView: InvitedPlayer[];
  }
}

export class InviteRecordView extends ClosableView<InvitedPlayer[]> {
  list!: BaseList<InvitedPlayer>;

  onOpen() {
    this.list.setDataProvider(this.data);
  }

  onClickInvite() {
    playClickSound();
    sendInvitation();
  }
}
