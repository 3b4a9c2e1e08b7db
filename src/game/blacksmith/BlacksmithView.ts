/** The workshop: an anvil to press, by hand or by auto-forge, and the buttons to its other screens. */

import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { CommonRewardItem } from '#game/common/cells';
import { dealsLeft } from '#game/common/DailyDeal';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { getSmithInfoById } from '#game/data/lookups/smithy';
import { updateData } from '#game/data/merge';
import type { ForgeOutcome, Rewards } from '#game/data/records';
import { forgeOutcome } from '#game/data/smithyShapes';
import { BREAD_DEAL } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { createFingerAct } from '#game/module/effects/hints';
import { SoundManager } from '#game/module/SoundManager';
import { MusicTrack, SoundType } from '#game/module/SoundType';
import { showRewardFly } from '#game/module/services/mainMenu';
import { Toast } from '#game/module/Toast';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { isAuditHide } from '#game/platform/Platform';
import { AutoForge, type ForgeDriver } from './auto/AutoForge';
import { enableBackgroundForge } from './auto/background';
import { openScreen, pendingWare, playSound, Refetch, raise, smithy } from './state';
import type { Anvil } from './workshop/Anvil';
import type { BlacksmithOrderNode } from './workshop/BlacksmithOrderNode';
import type { Counters } from './workshop/Counters';
import type { Doors } from './workshop/Doors';
import { flyWare, pulse, showWorkshopName } from './workshop/flourishes';
import type { RunningBadge } from './workshop/RunningBadge';

const AUTO_HAND = 'autoFinger';
const ORDER_CLOCK = 'blacksmithOrder';

export class BlacksmithView extends BaseView implements ForgeDriver {
  anvil!: Anvil;
  counters!: Counters;
  tracker!: BlacksmithOrderNode;
  doors!: Doors;
  material!: CommonRewardItem;
  hint!: Node;
  autoBtn!: Node;
  autoLock!: Node;
  badge!: RunningBadge;

  readonly retriesSales = true;
  private readonly forging = new RequestLock({ blocksInput: true });
  private readonly refetch = new Refetch();
  private readonly catchingUp = new RequestLock({ blocksInput: true });

  private get canTouchAnvil() {
    return !Data.SmithyAutoForging && !AutoForge.isAsking && !this.forging.locked && !this.anvil.isHammering;
  }

  onOpen() {
    SoundManager._ins.changeBGM(MusicTrack.Workshop);
    UIView._ins.hideView(ViewType.BattleView);
    enableBackgroundForge();
    if (Data.SmithyAutoForging) this.startAutoForge();
    this.redraw();
    this.startOrderClock();
    this.tick();
    this.schedule(this.tick, 1);
  }

  onEffectComplete() {
    showWorkshopName(this.node, getSmithInfoById(smithy().smithyInfo.currentSmithy)?.name ?? 'TJP_0');
    this.tracker.enter();
  }

  registerEvent() {
    this.follow(['smithyMaterialInfo'], this.showMaterial);
    this.follow(['smithyOrderInfo'], () => this.tracker.redraw());
    // This event comes when the hammer is done with a ware. The anvil shows the ware only then, not as soon as the
    // answer brings it.
    this.listen(EventConst.BLACKSMITH_VIEW_REFRESH, this.redraw);
    this.listen(EventConst.STATE_RESYNCED, this.catchUp);
    this.listen(EventConst.BLACKSMITH_VIEW_CHANGE, this.onEffectComplete);
    this.listen(EventConst.BLACKSMITH_ORDER_SUBMIT, this.flyToOrders);
    this.listen(EventConst.BLACKSMITH_IN_EQUIP, this.flyToCodex);
    this.listen(EventConst.BLACKSMITH_TJ_DOT, this.showDots);
    this.listen(EventConst.UPDATE_MAIN_RED, this.showDots);
  }

  onClose() {
    TimerManager.getClock(ORDER_CLOCK)?.dispose();
    SoundManager._ins.changeBGM(MusicTrack.Home);
    openScreen(ViewType.BattleView);
  }

  onClickClose() {
    playClickSound();
    this.close();
    if (Data.SmithyAutoForging) raise(EventConst.SMITHY_AUTO_FORGE, EventConst.UPDATE_MAIN_RED);
  }

  onClickBtnForging() {
    playClickSound();
    if (!this.canTouchAnvil) return;
    const ware = pendingWare();
    if (ware) showResult(ware);
    else if (getGoodsNum('bread') > 0) this.forge();
    else if (dealsLeft(BREAD_DEAL) > 0) openScreen(ViewType.SmithyGiftView);
    else Toast.show(i18n.t('TJP_124'));
  }

  onClickEquip() {
    playClickSound();
    const ware = pendingWare();
    if (ware && this.canTouchAnvil) showResult(ware);
  }

  onClickAuto() {
    playClickSound();
    this.autoBtn.getChildByName(AUTO_HAND)?.destroy();
    if (forgesUntilAuto() > 0) return Toast.show(i18n.t('TJP_DZ_1', { 1: forgesUntilAuto() }));
    openScreen(ViewType.BlacksmithAutoView, { callback: () => this.isOpen && this.startAutoForge() });
  }

  onClickAutoClose() {
    playClickSound();
    if (Data.SmithyAutoForging) this.stopAutoForge();
  }

  isThere() {
    return this.isOpen;
  }

  isBusy() {
    return this.anvil.isHammering;
  }

  hammer(outcome: ForgeOutcome, onRevealed: () => void) {
    this.refetch.send(() => this.isOpen && this.showTime());
    this.anvil.forge(outcome, () => {
      if (outcome.uuid <= 0) Toast.show(i18n.t('TJP_126'));
      this.showAnvil();
      onRevealed();
      raise(EventConst.UPDATE_MAIN_RED);
    });
    this.hint.active = false;
  }

  present(outcome: ForgeOutcome) {
    playSound(SoundType.common_reward);
    this.anvil.present(outcome);
  }

  delivered(uuid: number) {
    this.clearAnvil();
    raise(EventConst.BLACKSMITH_ORDER_REFRESH);
    this.flyToOrders(uuid);
  }

  sold(rewards: Rewards) {
    this.clearAnvil();
    showRewardFly(rewards);
  }

  stopped(reason: 'noBread' | 'kept') {
    this.stopAutoForge();
    if (reason === 'noBread') Toast.show(i18n.t('TJP_124'));
    else playSound(SoundType.common_reward);
  }

  /** Forges once. Touches and the back key are blocked until the result shows. */
  private forge() {
    if (!confirmPricesAreCurrent()) return;
    const onForged = expecting({ smithyForgeEquipInfo: forgeOutcome }, (answer) => {
      if (!this.isOpen) return updateData(answer);
      const outcome = answer.smithyForgeEquipInfo;
      this.blockInput();
      // The hammer starts before `updateData`, so that no red dot tells the result before the hammer does.
      this.hammer(outcome, () => {
        this.unblockInput();
        if (outcome.uuid > 0) showResult(outcome);
      });
      updateData(answer);
      if (forgesUntilAuto() === 0) this.pointAtAuto();
    });
    this.forging.postReq(ServerMsg.smithy_forge_equip, '', onForged);
  }

  private startAutoForge() {
    Data.SmithyAutoForging = true;
    this.badge.grow(() => AutoForge.run(this));
    this.showAnvil();
  }

  private stopAutoForge() {
    AutoForge.stop();
    this.badge.shrink(() => {
      this.showAnvil();
      Toast.show(i18n.t('TJP_142'));
    });
  }

  /** Asks the server for the next bread when its wait is over. */
  private tick() {
    this.showTime();
    const { breadRemainSecond, bread } = smithy().smithyBreadInfo;
    if (breadRemainSecond || bread >= Data.constConfig.workshopBreadNum) return;
    this.refetch.send(() => this.isOpen && this.showTime());
  }

  /** Counts down to the next orders, and asks for them once. */
  private startOrderClock() {
    TimerManager.getClock(ORDER_CLOCK)?.dispose();
    const { countdown } = smithy().smithyOrderInfo;
    if (countdown <= 0) return;
    TimerManager.addClock(ORDER_CLOCK, countdown).registCallBack(this, this.fetchOrders, () => {
      if (smithy().smithyOrderInfo.countdown > 0) smithy().smithyOrderInfo.countdown--;
    });
  }

  private fetchOrders() {
    TimerManager.getClock(ORDER_CLOCK)?.dispose();
    Http._ins.getReq(ServerMsg.smithy_show, '', (answer) => {
      updateData(answer);
      if (this.isOpen) this.startOrderClock();
    });
  }

  /** Fetches the workshop if the server leaves it out of a new login's answer: its shop may sell other goods by now. */
  private catchUp() {
    this.redraw();
    if (Http._ins.speaksExtensions) return;
    this.catchingUp.getReq(ServerMsg.smithy_show, '', (answer) => {
      updateData(answer);
      if (this.isOpen) this.redraw();
    });
  }

  private redraw() {
    this.anvil.room.show(smithy().smithyInfo.currentSmithy);
    this.tracker.redraw();
    this.showMaterial();
    this.showDots();
    this.showAnvil();
  }

  private showTime() {
    this.counters.showTime(smithy().smithyBreadInfo.breadRemainSecond ?? 0);
  }

  private showMaterial() {
    const icon = `material${smithy().smithyMaterialInfo.currentMaterial}`;
    this.material.data = { icon, num: getGoodsNum(icon) };
  }

  /** While the hammer is at work, the red dots stay as they are, as they would tell its result. Locks open at once. */
  private showDots() {
    if (!this.anvil.isHammering) this.doors.redraw();
    this.doors.showCard();
    this.autoLock.active = forgesUntilAuto() > 0;
  }

  /** Shows what lies on the anvil, unless auto-forge or the hammer is at work: then they show it. */
  private showAnvil() {
    const isBadgeUp = this.badge.node.active;
    this.autoBtn.active = !isBadgeUp && !isAuditHide();
    this.hint.active = !isBadgeUp && !this.anvil.isHammering && !pendingWare();
    if (!Data.SmithyAutoForging && !this.anvil.isHammering) this.anvil.show(pendingWare());
  }

  private clearAnvil() {
    this.anvil.show();
    this.showAnvil();
    this.showDots();
  }

  private pointAtAuto() {
    if (!this.autoBtn.getChildByName(AUTO_HAND)) this.autoBtn.addChild(createFingerAct(AUTO_HAND)).zIndex = 99;
  }

  private flyToOrders(uuid: number) {
    flyWare(this.node, uuid, this.tracker.node.toWorld({ x: 100, y: -140 }));
  }

  private flyToCodex(uuid: number) {
    const { codex } = this.doors;
    flyWare(this.node, uuid, codex.toWorld(), () => pulse(codex));
  }
}

const forgesUntilAuto = () => Data.constConfig.automaticMake - smithy().breadCost;

function showResult(outcome: ForgeOutcome) {
  openScreen(outcome.damage ? ViewType.BlacksmithResult2View : ViewType.BlacksmithResultView, outcome);
}
