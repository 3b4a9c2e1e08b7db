/** What the troop has earned on patrol, and the ways to collect it or to get more at once. */

import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { IdleIncome } from '#game/common/idleRewards';
import { landOf } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { sortRwd } from '#game/common/utils/goodsOrder';
import { type RewardEntry, rewardEntries } from '#game/common/utils/rewardLists';
import { popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { amount, rewards, spare } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showFlyToBag } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentStageRow } from './home/campaign';
import type { IdleChest } from './home/strip/IdleChest';
import { quickPatrolOffer } from './idle/patrol';

/** The size of the grid: it has at least two rows, with empty places if need be. */
const GRID = { columns: 5, leastRows: 2 };

declare module '#game/module/ViewType' {
  interface ViewData {
    OnhookView: IdleIncome;
  }
}

export class OnhookView extends ClosableView<IdleIncome> {
  land!: Scenery;
  chest!: IdleChest;
  timeLab!: Label;
  coinLab!: Label;
  expLab!: Label;
  grid!: BaseList<RewardEntry | null>;

  private readonly quickRequest = new RequestLock({ opensPage: true });
  /** False after the first tap on "Collect". If that fails, the player has to open the screen anew. */
  private _canClick = true;

  onOpen() {
    const [gold, exp] = this.data.production;
    i18nUtil.t(this.coinLab, 'ONHOOK_QUICK_REWARD', { 1: gold });
    i18nUtil.t(this.expLab, 'ONHOOK_QUICK_REWARD', { 1: exp });
    this.land.place = landOf(currentStageRow()?.battleMap ?? 1);
    this.showTime();
    this.showRewards({});
  }

  onEffectComplete() {
    this.showRewards(this.data.rewards);
    const earned = this.grid.items.flatMap((cell) => cell.getChildByName('earned') ?? []);
    popOneByOne(earned, { apart: 0 });
    this.chest.gulp();
    tutorial.showGuide('GuideFirst', 'Onhook_Btn');
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_ONHOOK_TIME, this.showTime);
  }

  onClickGet() {
    playClickSound();
    if (!this._canClick) return;
    this._canClick = false;
    Http._ins.postReq(
      ServerMsg.hangup_rewards_got,
      '',
      expecting({ rewards }, (answer) => {
        showFlyToBag(answer.rewards, false);
        updateData(answer);
        Data.PlayerData.hangup_time = 0;
        EventCenter.dispatchEvent(EventConst.IDLE_GOLD_COLLECTED, answer.rewards.gold ?? 0);
        if (this.isOpen) this.close();
      }),
    );
  }

  onClickQuick() {
    playClickSound();
    this.quickRequest.getReq(
      ServerMsg.hangup_reward_show,
      '',
      expecting({ remainCnt: amount, diamondCnt: spare(amount) }, ({ remainCnt, diamondCnt }) => {
        const offer = quickPatrolOffer(remainCnt, diamondCnt);
        if (this.isOpen) UIView._ins.showView(ViewType.OnhookTipQuickView, LayerType.uiLayer, offer);
      }),
    );
  }

  onClickPreview() {
    playClickSound();
    UIView._ins.showView(ViewType.OnhookPreviewView, LayerType.uiLayer);
  }

  private showTime() {
    const seconds = Data.PlayerData.hangup_time;
    this.timeLab.string = formatTime(seconds * 1000, true, false);
    this.chest.showTime(seconds);
  }

  private showRewards(earned: Rewards) {
    const entries = sortRwd(rewardEntries(earned).filter(({ icon }) => !/Vip|Valdor/.test(icon)));
    const rows = Math.max(GRID.leastRows, Math.ceil(entries.length / GRID.columns));
    this.grid.setDataProvider(Array.from({ length: rows * GRID.columns }, (_, place) => entries[place] ?? null));
  }
}
