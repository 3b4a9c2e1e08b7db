/** The members of the player's guild, with the buttons to see its applicants and to leave it. */
import type { Label, Node } from '#engine';
import { CorpsMemberPost } from '#game/data/Const';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { APPLICATIONS } from './CorpsApplicationView';
import { confirmFirst, getTipNotice, quitCorps } from './corpsActions';
import { ownPost } from './members/posts';

export class CorpsMenberView extends ClosableView {
  noticeLab!: Label;
  countLab!: Label;
  list!: BaseList;
  applicationsButton!: Node;
  applicationsRed!: Node;

  readonly #request = new RequestLock({ opensPage: true });

  override onOpen() {
    this.list.setDataProvider(Data.CorpsData.corpsMember ?? []);
    this.redraw();
  }

  override registerEvent() {
    this.follow(GUILD_KEYS, this.redraw);
  }

  onClickBtnApplication() {
    playClickSound();
    const onList = expecting(APPLICATIONS, ({ corpsRequestList }) => {
      if (this.isOpen) UIView._ins.showView(ViewType.CorpsApplicationView, LayerType.uiLayer, corpsRequestList);
    });
    this.#request.getReq(ServerMsg.corps_request_record, '', onList);
  }

  onClickBtnExit() {
    playClickSound();
    unlessLeader(() => confirmFirst('LEGION_25', {}, () => unlessLeader(() => quitCorps(this.#request))));
  }

  private redraw() {
    const { corpsBasic, corpsMember = [], corpsRequestDot } = Data.CorpsData;
    write(this.noticeLab, () => getTipNotice());
    write(this.countLab, () => `${i18n.t('LEGION_11')}:(${corpsBasic?.members ?? 0}/${corpsBasic?.membersLimit ?? 0})`);
    this.list.refreshItems(corpsMember);
    this.applicationsButton.active = (ownPost() ?? CorpsMemberPost.Member) !== CorpsMemberPost.Member;
    this.applicationsRed.active = Boolean(
      corpsRequestDot && corpsBasic && corpsBasic.members < corpsBasic.membersLimit,
    );
  }
}

/**
 * Calls `leave`, but a leader gets the dialog that disbands the guild. This is checked again after the question, as the
 * player may have become leader meanwhile. Without the push line, only the list of members has told him so.
 */
function unlessLeader(leave: () => void) {
  const isLeader = [Data.CorpsData.corpsBasic?.position, ownPost()].includes(CorpsMemberPost.Master);
  if (isLeader) UIView._ins.showView(ViewType.CorpsDisbandView, LayerType.uiLayer);
  else leave();
}
