/** Lets the player choose a zone, or delete his roles in all zones. */
import type { Node, TouchEvent } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { TipData } from '#game/common/CommonTipView';
import type { Choice } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { isMiniGame, platform } from '#game/platform/Platform';
import { SettingServerToggleItem } from './zones/SettingServerToggleItem';
import { RECOMMENDED, tabRows, type Zones, zoneRows } from './zones/zoneRows';

declare module '#game/module/ViewType' {
  interface ViewData {
    SettingServerView: Zones;
  }
}

export class SettingServerView extends ClosableView<Zones> {
  recommended!: Choice;
  Toggles!: BaseList;
  BaseList!: BaseList;
  BtnDelete!: Node;

  private readonly deleting = new RequestLock({ blocksInput: true });

  onOpen() {
    this.BtnDelete.active = !isMiniGame();
    this.Toggles.setDataProvider(tabRows(this.data, RECOMMENDED));
    this.select(RECOMMENDED);
  }

  onClose() {
    EventCenter.dispatchEvent(EventConst.UPDATE_WX_INFO_BUTTON);
  }

  onClickBtnToggle({ target }: TouchEvent, custom?: string) {
    playClickSound();
    const tab = custom === '-1' ? RECOMMENDED : target.getComponentInParents(SettingServerToggleItem)?.itemID;
    if (tab !== undefined) this.select(tab);
  }

  onClickBtnDelete() {
    playClickSound();
    const askAgain = () => showDeletionDialog('HERO_BUFF_195', { endFunc: () => this.deleteAll() });
    showDeletionDialog('HERO_BUFF_194', { endFunc: askAgain });
  }

  private select(tab: number) {
    this.recommended.chosen = tab === RECOMMENDED;
    this.Toggles.refreshItems(tabRows(this.data, tab));
    this.BaseList.setDataProvider(zoneRows(this.data, tab));
  }

  private deleteAll() {
    const leave = () => platform.exit();
    this.deleting.postReq(ServerMsg.zone_delete, '', () => {
      showDeletionDialog('HERO_BUFF_196', { btn: () => i18n.t('HERO_BUFF_197'), endFunc: leave, closeFunc: leave });
    });
  }
}

function showDeletionDialog(textKey: string, more: Partial<TipData>) {
  const tip = { winType: 1, title: () => i18n.t('HERO_BUFF_193'), des: () => i18n.t(textKey), ...more };
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, tip);
}
