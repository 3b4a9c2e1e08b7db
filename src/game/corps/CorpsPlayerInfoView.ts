/** A member's card, with a button for each decision that the player's post allows. */
import type { Label, Node, Sprite } from '#engine';
import { announceGuild } from '#game/common/menu/guild';
import { ArenaPlayerInfoView, isOwnId, PLAYER_CARD_SIZE } from '#game/common/players';
import { CorpsMemberPost } from '#game/data/Const';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { getCorpsMemberInfo } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { CorpsMember } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { confirmFirst } from './corpsActions';
import { ownPost, postBadgeOf, postTitleOf } from './members/posts';

export interface MemberCard extends CorpsMember {
  /** The player belongs to another guild, so the card has no buttons for decisions. */
  _search?: boolean;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsPlayerInfoView: MemberCard;
  }
}

const { Master, Elite, Member } = CorpsMemberPost;
/** The height that the post and each row of buttons add to the plain card. */
export const CARD_ROWS = { post: 66, buttons: 104 };

export class CorpsPlayerInfoView extends ArenaPlayerInfoView<MemberCard> {
  badge!: Sprite;
  postLab!: Label;
  manageRow!: Node;
  appointLab!: Label;
  removeButton!: Node;
  applyButton!: Node;

  readonly #request = new RequestLock();

  override onOpen() {
    super.onOpen();
    this.showButtons();
  }

  override registerEvent() {
    if (!this.data._search) this.follow(GUILD_KEYS, this.refresh);
  }

  onClickBtnAppoint() {
    playClickSound();
    if (this.data.post === Elite) this.confirm('LEGION_20', () => this.changePost(Member));
    else this.confirm('LEGION_19', () => this.changePost(Elite));
  }

  onClickBtnTransfer() {
    playClickSound();
    this.confirm('LEGION_21', () => this.changePost(Master));
  }

  onClickBtnRemove() {
    playClickSound();
    this.confirm('LEGION_22', () =>
      this.#request.postReq(ServerMsg.corps_remove, `fid=${this.data.u}`, (answer) => {
        updateData(answer);
        announceGuild();
        if (this.isOpen) this.close();
      }),
    );
  }

  onClickBtnApply() {
    playClickSound();
    this.#request.postReq(ServerMsg.corps_apply_president, '', () => Toast.show(i18n.t('LEGION_107')));
  }

  private confirm(question: string, act: () => void) {
    confirmFirst(question, { 1: this.data.n }, act);
  }

  private changePost(post: CorpsMemberPost) {
    this.#request.postReq(ServerMsg.corps_update_post, `fid=${this.data.u}&position=${post}`, (answer) => {
      updateData(answer);
      announceGuild();
      this.data.post = post;
      if (this.isOpen) this.showButtons();
      Toast.show(i18n.t('LEGION_83'));
    });
  }

  /** Follows changes that somebody else has made: a new post, or the member's removal. */
  private refresh() {
    const member = getCorpsMemberInfo(this.data.u);
    if (!member) return this.close();
    this.data.post = member.post;
    this.showButtons();
  }

  private showButtons() {
    const { u, post, _search } = this.data;
    const viewer = _search || isOwnId(u) ? undefined : ownPost();
    this.badge.path = postBadgeOf(post);
    write(this.postLab, () => `${i18n.t('LEGION_81')}：${i18n.t(postTitleOf(post))}`);
    i18nUtil.t(this.appointLab, post === Elite ? 'LEGION_16' : 'LEGION_15');
    this.manageRow.active = viewer === Master;
    this.removeButton.active = viewer === Master || (viewer === Elite && post === Member);
    this.applyButton.active = viewer !== undefined && viewer !== Master && post === Master;

    const rows = [this.manageRow, this.removeButton, this.applyButton].filter(({ active }) => active);
    const panel = this.node.getChildByName('effectNode');
    if (panel) panel.height = PLAYER_CARD_SIZE.h + CARD_ROWS.post + rows.length * CARD_ROWS.buttons;
  }
}
