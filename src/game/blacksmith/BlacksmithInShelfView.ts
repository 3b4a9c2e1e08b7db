/** When a shelf has no room for a new ware, the player sells an old one here and puts the new one in its place. */

import { DESIGN_WIDTH, easing, type Label, type Node, tween } from '#engine';
import { type Candy, color } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import { getEquipType, wareOf } from './looks';
import type { WareSummary } from './parts/WareCell';
import { type ShelfEntry, shelfEntries } from './shelves/ShelfItem';
import { stockWare } from './shelves/stocking';
import { filledOf, hasFreePlace, pendingWare, placesOf } from './state';

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithInShelfView: { uuid: number };
  }
}

const SLIDE_SECONDS = 0.3;

export class BlacksmithInShelfView extends BaseView<{ uuid: number }> {
  panel!: Node;
  summary!: WareSummary;
  count!: Label;
  list!: BaseList<ShelfEntry>;
  stockButton!: Candy;

  private readonly stocking = new RequestLock();

  private get ware() {
    return wareOf({ uuid: this.data.uuid });
  }

  onOpen() {
    this.summary.node.active = this.data.uuid > 0;
    this.list.setDataProvider(shelfEntries(this.ware.equipType));
    this.redraw();
    this.panel.x = DESIGN_WIDTH;
    tween(this.panel).to(SLIDE_SECONDS, { x: 0 }, easing.quadOut).start();
  }

  registerEvent() {
    this.follow(['smithyShelfInfo', 'smithyForgeEquipInfo'], this.redraw);
  }

  onClickStock() {
    playClickSound();
    if (!hasFreePlace(this.ware.equipType)) return Toast.show(i18n.t('TJP_84'));
    stockWare(this.stocking, this.data.uuid);
  }

  onClickClose() {
    playClickSound();
    this.blockInput();
    this.panel.stopTweens();
    tween(this.panel)
      .to(SLIDE_SECONDS, { x: DESIGN_WIDTH })
      .call(() => this.close())
      .start();
  }

  private redraw() {
    const kind = this.ware.equipType;
    this.summary.show(this.ware, pendingWare()?.attrMap);
    this.list.refreshItems(shelfEntries(kind));
    write(this.count, () => `${getEquipType(kind)} ${filledOf(kind)}/${placesOf(kind).length}`);
    this.count.color = hasFreePlace(kind) ? color.white : color.lack;
    this.stockButton.paint = pendingWare() && hasFreePlace(kind) ? 'yellow' : 'grey';
  }
}
