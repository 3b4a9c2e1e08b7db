/** The page of one offer: its sizes, the contents of the chosen size, and the button that buys it. */
import type { Label, Node } from '#engine';
import { getPriceLabById } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getBarrierCfgById, getHardBarrierCfgById, getNmBarrierCfgById } from '#game/data/lookups/campaign';
import { getTimeLimitPackage2sById, getTimeLimitTriggersById } from '#game/data/lookups/purchases';
import type { GiftOffer } from '#game/data/records';
import { type GiftPackRow, GiftTrigger } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { slotsOf } from '#game/rules/offers';
import { goodsOfPick } from './choices';
import type { PackEntry } from './PackReward';

/** The height of the row of sizes, by which a page without it is shorter. */
export const TIER_ROW = 84;

const STAGE_OF: Record<number, typeof getBarrierCfgById | undefined> = {
  [GiftTrigger.Stage]: getBarrierCfgById,
  [GiftTrigger.HardStage]: getHardBarrierCfgById,
  [GiftTrigger.NightmareStage]: getNmBarrierCfgById,
};

export class Gift1Item extends BaseItem<GiftOffer> {
  description!: Label;
  time!: Label;
  price!: Label;
  tierRow!: Node;
  tiers!: Choice[];
  tierPrices!: Label[];
  rewards!: BaseContent<PackEntry>;
  /** The sheet of paper, and the things on it below the sizes. */
  paper!: Node;
  lower!: Node;

  /** The chosen size, from 0. */
  tier = 0;

  onData() {
    const { uus } = this.data;
    this.node.name = `offer${this.data.id}`;
    this.describe();
    this.showTierRow(uus.length > 1);
    this.tiers.forEach((tier, index) => {
      tier.node.active = index < uus.length;
      this.tierPrices[index].string = priceOf(getTimeLimitPackage2sById(uus[index]));
    });
    this.showTier(0);
    this.showTime();
  }

  showTier(tier: number) {
    this.tier = tier;
    choose(this.tiers, tier);
    this.price.string = priceOf(this.pack);
    this.rewards.setData(this.pack ? this.entriesOf(this.pack) : []);
  }

  /** Shows the time from the store, not from `data`: an answer may have replaced the offer. */
  showTime() {
    const offer = Data.VipData.lp2?.find(({ id, uus }) => id === this.data.id && uus[0] === this.data.uus[0]);
    const left = offer?.pv ?? 0;
    i18nUtil.t(this.time, 'GIFT_TIPS3', { 1: formatTime(left * 1000, true, false) });
  }

  takePicks(uuid: number, picks: number[]) {
    if (uuid !== this.pack?.uuid) return;
    Data.ChooseGiftData[uuid] = { ...Data.ChooseGiftData[uuid], [this.tier]: picks };
    this.showTier(this.tier);
  }

  onClickPriceBtns(_event: unknown, tier?: string) {
    playClickSound();
    this.showTier(Number(tier) - 1);
  }

  onClickBuy() {
    playClickSound();
    const { pack, picks } = this;
    if (!pack) return;
    if (slotsOf(pack).some((slot, index) => !goodsOfPick(slot, picks[index]))) Toast.show(i18n.t('HERO_BUFF_550'));
    else WXPayManager._ins.pay({ purchaseId: pack.buyID[0], id: pack.uuid, cid: picks });
  }

  private get pack() {
    return getTimeLimitPackage2sById(this.data.uus[this.tier]);
  }

  private get picks() {
    return Data.ChooseGiftData[this.data.uus[this.tier]]?.[this.tier] ?? [];
  }

  private describe() {
    const trigger = this.data.id ? getTimeLimitTriggersById(this.data.id) : undefined;
    if (!trigger) return i18nUtil.t(this.description, 'COMMON_NULL', { 1: '' });
    const stage = STAGE_OF[trigger.unlockCondition]?.(trigger.unlockNum);
    i18nUtil.t(this.description, trigger.key, stage ? { 1: stage.map, 2: stage.largeLevel } : { 1: trigger.unlockNum });
  }

  private showTierRow(isShown: boolean) {
    if (this.tierRow.active === isShown) return;
    const growth = isShown ? TIER_ROW : -TIER_ROW;
    this.tierRow.active = isShown;
    this.paper.height += growth;
    this.paper.y -= growth / 2;
    this.lower.y -= growth;
  }

  /** The contents of a pack. The slots stand before the last of the fixed rewards. */
  private entriesOf(pack: GiftPackRow): PackEntry[] {
    const fixed = rewardDataToList(pack.rewardType, pack.rewardNum).map((goods): PackEntry => ({ goods }));
    const slots = slotsOf(pack).map((slot, index) => ({
      goods: goodsOfPick(slot, this.picks[index]),
      choose: () => this.openPicker(pack, index + 1),
    }));
    return fixed.toSpliced(-1, 0, ...slots);
  }

  private openPicker(pack: GiftPackRow, index: number) {
    const slots = slotsOf(pack);
    UIView._ins.showView(ViewType.RewardSelView, LayerType.uiLayer, {
      index,
      chooseRwdArr: slots.map(({ ids }) => ids),
      chooseNumArr: slots.map(({ counts }) => counts),
      choosedIdArr: [...this.picks],
      totalNum: slots.length,
      uuid: pack.uuid,
    });
  }
}

const priceOf = (pack?: GiftPackRow) => getPriceLabById(pack?.buyID[0] ?? '');
