/** The page of a festival's draw: its best prizes, how far the grand one is, and the two buttons. */
import type { Label, Node, Sprite } from '#engine';
import { getGoodsNum } from '#game/data/lookups/goods';
import { type FestivalDrawRow, PrizeDisplay } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import type { CommonRewardItem } from '../cells';
import { showPrice } from '../widgets';
import { areGrandPrizesExhausted, costOf, type DrawKind, draw, drawsToGrand, exhaustedPrizes, prizesOf } from './draw';

export abstract class DrawView extends ClosableView {
  grand: CommonRewardItem[] = [];
  /** Each grand prize has a glow, and a mark instead once it can't be won again. */
  glows: Node[] = [];
  gotMarks: Node[] = [];
  small: CommonRewardItem[] = [];
  descLab!: Label;
  bigRwdTip!: Node;
  /** The captions of the two buttons, for one draw and for ten. */
  captions: Label[] = [];
  prices: Label[] = [];
  giver!: Sprite;

  protected abstract readonly kind: DrawKind;
  /** The pictures of the figure that gives the prizes: while a grand one is left, and afterwards. */
  protected abstract readonly giverPaths: [string, string];
  readonly #drawing = new RequestLock({ blocksInput: true });

  onOpen() {
    this.initUI();
  }

  registerEvent() {
    this.follow(['snow'], this.initUI);
  }

  initUI() {
    showPrizes(this.grand, prizesOf(PrizeDisplay.Grand));
    showPrizes(this.small, prizesOf(PrizeDisplay.Small));
    for (const [index, isOut] of exhaustedPrizes().slice(0, this.grand.length).entries()) {
      this.glows[index].active = !isOut;
      this.gotMarks[index].active = isOut;
      this.grand[index].node.grey = isOut;
    }
    i18nUtil.t(this.descLab, this.kind.hint, { 1: drawsToGrand() });
    this.bigRwdTip.active = !areGrandPrizesExhausted();
    this.giver.path = this.giverPaths[Number(areGrandPrizesExhausted())];
    for (const [index, isTen] of [false, true].entries()) {
      const { describe, deerFeedNum } = costOf({ isTen });
      i18nUtil.t(this.captions[index], describe, { 1: deerFeedNum });
      showPrice(this.prices[index], deerFeedNum, { enough: getGoodsNum(this.kind.goods) >= deerFeedNum });
    }
  }

  onClickOne() {
    this.wish({ isTen: false });
  }

  onClickTen() {
    this.wish({ isTen: true });
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.DeggRateView, LayerType.uiLayer);
  }

  private wish({ isTen }: { isTen: boolean }) {
    playClickSound();
    draw(this.#drawing, { ...this.kind, isTen }, (drawn) =>
      UIView._ins.showView(this.kind.cards, LayerType.uiLayer, drawn),
    );
  }
}

function showPrizes(cells: CommonRewardItem[], prizes: FestivalDrawRow[]) {
  for (const [index, cell] of cells.entries()) {
    const prize = prizes.at(index);
    cell.node.active = prize !== undefined;
    if (!prize) continue;
    cell.data = { icon: prize.rewardType, num: prize.rewardNum };
    if (cell.ClickGoods) cell.ClickGoods.data = { type: prize.rewardType, num: 0 };
  }
}
