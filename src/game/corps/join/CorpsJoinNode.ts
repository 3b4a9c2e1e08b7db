/** The page of a player without a guild: recommended guilds, a search, and the button to found one. */
import { Component, type EditBox, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CorpStatus } from '#game/data/Const';
import { followRecords } from '#game/data/changes';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { type Id, sameId } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import type { CorpsEntry } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { searchCorps } from '../corpsActions';
import { awaitKeyboard } from '../typing';

export class CorpsJoinNode extends Component {
  editBox!: EditBox;
  clearButton!: Node;
  list!: BaseList;
  emptyNote!: Node;

  /** The result of a search, while it is shown. */
  #found?: CorpsEntry[];
  readonly #request = new RequestLock();

  override onEnable() {
    EventCenter.onEvent(EventConst.UPDATE_CORPS_REFRESH_JOIN_LIST, this.markApplied, this);
    followRecords(GUILD_KEYS, this.redraw, this);
    this.clearSearch();
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  onClickBtnSearch() {
    playClickSound();
    searchCorps(this.#request, this.editBox.string, (found) => {
      if (this.isValid) this.show(found);
    });
  }

  onClickBtnRefresh() {
    playClickSound();
    this.#request.getReq(ServerMsg.corps_refresh, '', (answer) => {
      updateData(answer);
      if (this.isValid) this.clearSearch();
    });
  }

  onClickBtnClear() {
    playClickSound();
    this.clearSearch();
  }

  onClickBtnCreate() {
    playClickSound();
    UIView._ins.showView(ViewType.CorpsCreateView, LayerType.uiLayer, 'Create');
  }

  onTextChanged() {
    this.clearButton.active = this.editBox.string !== '';
    awaitKeyboard(this.editBox, () => this.onTextChanged());
  }

  private get entries() {
    return this.#found ?? Data.CorpsData.corpsRecommendList ?? [];
  }

  private clearSearch() {
    this.editBox.string = '';
    this.clearButton.active = false;
    this.show(undefined);
  }

  private show(found: CorpsEntry[] | undefined) {
    this.#found = found;
    this.list.setDataProvider(this.entries);
    this.redraw();
  }

  private redraw() {
    this.list.refreshItems(this.entries);
    this.emptyNote.active = this.entries.length === 0 && !Data.CorpsData.corpsRecommendList?.length;
  }

  /** Marks a guild as applied for, in the search's result and among the recommended ones. */
  private markApplied(id: Id) {
    for (const entry of [...(this.#found ?? []), ...(Data.CorpsData.corpsRecommendList ?? [])]) {
      if (sameId(entry.corpsBasic.id, id)) entry.status = CorpStatus.Applied;
    }
    this.redraw();
  }
}
