/** The collection room's second tab: steps for silver, then the wait for the next level. */

import { Component, type Label, type Node, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { type Candy, showPrice } from '#game/common/widgets';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { getSmithBoxroomByLv } from '#game/data/lookups/smithy';
import { updateData } from '#game/data/merge';
import type { Storeroom } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseContent } from '#game/module/BaseContent';
import { playClickSound } from '#game/module/clickSound';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { clockText, getEquipIcon } from '../looks';
import { playLight } from '../parts/UpgradeLight';
import { nextStepPrice, openScreen, playSound, Refetch, raise, smithy, storeroomRow } from '../state';

const NEXT_PAINTS = { more: '#277F00', same: '#1D2635' };
const CAPACITY_TEXTS = ['TJP_56', 'TJP_57', 'TJP_58', 'TJP_59'];

export interface Step {
  isBought: boolean;
  /** How many steps the level has; they share the width. */
  of: number;
}

export class BlacksmithShelfUpgrade extends Component {
  showcase!: Sprite[];
  light!: Node;
  currentTitle!: Label;
  capacities!: Label[];
  nextNode!: Node;
  nextTitle!: Label;
  nextCapacities!: Label[];

  buying!: Node;
  duration!: Label;
  steps!: BaseContent<Step>;
  purchase!: Node;
  purchaseDot!: Node;
  price!: Label;
  levelUp!: Candy;
  levelUpText!: Label;
  levelUpDot!: Node;

  waiting!: Node;
  timeLeft!: Label;
  coolDown!: Label;
  reduce!: Candy;

  private readonly request = new RequestLock();
  private readonly refetch = new Refetch();

  override onEnable() {
    this.light.active = false;
    this.redraw();
    // If the wait ended while this page was closed, it looks as if it had not begun. So the server is asked.
    if (isReady() && this.buying.active) this.fetch();
    this.schedule(this.tick, 1);
    followRecords(['smithyShelfInfo', 'shelfVideoCool', 'silver'], this.redraw, this);
  }

  override onDisable() {
    this.unscheduleAll();
    EventCenter.offOwner(this);
  }

  onClickBuy() {
    if (confirmPricesAreCurrent()) this.send(ServerMsg.smithy_shelf_upgrade_buy);
  }

  onClickLevelUp() {
    if (isReady()) this.send(ServerMsg.smithy_shelf_upgrade);
  }

  onClickReduce() {
    if (smithy().shelfVideoCool > 0) return Toast.show(i18n.t('ONHOOK_QUICK_COOL'));
    playClickSound();
    const { workshopAccelerateDiamonds: costNum, workshopAccelerateTime } = Data.constConfig;
    const desc = () => i18n.t('TJP_63', { 1: Math.floor(workshopAccelerateTime / 60) });
    openScreen(ViewType.BlacksmithTimeTipView, { cost: 'diamond', costNum, desc });
  }

  onClickSpeed() {
    playClickSound();
    openScreen(ViewType.BlacksmithSpeedView);
  }

  private send(url: string) {
    playClickSound();
    this.request.postReq(url, '', (answer) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_SHELF_UPNODE_REFRESH);
    });
  }

  private tick() {
    if (!this.waiting.active) return;
    this.showWait();
    if (smithy().smithyShelfInfo.upgradeTime === 0) this.fetch();
  }

  private fetch() {
    this.refetch.send(() => raise(EventConst.BLACKSMITH_SHELF_UPNODE_REFRESH));
  }

  private redraw() {
    const room = smithy().smithyShelfInfo;
    const wares = Object.values(room.shelfEquip).flatMap((places) => places.flatMap(({ id }) => id || []));
    for (const [i, sprite] of this.showcase.entries()) sprite.path = wares[i] ? getEquipIcon(wares[i]) : '';
    this.showCapacities(room);
    this.buying.active = room.upgradeTime === 0;
    this.waiting.active = room.upgradeTime > 0;
    if (this.buying.active) this.showSteps(room);
    else this.showWait();
    if (room.animate) this.celebrate(room);
  }

  private showCapacities({ level, full }: Storeroom) {
    const now = storeroomRow()?.equipDepositLimit ?? [];
    const next = full ? undefined : getSmithBoxroomByLv(level + 1)?.equipDepositLimit;
    i18nUtil.t(this.currentTitle, next ? 'TJP_50' : 'TJP_51', { 1: level });
    i18nUtil.t(this.nextTitle, 'TJP_52', { 1: level + 1 });
    this.nextNode.active = next !== undefined;
    CAPACITY_TEXTS.forEach((key, i) => {
      i18nUtil.t(this.capacities[i], key, { 1: now[i] ?? 0 });
      if (!next) return;
      i18nUtil.t(this.nextCapacities[i], 'TJP_118', { 1: next[i] });
      this.nextCapacities[i].color = next[i] > now[i] ? NEXT_PAINTS.more : NEXT_PAINTS.same;
    });
  }

  private showSteps({ full, progress }: Storeroom) {
    const { timeCost = 0, buySilverCost = [] } = storeroomRow() ?? {};
    const price = nextStepPrice();
    const enough = price !== undefined && price <= getGoodsNum('silver');
    i18nUtil.t(this.duration, full ? 'COMMON_LV_MAX' : 'TJP_54', { 1: clockText(timeCost) });
    this.steps.setData(
      buySilverCost.map((_, i) => ({ isBought: Boolean(full) || i < progress, of: buySilverCost.length })),
    );
    this.purchase.active = !full && price !== undefined;
    this.purchaseDot.active = enough;
    showPrice(this.price, formatNum(price ?? 0), { enough });
    i18nUtil.t(this.levelUpText, full ? 'COMMON_LV_MAX' : 'COMMON_LV_UP');
    this.levelUp.paint = isReady() ? 'yellow' : 'grey';
    this.levelUpDot.active = isReady();
  }

  private showWait() {
    const { smithyShelfInfo, shelfVideoCool } = smithy();
    this.timeLeft.string = clockText(smithyShelfInfo.upgradeTime);
    this.coolDown.string = shelfVideoCool > 0 ? clockText(shelfVideoCool) : '';
    this.reduce.paint = shelfVideoCool > 0 ? 'grey' : 'blue';
  }

  private celebrate(room: Storeroom) {
    room.animate = 0;
    playLight(this.light);
    playSound(SoundType.hero_lv_up);
    Http._ins.postReq(ServerMsg.smithy_shelf_animate, '', updateData);
  }
}

const isReady = () => !smithy().smithyShelfInfo.full && nextStepPrice() === undefined;
