/** The treasure hunt. The server draws; this page plays the draw back on the ring, and then shows the rewards. */
import type { Label } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { confirmPricesAreCurrent } from '#game/common/spending';
import type { Choice } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { amount, anything, listOf, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showPreviewGoods, showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { HolidayPage } from '../HolidayPage';
import type { LuckBowl } from './LuckBowl';
import type { Ring } from './Ring';
import type { ScoreTrack } from './ScoreTrack';

export const TREASURE_MAP = 'national1';
/** How many hunts each of the two buttons makes. */
export const HUNTS = [1, 10];
const REWARDS_AFTER_SECONDS = 0.6;
const DRAW = { rewards, openOrder: listOf(amount), flash: anything };

interface Draw {
  rewards: Rewards;
  openOrder: number[];
  /** Above 0 when the raised odds have moved to another cell. */
  flash: unknown;
}

export class NationalDayLotteryNode extends HolidayPage {
  ring!: Ring;
  bowl!: LuckBowl;
  track!: ScoreTrack;
  tip!: GoodsTipBox;
  ToggleSkip!: Choice;
  /** The prices on the buttons, in the order of `HUNTS`. */
  prices: Label[] = [];

  readonly #drawing = new RequestLock({ blocksInput: true });
  /**
   * The draw that is being shown, from its answer until its rewards and its lightning are over. The store is ahead
   * meanwhile.
   */
  #playing?: Draw;

  protected override onShow() {
    this.updateView();
    this.listen(EventConst.NATIONAL_SHOW_GIFT_RWD_TIP, (index) => this.track.showRwdTip(this.tip, index));
  }

  protected override onHide() {
    this.tip.hide();
    this.#playing = undefined;
    UIView._ins.clickBlock.lower(this);
  }

  protected override updateView() {
    if (this.#playing) return;
    this.showRecord();
    this.ring.markRaised(Data.PracticeData.keepBottom);
  }

  onClickBtnLottery(_event: unknown, button?: string) {
    playClickSound();
    if (this.#playing) return;
    const isTen = button === 'ten';
    const { practicePoint, LegendGoods } = Data.PracticeData;
    if (Data.constConfig.nationalCost * HUNTS[Number(isTen)] > practicePoint) return this.tellShortage();
    if (!confirmPricesAreCurrent()) return;
    const take = expecting(DRAW, (draw) => {
      const isShown = this.isValid && this.node.active && !this.ToggleSkip.chosen;
      if (isShown) this.#playing = draw;
      updateData(draw);
      if (isShown) this.playBack(draw, LegendGoods);
      else showRewardCommon(draw.rewards, true);
    });
    const onFailed = () => {
      this.#playing = undefined;
    };
    this.#drawing.postReq(ServerMsg.practice_draw, `b10=${isTen}`, take, onFailed);
  }

  onClickSkip() {
    playClickSound();
    this.ToggleSkip.chosen = !this.ToggleSkip.chosen;
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.NationalDayLotteryHelpView, LayerType.uiLayer);
  }

  onClickBtnAdd() {
    playClickSound();
    UIView._ins.showView(ViewType.NationalDayGiftView, LayerType.uiLayer);
  }

  onClickMap() {
    playClickSound();
    showPreviewGoods({ icon: TREASURE_MAP, num: 0 });
  }

  private showRecord() {
    const { LegendGoods, luckyPoint, randIdx } = Data.PracticeData;
    const { nationalCost, nationalLuckyLimit } = Data.constConfig;
    this.ring.showPrizes(LegendGoods);
    this.ring.restOn(randIdx);
    this.bowl.show(luckyPoint, nationalLuckyLimit);
    this.track.initProgress();
    for (const [i, price] of this.prices.entries()) price.string = String(HUNTS[i] * nationalCost);
  }

  private tellShortage() {
    if (Global.isShowNationalGiftView) Toast.show(i18n.t('activity_national37'));
    else UIView._ins.showView(ViewType.NationalDayGiftView, LayerType.uiLayer);
    Global.isShowNationalGiftView = true;
  }

  private playBack(draw: Draw, legendsBefore: Record<string, number>) {
    const { randIdx, LegendGoods } = Data.PracticeData;
    UIView._ins.clickBlock.raise(this);
    this.ring.run(draw.openOrder.length > 1 ? draw.openOrder : [randIdx], () => {
      this.ring.changeLegends(legendsBefore, LegendGoods);
      this.scheduleOnce(() => this.animEndFunc(draw), REWARDS_AFTER_SECONDS);
    });
  }

  private animEndFunc(draw: Draw) {
    UIView._ins.clickBlock.lower(this);
    this.showRecord();
    showRewardCommon(draw.rewards, true, true, () => this.updateLuckyItem(draw));
  }

  /** Called when the popup with a hunt's rewards closes. The popup of an earlier hunt changes nothing. */
  private updateLuckyItem(draw: Draw) {
    if (this.#playing !== draw || !this.isValid) return;
    const { keepBottom } = Data.PracticeData;
    const finish = () => {
      this.#playing = undefined;
      // A gift may have been claimed meanwhile.
      this.updateView();
    };
    this.ring.markRaised(keepBottom);
    if (!draw.flash || !this.ring.isLegendary(keepBottom)) return finish();
    Toast.show(i18n.t('activity_national41'));
    this.ring.strike(keepBottom, finish);
  }
}
