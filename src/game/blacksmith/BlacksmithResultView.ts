/** What has just been forged, and the three things that can be done with it. */

import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getSmithEquipTypeSpr } from '#game/common/utils/assetPaths';
import { updateData } from '#game/data/merge';
import { WareKind } from '#game/data/tables';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { SoundType } from '#game/module/SoundType';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { getEquipType, showAttributes, wareOf } from './looks';
import { FreshWare } from './parts/FreshWare';
import { stockWare } from './shelves/stocking';
import { hasFreePlace, openScreen, pendingWare, playSound, raise } from './state';

/** The qualities from which a sale has to be confirmed, and from which the great fanfare plays. */
const PRECIOUS = 3;
const LEGENDARY = 4;

export class BlacksmithResultView extends FreshWare {
  middle!: Node;
  bottom!: Node;
  sheet!: Node;
  kindIcon!: Sprite;
  kind!: Label;
  bonus!: Node;
  noBonus!: Node;
  strength!: Label;
  lines!: Label[];
  seal!: Node;
  sealText!: Label;
  /** The buttons, by `WareUse`. */
  uses!: Node[];

  onOpen() {
    super.onOpen();
    const { attrMap = {}, strength = 0, firstGot = 0, newRecode = 0, damage } = this.data;
    const { equipType, equipQuality } = wareOf(this.data);
    const hasBonus = Object.keys(attrMap).length > 0;
    this.kindIcon.path = damage ? '' : getSmithEquipTypeSpr(equipType);
    write(this.kind, () => (damage ? '' : getEquipType(equipType)));
    this.bonus.active = hasBonus;
    this.noBonus.active = !hasBonus;
    this.sheet.height = hasBonus ? 420 : 236;
    i18nUtil.t(this.strength, 'TJP_69', { 1: strength });
    showAttributes(this.lines, attrMap);
    this.seal.active = hasBonus && (firstGot > 0 || newRecode > 0);
    i18nUtil.t(this.sealText, firstGot > 0 ? 'TJP_81' : 'TJP_82');
    this.showUses();
    playSound(equipQuality >= LEGENDARY ? SoundType.smithy_high : SoundType.common_reward);
    this.enter();
  }

  registerEvent() {
    super.registerEvent();
    // A new day's orders may ask for this ware.
    this.follow(['smithyForgeEquipInfo'], this.showUses);
  }

  onClickClose() {
    playClickSound();
    raise(EventConst.BLACKSMITH_VIEW_REFRESH);
    this.close();
  }

  onClickSale() {
    playClickSound();
    const { equipType, equipQuality } = wareOf(this.data);
    if (equipType === WareKind.Other || equipQuality < PRECIOUS) return this.sell();
    openScreen(ViewType.BlacksmithHighSaleView, { callback: () => this.isOpen && this.sell() });
  }

  onClickOrder() {
    playClickSound();
    this.leaving.postReq(ServerMsg.smithy_order_deliver, '', (answer) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_VIEW_REFRESH, EventConst.BLACKSMITH_ORDER_REFRESH);
      EventCenter.dispatchEvent(EventConst.BLACKSMITH_ORDER_SUBMIT, this.data.uuid);
      this.close();
    });
  }

  onClickStock() {
    playClickSound();
    const { uuid } = this.data;
    if (hasFreePlace(wareOf(this.data).equipType)) stockWare(this.leaving, uuid);
    else openScreen(ViewType.BlacksmithInShelfView, { uuid });
  }

  private showUses() {
    const { buttonType = [] } = pendingWare() ?? this.data;
    for (const [use, button] of this.uses.entries()) button.active = buttonType.includes(use);
  }

  private enter() {
    this.middle.scale = 0;
    this.bottom.active = false;
    tween(this.middle)
      .to(0.2, { scale: 1.2 }, easing.sineOut)
      .to(0.1, { scale: 1 })
      .delay(0.1)
      .call(() => Object.assign(this.bottom, { active: true }))
      .start();
    Object.assign(this.seal, { scale: 2.4, opacity: 0 });
    tween(this.seal).delay(0.45).to(0.18, { scale: 1, opacity: 255 }, easing.quadIn).start();
  }
}
