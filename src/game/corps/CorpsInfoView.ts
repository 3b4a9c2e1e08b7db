/** Another guild's card: who they are, and whether the player can join them. */
import type { Label, Node } from '#engine';
import type { Candy } from '#game/common/widgets';
import type { CorpsEntry } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { RequestLock } from '#game/network/RequestLock';
import type { CorpsBanner } from './Banner';
import { getTipNotice, joinCorps } from './corpsActions';
import { CorpsSearchItem } from './join/CorpsSearchItem';

interface CorpsCard extends CorpsEntry {
  /** The card is only to be looked at, and has no button to join. */
  _isInfo?: boolean;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsInfoView: CorpsCard;
  }
}

export class CorpsInfoView extends ClosableView<CorpsCard> {
  banner!: CorpsBanner;
  nameLab!: Label;
  levelLab!: Label;
  idLab!: Label;
  memberLab!: Label;
  noticeLab!: Label;
  /** The two lists of members: the shorter one leaves room for the join button. */
  lists: BaseList[] = [];
  wells: Node[] = [];
  joinButton!: Candy;
  joinLab!: Label;

  readonly #joining = new RequestLock();

  override onOpen() {
    const { corpsBasic, corpsMember = [], _isInfo = false } = this.data;
    this.banner.show(corpsBasic);
    this.nameLab.string = corpsBasic.name;
    this.levelLab.string = `Lv.${corpsBasic.grade}`;
    write(this.idLab, () => `${i18n.t('LEGION_10')} ${corpsBasic.id}`);
    write(this.memberLab, () => `${i18n.t('LEGION_9')} ${corpsBasic.members}/${corpsBasic.membersLimit}`);
    write(this.noticeLab, () => getTipNotice(corpsBasic.notice));
    this.joinButton.node.active = !_isInfo;
    this.joinButton.paint = CorpsSearchItem.paintOf(this.data);
    write(this.joinLab, () => CorpsSearchItem.getBtnStatusLab(this.data.status));
    this.wells[Number(_isInfo)].active = true;
    this.lists[Number(_isInfo)].setDataProviderDelay(corpsMember.map((member) => ({ ...member, _search: true })));
  }

  onClickBtnJoin() {
    joinCorps(this.#joining, this.data, () => this.isOpen && this.close());
  }
}
