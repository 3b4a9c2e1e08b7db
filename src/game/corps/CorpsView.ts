/** The guild's tab: the home page for a member, the join page for anybody else. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import { BaseView } from '#game/module/BaseView';
import { LayerType } from '#game/module/LayerType';
import { mainMenu } from '#game/module/services/mainMenu';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** The screens that close when the player is removed from the guild, or the guild is disbanded. */
const FOR_MEMBERS = [
  ViewType.CorpsChangeNameView,
  ViewType.CorpsDisbandView,
  ViewType.CorpsFirstInView,
  ViewType.CorpsMenberView,
  ViewType.CorpsPlayerInfoView,
  ViewType.CorpsApplicationView,
  ViewType.CorpsBossView,
  ViewType.CorpsBossRankView,
  ViewType.CorpsBossRewardView,
];
/** Screens that both pages open. They close when the page changes, as what they offer no longer holds. */
const FOR_ONE_PAGE = [ViewType.CorpsInfoView, ViewType.CorpsCreateView, ViewType.CorpsChangeIconView];

export class CorpsView extends BaseView {
  mainNode!: Node;
  joinNode!: Node;

  override onOpen() {
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    this.choosePage();
    // In the next frame: the menu comes to the front once more after the tab has opened.
    this.scheduleOnce(this.welcome, 0);
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_CORPS_MAIN_VIEW, this.updateView);
  }

  override onClose() {
    mainMenu()?.showTop();
  }

  updateView() {
    if (this.mainNode.active !== isHasCorps()) {
      for (const view of [...FOR_ONE_PAGE, ...(isHasCorps() ? [] : FOR_MEMBERS)]) UIView._ins.destroyView(view);
    }
    this.choosePage();
    this.welcome();
  }

  private choosePage() {
    const isMember = isHasCorps();
    if (isMember) mainMenu()?.hideTop();
    else mainMenu()?.showTop();
    this.mainNode.active = isMember;
    this.joinNode.active = !isMember;
  }

  private welcome() {
    if (!isHasCorps() || !Data.CorpsData.firstJoinCorps) return;
    Data.CorpsData.firstJoinCorps = 0;
    UIView._ins.showView(ViewType.CorpsFirstInView, LayerType.uiLayer);
  }
}
