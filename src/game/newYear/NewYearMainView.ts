/** The islands of the New Year: three with fights and tasks, four with presents and trades, one for star swaps. */
import { FestivalHub } from '#game/common/festival/FestivalHub';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { openBossBoard } from './boss/openBoard';
import type { Island } from './Island';

export class NewYearMainView extends FestivalHub {
  islands: Island[] = [];

  protected readonly clockName = 'NewYearDaily';
  readonly #entering = new RequestLock({ opensPage: true, asker: this });

  onClickBtnBP(tap: unknown) {
    if (this.letsIn('battleCountDown', tap)) UIView._ins.showView(ViewType.NewYearBPView, LayerType.uiLayer);
  }

  onClickBtnBoss(tap?: unknown) {
    if (this.letsIn('battleCountDown', tap)) openBossBoard(this.#entering);
  }

  onClickBtnSnow(tap?: unknown) {
    if (this.letsIn('battleCountDown', tap)) UIView._ins.showView(ViewType.DEggMapView, LayerType.uiLayer);
  }

  onClickBtnWish(tap?: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.NewYearWishView, LayerType.uiLayer);
  }

  onClickBtnSign(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.NewYearSignView, LayerType.uiLayer);
  }

  onClickBtnWord(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.NewYearWordView, LayerType.uiLayer);
  }

  onClickBtnGift(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.NewYearGiftView, LayerType.uiLayer);
  }

  onClickBtnSwap() {
    playClickSound();
    UIView._ins.showView(ViewType.HeroChangeView, LayerType.uiLayer);
  }

  protected redraw() {
    for (const island of this.islands) island.redraw();
  }
}
