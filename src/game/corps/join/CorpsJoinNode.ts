/** The page of a player without a guild: recommended ones, a search, and the way to found one. */
import { Component, type EditBox, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CorpStatus } from '#game/data/Const';
import { followRecords } from '#game/data/changes';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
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

interface Search {
  text: string;
  found: CorpsEntry[];
}

export class CorpsJoinNode extends Component {
  editBox!: EditBox;
  clearButton!: Node;
  list!: BaseList;
  emptyNote!: Node;

  /** While a search's result is shown. */
  #search?: Search;
  readonly #request = new RequestLock();
  readonly #renewing = new RequestLock({ isQuiet: true });

  override onEnable() {
    EventCenter.onEvent(EventConst.UPDATE_CORPS_REFRESH_JOIN_LIST, this.markApplied, this);
    followRecords(GUILD_KEYS, this.renew, this);
    this.clearSearch();
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  onClickBtnSearch() {
    playClickSound();
    const text = this.editBox.string;
    searchCorps(this.#request, text, (found) => {
      if (this.isValid) this.show({ text, found });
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
    return this.#search?.found ?? Data.CorpsData.corpsRecommendList ?? [];
  }

  private clearSearch() {
    this.editBox.string = '';
    this.clearButton.active = false;
    this.show(undefined);
  }

  private show(search: Search | undefined) {
    this.#search = search;
    this.list.setDataProvider(this.entries);
    this.redraw();
  }

  private redraw() {
    this.list.refreshItems(this.entries);
    this.emptyNote.active = this.entries.length === 0 && !Data.CorpsData.corpsRecommendList?.length;
  }

  /** What has changed the records, an answered application for one, may have changed a guild that was searched for. */
  private renew() {
    this.redraw();
    const search = this.#search;
    if (!search || isHasCorps()) return;
    searchCorps(this.#renewing, search.text, (found) => {
      if (!this.isValid || this.#search !== search) return;
      search.found = found;
      this.redraw();
    });
  }

  /** The guild may stand in the search's result and among the recommended. */
  private markApplied(id: Id) {
    for (const entry of [...(this.#search?.found ?? []), ...(Data.CorpsData.corpsRecommendList ?? [])]) {
      if (sameId(entry.corpsBasic.id, id)) entry.status = CorpStatus.Applied;
    }
    this.redraw();
  }
}
