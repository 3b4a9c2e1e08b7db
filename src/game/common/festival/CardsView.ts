/** The cards of a festival's draw, and the offer to draw again. */
import { easing, type Label, type Node, tween } from '#engine';
import { getGoodsNum } from '#game/data/lookups/goods';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { DealingView } from '../dealing/DealingView';
import type { DealtEntry } from '../dealing/DealtCard';
import { artifactOf, heroOf, isNewHero, RARE } from '../dealing/qualities';
import { showPrice } from '../widgets';
import type { DrawView } from './DrawView';
import { areGrandPrizesExhausted, costOf, type DrawKind, type Drawn, draw, drawsToGrand } from './draw';

export abstract class CardsView extends DealingView<Drawn> {
  /** The title shows while the cards are dealt; then the buttons, and the figure that gives the prizes, with a hint. */
  spineNode!: Node;
  layout!: Node;
  giver!: Node;
  deerLab!: Label;
  tip!: Label;
  price!: Label;

  protected abstract readonly kind: DrawKind;
  readonly #revealed = new Set<number>();
  readonly #drawing = new RequestLock({ blocksInput: true });

  onOpen() {
    const { describe, deerFeedNum } = costOf(this.data);
    i18nUtil.t(this.tip, describe, { 1: deerFeedNum });
    showPrice(this.price, deerFeedNum, { enough: getGoodsNum(this.kind.goods) >= deerFeedNum });
    this.spineNode.active = true;
    this.layout.active = false;
    this.giver.active = false;
    this.#revealed.clear();
    this.shuffleIn(this.data.rewards);
    this.showRwd();
  }

  onClickClose() {
    playClickSound();
    this.close();
  }

  onClickAgain() {
    playClickSound();
    if (!this.guard('again', 0.5)) return;
    const { goods, lackAgain, page, cards } = this.kind;
    draw(this.#drawing, { goods, lack: lackAgain, isTen: this.data.isTen }, (drawn) => {
      this.data = drawn;
      if (this.isOpen) this.onOpen();
      // The player left before the answer came, but has paid for these cards.
      else UIView._ins.showView(cards, LayerType.uiLayer, drawn);
      UIView._ins.getViewComponent<DrawView>(page)?.initUI();
    });
  }

  protected revealOf({ icon }: DealtEntry) {
    if ((artifactOf(icon)?.quality ?? 0) >= RARE) return ViewType.ShopArtifactHighQView;
    const hero = isNewHero(icon) ? heroOf(icon) : undefined;
    if (!hero || hero.quality < RARE || this.#revealed.has(hero.uuid)) return undefined;
    this.#revealed.add(hero.uuid);
    return ViewType.ShopHighQView;
  }

  protected finish() {
    this.spineNode.active = false;
    this.layout.active = true;
    this.giver.active = !areGrandPrizesExhausted();
    i18nUtil.t(this.deerLab, this.kind.hint, { 1: drawsToGrand() });
    tween(this.giver).set({ scale: 0.4 }).to(0.3, { scale: 1 }, easing.backOut).start();
  }
}
