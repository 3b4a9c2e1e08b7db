/** The panel on which two legendary heroes exchange their stars. Two events host it. */
import { Component, type Label, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { getBagItemGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import { isRecord } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { SWAP_STONE, swapCost } from '#game/rules/starSwap';
import { confirmPricesAreCurrent } from '../spending';
import { showPrice } from '../widgets';
import { SWAP_SECONDS, type SwapSlot } from './SwapCircle';
import { starsOf } from './swapData';

export class HeroChangeNode extends Component {
  /** Left and right. */
  slots: SwapSlot[] = [];
  arrows!: Node;
  hint!: Node;
  changeNode!: Node;
  costLab!: Label;
  helpNode!: Node;

  /** 0 is an empty slot. */
  #heroes = [0, 0];
  /** From the request until the result. Meanwhile a second swap would undo the first. */
  #isSwapping = false;
  /** The left hero's stars before the swap, until it is known whether it was made. */
  #starsBefore?: number;
  readonly #request = new RequestLock();

  onLoad() {
    EventCenter.onEvent(EventConst.MARKET_NORMAL_SURE_CHANGE, this.selHeroEnd, this);
    EventCenter.onEvent(EventConst.STATE_RESYNCED, this.onResynced, this);
  }

  onEnable() {
    this.initUI();
  }

  onDestroy() {
    EventCenter.offOwner(this);
  }

  onClickLeft() {
    this.askFor(0);
  }

  onClickRight() {
    this.askFor(1);
  }

  onClickChange() {
    // After a lost answer, another swap might undo the first.
    if (this.#isSwapping || !confirmPricesAreCurrent()) return;
    playClickSound();
    if (getBagItemGoodsNum(SWAP_STONE) < this.cost) return Toast.show(i18n.t('YIXZH_12'));
    const [heroId1, heroId2] = this.#heroes;
    UIView._ins.showView(ViewType.HeroChangeTipView, LayerType.uiLayer, {
      heroId1,
      heroId2,
      changeFunc: () => this.swap(),
    });
  }

  onClickHelp() {
    playClickSound();
    actTip(this.helpNode);
  }

  onClickHelpClose() {
    playClickSound();
    actTip(this.helpNode, false);
  }

  private get cost() {
    const [left, right] = this.#heroes.map(starsOf);
    return swapCost(Data.constConfig, left, right);
  }

  private initUI() {
    const isPair = this.#heroes.every(Boolean);
    for (const [side, slot] of this.slots.entries()) slot.show(this.#heroes[side]);
    this.hint.active = !isPair;
    this.changeNode.active = this.arrows.active = isPair;
    showPrice(this.costLab, formatNum(this.cost), { enough: getBagItemGoodsNum(SWAP_STONE) >= this.cost });
  }

  private askFor(side: number) {
    if (this.#isSwapping) return;
    playClickSound();
    const [selHeroId, otherId] = [this.#heroes[side], this.#heroes[1 - side]];
    const choice = { isLeft: side === 0, selHeroId, otherId, selStar: starsOf(otherId), asker: this };
    UIView._ins.showView(ViewType.HeroChangeSelView, LayerType.uiLayer, choice);
  }

  private selHeroEnd(chosen: unknown) {
    // A lost swap may turn out to be made while the player chooses. Its result then empties both slots.
    if (!isRecord(chosen) || chosen.asker !== this || this.#isSwapping) return;
    this.#heroes[chosen.isLeft ? 0 : 1] = Number(chosen.heroId);
    this.#starsBefore = undefined;
    this.initUI();
  }

  private swap() {
    const [h1, h2] = this.#heroes;
    this.#isSwapping = true;
    this.#starsBefore = starsOf(h1);
    const onSwapped = (answer: unknown) => {
      updateData(answer);
      if (this.isValid) this.celebrate();
    };
    // After a failure without a refusal the swap may have happened: the state that is fetched then tells.
    this.#request.postReq(ServerMsg.hero_new_hero_subs, `h1=${h1}&h2=${h2}`, onSwapped, () => {
      this.#isSwapping = false;
      if (Http._ins.isSure) this.#starsBefore = undefined;
    });
  }

  private onResynced() {
    if (this.#request.locked) return;
    if (this.#starsBefore !== undefined && this.#starsBefore !== starsOf(this.#heroes[0])) return this.celebrate();
    this.#starsBefore = undefined;
    this.initUI();
  }

  private celebrate() {
    this.#isSwapping = true;
    for (const slot of this.slots) slot.playSwap();
    this.unschedule(this.showResult);
    this.scheduleOnce(this.showResult, SWAP_SECONDS);
  }

  private showResult() {
    const [heroId1, heroId2] = this.#heroes;
    UIView._ins.showView(ViewType.HeroChangeEndView, LayerType.uiLayer, { heroId1, heroId2 });
    this.#heroes = [0, 0];
    this.#isSwapping = false;
    this.#starsBefore = undefined;
    this.initUI();
  }
}
