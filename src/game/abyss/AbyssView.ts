/** The endless abyss: a map of floors to clear one by one, and buttons for the shop, buffs, heroes and sweeps. */
import type { Label, Node, ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { markVisited } from '#game/common/modes';
import { blood } from '#game/data/abyssShapes';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards, spare } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Jaws } from './map/Jaws';
import { isNormalMode, isRoundOver, redrawMap } from './round';

const OFFER_DELAY = 1;
/** Up to this floor the map opens at its lower end. */
const LAST_LOW_FLOOR = 7;
const ABYSS_TAB = 3;

export class AbyssView extends BaseView {
  scroll!: ScrollView;
  intro!: Jaws;
  modeLab!: Label;
  nightmareNode!: Node;
  timeLab!: Label;
  buffBtn!: Node;
  sweepTip!: Node;

  /** The map is placed once, and then stays where the player has left it. */
  #isMapPlaced = false;
  readonly #opening = new RequestLock({ opensPage: true });
  readonly #sweeping = new RequestLock({ blocksInput: true });

  onOpen() {
    // The mode is shown only on opening: a round that begins while the map is open has none yet.
    i18nUtil.t(this.modeLab, isNormalMode() ? 'WJSY_MODE' : 'HERO_BUFF_61');
    this.nightmareNode.active = !isNormalMode();
    redrawMap();
    this.showRound();
    this.placeMap();
    this.intro.play();
    UIView._ins.hideView(ViewType.ActivityView);
    markVisited(ACTIVITY_UUID.ABYSS);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_AYBSS_REMAIN, this.showTime);
    this.listen(EventConst.UPDATE_ABYSS_ARROW, this.showRound);
    this.listen(EventConst.STATE_RESYNCED, redrawMap);
    this.follow(['abyss'], () => isRoundOver() && redrawMap());
  }

  override onClose() {
    this.unschedule(this.showOffer);
  }

  onClickShop() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: ABYSS_TAB });
  }

  onClickBuff() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssBuffView, LayerType.uiLayer);
  }

  onClickHero() {
    playClickSound();
    const onBlood = expecting({ blood: spare(blood) }, (answer) => {
      if (this.isOpen) UIView._ins.showView(ViewType.AbyssHeroView, LayerType.uiLayer, answer);
    });
    this.#opening.getReq(ServerMsg.abyss_blood, '', onBlood);
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssHelpView, LayerType.uiLayer);
  }

  onClickSweep() {
    playClickSound();
    const { fastUnlock, fastStoreyNum } = Data.constConfig;
    if (isSweepLocked()) return Toast.show(i18n.t('WJ_SY_3', { 1: fastUnlock }));
    if (Data.AbyssData.abyssId > fastStoreyNum) return Toast.show(i18n.t('WJ_SY_4', { 1: fastStoreyNum }));
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 2,
      desType: 2,
      title: () => i18n.t('WJ_SY_1'),
      des: () => i18n.t('WJ_SY_2', { 1: fastStoreyNum }),
      endFunc: () => this.sweep(),
    });
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.ActivityView, LayerType.uiLayer);
    this.close();
  }

  private showRound() {
    this.sweepTip.active = isSweepLocked();
    if (Data.AbyssData.chooseBuff.length > 0) this.scheduleOnce(this.showOffer, OFFER_DELAY);
  }

  private showTime() {
    this.timeLab.string = formatTime(Data.AbyssData.valid * 1000, true);
  }

  private placeMap() {
    if (this.#isMapPlaced) return;
    this.#isMapPlaced = true;
    if (Data.AbyssData.abyssId > LAST_LOW_FLOOR) this.scroll.scrollToTop();
    else this.scroll.scrollToBottom();
  }

  private showOffer() {
    if (Data.AbyssData.chooseBuff.length > 0)
      UIView._ins.showView(ViewType.Abyss3to1View, LayerType.uiLayer, undefined);
  }

  private sweep() {
    const onSwept = expecting({ rewards }, (answer) => {
      updateData(answer);
      // The floor that was current before may have been tapped, and opened meanwhile.
      UIView._ins.destroyView(ViewType.AbyssBarrierView);
      const popBoxesIn = () => EventCenter.dispatchEvent(EventConst.UPDATE_ABYSS_ARROW, true);
      showRewardCommon(answer.rewards, true, true, popBoxesIn);
    });
    this.#sweeping.postReq(ServerMsg.abyss_sweep, '', onSwept);
  }
}

const isSweepLocked = () => (Data.VipData.valdorLevel ?? 0) < Data.constConfig.fastUnlock;
