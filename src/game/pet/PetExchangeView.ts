/** Exchanges shells for eggs, and shows the chest that fills with each hatched egg. */
import type { Label, Node, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { fragmentsFor, isScoreBoxReady } from '#game/common/menu/petDots';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { type Candy, iconPath } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getPetInfoById } from '#game/data/lookups/pets';
import { updateData } from '#game/data/merge';
import { amount, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { ExchangeOffer } from './ExchangeOffer';
import type { TipPlate } from './FadingTip';

/** The names' colours by grade. The highest grades share the last one. */
const NAME_COLORS = ['#ffffff', '#81c1f7', '#be8bf5', '#f6cc57', '#f76531'];
const RECLICK_SECONDS = 0.5;

export class PetExchangeView extends ClosableView {
  expDiff!: Label;
  expLab!: Label;
  expPro!: MaskProgress;
  getBtn!: Candy;
  getLab!: Label;
  chest!: Sprite;
  shine!: Node;
  goodsArr: ExchangeOffer[] = [];
  tip!: TipPlate;

  onOpen() {
    this.redraw();
  }

  registerEvent() {
    this.follow(['petsSysInfo'], this.redraw);
  }

  onClickEgg(_event: unknown, number: string) {
    if (!this.acceptsTap()) return;
    const row = Data.petExchangeConfig[Number(number) - 1];
    if (fragmentsFor(row) < row.purchaseNum) return Toast.show(i18n.t('CH_XT_7'));
    if (!confirmPricesAreCurrent()) return;
    const onHatched = expecting({ id: amount }, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.PET_EXCHANGE_EGG);
      const pet = getPetInfoById(Data.PetData.pets[answer.id - 1]);
      if (!this.isOpen || !pet) return;
      const paint = NAME_COLORS[Math.min(pet.petRank, NAME_COLORS.length) - 1];
      this.tip.show(`${i18n.t('CH_XT_34')}<color=${paint}>${i18n.t(pet.name)}*1</color>`);
    });
    Http._ins.postReq(ServerMsg.pets_sys_hatch_exchange, `id=${row.id}`, onHatched, undefined, { once: true });
  }

  onClickBox() {
    if (!this.acceptsTap() || !isScoreBoxReady()) return;
    const onOpened = expecting({ rewards }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
    });
    Http._ins.postReq(ServerMsg.pets_sys_open_box, '', onOpened, undefined, { once: true });
  }

  private redraw() {
    const { fraction } = Data.PetData;
    const needed = Data.constConfig.openBoxFraction;
    const isReady = isScoreBoxReady();
    i18nUtil.t(this.expDiff, 'CH_XT_18', { 1: needed - (fraction % needed) });
    this.expLab.string = `${fraction}/${needed}`;
    this.expPro.Progress = Math.min(1, fraction / needed);
    this.getBtn.paint = isReady ? 'yellow' : 'grey';
    i18nUtil.t(this.getLab, isReady ? 'COMMON_GET' : 'JC_FL_20');
    this.chest.path = iconPath(isReady ? 'chestGoldOpen' : 'chestGold');
    this.shine.active = isReady;
    for (const [index, offer] of this.goodsArr.entries()) offer.show(Data.petExchangeConfig.at(index));
  }

  private acceptsTap() {
    playClickSound();
    return this.guard('tap', RECLICK_SECONDS);
  }
}
