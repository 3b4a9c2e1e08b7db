/** The artifacts from a wish. When the screen closes, the luck of each card flies to the meter in the shop. */
import type { Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { DealtEntry } from '#game/common/dealing/DealtCard';
import { artifactOf, RARE } from '#game/common/dealing/qualities';
import { Global } from '#game/data/Global';
import { showFlyEffectParticle } from '#game/module/effects/flights';
import { createFingerAct } from '#game/module/effects/hints';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { WISH } from './boxes';
import { type DrawKind, DrawResultView } from './dealing/DrawResultView';
import type { BoxAnswer } from './purchase';
import type { ShopView } from './ShopView';

/** The step of the artifact walk-through that belongs to this screen. */
const RESULT_STEP = 2;
const HAND_ON_HERO_TAB = 9;

const isGuiding = () => Global.ArtUnlockGuide && Global.ArtUnlockGuideStep === RESULT_STEP;

export class ShopArtifactGetView extends DrawResultView {
  flyEffect!: Node;

  protected readonly kind: DrawKind = {
    draw: WISH,
    screen: ViewType.ShopArtifactGetView,
    reveal: ViewType.ShopArtifactHighQView,
    againTexts: { 1: 'HERO_BUFF_462', 10: 'HERO_BUFF_461' },
  };
  private _artFinger?: Node;

  onClose() {
    const wasGuiding = isGuiding();
    Global.ArtUnlockGuideStep++;
    if (wasGuiding) EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_FUNC, HAND_ON_HERO_TAB);
  }

  onClickClose() {
    this.actFlyEffect();
    super.onClickClose();
  }

  protected beforeDealing() {
    if (isGuiding()) this._artFinger ??= this.btnClose.addChild(createFingerAct('ArtFinger'));
  }

  protected deservesReveal({ icon }: DealtEntry) {
    return (artifactOf(icon)?.quality ?? 0) >= RARE;
  }

  /** Lets the meter show the luck of the last wish, before the answer to the new one is stored. */
  protected showNextDraw(answer: BoxAnswer) {
    EventCenter.dispatchEvent(EventConst.UPDATE_SHOP_LUCKY);
    super.showNextDraw(answer);
  }

  private actFlyEffect() {
    const shop = UIView._ins.getViewComponent<ShopView>(ViewType.ShopView);
    if (!shop?.isOpen) return;
    for (const card of this.table.cards) {
      showFlyEffectParticle(this.flyEffect, 'luck', card.toWorld(), shop.LuckNode.toWorld(), 0, () => {
        if (shop.isOpen) shop.animLuckyBtn();
      });
    }
  }
}
