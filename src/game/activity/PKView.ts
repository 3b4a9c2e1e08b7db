/** The hub of the modes in which players fight other players. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { showMenu } from '#game/module/services/mainMenu';
import { HubView } from './HubView';

export class PKView extends HubView {
  grayNode!: Node;

  override registerEvent() {
    super.registerEvent();
    // Nothing in the game raises these three events. `scripts/idleNames.ts` says why they stay.
    this.listen(EventConst.SHOW_GRAY_NODE, this.showGrayNode);
    this.listen(EventConst.HIDE_GRAY_NODE, this.hideGrayNode);
    this.listen(EventConst.SHOW_MENU, showMenu);
  }

  protected get modes() {
    return Data.activityConfig2;
  }

  private showGrayNode() {
    this.grayNode.active = true;
  }

  private hideGrayNode() {
    this.grayNode.active = false;
  }
}
