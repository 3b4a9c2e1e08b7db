/** The list of elite stages. A stage can be fought again for stars that are still missing, and stars open boxes. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { rankedPlayer } from '#game/data/playerShapes';
import type { CountById } from '#game/data/records';
import { listOf } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { type BoxProgress, nextBox } from './BoxProgress';
import { EliteLevelItem } from './EliteLevelItem';
import { getLevelList, isOpen, openBox, type StageEntry, starsOf } from './stages';

export class EliteView extends BaseView {
  list!: BaseList<StageEntry | null>;
  progress!: BoxProgress;
  CoinLab!: Label;
  /** The template of a flying star. */
  flyer!: Node;

  #shownStars?: CountById;
  private readonly request = new RequestLock({ opensPage: true });

  /** Called on opening and after a fight, whose new stars then fly into the box. */
  onOpen() {
    UIView._ins.hideView(ViewType.ActivityView);
    if (!this.#shownStars) this.buildList();
    this.updateView(true);
    this.updateCoin();
  }

  registerEvent() {
    this.follow(['counterpart'], this.updateCoin);
    this.listen(EventConst.UPDATE_ELITE_BOX_PROGRESS, this.updateView);
    this.listen(EventConst.STATE_RESYNCED, this.onOpen);
  }

  onClickBtnBox() {
    playClickSound();
    const { id, isReady } = nextBox();
    if (isReady) openBox(id, () => this.isOpen && this.progress.show());
    else UIView._ins.showView(ViewType.EliteBoxView, LayerType.uiLayer);
  }

  onClickBtnAdd() {
    playClickSound();
    UIView._ins.showView(ViewType.EliteCntGetView, LayerType.uiLayer);
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.EliteHelpView, LayerType.uiLayer);
  }

  onClickBtnRank() {
    playClickSound();
    const onRanks = expecting({ myRank: rankedPlayer, list: listOf(rankedPlayer) }, (ranks) => {
      if (this.isOpen) UIView._ins.showView(ViewType.EliteRankView, LayerType.uiLayer, ranks);
    });
    this.request.getReq(ServerMsg.counterpart_rank_show, '', onRanks);
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.ActivityView, LayerType.uiLayer);
    this.close();
  }

  /** Scrolls to one row above the first stage that is still to be won. */
  private buildList() {
    const stages = getLevelList();
    this.list.setDataProvider([...stages, null]);
    this.list.scrollToIndex(stages.findIndex((stage) => !isOpen(stage) || starsOf(stage.id) === 0) - 2);
  }

  private updateCoin() {
    i18nUtil.t(this.CoinLab, 'Elite_11', { 1: formatNum(Data.CounterpartData.fightCoin) });
  }

  private updateView(animates?: boolean) {
    const fought = Global.SelectEliteLevel;
    const [before, now] = [this.#shownStars ? (this.#shownStars[fought] ?? 0) : starsOf(fought), starsOf(fought)];
    this.#shownStars = { ...Data.CounterpartData.starRecord };
    this.list.refreshItems([...getLevelList(), null]);
    const tile = this.list.node.getComponentsInChildren(EliteLevelItem).find(({ data }) => data?.id === fought);
    if (!animates || now <= before || !tile) return this.progress.show();
    this.progress.wait();
    tile.actStarAnimation(before, now, this.flyer, this.progress.star, () => this.isValid && this.progress.countUp());
  }
}
