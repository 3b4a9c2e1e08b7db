/** One piece of equipment on the anvil. */
import type { Label, Node, Skeleton, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { PreviewGoodsClick } from '#game/common/cells';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { type Balance, type Candy, color, type RollingNumber, showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getEquipInfoById, getEquipUpgradeInfoByLv, getHeroInfoById } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { CLASS_IRON, IRONS, ironOf } from '#game/rules/equipment';
import { currentSlot, type EquipData, ownerOf } from './equipment/equipData';
import { type Piece, qualityOfPiece, tierOf } from './equipment/PieceCell';
import type { PieceValues } from './equipment/PieceValues';
import { flash, nameBandPath, swell } from './flourishes';
import { EquipPointer } from './walkthroughs';

/** By tier. The first is light, as a full purple would be hard to read on the violet band. */
const NAME_COLORS = ['#f26bf4', '#fd8000', '#f44747'];
/** The messages when something is missing, by the kind of cost from 1. */
const TOO_LITTLE = ['HERO_XINXI_56', 'HERO_XINXI_57', 'HERO_XINXI_58', 'HERO_XINXI_58'];
/** The sheet is this much shorter without the price of the next level. */
const PREVIEW_DROP = 150;

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroEquipView: EquipData;
  }
}

export class HeroEquipView extends ClosableView<EquipData> {
  /** The forge and the sheet; it rests at y = 0. */
  scene!: Node;
  classIron!: Balance;
  owner!: Skeleton;
  band!: Sprite;
  nameLab!: Label;
  piece!: Piece;
  shine!: Node;
  power!: RollingNumber;
  resetBtn!: Node;
  values!: PieceValues;
  bottomNode!: Node;
  cost!: Node;
  costIcon!: Sprite;
  costClick!: PreviewGoodsClick;
  ownedLab!: Label;
  priceLab!: Label;
  enhanceBtn!: Node;
  candy!: Candy;
  mark!: Sprite;
  caption!: Label;

  readonly #request = new RequestLock();
  readonly #pointer = new EquipPointer();

  onOpen() {
    const { equipData, isPreview } = this.data;
    this.classIron.show(ironOf(CLASS_IRON, this.ownerClass));
    this.scene.y = isPreview ? -PREVIEW_DROP : 0;
    this.bottomNode.active = !isPreview;
    showHero(this.owner, ownerOf(equipData));
    this.power.show(equipData.power);
    this.redraw();
  }

  registerEvent() {
    this.follow(['heroes', ...IRONS], this.redraw);
  }

  onClose() {
    this.#pointer.end();
  }

  onClickEnhance() {
    playClickSound();
    this.#pointer.end();
    const { slot, price } = this;
    const obstacle = price ? price.owned < price.num && TOO_LITTLE[price.type - 1] : 'HERO_XINXI_61';
    if (obstacle) return Toast.show(i18n.t(obstacle));
    if (!confirmPricesAreCurrent()) return;
    const onEnhanced = (answer: unknown) => {
      SoundManager._ins.playEffect(SoundType.hero_lv_up);
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.EQUIP_ENHANCE);
      if (!this.isOpen) return;
      flash(this.shine);
      swell(this.piece.node);
      this.values.celebrate(this.slot.level);
    };
    this.#request.postReq(ServerMsg.hero_new_equip, `opt=2&hero=${ownerOf(slot)}&pos=${slot.pos}`, onEnhanced);
  }

  onClickReset() {
    playClickSound();
    this.#pointer.end();
    UIView._ins.showView(ViewType.HeroEquipResetView, LayerType.uiLayer, { ...this.data, equipData: this.slot });
  }

  private get slot() {
    return currentSlot(this.data);
  }

  private get ownerClass() {
    return getHeroInfoById(ownerOf(this.data.equipData))?.heroType ?? 1;
  }

  /** The cost of the next level; undefined at the last. */
  private get price() {
    const step = this.slot.full ? undefined : getEquipUpgradeInfoByLv(this.slot.level + 1);
    if (!step) return undefined;
    const iron = ironOf(step.type, this.ownerClass);
    return { ...step, iron, owned: Data.HeroData[iron] ?? 0 };
  }

  private redraw() {
    const { slot } = this;
    const row = getEquipInfoById(slot.uuid);
    if (!row) return;
    this.band.path = nameBandPath(qualityOfPiece(slot.level));
    this.nameLab.color = NAME_COLORS[tierOf(slot.level)];
    i18nUtil.t(this.nameLab, row.name);
    this.piece.show(slot);
    this.power.rollTo(slot.power);
    this.resetBtn.active = slot.level > 0 && !this.data.isPreview;
    this.values.show(row, slot);
    this.showPrice();
  }

  private showPrice() {
    const { price } = this;
    this.cost.active = this.mark.node.active = price !== undefined;
    this.candy.paint = price ? 'yellow' : 'grey';
    this.candy.breathes = price !== undefined && price.owned >= price.num;
    i18nUtil.t(this.caption, price ? 'HERO_XINXI_44' : 'COMMON_LV_MAX');
    if (!price) return;
    this.costIcon.path = getRwdPath(price.iron);
    this.costClick.data = { type: price.iron, num: price.num };
    this.ownedLab.string = String(price.owned);
    this.ownedLab.color = price.owned < price.num ? color.tooLittle : color.ink;
    this.priceLab.string = `/${price.num}`;
    this.#pointer.showIfDue(this.enhanceBtn);
  }
}
