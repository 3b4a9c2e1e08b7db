/** The summoning tab: the gifts of the day, the two recruits and the wishing well. */
import { easing, type Label, type Node, type ScrollView, type TouchEvent, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { jumpToMarketNormalView } from '#game/common/jumps';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { fitLiuhaiping, fitSafeArea } from '#game/common/utils/nodes';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { createFingerAct } from '#game/module/effects/hints';
import { actTip } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { mainMenu } from '#game/module/services/mainMenu';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { amountOf, bonusOf, type DrawCount, EPIC_RECRUIT, GIFTS, LEGEND_RECRUIT, WISH } from './boxes';
import type { DrawCost } from './page/DrawCost';
import type { DrawProgress } from './page/DrawProgress';
import type { FreeClaim } from './page/FreeClaim';
import type { LuckyMeter } from './page/LuckyMeter';
import { type BoxForm, buyBox, claimFreeBox, GUARD_SECONDS, goodsOf, payForDraw } from './purchase';

/** The three draws. The help, tip and bonus buttons name them by number, from 1. */
const DRAWS = [EPIC_RECRUIT, LEGEND_RECRUIT, WISH];
const SCROLL_SECONDS = 1;
const RISE = { seconds: 0.4, apart: 0.07 };
/** How far the page is scrolled for the hero boxes, as a share of the whole way. */
const HERO_BOXES_AT = 0.3;
const TIP_RISE = 65;
/** The step of the artifact walk-through that belongs to this screen. */
const WISH_STEP = 1;

const drawOf = (number: string) => DRAWS[Number(number) - 1];
const awaitsFirstWish = () => Global.ArtUnlockGuide && Global.ArtUnlockGuideStep === WISH_STEP;

export class ShopView extends BaseView {
  topNode!: Node;
  addBtnArr: Node[] = [];
  scrollView!: ScrollView;
  /** The sections of the page, which rise one after another when the tab opens. */
  sections: Node[] = [];
  /** The amounts of the gifts, in the order of `GIFTS`. */
  giftLabs: Label[] = [];
  claims: FreeClaim[] = [];
  progresses: DrawProgress[] = [];
  costs: DrawCost[] = [];
  btnHeroBoxOne!: Node;
  btnArtBoxOne!: Node;
  artifactUnlockNode!: Node;
  artifactLockNode!: Node;
  artifactLockLab!: Label;
  artifactLockCntLab!: Label;
  meter!: LuckyMeter;
  LuckInfoNode!: Node;
  luckVeil!: Node;
  helpNode!: Node;
  helpBubble!: Node;
  helpTip!: Label;

  private readonly buying = new RequestLock();
  private _artFinger?: Node;

  /** The node to which the luck of a wish flies. */
  get LuckNode() {
    return this.meter.node;
  }

  override onLoad() {
    fitLiuhaiping(this.topNode);
    fitLiuhaiping(this.scrollView.node);
    fitSafeArea(this.scrollView.node);
    for (const plus of this.addBtnArr) plus.active = !Global.isAudit;
  }

  onOpen() {
    this.LuckInfoNode.active = this.luckVeil.active = this.helpNode.active = false;
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    mainMenu()?.hideTop();
    this.scrollView.vertical = true;
    // A jump from another screen may be scrolling the page already.
    if (!this.scrollView.isScrolling) this.scrollView.scrollToTop();
    this.initUI();
    this.updateRollWater();
    this.sections.forEach((section, turn) => {
      section.stopTweens();
      section.y = -this.scrollView.node.height;
      tween(section)
        .delay(RISE.apart * turn)
        .to(RISE.seconds, { y: 0 }, easing.quintOut)
        .start();
    });
  }

  onEffectComplete() {
    if (tutorial.getGuideStep('GuideFirst') === 'Click_HeroBox') {
      this.guideToRecruit();
    } else if (awaitsFirstWish()) {
      this.gotoArtifactItem();
      this.showArtGuideFinger();
    }
  }

  registerEvent() {
    this.follow(['shop', 'diamond', 'backpack', 'vip', 'teamInfo'], this.initUI);
    this.listen(EventConst.STATE_RESYNCED, this.updateRollWater);
    this.listen(EventConst.UPDATE_AD_REMAIN, this.updateAdRemain);
    this.listen(EventConst.UPDATE_SHOP_LUCKY, this.updateRollWater);
  }

  onClose() {
    mainMenu()?.showTop();
    this.scrollView.stopAutoScroll();
    this.unscheduleAll();
    if (awaitsFirstWish()) this.endArtGuide();
  }

  gotoHeroBoxItem() {
    this.scrollView.scrollToOffset({ y: this.scrollView.maxOffset.y * HERO_BOXES_AT }, SCROLL_SECONDS);
  }

  gotoArtifactItem() {
    this.scrollView.scrollToBottom(SCROLL_SECONDS);
  }

  animLuckyBtn() {
    this.meter.pulse();
  }

  onClickGift(_tap: TouchEvent, index: string) {
    playClickSound();
    if (!this.delayClick()) return;
    const gift = GIFTS[Number(index)];
    claimFreeBox(gift, (body) =>
      buyBox(this.buying, body, (answer) => {
        UIView._ins.showView(ViewType.ShopDCGetView, LayerType.uiLayer, { t: gift.kind, n: amountOf(gift) });
        Data.ADCDList[gift.slot] = Data.constConfig.videoInterval;
        updateData(answer);
      }),
    );
  }

  onClickHeroCommon() {
    if (!this.acceptsDraw() || !confirmPricesAreCurrent()) return;
    claimFreeBox(EPIC_RECRUIT, (body) =>
      buyBox(this.buying, body, (answer) => {
        Data.ADCDList[EPIC_RECRUIT.slot] = Data.constConfig.recruitTime;
        updateData(answer);
        UIView._ins.showView(ViewType.ShopHeroGetView, LayerType.uiLayer, {
          ...goodsOf(answer),
          isFree: true,
          isTen: false,
        });
      }),
    );
  }

  onClickLegendBoxOne() {
    this.buylegendBox(1);
  }

  onClickLegendBoxTen() {
    this.buylegendBox(10);
  }

  onClickArtifactOne() {
    this.buyArtifact(1);
  }

  onClickArtifactTen() {
    this.buyArtifact(10);
  }

  onClickHelp(_tap: TouchEvent, number: string) {
    playClickSound();
    const draw = drawOf(number);
    if (draw === WISH) UIView._ins.showView(ViewType.ShopArtifactRateView, LayerType.uiLayer);
    else UIView._ins.showView(ViewType.ShopHeroRateView, LayerType.uiLayer, { t: draw === EPIC_RECRUIT ? 1 : 0 });
  }

  onClickTip(_tap: TouchEvent, number: string) {
    playClickSound();
    const button = this.progresses[Number(number) - 1].node.getChildByName('tip') ?? this.node;
    this.helpNode.active = true;
    this.helpBubble.y = this.helpNode.toLocal(button.toWorld()).y + TIP_RISE;
    i18nUtil.t(this.helpTip, drawOf(number).texts.tip);
  }

  onClickCloseTip() {
    playClickSound();
    this.helpNode.active = false;
  }

  onClickProRwd(_tap: TouchEvent, number: string) {
    playClickSound();
    showPreviewGoods(bonusOf(drawOf(number)));
  }

  onClickTopAdd() {
    playClickSound();
    jumpToMarketNormalView();
  }

  onClickBtnLucky() {
    playClickSound();
    this.luckVeil.active = true;
    actTip(this.LuckInfoNode);
  }

  onClickBtnLuckyClose() {
    playClickSound();
    this.luckVeil.active = false;
    actTip(this.LuckInfoNode, false);
  }

  /** Redraws everything but the lucky meter, which changes only when the luck has flown in. */
  private initUI() {
    for (const [i, gift] of GIFTS.entries()) i18nUtil.t(this.giftLabs[i], gift.text, { 1: amountOf(gift) });
    for (const part of [...this.claims, ...this.progresses, ...this.costs]) part.redraw();

    const level = Data.constConfig.artifactBox;
    this.artifactUnlockNode.active = Data.TeamData.level >= level;
    this.artifactLockNode.active = Data.TeamData.level < level;
    i18nUtil.t(this.artifactLockLab, 'HERO_BUFF_505', { 1: level });
    i18nUtil.t(this.artifactLockCntLab, WISH.texts.guarantee, { 1: Data.ShopData.aCountdown ?? 0 });
  }

  private updateAdRemain() {
    for (const claim of this.claims) claim.redraw();
  }

  private updateRollWater() {
    this.meter.redraw();
  }

  private delayClick() {
    return !this.buying.locked && this.guard('buy', GUARD_SECONDS);
  }

  private acceptsDraw() {
    if (!this.delayClick()) return false;
    SoundManager._ins.playEffect(SoundType.shop_hero_box);
    return true;
  }

  private buylegendBox(count: DrawCount) {
    if (!this.acceptsDraw()) return;
    payForDraw(LEGEND_RECRUIT, count, (body) =>
      buyBox(this.buying, body, (answer) => {
        updateData(answer);
        UIView._ins.showView(ViewType.ShopHeroGetView, LayerType.uiLayer, {
          ...goodsOf(answer),
          isFree: false,
          isTen: count === 10,
        });
      }),
    );
  }

  private buyArtifact(count: DrawCount) {
    if (!this.acceptsDraw()) return;
    const send = (body: BoxForm) => {
      buyBox(this.buying, body, (answer) => {
        updateData(answer);
        UIView._ins.showView(ViewType.ShopArtifactGetView, LayerType.uiLayer, {
          ...goodsOf(answer),
          isTen: count === 10,
        });
      });
      this.hideArtGuideFinger();
    };
    payForDraw(WISH, count, send, () => this.endArtGuide());
  }

  private guideToRecruit() {
    this.blockInput();
    this.gotoHeroBoxItem();
    this.scheduleOnce(() => {
      this.scrollView.vertical = false;
      this.unblockInput();
      tutorial.showGuide('GuideFirst', 'Click_HeroBox', () => {
        this.scrollView.vertical = true;
      });
    }, SCROLL_SECONDS);
  }

  private showArtGuideFinger() {
    this._artFinger ??= this.btnArtBoxOne.addChild(createFingerAct('ArtFinger'));
  }

  private hideArtGuideFinger() {
    Global.ArtUnlockGuideStep++;
    this._artFinger?.destroy();
    this._artFinger = undefined;
  }

  private endArtGuide() {
    tutorial.endArtUnlockGuide();
    this.hideArtGuideFinger();
  }
}
