/** The result of a summon or a wish, which offers to draw again. */
import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { DealingView, type Reveal } from '#game/common/dealing/DealingView';
import type { DealtEntry } from '#game/common/dealing/DealtCard';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { color } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { costOf, type PaidDraw } from '../boxes';
import { TOO_DEAR_COLOR } from '../page/DrawCost';
import { type BoxAnswer, buyBox, GUARD_SECONDS, goodsOf, payForDraw } from '../purchase';

export interface DrawResult {
  rewards: Rewards;
  /** The bonuses that the progress bar has paid. */
  extraRewards?: Rewards;
  isTen?: boolean;
  /** After a free draw, no further one is offered. */
  isFree?: boolean;
}

/** How the results of a summon and of a wish differ. */
export interface DrawKind {
  draw: PaidDraw;
  screen: typeof ViewType.ShopHeroGetView | typeof ViewType.ShopArtifactGetView;
  reveal: Reveal;
  againTexts: Record<1 | 10, string>;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ShopHeroGetView: DrawResult;
    ShopArtifactGetView: DrawResult;
  }
}

export abstract class DrawResultView extends DealingView<DrawResult> {
  /** The gate or the well. It stands where the buttons appear later. */
  spineNode!: Node;
  layout!: Node;
  btnClose!: Node;
  againNode!: Node;
  tip!: Label;
  costLab!: Label;
  pay2Cost!: Sprite;

  protected abstract readonly kind: DrawKind;
  /** The bonuses of all draws on this screen, which are shown once when it closes. */
  private readonly extraRewards: Rewards = {};
  private readonly buying = new RequestLock();

  onOpen() {
    const { rewards, extraRewards = {}, isFree } = this.data;
    for (const [goods, count] of Object.entries(extraRewards)) {
      this.extraRewards[goods] = (this.extraRewards[goods] ?? 0) + count;
    }
    this.shuffleIn(rewards);

    this.layout.active = false;
    this.againNode.active = !isFree;
    i18nUtil.t(this.tip, this.kind.againTexts[this.count]);
    this.updateCost();
    this.beforeDealing();
    this.spineNode.stopTweens();
    Object.assign(this.spineNode, { active: true, scale: 1 });
    this.showRwd();
  }

  registerEvent() {
    super.registerEvent();
    this.follow(['shop', 'diamond', 'backpack'], this.updateCost);
  }

  onClickClose() {
    playClickSound();
    if (Object.keys(this.extraRewards).length > 0) showRewardCommon(this.extraRewards, true);
    this.close();
  }

  onClickAgain() {
    playClickSound();
    if (this.buying.locked || !this.guard('again', GUARD_SECONDS)) return;
    payForDraw(this.kind.draw, this.count, (body) => buyBox(this.buying, body, (answer) => this.showNextDraw(answer)));
  }

  /** Called before the cards are dealt. It may change the order of `rewardList`. */
  protected abstract beforeDealing(): void;

  /** Whether a card is presented on a screen of its own. Asked once for each card, when its turn has come. */
  protected abstract deservesReveal(entry: DealtEntry): boolean;

  protected onAllDealt() {}

  protected showNextDraw(answer: BoxAnswer) {
    updateData(answer);
    this.data = { ...this.data, ...goodsOf(answer) };
    if (this.isOpen) this.onOpen();
    // The player left before the answer came. He has paid for the cards, so they are shown on a new screen.
    else UIView._ins.showView(this.kind.screen, LayerType.uiLayer, this.data);
  }

  protected revealOf(entry: DealtEntry) {
    return this.deservesReveal(entry) ? this.kind.reveal : undefined;
  }

  protected finish() {
    this.spineNode.stopTweens();
    tween(this.spineNode).to(0.12, { scale: 0 }, easing.quadIn).set({ active: false }).start();
    this.layout.active = true;
    this.onAllDealt();
  }

  private get count() {
    return this.data.isTen ? 10 : 1;
  }

  private updateCost() {
    if (this.data.isFree) return;
    const { goods, price, enough } = costOf(this.kind.draw, this.count);
    this.pay2Cost.path = getRwdPath(goods);
    this.costLab.string = String(price);
    this.costLab.color = enough ? color.white : TOO_DEAR_COLOR;
  }
}
